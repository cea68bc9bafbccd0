namespace K7.Game;

/// <summary>The manager of the stagings in a lesson.</summary>
public sealed class LessonFluxManager : BaseFluxManager<LessonFluxManager>;
