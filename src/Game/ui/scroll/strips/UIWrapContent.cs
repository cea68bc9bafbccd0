namespace K7.Game;

/// <summary>
/// Lets a few items go round and round in a scroll view: what leaves it on one side comes in again on the other. It stands
/// on the object that holds the items.
/// </summary>
public class UIWrapContent : Component
{
    /// <summary>From one item to the next.</summary>
    [Authored] public int itemSize = 100;

    /// <summary>Whether items beside the window are switched off.</summary>
    [Authored] public bool cullContent = true;

    /// <summary>The lowest and the highest place that an item may take, in steps; both 0 for a round without an end.</summary>
    [Authored] public int minIndex;

    /// <inheritdoc cref="minIndex"/>
    [Authored] public int maxIndex;

    /// <summary>Whether items that are switched off are left out.</summary>
    [Authored] public bool hideInactive;

    [Authored] private bool m_initPosDisable;

    /// <summary>Fills an item that took another place: the object, its number among the items, and its place.</summary>
    public Action<SceneObject, int, int>? onInitializeItem;

    private readonly List<SceneObject> m_children = [];
    private ScrollView? m_scrollView;
    private bool m_isFirstTime = true;

    /// <summary>Whether the items keep the places that they have.</summary>
    public void setInitPosDisable(bool active) => m_initPosDisable = active;

    /// <summary>Gives the scroll view a push.</summary>
    public void SetScrollMove(Vector2 move)
    {
        if (m_scrollView is not null)
            m_scrollView.Momentum = move;
    }

    /// <summary>Fills one item anew.</summary>
    public void ResetItem(SceneObject item, int index) => UpdateItem(item, index);

    /// <summary>Puts the items in the order in which they lie, and side by side.</summary>
    public virtual void SortBasedOnScrollMovement()
    {
        Collect();
        m_children.Sort((a, b) => IsVertical
            ? b.LocalPosition.Y.CompareTo(a.LocalPosition.Y)
            : a.LocalPosition.X.CompareTo(b.LocalPosition.X));
        ResetChildPositions();
    }

    /// <summary>Puts the items in the order of their names, and side by side.</summary>
    public virtual void SortAlphabetically()
    {
        Collect();
        m_children.Sort(static (a, b) => string.CompareOrdinal(a.Name, b.Name));
        ResetChildPositions();
    }

    /// <summary>Brings the items that left the window on one side to the other, as far as their range goes.</summary>
    public virtual void WrapContent()
    {
        if (m_scrollView is not { } view)
            return;
        var round = m_children.Count * itemSize;
        var middle = Along(view.Panel.ClipCenter - Object.MatrixWithin(view.Object).Translation.AsVector2());
        var reach = (Along(view.Panel.ClipSize) + itemSize) / 2;
        var isAllInRange = true;
        for (var i = 0; i < m_children.Count; i++)
        {
            var item = m_children[i];
            var place = Along(item.LocalPosition.AsVector2());
            var rounds = MathF.Round((middle - place) / round);
            if (rounds != 0 && IsInRange(place + rounds * round))
            {
                place += rounds * round;
                Put(item, place);
                UpdateItem(item, i);
            }
            else
            {
                isAllInRange &= rounds == 0;
                if (m_isFirstTime)
                    UpdateItem(item, i);
            }
            // A range may have fewer places than there are items.
            if (!view.IsPressed)
                item.SetActive(IsInRange(place) && (!cullContent || Math.Abs(place - middle) < reach));
        }
        m_isFirstTime = false;
        // Where the range ends, the view does, too.
        view.IsRestricted = !isAllInRange;
    }

    protected override void Begin()
    {
        SortBasedOnScrollMovement();
        WrapContent();
        if (m_scrollView is not null)
            m_scrollView.Moved += OnMove;
    }

    protected override void Destroyed()
    {
        if (m_scrollView is not null)
            m_scrollView.Moved -= OnMove;
    }

    /// <summary>The scroll view has moved.</summary>
    protected virtual void OnMove() => WrapContent();

    protected virtual void ResetChildPositions()
    {
        if (m_initPosDisable)
            return;
        for (var i = 0; i < m_children.Count; i++)
        {
            m_children[i].LocalPosition = IsVertical ? new Vector3(0, -i * itemSize, 0) : new Vector3(i * itemSize, 0, 0);
            UpdateItem(m_children[i], i);
        }
    }

    /// <param name="item">An item that took another place.</param>
    /// <param name="index">Its number among the items.</param>
    protected virtual void UpdateItem(SceneObject item, int index) =>
        onInitializeItem?.Invoke(item, index, IndexAt(Along(item.LocalPosition.AsVector2())));

    private bool IsVertical => m_scrollView is not { IsVertical: false };

    private float Along(Vector2 place) => IsVertical ? place.Y : place.X;

    private int IndexAt(float place) => (int)MathF.Round(place / itemSize);

    private bool IsInRange(float place) => minIndex == maxIndex || IndexAt(place) >= minIndex && IndexAt(place) <= maxIndex;

    private void Put(SceneObject item, float place) => item.LocalPosition = IsVertical
        ? item.LocalPosition with { Y = place }
        : item.LocalPosition with { X = place };

    private void Collect()
    {
        m_scrollView ??= Object.GetComponentInSelfOrParent<ScrollView>();
        m_children.Clear();
        foreach (var child in Object.Children)
            if (child.IsAlive && (child.ActiveSelf || !hideInactive))
                m_children.Add(child);
    }
}
