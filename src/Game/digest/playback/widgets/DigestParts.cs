namespace K7.Game;

// Templates of an act that only hand out one of their parts.

/// <summary>Where the small figures stand.</summary>
public sealed class Digest3DSdChrLink : Component
{
    [Authored] public SceneObject SdChrBase = null!;
}

/// <summary>The lights of the stage.</summary>
public sealed class RenderSpotLightMain : Component
{
    /// <summary>The one into which the boxes fall.</summary>
    [Authored] public SceneObject ctrlLightB = null!;
}

/// <summary>The sign of the lead's team.</summary>
public sealed class DigestIconMain : Component
{
    [Authored] public Sprite sprite = null!;
}

public sealed class DigestLogoMain : Component
{
    [Authored] public Picture logo = null!;
}

/// <summary>The title over the link skills.</summary>
public sealed class DigestLinkSkillTitleMain : Component
{
    [Authored] public Animator linkSkillTitleAnimator = null!;
}

/// <summary>The band that calls to a surprise act.</summary>
public sealed class DigestMainEvCutin : Component
{
    [Authored] public SceneObject ctrlCutin = null!;
}
