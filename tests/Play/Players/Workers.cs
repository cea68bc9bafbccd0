using K7.Server;

namespace K7.Play.Players;

/// <summary>Preparations for the part-time jobs.</summary>
internal static class Workers
{
    /// <summary>The server knows nothing of the job under way.</summary>
    public static void Sacked(Call call) => call.Hidden.work = null;
}
