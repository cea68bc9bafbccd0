using K7.Server.Events;
using K7.Server.Players;
using K7.Server.Rules;
using K7.Server.World;

namespace K7.Server.Acts;

using Change = Api.Tipping.Change;

/// <summary>The five cards that some won etudes end with. The player may exchange any of them once, and equal ones pay.</summary>
internal static class Deals
{
    private const int Size = 5, Icons = 4;

    /// <summary>Perhaps deals after an etude.</summary>
    public static int[]? After(Call call, Etude etude, bool isWon)
    {
        Settle(call);
        call.Hidden.deal = isWon && call.Dice.Chance(call.Rules.etudes.deal_rate)
            ? new Deal { event_id = etude.Event!.event_id, icons = [.. Enumerable.Range(0, Size).Select(_ => Draw(call))] }
            : null;
        return call.Hidden.deal?.icons;
    }

    public static Change.Response.Main AnswerChange(Call call, Change.Request.Main request)
    {
        if (call.Hidden.deal is not { icons: { } dealt } deal || deal.event_id != request.event_id
            || request.change_card_bit is < 0 or >= 1 << Size)
            throw new Refusal(enStatusCode.BadRequest, "No such cards were dealt.");
        if (EventRuns.Find(call, deal.event_id) is not { event_ed_flag: 0 } running)
            throw new Refusal(enStatusCode.Closed);
        call.Hidden.deal = null;
        // The first card is the highest bit.
        int[] icons = [.. dealt.Select((icon, i) => (request.change_card_bit >> (Size - 1 - i) & 1) == 1 ? Other(call, icon) : icon)];
        var hand = Worth(call, icons);
        return new()
        {
            tipping_chara_icon_list = icons,
            tipping_list = Goods.Give(call, hand.reward, "Etude"),
            event_point_achievement = EventPoints.Add(call, running, hand.points),
        };
    }

    /// <summary>Pays for cards that were left on the table, as they lie there.</summary>
    public static void Settle(Call call)
    {
        if (call.Hidden.deal is not { icons: { } icons } deal)
            return;
        call.Hidden.deal = null;
        var hand = Worth(call, icons);
        Goods.Send(call, hand.reward, "Your last cards");
        if (EventRuns.Find(call, deal.event_id) is { } of)
            EventPoints.Add(call, of, hand.points, isTold: false);
    }

    private static HandRule Worth(Call call, int[] icons)
    {
        int[] groups = [.. icons.CountBy(icon => icon).Select(group => group.Value).Where(size => size > 1).OrderDescending()];
        return Array.Find(call.Rules.etudes.hands ?? [], rule => groups.SequenceEqual(rule.groups ?? [])) ?? new();
    }

    private static int Draw(Call call) => 1 + call.Dice.Next(Icons);

    /// <summary>A card that is changed never comes back as it was: nobody would believe that anything has happened.</summary>
    private static int Other(Call call, int icon) => 1 + (icon + call.Dice.Next(Icons - 1)) % Icons;
}
