namespace K7.Game;

/// <summary>The band that calls to a surprise act.</summary>
public sealed class DigestMainEvCutin : Component
{
    [Authored] public SceneObject ctrlCutin = null!;
}
