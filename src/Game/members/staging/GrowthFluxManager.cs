namespace K7.Game;

/// <summary>The manager of the stagings in which small figures show how a card grows.</summary>
public sealed class GrowthFluxManager : BaseFluxManager<GrowthFluxManager>;
