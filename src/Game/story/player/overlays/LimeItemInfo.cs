namespace K7.Game;

/// <summary>One message of the chat, and where the chat stood when it came.</summary>
public sealed record LimeItemInfo
{
    public string ScenarioLabel { get; init; } = "";
    public int ScenarioLine { get; init; }
    public StoryLimeManager.LimeType LimeType { get; init; }
    public string NameLabel { get; init; } = "";
    public string Label { get; init; } = "";
    public string? StampPath { get; init; }
    public string? IconPath { get; init; }
    public string Time { get; init; } = "";
    public bool Read { get; init; }
    public string? Position { get; init; }
    public string BaseColor { get; init; } = "";

    /// <summary>What later rows call it.</summary>
    public string MsgKey { get; init; } = "";

    /// <summary>By how many it was read.</summary>
    public string ReadNum { get; init; } = "";

    public int AnchorTop { get; init; }
    public int AnchorBottom { get; init; }

    /// <summary>A row has one message at most.</summary>
    public string Key => $"Lime_{ScenarioLabel}_{ScenarioLine:00000}";
}
