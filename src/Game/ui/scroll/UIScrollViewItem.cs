namespace K7.Game;

/// <summary>Marks an item of a list. A list adds it where a template has none.</summary>
public class UIScrollViewItem : Component
{
    public const string HIDE = "[Hide]";

    /// <summary>What the item takes up in its list; all that is seen or touched of it without one.</summary>
    [Authored] public Widget? widget;

    /// <summary>Told the item's number when it comes into the window.</summary>
    public Action<int>? insideItemCallBack;

    /// <summary>Told the item's number when it leaves the window.</summary>
    public Action<int>? outsideItemCallBack;

    /// <summary>Told the item's number when it gets one.</summary>
    public Action<int>? attachIndexCallBack;

    private bool m_isHide;
    private string? m_name_go;

    /// <summary>Counted from 1 among the shown items that hang on a list, from 0 among those that are used again.</summary>
    public int Index { get; set; }

    public bool IsInside { get; set; }

    /// <summary>Whether the list leaves the item's colliders alone, so that it can't be dragged by them.</summary>
    public bool IsDragCameraCheck { get; set; }

    /// <summary>
    /// Whether the item is left out: it is neither seen nor counted, and gives up its place at the next layout.
    /// </summary>
    public bool Hide
    {
        get => m_isHide;
        set
        {
            m_name_go ??= Object.Name;
            m_isHide = value;
            Object.Name = value ? HIDE + m_name_go : m_name_go;
            Object.SetActive(!value);
        }
    }

    /// <summary>The list begins to use the item.</summary>
    public virtual void Init()
    {
    }

    /// <summary>The room that the item takes, as its list sees it.</summary>
    public Box BoundsIn(SceneObject list)
    {
        var (holder, box) = Alive(widget) ? (widget.Object, widget.LocalExtent) : (Object, Object.Bounds);
        return box.IsEmpty ? box : box.Transform(holder.MatrixWithin(list));
    }
}
