namespace K7.Game;

/// <summary>For timelines: the template of a type of balloon.</summary>
public sealed class TimelineMessageInfoScriptableData : MessageInfoRecord;
