namespace K7.Game;

/// <summary>One post of the photo feed.</summary>
public sealed record InsteItemInfo
{
    public string ScenarioLabel { get; init; } = "";
    public int ScenarioLine { get; init; }
    public string CharaName { get; init; } = "";
    public string ImgPath { get; init; } = "";
    public string IconPath { get; init; } = "";

    /// <summary>What later rows call it.</summary>
    public string InsteKey { get; init; } = "";

    /// <summary>How many like it, without the player.</summary>
    public int Good { get; init; }

    public string HashTag { get; init; } = "";
    public string Comment { get; init; } = "";

    /// <summary>What may be heard when the player likes it.</summary>
    public string VoiceLabel { get; init; } = "";

    public bool IsGood { get; init; }

    /// <summary>A row has one post at most.</summary>
    public string Key => $"Inste_{ScenarioLabel}_{ScenarioLine:00000}";
}
