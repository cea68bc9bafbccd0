namespace K7.Game;

/// <summary>A clip on the track of changes of hands.</summary>
public sealed class CustomParentAsset : CustomBaseAsset<CustomParentBehaviour>;
