namespace K7.Game;

/// <summary>The sign of the lead's team.</summary>
public sealed class DigestIconMain : Component
{
    [Authored] public Sprite sprite = null!;
}
