using System.Globalization;
using K7.Engine.Input;

namespace K7.Game;

// Lists of any length that are made of the few items that a window shows: each takes the place of another one that left.
// They run downwards, in as many columns as the grid says.
public abstract partial class UIScrollViewCameraBase
{
    /// <summary>How many items are made in a frame when the list starts behind the loading indicator.</summary>
    public const int WaitNum = 10;

    // The names of shown items, made once for the longest list, so that scrolling makes none.
    private static readonly PerGame<string[]> s_names = new(() => []);

    /// <summary>Fills an item that comes into the window. Its index counts from 0.</summary>
    public Action<int, SceneObject>? InsideCallBackRecycle;

    /// <summary>Takes leave of an item that goes out of the window.</summary>
    public Action<int, SceneObject>? OutsideCallBackRecycle;

    /// <summary>Told each item that has come into the window, once it is filled.</summary>
    public Action<UIScrollViewItem>? insideCallBackRecycle;

    /// <summary>What the window shows, by index.</summary>
    private readonly Dictionary<int, UIScrollViewItem> m_insideItemDict = [];

    /// <summary>The items that show nothing now, longest idle first.</summary>
    private readonly Queue<UIScrollViewItem> m_cacheList = [];

    private SceneObject? m_basisItem;
    private UIScrollViewItem? m_hideReservation;
    private Action? m_onStarted;
    private string m_itemPath = "";
    private string? m_tagName;
    private Vector2? m_itemSize;
    private Set m_inside;
    private Vector2 m_offSet;
    private int m_itemNum;
    private int m_pageNum_racycle;
    private int m_toMake;
    private bool m_isAsync;
    private bool m_isStarted;

    /// <summary>A range of indexes, the last one left out.</summary>
    private readonly record struct Set(int first, int end)
    {
        public bool Contains(int index) => index >= first && index < end;
    }

    /// <summary>Whether the list uses a few items again and again. Once it does, it does so for good.</summary>
    public bool IsRecycle { get; private set; }

    /// <summary>Starts a list of <paramref name="itemNum"/> items that are all made like one template.</summary>
    public void OnStart(
        string path, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack,
        Action<int, SceneObject>? outsideCallBack)
    {
        m_itemPath = path;
        Start(itemNum, tagName, insideCallBack, outsideCallBack, false, null);
    }

    /// <summary>The same with an object of the scene as the template, which becomes the first item.</summary>
    public void OnStart(
        SceneObject template, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack,
        Action<int, SceneObject>? outsideCallBack)
    {
        SetTemplate(template, null);
        Start(itemNum, tagName, insideCallBack, outsideCallBack, false, null);
    }

    /// <summary>Makes the items over several frames, behind the loading indicator, and tells when the list is there.</summary>
    public void OnStartAsync(
        string path, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack,
        Action<int, SceneObject>? outsideCallBack, Action? onStarted)
    {
        m_itemPath = path;
        Start(itemNum, tagName, insideCallBack, outsideCallBack, true, onStarted);
    }

    /// <inheritdoc cref="OnStartAsync(string, int, string?, Action{int, SceneObject}?, Action{int, SceneObject}?, Action?)"/>
    public void OnStartAsync(
        SceneObject template, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack,
        Action<int, SceneObject>? outsideCallBack, Action? onStarted, Vector2? itemScale = null)
    {
        SetTemplate(template, itemScale);
        Start(itemNum, tagName, insideCallBack, outsideCallBack, true, onStarted);
    }

    /// <summary>Takes back all items and shows as many as there are now, from the start or from where the list is.</summary>
    public void OnFilter(int createNum, bool refreshPos)
    {
        OnEnd();
        m_itemNum = Math.Max(0, createNum);
        NameUpTo(m_itemNum);
        ComeNear(m_itemNum);
        Refresh(refreshPos);
    }

    /// <summary>Which item, counted from 0, stands at the top whenever the list goes back to its start.</summary>
    public void OnSetPos(int pageNum) => m_pageNum_normal = m_pageNum_racycle = pageNum;

    /// <summary>Fills the items in the window anew.</summary>
    public void OnRefresh()
    {
        for (var i = m_inside.first; i < m_inside.end; i++)
            if (m_insideItemDict.TryGetValue(i, out var item))
                OutsideCallBackRecycle?.Invoke(i, item.Object);
        for (var i = m_inside.first; i < m_inside.end; i++)
            if (m_insideItemDict.TryGetValue(i, out var item))
                InsideCallBackRecycle?.Invoke(i, item.Object);
    }

    /// <summary>Takes back all items.</summary>
    public void OnEnd()
    {
        HideReserved();
        for (var i = m_inside.first; i < m_inside.end; i++)
            if (Leave(i) is { } item)
                HideItem(item);
        m_inside = default;
    }

    protected override void Shown()
    {
        if (m_toMake > 0)
            AppLoading.On(this);
    }

    protected override void Hidden()
    {
        if (m_toMake > 0)
            AppLoading.Off(this);
    }

    protected override void Tick()
    {
        if (m_hideReservation is not null && !IsPressed(m_hideReservation))
            HideReserved();
        if (m_hasHeldItem)
            checkInCameraItems();
        if (m_toMake > 0)
            MakeMore(WaitNum);
    }

    private void SetTemplate(SceneObject template, Vector2? itemScale)
    {
        m_basisItem = template;
        m_itemSize = itemScale ?? template.LocalScale.AsVector2();
    }

    private void Start(
        int itemNum, string? tagName, Action<int, SceneObject>? inside, Action<int, SceneObject>? outside, bool isAsync,
        Action? onStarted)
    {
        (InsideCallBackRecycle, OutsideCallBackRecycle, m_onStarted) = (inside, outside, onStarted);
        (m_tagName, m_isAsync, IsRecycle) = (tagName, isAsync, true);
        m_itemNum = Math.Max(0, itemNum);
        App.Assert(!IsSideScroll, $"{Object.Path} uses items again and can't scroll sideways.");
        // The items stand where this list puts them.
        if (m_grid is not null)
            m_grid.Enabled = false;
        if (m_table is not null)
            m_table.Enabled = false;
        if (m_isCameraBoundsSet)
            MakeItems();
    }

    // Making items ---------------------------------------------------------------------------------------------------

    /// <summary>Runs when the list was started and its window is known.</summary>
    private void MakeItems()
    {
        if (m_isStarted && Alive(m_basisItem))
        {
            Finish();
            return;
        }
        // Items of an earlier start may have gone with their tag.
        m_cacheList.Clear();
        m_insideItemDict.Clear();
        LinkItem.Layer = Layers.Find(LayerName);
        if (!Alive(m_basisItem))
            SetTemplate(AppUIManager.CreateInstance(m_itemPath, LinkItem, m_tagName), null);
        m_basisItem!.SetParent(LinkItem);
        m_basisItem.SetActive(true);
        // What can be touched of an item beyond its measure is room that the first and the last one need.
        if (m_basisItem.GetComponent<BoxCollider>() is { } collider && m_basisItem.GetComponent<Widget>() is { } widget)
            m_offSet = Vector2.Max(default, collider.Size.AsVector2() - widget.Size) / 2;
        Add(m_basisItem);

        m_toMake = calcViewNum() - 1;
        if (!m_isAsync)
        {
            MakeMore(m_toMake);
            return;
        }
        if (IsRunning)
            AppLoading.On(this);
        MakeMore(1);
    }

    /// <summary>How many items a window needs: two lines more than it shows, and one that the player may be holding.</summary>
    private int calcViewNum() => Columns * ((int)MathF.Ceiling(WindowSize.Y / Cell.Y) + 2) + 1;

    private void MakeMore(int count)
    {
        for (; count > 0 && m_toMake > 0; count--, m_toMake--)
            AddCopy();
        if (m_toMake > 0)
            return;
        AppLoading.Off(this);
        Finish();
    }

    private void Finish()
    {
        m_isStarted = true;
        DraggableCamera.SetupRecycle(this);
        OnFilter(m_itemNum, true);
        m_onStarted?.Invoke();
    }

    private void AddCopy() => Add(AppUIManager.CreateInstance(m_basisItem, LinkItem, m_tagName));

    private void Add(SceneObject target)
    {
        target.SetLayerChildren(LinkItem.Layer, true);
        HideItem(SetupItem(target));
    }

    // Showing them ---------------------------------------------------------------------------------------------------

    private void checkInCameraRecycle()
    {
        var inside = getInsideSet();
        if (!m_isStarted || inside == m_inside)
            return;
        // Who leaves comes first: it is the one to show what enters.
        for (var i = m_inside.first; i < m_inside.end; i++)
        {
            if (inside.Contains(i) || Leave(i) is not { } item)
                continue;
            if (IsPressed(item))
                m_hideReservation = item;
            else
                HideItem(item);
        }
        m_inside = inside;
        for (var i = inside.first; i < inside.end; i++)
            if (!m_insideItemDict.ContainsKey(i))
                Enter(i);
    }

    private void Enter(int index)
    {
        // What the player still holds shows its old place, and keeps it when that comes back.
        var item = m_hideReservation?.Index == index ? m_hideReservation : ShowItem(index);
        if (item == m_hideReservation)
            m_hideReservation = null;
        item.IsInside = true;
        m_insideItemDict.Add(index, item);
        InsideCallBackRecycle?.Invoke(index, item.Object);
        insideCallBackRecycle?.Invoke(item);
    }

    private UIScrollViewItem? Leave(int index)
    {
        if (!m_insideItemDict.Remove(index, out var item))
            return null;
        item.IsInside = false;
        OutsideCallBackRecycle?.Invoke(index, item.Object);
        return item;
    }

    private UIScrollViewItem ShowItem(int index)
    {
        if (m_cacheList.Count == 0)
            AddCopy();
        var item = m_cacheList.Dequeue();
        item.Index = index;
        item.Object.Name = s_names.Value[index];
        item.Object.LocalScale = new Vector3(m_itemSize!.Value, 1);
        item.Object.LocalPosition = new Vector3(index % Columns * Cell.X, index / Columns * -Cell.Y, 0);
        return item;
    }

    /// <summary>Hidden by its scale, an item stays awake and keeps all that it has loaded.</summary>
    private void HideItem(UIScrollViewItem item)
    {
        item.Object.Name = UIScrollViewItem.HIDE;
        Tween.StopScale(item.Object); // one that springs back from a press would show again
        item.Object.LocalScale = default;
        m_cacheList.Enqueue(item);
    }

    /// <summary>Hides the item that left the window while the player held it.</summary>
    private void HideReserved()
    {
        if (m_hideReservation is null)
            return;
        HideItem(m_hideReservation);
        m_hideReservation = null;
    }

    private bool IsPressed(UIScrollViewItem item) =>
        DraggableCamera.PressingDragCamera.OrNone()?.Object.IsBelow(item.Object) == true;

    // Where they stand -----------------------------------------------------------------------------------------------

    private int Columns => Math.Max(1, m_grid?.MaxPerLine ?? 1);

    private Vector2 Cell => m_grid is null ? new Vector2(100) : new Vector2(m_grid.CellWidth, m_grid.CellHeight);

    private Box BoundsOfCells()
    {
        var lines = (m_itemNum + Columns - 1) / Columns;
        var half = Cell / 2 + m_offSet;
        // Nothing to see takes no room, and lies where the first line would begin.
        return lines == 0
            ? new Box(new Vector3(-half.X, Cell.Y / 2, 0), new Vector3(half.X, Cell.Y / 2, 0))
            : new Box(
                new Vector3(-half.X, (1 - lines) * Cell.Y - half.Y, 0), new Vector3((Columns - 1) * Cell.X + half.X, half.Y, 0));
    }

    /// <summary>The lines that the window shows or touches.</summary>
    private Set getInsideSet()
    {
        var first = Math.Max(0, (int)MathF.Ceiling(-Camera_T / Cell.Y - 0.5f)) * Columns;
        var end = Math.Min(m_itemNum, ((int)MathF.Floor(-Camera_B / Cell.Y + 0.5f) + 1) * Columns);
        return first < end ? new Set(first, end) : default;
    }

    /// <summary>Where the window's upper edge belongs: at the item asked for, or at the first one.</summary>
    private float TopOfPage()
    {
        if (IsRecycle)
            return m_pageNum_racycle > 0 ? (0.5f - m_pageNum_racycle / Columns) * Cell.Y : m_allBounds.Max.Y;
        return m_pageNum_normal >= 1 && m_pageNum_normal <= m_itemList.Count
            ? m_itemList[m_pageNum_normal - 1].BoundsIn(LinkItem).Max.Y
            : m_allBounds.Max.Y;
    }

    private static void NameUpTo(int count)
    {
        var known = s_names.Value.Length;
        if (known >= count)
            return;
        Array.Resize(ref s_names.Value, count);
        for (; known < count; known++)
            s_names.Value[known] = known.ToString(CultureInfo.InvariantCulture);
    }
}
