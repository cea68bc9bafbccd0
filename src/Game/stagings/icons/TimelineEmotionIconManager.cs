namespace K7.Game;

/// <summary>The icons of feelings on timelines.</summary>
public sealed class TimelineEmotionIconManager : EmotionIconManager;
