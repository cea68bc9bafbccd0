namespace K7.Game;

/// <summary>
/// A request as it goes out. A repeat sends the same one again, byte for byte, so that the server knows it by its id.
/// </summary>
internal sealed record ApiPost(Uri Url, IReadOnlyList<KeyValuePair<string, string>> Headers, byte[] Body)
{
    /// <summary>
    /// What the request ends with when the device has no network. The rewarded videos have a dialog of their own for
    /// that.
    /// </summary>
    public enStatusCode NoNetwork => Url.AbsolutePath.Contains("applovin", StringComparison.Ordinal)
        ? enStatusCode.CanNotConnectNetworkApplovin
        : enStatusCode.CanNotConnectNetwork;

    public HttpRequestMessage ToMessage()
    {
        var message = new HttpRequestMessage(HttpMethod.Post, Url) { Content = new ByteArrayContent(Body) };
        foreach (var (name, value) in Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content.Headers.TryAddWithoutValidation(name, value);
        return message;
    }
}
