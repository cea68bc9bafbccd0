namespace K7.Game;

/// <summary>What everybody says as the player's favorite in one vote.</summary>
[Authored]
public sealed class EventVoteChrSelectScriptableObject
{
    public EventVoteChrSelectSheetData?[] sheetList = [];

    public void Add(EventVoteChrSelectSheetData sheet) => sheetList = Added(sheetList, sheet);

    public void Clear() => sheetList = [null];

    /// <summary>An empty last slot is filled before the array grows.</summary>
    internal static T?[] Added<T>(T?[] slots, T element) where T : class =>
        slots is [.. var filled, null] ? [.. filled, element] : [.. slots, element];
}

/// <summary>The lines of one member.</summary>
[Authored]
public sealed class EventVoteChrSelectSheetData
{
    public int charaId;
    public EventVoteChrSelectCharaData?[] charaData = [];

    public void Add(EventVoteChrSelectCharaData line) => charaData = EventVoteChrSelectScriptableObject.Added(charaData, line);

    public void Clear() => charaData = [null];
}

/// <summary>The line for one section of the vote.</summary>
[Authored]
public sealed class EventVoteChrSelectCharaData
{
    public Sys.VoteSection section;

    /// <summary>The folder of the sheet.</summary>
    public string voiceType = "";

    public string voiceCueSheet = "";
    public string voiceCueName = "";

    /// <summary>The sheet has a stream file.</summary>
    public bool voiceStreaming;

    public string text = "";
}
