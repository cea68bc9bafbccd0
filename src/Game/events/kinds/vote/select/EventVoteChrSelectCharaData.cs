namespace K7.Game;

/// <summary>A favorite's line for one section of the vote.</summary>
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
