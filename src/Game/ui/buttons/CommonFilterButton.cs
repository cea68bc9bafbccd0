namespace K7.Game;

/// <summary>A button of a filter group: one choice, or no filter at all, or every choice at once.</summary>
public sealed class CommonFilterButton : CommonSortButton
{
    /// <summary>Stands for no filter.</summary>
    public bool IsAll { get; set; }

    /// <summary>Stands for every choice.</summary>
    public bool IsSelectAll { get; set; }

    /// <summary>The choice, a value of any enumeration.</summary>
    public Enum? EnumType { get; set; }

    public bool IsOn => CurrentState == State.SelectOn;

    public bool IsChoice => !IsAll && !IsSelectAll;
}
