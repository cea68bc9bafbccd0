namespace K7.Game;

/// <summary>The title over the link skills.</summary>
public sealed class DigestLinkSkillTitleMain : Component
{
    [Authored] public Animator linkSkillTitleAnimator = null!;
}
