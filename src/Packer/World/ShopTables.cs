/*
 * Turns the source's items, music, titles, gem packs, exchanges and tryouts into rows of the
 * master tables. Fill is the entry point: it goes through the kinds in turn, leaves the larger
 * rows to helper methods and stores the finished arrays in world.Master. Names and descriptions go
 * into world.Texts, and the rows keep the ids that come back. Items have to be stored before
 * exchanges, because DetailOf looks up an item's description in the finished item table. IsMonthly
 * and EndOf only read an offer, so they can be called without Fill.
 */
using System.Globalization;

namespace K7.Packer.World;

/// <summary>What can be owned, bought, exchanged and drawn: items, music, titles, gems, exchanges and tryouts.</summary>
internal static class ShopTables
{
    /// <summary>
    /// The first is the cap of an item that sets no "most" of its own. The second is the consume
    /// type of a free draw of ten; a free single draw takes the number after it, 6.
    /// </summary>
    private const int MostOfAnItem = 9999, FreeTen = 5;

    /// <summary>
    /// The position in this list decides the stored scout_type, so a new kind belongs at the end:
    /// one put in the middle would renumber those after it.
    /// </summary>
    private static readonly string[] TryoutKinds =
        ["premium", "friend", "start", "event", "compensation", "choice", "revival", "birthday", "medal", "decision"];

    public static void Fill(WorldDraft world)
    {
        var master = world.Master;
        var texts = world.Texts;
        master.m_item = [.. world.Source.All("item").Select(item => Item(world, item))];
        master.m_music = [.. world.Source.All("music").Select(music => Music(world, music))];
        // A title without a "kind" gets type 1, the same as "main".
        master.m_title = [.. world.Source.All("title").Select(title => new MTitleObject
        {
            title_id = title.Number, title_name_id = texts.Add("D_Title", title.Number, title.Get("name").Text, title),
            title_type = title.Find("kind") is { } kind ? WorldDraft.OneOf(kind, kind.Text, "main", "event") : 1,
            get_explanation_id = texts.Add("D_TitleText", title.Number, title.Get("how").Text, title),
            reward = world.GoodsOf(title, "gives"),
        })];
        var packs = world.Source.All("pack");
        // Pack names use the "Cmn" texts from 10,000 up, so pack 3 has text 10,003. A pack that
        // replaces another keeps the other's icon: if pack 12 replaces pack 3, its icon is
        // "gems03", not "gems12".
        master.m_product = [.. packs.Select(pack => new MProductObject
        {
            product_id = (uint)pack.Number, product_name_id = texts.Add("Cmn", 10_000 + pack.Number, pack.Get("name").Text, pack),
            platform_product_id = $"gems.{pack.Name}", icon_file_name = $"gems{Replaced(pack) ?? pack.Number:00}",
            target_product_id = Replaced(pack),
            price = (float)pack.Get("price").Numbers[0], num = pack.Get("gems").Number,
        })];
        // The bonus has one name for all packs, hence AddOnce with the fixed number 10,000. Pack
        // names start above it as long as no pack has the number 0.
        var bonus = world.Source.The("bonus");
        // Leaves out a pack that another one replaces, so that only the newer of the two carries
        // the bonus. If pack 12 replaces pack 3, pack 12 stays and pack 3 drops out.
        var sold = packs.Where(pack => packs.All(other => Replaced(other) != pack.Number));
        master.m_product_bonus = [.. sold.Select(pack => new MProductBonusObject
        {
            product_id = (uint)pack.Number, product_bonus_id = 1,
            product_bonus_name_id = texts.AddOnce("Cmn", 10_000, bonus.Text, bonus),
            max_bonus_count = 1,
        })];
        master.m_exchange = [.. world.Source.All("exchange").Select(offer => Exchange(world, offer))];
        var tryouts = world.Source.All("tryout");
        master.m_scout = [.. tryouts.Select(tryout => Tryout(world, tryout))];
        // An entry "3 once" under a tryout becomes max_count 3 and consume_type 2 + 5 - 1 = 6; "3
        // ten" becomes consume_type 5. A tryout without "free" adds no row.
        master.m_scout_free = [.. tryouts.SelectMany(tryout => tryout.All("free").Select(free => new MScoutFreeObject
        {
            scout_id = tryout.Number,
            max_count = free.Number,
            consume_type = WorldDraft.OneOf(free, free.Word(1), "ten", "once") + FreeTen - 1,
        }))];
        master.m_scout_decision = [.. tryouts.SelectMany(tryout => tryout.All("round").Select(round => new MScoutDecisionObject
        {
            scout_id = tryout.Number,
            decision_count = round.Number,
            card_id = world.CardId(round, round.Name),
        }))];

        // Finds the replaced pack by its name and gives its number, or null for a pack that
        // replaces nothing. Null equals no pack number, so such packs don't affect the bonus
        // filter.
        int? Replaced(Thing pack) => pack.Find("replaces") is { } old ? world.Source.Find(old, "pack", old.Text).Number : null;
    }

    /// <summary>Whether a set's or an exchange's limit reads "most 3 monthly".</summary>
    public static bool IsMonthly(Thing offer) => offer.Get("most").Words is [_, "monthly"];

    /// <summary>
    /// The named day still counts in full, up to its last second. Without "until" the offer gets
    /// the date that stands for no end, so the result is never null.
    /// </summary>
    public static string EndOf(Thing offer) => offer.Find("until") is { } day ? $"{day.Text} 23:59:59" : WorldDraft.Never;

    private static MItemObject Item(WorldDraft world, Thing item)
    {
        var gives = item.Find("gives");
        // The effect type follows the unit: "50% LP" gives type 1 with value 50, and SP and EXP
        // give 2 and 3. An item that gives nothing has a null value and type 0, except a letter,
        // which shares type 1. A "days" entry sets both the limit flag and its number.
        return new()
        {
            item_id = item.Number,
            item_name_id = world.Texts.Add("D_Item", item.Number, item.Get("name").Text, item),
            detail_name_id = world.Texts.Add("D_ItemText", item.Number, item.Get("about").Text, item),
            item_category = WorldDraft.ItemKindOf(item),
            num_max_limit = item.NumberOf("most", MostOfAnItem),
            unit_id = world.Texts.Existing("Cmn", "UnitPiece"),
            effect_type = gives is not null ? WorldDraft.OneOf(gives, UnitOf(gives), "% LP", "SP", "EXP")
                : item.Get("kind").Text == "letter" ? 1 : 0,
            effect_value = gives?.Whole(gives.Word(0).TrimEnd('%')),
            transition_link = world.ScreenOf(item),
            limit_flag = item.Find("days") is null ? 0 : 1,
            limit_option_id = item.Find("days")?.Number,
        };

        // Keeps the percent sign as part of the unit, so "50% LP" reads as "% LP" while "10 SP"
        // reads as "SP". The unit "LP" without a percent sign is not among the accepted ones.
        static string UnitOf(Thing gives) => (gives.Word(0).EndsWith('%') ? "% " : "") + gives.Word(1);
    }

    /// <summary>
    /// The notes have a fixed layout that is read by line number, counting from 1. The name and
    /// "about" must each stay on one line, and a new section may only go below the arrangement;
    /// otherwise the makers move away from their lines.
    /// </summary>
    private static MMusicObject Music(WorldDraft world, Thing music)
    {
        // The length comes from world.Music and not from a field of the entry. It is shown as
        // minutes and two-digit seconds, so 185 becomes 3:05.
        var (name, seconds) = (music.Get("name").Text, world.Music.SecondsOf(music));
        // A stage that plays the piece picks who made it from the lines 9, 11 and 13.
        var notes = $"""
            {Heading(name)}

            {music.Get("about").Text}

            {Heading("Length")}
            {seconds / 60}:{seconds % 60:00}

            {Heading("Words")}
            {music.Get("words").Text}
            {Heading("Music")}
            {music.Get("tune").Text}
            {Heading("Arrangement")}
            {music.Get("setting").Text}
            """;
        // The raw string above has the line breaks with which this source file was saved. Making
        // them all "\n" keeps the packed text the same on every machine.
        return new()
        {
            music_id = music.Number,
            music_name_id = world.Texts.Add("D_Music", music.Number, name, music),
            music_summary_id = world.Texts.Add("D_MusicSummary", music.Number, music.Get("short").Text, music),
            music_detail_id = world.Texts.Add("D_MusicDetail", music.Number, notes.ReplaceLineEndings("\n"), music),
            music_type = WorldDraft.OneOf(music, music.Get("kind").Text, "sung", "played"),
            music_seconds = seconds,
        };

        static string Heading(string text) => $"[8f2f45]{text}[-]";
    }

    private static MExchangeObject Exchange(WorldDraft world, Thing offer)
    {
        var (takes, gives) = (world.Goods(offer.Get("takes")), world.Goods(offer.Get("gives")));
        // Offers marked "first" sort by their own number and the others 1000 later: offer 7 with
        // the mark comes at 7, offer 3 without it at 1003. Type 2 goes with a real end date, type
        // 1 with the date for no end.
        return new()
        {
            exchange_id = offer.Number,
            exchange_category = WorldDraft.OneOf(offer, offer.Get("tab").Text, "card", "item",
                "voice"),
            exchange_type = offer.Find("until") is null ? 1 : 2,
            exchange_explanation_id = DetailOf(world, offer, gives.item_event_info![0]),
            sort_no = (uint)(offer.Number + (offer.Find("first") is null ? 1000 : 0)),
            max_count = offer.Get("most").Number,
            special_exchange_flag = offer.Find("at") is { } at ? WorldDraft.OneOf(at, at.Text, "anniversary") : 0,
            monthly_reset_flag = IsMonthly(offer) ? 1 : 0,
            ed_date = EndOf(offer),
            from = takes,
            to = gives,
        };
    }

    /// <summary>
    /// If the first good given is in the item table, its description is reused and the offer needs
    /// no "about". Otherwise "about" is stored as a new text, among the voice or the item texts,
    /// numbered from 10,000 up to stay apart from lower item numbers.
    /// </summary>
    private static uint DetailOf(WorldDraft world, Thing offer, ItemEventInfoObject good) =>
        (uint)(Array.Find(world.Master.m_item!, item => good.type >= 100 && item.item_id == good.option_id)?.detail_name_id
            ?? world.Texts.Add(good.type == (int)ItemType.VoiceSet ? "D_VoiceText" : "D_ItemText", 10_000 + offer.Number,
                offer.Get("about").Text, offer));

    private static MScoutObject Tryout(WorldDraft world, Thing tryout)
    {
        // The order of the goods in "takes" decides which ticket column each one fills. Without
        // "takes" the list is empty and the ticket columns stay null.
        var tickets = tryout.Find("takes") is { } takes ? world.Goods(takes).item_event_info! : [];
        // Prices that the source leaves out stay null instead of becoming 0. Without a "place",
        // the tryout sorts by its own number.
        return new()
        {
            scout_id = tryout.Number,
            scout_name_id = world.Texts.Add("D_Scout", tryout.Number, tryout.Get("name").Text, tryout),
            scout_explanation_id = world.Texts.Add("D_ScoutText", tryout.Number, tryout.Get("about").Text, tryout),
            sort_no = tryout.NumberOf("place", tryout.Number),
            scout_type = WorldDraft.OneOf(tryout, tryout.Get("kind").Text, TryoutKinds),
            banner_url = $"tryout/{tryout.Number:000}.png",
            banner_url_detail = $"tryout/{tryout.Number:000}.png",
            card_resources = [.. tryout.Find("shows")?.List.Select(card => world.CardId(tryout, card, 2)) ?? []],
            consume_once = tryout.Find("once")?.Number,
            consume_continuously = tryout.Find("ten")?.Number,
            purchase_consume = tryout.Find("paid")?.Number,
            ticket_item_id1 = Ticket(0)?.option_id,
            ticket_consume_num1 = Ticket(0)?.num,
            ticket_item_id2 = Ticket(1)?.option_id,
            ticket_consume_num2 = Ticket(1)?.num,
            ticket_item_id3 = Ticket(2)?.option_id,
            ticket_consume_num3 = Ticket(2)?.num,
            bonus_once = world.GoodsOf(tryout, "with-one"),
            bonus_continuously = world.GoodsOf(tryout, "with-ten"),
            early_ed_date = LastMoment("early") ?? WorldDraft.Never,
            ed_date = LastMoment("until"),
        };

        ItemEventInfoObject? Ticket(int i) => tickets.ElementAtOrDefault(i);

        // Unlike EndOf, this gives null when the day is missing, and the caller decides what that
        // means: the early end falls back to the date for never, while ed_date stays null.
        string? LastMoment(string kind) => tryout.Find(kind) is { } day ? $"{day.Text} 23:59:59" : null;
    }
}
