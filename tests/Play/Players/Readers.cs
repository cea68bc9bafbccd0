using K7.Server;
using K7.Server.Events;
using K7.Server.Rules;

namespace K7.Play.Players;

/// <summary>Preparations that open stories, or keep them shut.</summary>
internal static class Readers
{
    /// <summary>So much more bond with a card, and the backstage episodes on the way.</summary>
    public static void Bond(Call call, int cardId, int points) => Cards.AddIntimacy(call, Cards.Kind(call, cardId), points);

    public static void Experience(Call call, int points) => Ranks.AddExperience(call, points);

    /// <summary>The player has chosen to play this revival.</summary>
    public static void Reviving(Call call, int eventId)
    {
        Calendar.CatchUp(call);
        call.User.u_event_revival_select =
            new() { event_id = eventId, event_revival_id = Revivals.Find(call, eventId)!.event_revival_id };
    }
}
