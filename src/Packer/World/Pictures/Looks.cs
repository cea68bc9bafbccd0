using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>How the members look, by themselves and on their cards, for those who draw pictures.</summary>
public sealed class Looks
{
    private static readonly string[][] PracticePlaces =
        [["rehearsal", "day", "spring"], ["stage", "evening", "spring"], ["dressing-room", "night", "spring"],
            ["house", "night", "spring"]];

    private const string CostumePath = "Img/Costume/Costume_";

    private static readonly string[] Beginnings = ["in", "costume", "with", "holding", "among", "seen", "posed", "lit", "casts", "near", "and"];

    private readonly WorldDraft _world;
    private readonly Dictionary<int, MemberLook> _members;
    private readonly Dictionary<int, string[]> _marks;

    internal Looks(WorldDraft world)
    {
        _world = world;
        _marks = world.Source.All("member").ToDictionary(member => member.Number,
            member => member.Get("look").Find("marks")?.Words ?? []);
        _members = world.Source.All("member").ToDictionary(
            member => member.Number, member => Everyday(member, _marks[member.Number]));
        Names = world.Source.All("member").ToDictionary(member => member.Name, member => member.Number);
        Cards = [.. world.Source.All("member").SelectMany(OfMember), .. world.Source.All("card").Select(OfGuest),
            .. world.Source.All("practice").SelectMany(Practice)];
        Glad = Posing("won");
        Marvelling = Posing("marvels");
        Sorry = Posing("lost");
        Titles = world.Source.All("screen").ToDictionary(screen => screen.Number, TitlePicture);
        TitleRows = world.Source.All("screen").Where(screen => screen.Find("enters") is not null)
            .ToDictionary(screen => screen.Number, screen => Array.ConvertAll(screen.Get("enters").Numbers, count => (int)count));
        TitleChoice = world.Source.All("screen").SelectMany(screen => screen.All("offers"))
            .ToDictionary(line => world.MemberId(line, line.Word(0)), line => Named(line, string.Join(' ', line.Words)));
        Guide = world.Source.All("member").SelectMany(member => member.All("guides")
            .Select(face => (face.Number, Named(face, $"{member.Name} {face.Word(1)} {face.Word(2)}")))).ToDictionary();
        Costumes = world.Source.All("program").Select(program => (program, program.Find("show")))
            .Concat(world.Source.All("digest").Select(digest => (digest, (Thing?)digest)))
            .SelectMany(play => (play.Item2?.All("part") ?? []).Select((part, i) => (Path: CostumeOf(play.Item1, i + 1), part)))
            .Concat(world.Source.All("costume").Select(costume => (Path: $"{CostumePath}{costume.Name}", part: costume)))
            .ToDictionary(one => one.Path, one => Costume(one.part.Get("wears")));
        Spectators = [.. world.Source.All("spectator").Select(SpectatorOf)];
        Plates = [TitlePlate.Unearned, .. world.Source.All("title").Select(TitlePlate.Of)];
        Posters = [.. new Posters(world, this).All()];
    }

    /// <summary>The members' numbers by the names that the world's writers use.</summary>
    public IReadOnlyDictionary<string, int> Names { get; }

    /// <summary>Changes whenever anybody looks different.</summary>
    public string Recipe => string.Join('\n', _members.Values.Select(Describe).Concat(Cards.Select(card => card.Recipe)));

    /// <summary>How the members look when something was won, by their numbers.</summary>
    public IReadOnlyDictionary<int, MemberLook> Glad { get; }

    /// <summary>How they look up at what is still in the air, by their numbers.</summary>
    public IReadOnlyDictionary<int, MemberLook> Marvelling { get; }

    /// <summary>All three in the clothes of each card of the troupe, as "Glad", "Marvel" and "Sorry".</summary>
    public IEnumerable<(string Genre, CardFace Face)> Moved =>
        from face in Cards
        from one in new[] { (Genre: "Glad", As: Glad), (Genre: "Marvel", As: Marvelling), (Genre: "Sorry", As: Sorry) }
        where one.As.ContainsKey(face.Member)
        let look = one.As[face.Member]
        let dressed = face.Look.Member with { Mood = look.Mood, Pose = look.Pose }
        select (one.Genre, face with { Look = face.Look with { Member = dressed } });

    /// <summary>How they look when an act has fallen short.</summary>
    public IReadOnlyDictionary<int, MemberLook> Sorry { get; }

    /// <summary>The troupe on the title screens, by their numbers.</summary>
    public IReadOnlyDictionary<int, GroupPicture> Titles { get; }

    /// <summary>How many stand in each row, from back to front, on the title screens that the troupe enters row by row.</summary>
    public IReadOnlyDictionary<int, int[]> TitleRows { get; }

    /// <summary>Who can be picked on the title that offers a choice, by their numbers.</summary>
    public IReadOnlyDictionary<int, MemberLook> TitleChoice { get; }

    /// <summary>The faces of the tutorial's guide, by their numbers.</summary>
    public IReadOnlyDictionary<int, MemberLook> Guide { get; }

    /// <summary>Every picture that cards show. Their files are named for the member and the variation.</summary>
    public IReadOnlyList<CardFace> Cards { get; }

    /// <summary>What the parts of all plays wear, by the paths of the pictures.</summary>
    public IReadOnlyDictionary<string, MemberLook> Costumes { get; }

    /// <summary>The town, which comes to see the plays.</summary>
    public IReadOnlyList<Spectator> Spectators { get; }

    /// <summary>The titles that can be earned.</summary>
    public IReadOnlyList<TitlePlate> Plates { get; }

    /// <summary>Places with people in them. Those whose path doesn't begin with "Img/" lie with the server's pictures.</summary>
    public IReadOnlyList<Poster> Posters { get; }

    /// <summary>A member in everyday clothes.</summary>
    public MemberLook Of(int member) => _members[member];

    /// <summary>
    /// A member by name in everyday clothes, or in those of a card, as in "juniper 2"; none when there is no such member.
    /// </summary>
    public MemberLook? Find(string name) => name.Split(' ') is [var who, var card]
        ? Cards.FirstOrDefault(face => Names.GetValueOrDefault(who) == face.Member && face.Variation % 2 == 0
            && $"{face.Variation / 2}" == card)?.Look.Member
        : _members.GetValueOrDefault(Names.GetValueOrDefault(name));

    /// <summary>A member in these clothes without the hat, crown or mask. Glasses and whatever else is always worn stay.</summary>
    public MemberLook Bareheaded(int member, MemberLook look) => look with { Accessories = _marks[member] };

    /// <summary>
    /// A member in a costume: "001_01" is that of the first part of program 1, and "sailor" hangs in the trunk. None when there is
    /// no such costume.
    /// </summary>
    public MemberLook? InCostume(int member, string costume) => InCostume(_members[member], _marks[member], costume);

    private MemberLook? InCostume(MemberLook look, string[] marks, string costume) =>
        Costumes.GetValueOrDefault($"{CostumePath}{costume}") is { } worn
            ? look with { Outfit = worn.Outfit, Cloth = worn.Cloth, Accessories = [.. marks, .. worn.Accessories] }
            : null;

    /// <param name="play">A program, or the acts of one.</param>
    internal static string CostumeOf(Thing play, int part) => $"{CostumePath}{play.Number:000}_{part:00}";

    public static string Describe(GroupPicture picture) => $"{picture.Place} {picture.Time} {picture.Season} " +
        string.Join(' ', picture.Members.Select(member => $"{member.Place} {Describe(member.Member)}"));

    public static string Describe(MemberLook look) =>
        $"{look} {string.Join(' ', look.Cloth)} {string.Join(' ', look.Accessories)}";

    public static string Describe(Appearance one) =>
        string.Join(' ', [Describe(one.Member), .. one.Seen]);

    /// <summary>
    /// Clothes for anybody, as "raincoat #... with bowler". Each has a hat, as whoever comes with one has no hair below it.
    /// </summary>
    private MemberLook Costume(Thing wears)
    {
        var look = Dressed(new MemberLook { Skin = "#c08468" }, [], ["in", .. wears.Words], wears);
        return look.Accessories.Length > 0 ? look : throw wears.Error("A costume needs a hat.");
    }

    /// <summary>
    /// Somebody of the town, who is known ("like dora") or has a look of their own. They sit and stand as all do in the "audience",
    /// or in their own way: "stalls cheer hail joy holding fish".
    /// </summary>
    private Spectator SpectatorOf(Thing spectator)
    {
        var (marks, look) = (Array.Empty<string>(), new MemberLook());
        if (spectator.Find("like") is { } known)
        {
            var member = _world.MemberId(known, known.Word(0));
            marks = _marks[member];
            look = Dressed(_members[member], marks, known.Words[1..], known);
        }
        else
        {
            marks = spectator.Get("look").Find("marks")?.Words ?? [];
            look = Everyday(spectator, marks);
        }
        return new(spectator.Number, [.. _world.Source.The("audience").Everything.Select(all =>
        {
            var line = spectator.All(all.Kind).FirstOrDefault(own => own.Word(0) == all.Word(0)) ?? all;
            return line.Words is [var state, var way, var mood, .. var rest]
                ? new SpectatorPicture($"{line.Kind}-{state}", way, Dressed(look, marks, rest, line) with { Mood = mood })
                : throw line.Error("A spectator in the stalls needs a state, a pose and a mood; elsewhere an act for the pose.");
        })]);
    }

    /// <summary>Whoever has such a line, with a mood and a pose.</summary>
    private Dictionary<int, MemberLook> Posing(string line) => _world.Source.All("member")
        .Where(member => member.Find(line) is { Words.Length: 2 })
        .ToDictionary(member => member.Number, member => _members[member.Number] with
        {
            Mood = member.Get(line).Word(0),
            Pose = member.Get(line).Word(1),
        });

    private MemberLook Everyday(Thing member, string[] marks)
    {
        var look = member.Get("look");
        return Dressed(new MemberLook
        {
            Name = member.Name,
            Hair = look.Get("hair").Word(0),
            HairColour = look.Get("hair").Word(1),
            Eyes = look.Get("eyes").Word(0),
            EyeColour = look.Get("eyes").Word(1),
            Skin = look.Find("skin")?.Text ?? "#ffe1cc",
            Face = look.Find("face")?.Text ?? "slim",
            Build = look.Get("build").Text,
            Accessories = marks,
        }, marks, ["in", .. look.Get("wears").Words,
            .. look.Find("with") is { } with ? ["with", .. with.Words] : Array.Empty<string>()], look);
    }

    /// <summary>
    /// Whoever is named with a card wears what the card shows in full bloom. A pose and a mood may follow: "juniper 2 greet
    /// smile".
    /// </summary>
    internal MemberLook Named(Thing asker, string words) => words.Split(' ') switch
    {
        [var who] => _members[_world.MemberId(asker, who)],
        [var who, var card] => Face(asker, $"{who} {card}").Look.Member,
        [.. var name, var pose, var mood] => Named(asker, string.Join(' ', name)) with { Pose = pose, Mood = mood },
        _ => throw asker.Error("Somebody on a picture needs a name."),
    };

    /// <summary>
    /// Somebody on a picture: named as above, and after the pose and the mood from where one sees them and what they wear or hold,
    /// as in "juniper 2 greet smile close left holding tickets".
    /// </summary>
    internal Appearance Seen(Thing asker, string words)
    {
        var all = words.Split(' ');
        var named = all.Length > 1 && int.TryParse(all[1], out _) ? 4 : 3;
        var look = Named(asker, string.Join(' ', all.Take(named)));
        string[] views = [.. all.Skip(named).TakeWhile(word => !Beginnings.Contains(word))];
        var dress = all[Math.Min(all.Length, named + views.Length)..];
        return new(Dressed(look, _marks[_world.MemberId(asker, all[0])], dress, asker), views);
    }

    /// <summary>What a card shows in full bloom.</summary>
    internal CardFace Face(Thing asker, string card)
    {
        var key = _world.KeyOf(asker, card);
        return Cards.First(face => face.Member == key.Member && face.Variation == key.After);
    }

    private GroupPicture TitlePicture(Thing screen)
    {
        var scene = screen.Get("scene");
        return new(scene.Word(0), scene.Word(1), scene.Word(2), [.. screen.All("stands").Select(line =>
        {
            if (line.Words is not [var who, var card, var pose, var mood, var x, var y, var size, .. var rest])
                throw line.Error("Who stands on a title screen needs a card, a pose, a mood, a place and a size.");
            return new GroupMember(Named(line, $"{who} {card} {pose} {mood}"),
                new StandingPlace(Rows.Number(x), Rows.Number(y), Rows.Number(size), Mirrored: rest is ["mirrored"]));
        })]);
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

    /// <summary>
    /// Who gives practice "shows" a pose for each kind of acting, and a whole scene where a rarity is named. The better the card,
    /// the later the hour.
    /// </summary>
    private IEnumerable<CardFace> Practice(Thing series)
    {
        var teacher = _world.Source.Find(series, "member", series.Name);
        return series.Everything.Select((card, i) =>
        {
            var (kind, rarity) = (card.Word(0), WorldDraft.RarityOf(card, card.Kind));
            if (teacher.All("shows").FirstOrDefault(line => line.Word(0) == kind && line.Word(1) == card.Kind) is { } scene)
                return Face(scene, scene.Words[2..], rarity, kind, teacher.Number, i + 1);
            var pose = teacher.All("shows").FirstOrDefault(line => line.Word(0) == kind)
                ?? throw teacher.Error($"It says nothing about how {series.Name} shows {kind}.");
            return Face(pose, [.. PracticePlaces[rarity - 1], .. pose.Words[1..]], rarity, kind, teacher.Number, i + 1);
        });
    }

    private CardFace Face(Thing card, Thing scene, int member, int variation) => Face(scene,
        [.. scene.Words, .. scene.Everything.SelectMany(line => line.Line.Split(' ', StringSplitOptions.RemoveEmptyEntries))],
        WorldDraft.RarityOf(card, card.Get("rarity").Text), card.Get("kind").Word(0), member, variation);

    /// <summary>
    /// Written as "PLACE TIME SEASON POSE MOOD", then how this card differs from others: "in OUTFIT COLOURS", "with THINGS" or
    /// "with nothing", "holding THING", "among WHAT-FLIES", "seen VIEWS", "posed POSE", "lit LIGHT", "casts SHADOW", "near THINGS", and others as
    /// "and MEMBER POSE MOOD VIEWS".
    /// </summary>
    private CardFace Face(Thing asker, string[] words, int rarity, string kind, int member, int variation)
    {
        if (words is not [var place, var time, var season, var pose, var mood, .. var rest])
            throw asker.Error("A scene is a place, a time of day, a season, a pose and a mood.");
        var look = new CardLook(_members[member] with { Pose = pose, Mood = mood }, rarity, kind)
        {
            Place = place,
            Time = time,
            Season = season,
        };
        foreach (var part in Parts(rest))
            look = part switch
            {
                ["seen", .. var views] => look with { Seen = views },
                ["among", var air] => look with { Air = air },
                ["posed", var own] => look with { Pose = own },
                ["lit", var light] => look with { Lit = light },
                ["casts", var shadow] => look with { Casts = shadow },
                ["near", .. var things] => look with { Near = things },
                ["and", var who, var own, var mine, .. var views] => look with
                {
                    Company = [.. look.Company, new(_members[_world.MemberId(asker, who)] with { Pose = own, Mood = mine }, views)],
                },
                _ => look with { Member = Dressed(look.Member, _marks[member], part, asker) },
            };
        return new(member, variation, look);
    }

    private MemberLook Dressed(MemberLook look, string[] marks, string[] words, Thing asker)
    {
        foreach (var part in Parts(words))
            look = part switch
            {
                ["in", var outfit, ['#', ..] a, ['#', ..] b, ['#', ..] c, ['#', ..] d] =>
                    look with { Outfit = outfit, Cloth = [a, b, c, d] },
                ["costume", var costume] => InCostume(look, marks, costume) ?? throw asker.Error($"There is no costume {costume}."),
                ["with", "nothing"] => look with { Accessories = marks },
                ["with", .. var things] => look with { Accessories = [.. marks, .. things] },
                ["holding", var thing] => look with { Holds = thing },
                _ => throw asker.Error($"Nobody knows what \"{string.Join(' ', part)}\" means for a picture."),
            };
        return look;
    }

    /// <summary>Takes "in gown #fff with flower" apart where a new part begins.</summary>
    private static IEnumerable<string[]> Parts(string[] words)
    {
        for (var start = 0; start < words.Length;)
        {
            var end = start + 1;
            while (end < words.Length && !Beginnings.Contains(words[end]))
                end++;
            yield return words[start..end];
            start = end;
        }
    }
}
