namespace K7.Game;

/// <summary>One season of the title's carousel.</summary>
public sealed class Title005Item : Component
{
    [Authored] public Sys.TeamType m_teamType = Sys.TeamType.Spring;
}
