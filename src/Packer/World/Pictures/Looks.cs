using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>How the members look, by themselves and on their cards, for those who draw pictures.</summary>
public sealed class Looks
{
    private const int MostOnAPoster = 3;

    private readonly WorldDraft _world;
    private readonly Dictionary<int, MemberLook> _members;

    internal Looks(WorldDraft world)
    {
        _world = world;
        _members = world.Source.All("member").ToDictionary(member => member.Number, Everyday);
        Cards = [.. world.Source.All("member").SelectMany(OfMember), .. world.Source.All("card").Select(OfGuest),
            .. world.Source.All("practice").SelectMany(Practice)];
        Banners =
        [
            .. world.Source.All("banner").Concat(world.Source.All("small"))
                .Select(banner => Poster(banner, $"home/{banner.Number:000}.png", "cast", banner.Get("title").Text)),
            .. world.Source.All("tryout").Select(tryout =>
                Poster(tryout, $"tryout/{tryout.Number:000}.png", "shows", tryout.Get("name").Text)),
        ];
        Album = [.. world.Source.All("picture").Select(picture => Poster(picture, $"{picture.Number:000}", "cast", ""))];
    }

    /// <summary>Every picture that cards show. Their files are named for the member and the variation.</summary>
    public IReadOnlyList<CardFace> Cards { get; }

    /// <summary>Banners, which lie with the server's pictures.</summary>
    public IReadOnlyList<Poster> Banners { get; }

    /// <summary>The pictures of the album, by the ends of their files' names.</summary>
    public IReadOnlyList<Poster> Album { get; }

    /// <summary>A member in everyday clothes.</summary>
    public MemberLook Of(int member) => _members[member];

    public static string Describe(MemberLook look) => $"{look} {string.Join(' ', look.Cloth)}";

    private static MemberLook Everyday(Thing member)
    {
        var look = member.Get("look");
        return Dressed(new MemberLook
        {
            Hair = look.Get("hair").Word(0), HairColour = look.Get("hair").Word(1), Eyes = look.Get("eyes").Word(0),
            EyeColour = look.Get("eyes").Word(1),
            Skin = look.Find("skin")?.Text ?? "#ffe1cc", Face = look.Find("face")?.Text ?? "slim", Build = look.Get("build").Text,
        }, ["in", .. look.Get("wears").Words, .. look.Find("with") is { } with ? new[] { "with", with.Text } : []], look);
    }

    /// <summary>Whoever is named with a card wears what the card shows, in full bloom when there's one to see.</summary>
    private Poster Poster(Thing thing, string path, string cast, string title)
    {
        if (thing.Get("scene").Words is not [var place, var time, var season])
            throw thing.Error("A scene is a place, a time of day and a season.");
        var names = thing.Find(cast)?.List ?? [];
        return new(path, place, time, season, [.. names.Take(MostOnAPoster).Select(name => Named(thing, name))], title);
    }

    private MemberLook Named(Thing asker, string name)
    {
        if (!name.Contains(' '))
            return _members[_world.MemberId(asker, name)];
        var key = _world.KeyOf(asker, name);
        return Cards.First(card => card.Member == key.Member && card.Variation == key.After).Look.Member;
    }

    private IEnumerable<CardFace> OfMember(Thing member)
    {
        foreach (var card in member.All("card"))
        {
            var key = new CardKey(member.Number, card.Number);
            yield return Face(card, card.Get("scene"), member.Number, key.Before);
            yield return Face(card, card.Get("bloom"), member.Number, key.After);
        }
    }

    private CardFace OfGuest(Thing card) => Face(card, card.Get("scene"), _world.MemberId(card, card.Get("who").Text), 1);

    /// <summary>The better the card, the later the hour.</summary>
    private IEnumerable<CardFace> Practice(Thing series) => series.Everything.Select((card, i) =>
    {
        var (kind, rarity) = (card.Word(0), WorldDraft.RarityOf(card, card.Kind));
        var (pose, mood) = kind switch
        {
            "comedy" => ("peace", "laugh"),
            "action" => ("cheer", "determined"),
            _ => ("stage", "sad"),
        };
        var member = _world.MemberId(series, series.Name);
        return new CardFace(member, i + 1, new CardLook(_members[member] with { Pose = pose, Mood = mood }, rarity, kind)
        {
            Place = "rehearsal", Time = rarity switch { 1 => "day", 2 => "evening", _ => "night" },
        });
    });

    /// <summary>
    /// Written as "PLACE TIME SEASON POSE MOOD", then what is worn there: "in OUTFIT COLOURS", "with THING" or nothing.
    /// </summary>
    private CardFace Face(Thing card, Thing scene, int member, int variation)
    {
        if (scene.Words is not [var place, var time, var season, var pose, var mood, .. var clothes])
            throw scene.Error("A scene is a place, a time of day, a season, a pose and a mood.");
        var look = Dressed(_members[member] with { Pose = pose, Mood = mood }, clothes, scene);
        var rarity = WorldDraft.RarityOf(card, card.Get("rarity").Text);
        return new(member, variation, new CardLook(look, rarity, card.Get("kind").Word(0))
        {
            Place = place, Time = time, Season = season,
        });
    }

    private static MemberLook Dressed(MemberLook look, string[] words, Thing asker) => words switch
    {
        [] => look,
        ["in", var outfit, ['#', ..] a, ['#', ..] b, ['#', ..] c, ['#', ..] d, .. var rest] =>
            Dressed(look with { Outfit = outfit, Cloth = [a, b, c, d] }, rest, asker),
        ["with", "nothing", .. var rest] => Dressed(look with { Accessory = "" }, rest, asker),
        ["with", var accessory, .. var rest] => Dressed(look with { Accessory = accessory }, rest, asker),
        _ => throw asker.Error("Clothes are written as \"in OUTFIT\" with four colors, and \"with\" one thing."),
    };
}
