using System.Diagnostics;
using K7.Api;
using K7.Engine.Scene;

namespace K7.Game.Tests.comm;

/// <summary>A game that speaks with a server, and whose dialogs only note what they would show.</summary>
public abstract class ServedGame : SavedGame, IRequestDialogs, IDisposable
{
    protected ServedGame()
    {
        Start();
        SysRequest.Dialogs = this;
    }

    protected FakeServer Server { get; } = new();

    /// <summary>What the player and the callers were told, in order.</summary>
    protected List<string> Heard { get; } = [];

    protected Action? PressRetry { get; private set; }

    protected static DataStore Store => SysRequest.Store;

    protected void Start()
    {
        Restart();
        Managers.AddComponent<AppGlobalManager>();
        Managers.AddComponent<AppConnecting>();
        Managers.AddComponent<ApiCommManager>().ServerUrl = Server.Url;
        Managers.AddComponent<AppUser>();
    }

    protected void Hear(enStatusCode status) => Heard.Add($"caller {(int)status}");

    /// <summary>Steps frames until so many things were heard.</summary>
    protected void Hears(params string[] expected)
    {
        var limit = Stopwatch.StartNew();
        while (Heard.Count < expected.Length && limit.Elapsed < TimeSpan.FromSeconds(60))
        {
            World.Current.Frame(1 / 60.0);
            Thread.Sleep(1);
        }
        Assert.Equal(expected, Heard);
        Heard.Clear();
    }

    void IRequestDialogs.OpenRetry(enStatusCode status, Action retry)
    {
        Heard.Add($"retry {(int)status}");
        PressRetry = retry;
    }

    void IRequestDialogs.OpenTop(enStatusCode status) => Heard.Add($"top {(int)status}");

    public new void Dispose()
    {
        SysRequest.Dialogs = null;
        Server.Dispose();
        base.Dispose();
    }
}
