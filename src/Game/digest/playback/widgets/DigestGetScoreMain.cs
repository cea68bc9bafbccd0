namespace K7.Game;

/// <summary>The points that pop up over a member.</summary>
public sealed class DigestGetScoreMain : Component
{
    /// <summary>What nine places can show.</summary>
    public const int Most = 999_999_999;

    [Authored] private SpriteNumber m_number = null!;

    public void setScoreSprite(double score) => m_number.Value = (long)Math.Clamp(score, 0, Most);
}
