namespace K7.Game;

/// <summary>A place on the drum, with the people who stand about and the mark that says it has work.</summary>
public sealed class ArbeitMapAreaMain : Component
{
    [Authored] private ArbeitPanel mobAnim = null!;
    [Authored] private ArbeitPanel exclMarkAnim = null!;

    public ArbeitPanel Mob => mobAnim;

    public ArbeitPanel Mark => exclMarkAnim;
}
