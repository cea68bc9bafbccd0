namespace K7.Packer.World;

/// <summary>
/// The world while it is put together: what is written, the tables and texts that are made of it, and the look-ups that many
/// tables need.
/// </summary>
public sealed class WorldDraft(WorldSource source, WorldTexts texts, MusicLengths music)
{
    private const int CoinItem = 2;

    public WorldSource Source { get; } = source;

    public WorldTexts Texts { get; } = texts;

    public MusicLengths Music { get; } = music;

    public MasterObject Master { get; } = new();

    /// <summary>Since when everything is there.</summary>
    public static string Begin => "2020-01-01 00:00:00";

    /// <summary>When it ends: never.</summary>
    public static string Never => "2099-12-31 23:59:59";

    public static int TeamOf(Thing asker, string name) => OneOf(asker, name, "spring", "summer", "autumn", "winter", "others",
        "spring-ensemble", "summer-ensemble", "autumn-ensemble", "winter-ensemble");

    /// <summary>Comedy 1, action 2, serious 3.</summary>
    public static int ActingOf(Thing asker, string name) => OneOf(asker, name, "comedy", "action", "serious");

    /// <summary>N 1, R 2, SR 3, SSR 4.</summary>
    public static int RarityOf(Thing asker, string name) => OneOf(asker, name, "N", "R", "SR", "SSR");

    /// <summary>The place of a word among those that are possible, from 1.</summary>
    public static int OneOf(Thing asker, string word, params string[] words) => Array.IndexOf(words, word) is >= 0 and var place
        ? place + 1
        : throw asker.Error($"\"{word}\" is none of {string.Join(", ", words)}.");

    public int MemberId(Thing asker, string name) => Source.Find(asker, "member", name).Number;

    /// <summary>A card by its member's name and its number, as in "juniper 2"; other cards go by their name alone.</summary>
    public int CardId(Thing asker, string card, int stage = 0) =>
        card.Contains(' ') ? KeyOf(asker, card).Id(stage) : Source.Find(asker, "card", card).Number;

    public CardKey KeyOf(Thing asker, string card)
    {
        var member = Source.Find(asker, "member", card.Split(' ')[0]);
        return int.TryParse(card.Split(' ')[^1], out var number) && member.All("card").Any(entry => entry.Number == number)
            ? new CardKey(member.Number, number)
            : throw asker.Error($"There is no card \"{card}\".");
    }

    public long? ScreenOf(Thing thing) => thing.Find("at") is { } at ? Source.Find(at, "place", at.Word(0)).Number : null;

    /// <summary>Reads what is given or asked: "50 gems, 2 bun, card juniper 2, title full-house".</summary>
    public ItemEventInfoRootObject Goods(Thing thing, string? text = null) => new()
    {
        item_event_info = [.. (text ?? thing.Text).Split(',', StringSplitOptions.TrimEntries).Select(good => Good(thing, good))],
    };

    /// <summary>The goods on all lines of a kind below a thing; nothing when there is no such line.</summary>
    public ItemEventInfoRootObject? GoodsOf(Thing thing, string kind) => thing.Find(kind) is null ? null
        : new() { item_event_info = [.. thing.All(kind).SelectMany(goods => Goods(goods).item_event_info!)] };

    public ItemEventInfoObject Good(Thing asker, string good)
    {
        var blank = good.IndexOf(' ');
        var (first, rest) = blank < 0 ? (good, "") : (good[..blank], good[(blank + 1)..]);
        return first switch
        {
            "card" => Row(20, 1, CardId(asker, rest)),
            "practice" => Row(20, 1, PracticeId(asker, rest)),
            "music" => Row(21, 1, Source.Find(asker, "music", rest).Number),
            "title" => Row(23, 1, Source.Find(asker, "title", rest).Number),
            "voices" => Row((int)ItemType.VoiceSet, 1, VoiceTables.PackageId(this, asker, rest)),
            "joins" => Row((int)ItemType.TrainingCardTicket, 1, null),
            _ when rest == "votes" => Row((int)ItemType.VotePoint, asker.Whole(first), null),
            _ when rest == "trail" => Row((int)ItemType.TrackPoint, asker.Whole(first), null),
            _ when int.TryParse(first, out var count) => Items(asker, rest, count),
            _ => throw asker.Error($"\"{good}\" should be a number and an item, or a card, a title, music or voices."),
        };
    }

    /// <summary>An item without a number, such as something that may turn up.</summary>
    public ItemEventInfoObject Items(Thing asker, string name, int count)
    {
        var item = Source.Find(asker, "item", name);
        return item.Number <= CoinItem + 1 ? Row(item.Number, count, null) : Row(99 + ItemKindOf(item), count, item.Number);
    }

    /// <summary>To use 1, for training 2, others 3.</summary>
    public static int ItemKindOf(Thing item) => item.Get("kind") is { Text: not "letter" } kind
        ? OneOf(kind, kind.Text, "use", "training", "other") : 3;

    /// <summary>A practice card by who is on it, its rarity and its kind of acting.</summary>
    public int PracticeId(Thing asker, string words)
    {
        var (who, row) = (words.Split(' ')[0], words[(words.IndexOf(' ') + 1)..]);
        var series = Source.Find(asker, "practice", who);
        var place = series.Everything.ToList().FindIndex(card =>
            card.Line.StartsWith(row + " ", StringComparison.Ordinal));
        return place < 0 ? throw asker.Error($"There is no practice card \"{words}\".") : PracticeId(series, place);
    }

    /// <summary>Practice cards count on from their series' number, unless one names its own behind its kind of acting.</summary>
    public static int PracticeId(Thing series, int place) =>
        int.TryParse(series.Everything[place].Word(1), out var own) ? own : series.Number + place;

    private static ItemEventInfoObject Row(int type, int count, int? option) =>
        new() { type = type, num = count, option_id = option };
}
