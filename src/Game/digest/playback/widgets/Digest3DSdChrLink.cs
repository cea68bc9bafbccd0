namespace K7.Game;

/// <summary>Where the small figures stand.</summary>
public sealed class Digest3DSdChrLink : Component
{
    [Authored] public SceneObject SdChrBase = null!;
}
