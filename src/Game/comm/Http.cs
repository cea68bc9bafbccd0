using System.Net;

namespace K7.Game;

/// <summary>
/// The one HTTP client of the game, for the game server, assets and pictures alike. Every answer arrives as the server
/// sent it: no redirect is followed, no cookie kept, nothing inflated. Time limits are the callers' own.
/// </summary>
public static class Http
{
    private static readonly PerGame<HttpClient> s_client = new(() => Create());
    private static readonly TimeSpan ConnectLimit = TimeSpan.FromSeconds(18);
    private static readonly TimeSpan IdleLimit = TimeSpan.FromSeconds(20);

    public static HttpClient Client { get => s_client.Value; private set => s_client.Value = value; }

    /// <summary>
    /// Lets the next request open a connection of its own. After a failure the kept ones may be dead without anybody
    /// having noticed. What still runs on them goes on.
    /// </summary>
    public static void ForgetConnections() => Client = Create();

    /// <summary>
    /// Whether an address that a server named may be asked: nobody on the way can listen or answer in its place. Or else it is
    /// the server's own, and the player has chosen to ask it so.
    /// </summary>
    public static bool IsSafe(Uri url) => url.Scheme == "https"
        || url.Scheme == "http" && (url.IsLoopback || url.Authority == GameSettings.Current.ServerUrl?.Authority);

    private static HttpClient Create() => new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        UseCookies = false,
        AutomaticDecompression = DecompressionMethods.None,
        Proxy = new ProxyToOthers(),
        ConnectTimeout = ConnectLimit,
        PooledConnectionIdleTimeout = IdleLimit,
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };
}
