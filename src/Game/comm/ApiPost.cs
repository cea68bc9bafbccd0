namespace K7.Game;

/// <summary>
/// A request as it goes out. A repeat sends the same one again, byte for byte, so that the server knows it by its id.
/// </summary>
internal sealed class ApiPost(enApiType type, Uri url, KeyValuePair<string, string>[] headers, byte[] body)
{
    public enApiType Type => type;

    public Uri Url => url;

    /// <summary>
    /// What the request ends with when the device has no network. The rewarded videos have a dialog of their own for that.
    /// </summary>
    public enStatusCode NoNetwork => Type == enApiType.OfferwallCallback
        ? enStatusCode.CanNotConnectNetworkApplovin
        : enStatusCode.CanNotConnectNetwork;

    /// <summary>The message for one attempt.</summary>
    public HttpRequestMessage ToMessage()
    {
        var message = new HttpRequestMessage(HttpMethod.Post, url) { Content = new ByteArrayContent(body) };
        foreach (var (name, value) in headers)
            if (!message.Headers.TryAddWithoutValidation(name, value))
                message.Content.Headers.TryAddWithoutValidation(name, value);
        return message;
    }
}
