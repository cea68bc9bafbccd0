namespace K7.Game;

/// <summary>A play's logo, for a sequence to show.</summary>
public sealed class DigestLogoMain : Component
{
    [Authored] public Picture logo = null!;
}
