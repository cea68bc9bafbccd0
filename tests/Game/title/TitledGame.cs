using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Play;
using K7.Server;

namespace K7.Game.Tests.title;

/// <summary>The whole game at its title, with a player who has just registered.</summary>
public abstract class TitledGame : IDisposable
{
    private readonly FreshGame _game;

    protected TitledGame()
    {
        GameScope.Begin();
        _game = new FreshGame(server => server with { Switches = Switches, Log = _ => { } }, []);
        Driver = new Driver(_game.Settings, GamePlatform.Headless());
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top, 60);
        Driver.Register();
        Driver.Rest();
    }

    protected ServerSwitches Switches { get; } = new() { SkipTutorial = true };

    protected Driver Driver { get; }

    public void Dispose()
    {
        Driver.Dispose();
        _game.Dispose();
        GC.SuppressFinalize(this);
    }
}
