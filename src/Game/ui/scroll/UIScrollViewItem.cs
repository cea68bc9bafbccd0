namespace K7.Game;

/// <summary>Marks an item of a list. A list adds it where a template has none.</summary>
public class UIScrollViewItem : Component
{
    public const string HIDE = "[Hide]";

    /// <summary>What the item takes up in its list.</summary>
    [Authored] public Widget? widget;

    /// <summary>Counted from 1 among the shown items that hang on the list, from 0 among those that are used again.</summary>
    public int Index { get; set; }

    /// <summary>Whether the item is left out: it is neither seen nor counted, and its place is closed.</summary>
    public bool Hide { get; set; }

    public bool IsInside { get; set; }
}
