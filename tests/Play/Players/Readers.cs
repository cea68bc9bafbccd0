using K7.Server;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations that open stories, or keep them shut.</summary>
internal static class Readers
{
    /// <summary>So much more bond with a card, and the backstage episodes on the way.</summary>
    public static void Bond(Call call, int cardId, int points) => Cards.AddIntimacy(call, Cards.Kind(call, cardId), points);

    public static void Experience(Call call, int points) => Ranks.AddExperience(call, points);
}
