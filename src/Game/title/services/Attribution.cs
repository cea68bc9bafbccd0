namespace K7.Game;

/// <summary>Stands in for the services that count installations and what players do. Nothing leaves the device.</summary>
public static class Attribution
{
    private static readonly PerGame<Action<Event>?> Listeners = new();
    private static readonly PerGame<string?> s_appToken = new();

    /// <summary>The same for every desktop: there is nothing here that advertisers could follow.</summary>
    public const string AdvertisingId = "00000000-0000-0000-0000-000000000000";

    /// <summary>1 would permit tracking.</summary>
    public const int TrackingFlag = 0;

    /// <summary>An event by its token; purchases with what they brought in.</summary>
    public readonly record struct Event(string Token, double Revenue = 0, string? Currency = null);

    /// <summary>Where a real service would be plugged in.</summary>
    public static event Action<Event>? Reported { add => Listeners.Value += value; remove => Listeners.Value -= value; }

    /// <summary>The app that the service was started for.</summary>
    public static string? AppToken { get => s_appToken.Value; private set => s_appToken.Value = value; }

    public static void Start(string appToken) => AppToken = appToken;

    public static void Report(Event happened) => Listeners.Value?.Invoke(happened);
}
