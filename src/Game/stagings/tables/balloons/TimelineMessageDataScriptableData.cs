namespace K7.Game;

/// <summary>For timelines: a line that a figure says.</summary>
public sealed class TimelineMessageDataScriptableData : MessageRecord;
