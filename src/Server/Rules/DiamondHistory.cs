using K7.Server.Players;
using K7.Server.World;

namespace K7.Server.Rules;

/// <summary>What diamonds a player bought and spent, as the shop shows it.</summary>
internal static class DiamondHistory
{
    private const int MostEntries = 200;

    public static void Bought(Call call, int num, float price) => Add(call, new DiamondEntry { num = num, price = price });

    public static void Spent(Call call, int num, DiamondUse use, int? scoutNameId)
    {
        var text = call.Rules.diamond_use_texts?.GetValueOrDefault((int)use) ?? 0;
        if (num > 0)
            Add(call,
                new DiamondEntry { num = -num, text_id = scoutNameId ?? text, format_id = scoutNameId is null ? null : text });
    }

    private static void Add(Call call, DiamondEntry entry)
    {
        entry.date = ServerClock.Text(call.Now);
        call.Hidden.diamonds = [entry, .. (call.Hidden.diamonds ?? []).Take(MostEntries - 1)];
    }
}
