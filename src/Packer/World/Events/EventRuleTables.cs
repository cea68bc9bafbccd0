using K7.Server.World;

namespace K7.Packer.World;

/// <summary>What only the server knows of events and acts: when they run, what they ask and what they bring.</summary>
internal sealed class EventRuleTables(WorldDraft world)
{
    private WorldSource Source => world.Source;

    /// <param name="drops">Reads a list of things that can drop.</param>
    public void Fill(WorldRules rules, Func<Thing, Drop[]> drops)
    {
        var (usual, calendar, applause) = (Source.The("events"), Source.The("calendar"), Source.The("applause"));
        var slots = calendar.All("slot")
            .Select(slot => slot.List.Select(name => Source.Find(slot, "event", name)).ToArray()).ToList();
        rules.events = new()
        {
            slot_days = calendar.Get("days").Number,
            slots = slots.Count,
            act_rate = usual.Get("turns-up").Number,
            act_minutes = usual.Get("stays").Number,
            emergency_rate = usual.Get("encore").Number,
            set_points = usual.Get("set").Number,
            link_points = usual.Get("link").Number,
            candidates = VoteTables.Names(world),
            best_rival = usual.Get("rivals").Number,
            thanks = world.GoodsOf(usual, "thanks"),
            each = [.. Source.All("event").Select(season => Event(season, slots.FindIndex(slot => slot.Contains(season))))],
        };
        rules.add_training_card_appear =
            Source.All("event").SelectMany(season => season.All("trains")).FirstOrDefault()?.Get("steps-in").Number ?? 0;
        rules.acts = new()
        {
            drops = drops(applause.Get("drops")),
            first_clear = world.GoodsOf(applause, "first"),
            level_bonus = applause.Get("level").Number,
            each = [.. WrittenAct.All(Source).Select(Act)],
            first_show = world.GoodsOf(Source.The("shows"), "first"),
            show_points = Source.The("shows").Get("brings").Number,
        };
        var etudes = Source.The("etudes");
        rules.etudes = new()
        {
            gauge = etudes.Get("gauge").Number,
            over_acts = [.. etudes.All("marks").Select(marks => new OverActRule { factors = marks.Words })],
            full_gauge = etudes.Get("full").Text,
            deal_rate = etudes.Get("deal").Number,
            hands = [.. etudes.All("equal").Select(Hand)],
        };
    }

    private EventRule Event(Thing season, int slot) => new()
    {
        event_id = season.Number,
        slot = slot >= 0 ? slot : throw season.Error("The calendar has no slot for this event."),
        title_screen = season.Find("screen") is not { } screen ? 0
            : Source.All("screen").Any(row => row.Number == screen.Number) ? screen.Number
            : throw screen.Error("There is no such title screen."),
        training_points = season.Find("trains")?.Get("act").Number ?? 0,
        spot_rewards = [.. season.All("spot").Select(spot => world.GoodsOf(spot, "opens") ?? new())],
    };

    private static ActRule Act(WrittenAct act) => new()
    {
        program_id = act.Program.Number,
        number = act.Id,
        need = act.Points,
        growth = act.Growth,
        weight = act.Usual.NumberAt(3),
        event_points = act.Usual.NumberAt(4) * act.Pays / 100,
        coins = act.Usual.NumberAt(5),
    };

    /// <summary>Written as "sizes of the groups | points | goods".</summary>
    private HandRule Hand(Thing hand)
    {
        if (hand.Text.Split('|', StringSplitOptions.TrimEntries) is not [var groups, var points, var goods])
            throw hand.Error("Equal cards have their numbers, points and goods, with | between.");
        return new()
        {
            groups = [.. groups.Split(' ').Select(hand.Whole)],
            points = hand.Whole(points),
            reward = world.Goods(hand, goods),
        };
    }
}
