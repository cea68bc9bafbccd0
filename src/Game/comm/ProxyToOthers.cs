using System.Net;

namespace K7.Game;

/// <summary>
/// The proxy that the player's system is set to, but not on the way to this machine itself: the server inside the game is
/// here, and a proxy would look for it elsewhere.
/// </summary>
internal sealed class ProxyToOthers : IWebProxy
{
    public ICredentials? Credentials
    {
        get => HttpClient.DefaultProxy.Credentials;
        set => HttpClient.DefaultProxy.Credentials = value;
    }

    public Uri? GetProxy(Uri destination) => destination.IsLoopback ? null : HttpClient.DefaultProxy.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
}
