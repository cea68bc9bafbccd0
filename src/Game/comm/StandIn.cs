using System.Net;
using System.Text.Json;

namespace K7.Game;

/// <summary>Asks what our own server offers in place of services outside the game, such as a sign-in or a store.</summary>
public static class StandIn
{
    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(15);

    /// <param name="Fields">Nothing when the service said no, or could not be reached.</param>
    /// <param name="IsRefused">Whether it said no.</param>
    public readonly record struct Answer(Dictionary<string, string>? Fields, bool IsRefused = false);

    /// <summary>Posts a form in the name of this device. The task never fails.</summary>
    public static Task<Answer> Post(string service, Dictionary<string, string> form)
    {
        var client = ApiCommManager.Instance!;
        var request = new HttpRequestMessage(HttpMethod.Post, new Uri(client.ServerUrl, $"stand-in/{service}"))
        {
            Content = new FormUrlEncodedContent(form),
        };
        foreach (var (name, value) in client.BuildIdentity())
            request.Headers.Add(name, value);
        return Background.Run(() => Send(request));
    }

    private static async Task<Answer> Send(HttpRequestMessage request)
    {
        try
        {
            using var patience = new CancellationTokenSource(Limit);
            using var reply = await Http.Client.SendAsync(request, patience.Token);
            return reply.IsSuccessStatusCode
                ? new(JsonSerializer.Deserialize<Dictionary<string, string>>(await reply.Content.ReadAsStringAsync()))
                : new(null, reply.StatusCode == HttpStatusCode.Forbidden);
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or JsonException)
        {
            return default;
        }
        finally
        {
            request.Dispose();
        }
    }
}
