using K7.Play;

namespace K7.Game.Tests.ui;

/// <summary>Tests of what the whole game shows, one after the other in the same game.</summary>
public abstract class ShownTest : IClassFixture<ShownGame>
{
    protected ShownTest(ShownGame game)
    {
        game.Scope.Enter();
        (Player, Gallery) = (game.Driver, game.Gallery);
    }

    protected Driver Player { get; }

    protected Gallery Gallery { get; }
}
