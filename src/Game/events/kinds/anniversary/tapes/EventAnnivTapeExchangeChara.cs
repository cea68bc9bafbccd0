namespace K7.Game;

/// <summary>The usher, who keeps the tapes.</summary>
public sealed class EventAnnivTapeExchangeChara : Guide;
