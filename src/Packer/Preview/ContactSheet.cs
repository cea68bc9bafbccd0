/*
 * Turns the words of a command into a list of named pictures and lays them out on one PNG. Save is
 * the way in: it builds an instance, which reads the art folder and the world's content, lets Draw
 * choose the family by the first word, trims the pictures and hands them to Arrange. The families
 * mostly return lazy queries, many of them parallel but ordered, so the painting happens when Save
 * collects them. Where a family has no look of its own to show, the examples pick hair, colours
 * and moods by the index of the picture, which makes the same words give the same choice again.
 */
using K7.Packer.Art;
using K7.Packer.Motions;
using K7.Packer.Movies;
using K7.Packer.Templates;
using K7.Packer.Text;
using K7.Packer.World;
using K7.Packer.World.Pictures;
using SkiaSharp;

namespace K7.Packer.Preview;

/// <summary>Draws a family of pictures side by side into one PNG file, for a person to look at.</summary>
public sealed class ContactSheet
{
    /// <summary>
    /// The least width of the sheet in pixels, and where rows break; Arrange goes beyond it only
    /// for a single picture that needs more.
    /// </summary>
    private const int Width = 1500;

    /// <summary>
    /// Save prints this when there is nothing to show. It isn't derived from the arms of Draw, so a
    /// family that is added or renamed there has to be changed here, too.
    /// </summary>
    private const string Families = """
        ui/SHEET                        the sprites of a sheet
        members, accessories            everybody, and all that is worn on a head
        heads [MEMBER]                  every hair style, or some members
        medals, portraits               everybody, as lists and the first download show them, and as the blog does
        nods HAIR                       a hair style on heads that look up and down and to the sides
        outfits, poses [POSE], things   on somebody
        moods, glances, life MEMBER     faces, where they look, and what is laid into a figure
        look MEMBER [hair=, pose=, ...] one figure, changed at will: look juniper pose=hold holding=lantern mood=wink
        celebrants                      who is glad of something won
        small, spectators               small figures, and the town in the stalls and in the street
        costume OUTFIT HAT COLOURS      a costume's sheet
        worn CARD                       a card's small figure as it comes, and with each hat from the trunk
        cards [CARD], reveals [MEMBER]  all cards, or some closely; a card that is won
        figures MEMBER, sizes MEMBER    the figures of a member's cards, and their pictures in all sizes
        icons, line-up, units, blank    all cards in one size, and those without a face
        posters [FORM or PART OF PATH]  all, or some; one alone is large
        scenes [PLACE] [SEASON]         all, or one at every hour and season, or in that season
        title, splash, plates           the title screen, the first picture, the plates of titles
        film NAME [SECONDS]             moments of a film

        A CARD is juniper for all of hers, or juniper-2 for the second, whose pictures are juniper 3 and in full bloom juniper 4.
        """;

    private readonly ArtFolder _folder = ArtFolder.Find();
    private readonly MemberArt _art;
    private readonly WorldContent _world;
    /// <summary>
    /// Looks by the name that a person types. The world's own tables use the value that belongs to
    /// the name instead, which is why NameOf has to search backwards.
    /// </summary>
    private readonly Dictionary<string, MemberLook> _members;

    private ContactSheet()
    {
        _art = new MemberArt(_folder);
        // The art folder lies inside the content folder, so its parent is where the world is read
        // from.
        _world = WorldContent.Read(Path.Combine(_folder.Root, ".."));
        _members = _world.Looks.Names.ToDictionary(name => name.Key, name => _world.Looks.Of(name.Value));
    }

    /// <summary>
    /// Gives the exit code: 0 when the file was written, 1 when there was nothing to draw. In the
    /// second case the output file isn't touched.
    /// </summary>
    public static int Save(string output, string[] words)
    {
        (string Name, Pixels Pixels)[] pictures = [];
        try
        {
            // The spread runs the lazy queries here, inside the try, so that an unknown member
            // looked up while painting ends as a message. Null, for words that fit no family,
            // becomes an empty array and leads to the list of families below.
            pictures = [.. new ContactSheet().Draw(words) ?? []];
        }
        catch (Exception problem) when (problem is KeyNotFoundException or IOException or FormatException or ArgumentException)
        {
            // A family without such a member, sheet or place, or a word that is no number or color
            Console.Error.WriteLine(problem.Message);
        }
        if (pictures.Length == 0)
        {
            // Without any words nobody asked for a wrong picture, so only the list of families
            // appears.
            if (words is not [])
                Console.Error.WriteLine($"There are no pictures called \"{string.Join(' ', words)}\". These families there are:\n");
            Console.Error.WriteLine(Families);
            return 1;
        }
        // Trimming comes before the layout, because Arrange measures rows and places names by the
        // size of the pictures it gets.
        File.WriteAllBytes(output, Arrange([.. pictures.Select(p => (p.Name, p.Pixels.Trimmed()))], Width).ToPng());
        return 0;
    }

    /// <summary>
    /// The arms are tried from the top. A bare "cards" or "heads" has to meet its own arm before
    /// the one with names, whose list may also be empty. A hair style that doesn't exist fails the
    /// condition of "nods" and falls through to null, as an unknown family does.
    /// </summary>
    private IEnumerable<(string Name, Pixels Pixels)>? Draw(string[] words) => words switch
    {
        [var name] when name.StartsWith("ui/", StringComparison.Ordinal) =>
            new UiArt(_folder).Draw(name[3..]).Select(s => (s.Name, s.Pixels)),
        ["heads"] => Heads(),
        ["heads", .. var names] => names.Select(name => (name, _art.PaintHead(_members[name], 0.9f))),
        ["medals"] => _members.Select(m => (m.Key, _art.PaintMedal(m.Value, 0.6f))),
        ["portraits"] => _members.Select(m => (m.Key, _art.PaintPortrait(m.Value, 24, 0.6f))),
        ["nods", var hair] when _art.HairStyles.Contains(hair) => new[] { 18f, 0, -18 }.SelectMany(up =>
            new[] { -46f, -20, 0, 20, 46 }.Select(turn =>
                ($"{turn} {up}", _art.PaintHead(new MemberLook { Hair = hair }, 0.8f, turn: turn, up: up)))),
        ["look", .. var parts] => Look(parts),
        ["outfits"] => Outfits(),
        ["scenes", .. var places] => Scenes(places),
        ["accessories"] => _art.Accessories.Select((a, i) =>
            (a, _art.PaintHead(
                _members.Values.ElementAt(i % _members.Count) with { Accessories = [a] }, 0.95f, turn: (i % 3 - 1) * 12))),
        ["small"] => Small(),
        ["spectators"] => Spectators(),
        ["costume", var outfit, var hat, .. var cloth] => [(outfit, new SmallArt(_folder).PaintCostume(new MemberLook
        {
            Outfit = outfit,
            Accessories = [hat],
            Cloth = cloth,
        }))],
        ["worn", .. var names] => Worn(names),
        ["members"] => _members.AsParallel().AsOrdered().Select(m => (m.Key, _art.PaintFigure(m.Value, 0.6f))),
        ["celebrants"] => _world.Looks.Names.SelectMany(name =>
            new[] { _world.Looks.Glad, _world.Looks.Marvelling, _world.Looks.Sorry }
                .Select(looks => looks.GetValueOrDefault(name.Value)).OfType<MemberLook>().Select(look => (name.Key, look)))
            .AsParallel().AsOrdered().Select(one => (one.Key, _art.PaintFigure(one.look, 0.45f))),
        ["title"] => _world.Looks.Titles.Select(title => ($"{title.Key}", new PosterArt(_folder).Title(title.Value, 1.3f))),
        ["plates"] => _world.Looks.Plates.Select(plate => (plate.Name, TitlePlatePainter.Paint(_folder, plate))),
        ["film", var name, .. var moments] => Film(name, moments),
        ["blank"] => Enum.GetValues<CardPicture>().Select(kind => ($"{kind}", new CardArt(_folder).PaintBlank(kind))),
        ["posters", .. var names] => Posters([.. _world.Looks.Posters
            .Where(poster => names.Length == 0 || names.Any(name => $"{poster.Form}" == name || poster.Path.Contains(name)))]),
        ["splash"] => [("", new PosterArt(_folder).Splash(1.3f))],
        ["cards"] => Cards(_ => true, CardPicture.Small, 0.58f),
        ["cards", .. var names] =>
            Cards(face => names.Contains(NameOf(face)) || names.Contains(CardOf(face)), CardPicture.Large, 0.8f),
        ["figures", .. var names] => _world.Looks.Cards.Where(face => names.Contains(NameOf(face))).AsParallel().AsOrdered()
            .Select(face => ($"{NameOf(face)} {face.Variation}", _art.PaintFigure(face.Look.Member, 0.6f))),
        ["reveals", .. var names] => _world.Looks.Cards
            .Where(face => face.Look.Rarity == 4 && (names.Length == 0 || names.Contains(NameOf(face)))).AsParallel().AsOrdered()
            .Select(face => ($"{NameOf(face)} {face.Variation}", new CardArt(_folder).PaintWhole(face.Look, 0.64f))),
        ["icons"] => Cards(_ => true, CardPicture.Icon, 1.1f),
        ["line-up"] => Cards(_ => true, CardPicture.LineUp, 0.5f),
        ["units"] => Cards(_ => true, CardPicture.Tall, 0.9f),
        ["sizes", .. var names] => Enum.GetValues<CardPicture>().Where(kind => kind != CardPicture.Large)
            .SelectMany(kind => Cards(face => names.Contains(NameOf(face)), kind, 1)),
        ["moods"] => Moods(),
        ["glances"] => _members.AsParallel().AsOrdered().SelectMany(member =>
            new[] { FaceState.LooksLeft, FaceState.Rest, FaceState.LooksRight }
                .Select(state => ($"{member.Key}", _art.PaintBust(member.Value, 0.6f, state)))),
        ["life", var name] => _art.PaintLife(_members[name], _art.EverydayMoods).Select(part => (part.Name, part.Pixels)),
        ["poses", .. var poses] => Poses(poses),
        ["things"] => _art.Things.Select((thing, i) => (thing, _art.PaintBust(_members.Values.ElementAt(i % _members.Count) with
        {
            Holds = thing,
            Pose = i % 3 == 0 ? "keep" : i % 3 == 1 ? "hold" : "carry",
        }, 0.5f))),
        _ => null,
    };

    /// <summary>A film at the given seconds, or late in each scene.</summary>
    private IEnumerable<(string, Pixels)> Film(string name, string[] moments)
    {
        var content = Path.Combine(_folder.Root, "..");
        var (kits, file) = (new Kits(), Path.Combine(content, "movie", $"{name}.txt"));
        kits.AddPalette("palette.txt", File.ReadAllText(Path.Combine(_folder.Root, "palette.txt")));
        kits.AddStyle("style.txt", File.ReadAllText(Path.Combine(content, "style.txt")));
        var movie = MovieCompiler.Compile(file, File.ReadAllText(file), kits.Style, _folder, _world.Looks).First().Movie;
        // Given moments are read as seconds. Without them each scene is shown once, at 60 % of its
        // length: one that starts at 10 and lasts 5 is shown at 13, when what enters at its
        // beginning has had time to arrive.
        var times = moments.Length > 0
            ? moments.Select(Rows.Number)
            : movie.Scenes.Select(scene => scene.Start + scene.Length * 0.6f);
        return times.Select(time => ($"{time:0.0}", FilmFrame.Paint(movie, time, 0.43f)));
    }

    /// <summary>One alone is as wide as the screen; of many, three fit into a row.</summary>
    private ParallelQuery<(string, Pixels)> Posters(Poster[] posters) => posters.AsParallel().AsOrdered().Select(poster =>
        (poster.Path.Split('/')[^1],
            Smaller(Pixels.From(new PosterPainter(_folder).Paint(poster)), posters.Length == 1 ? SceneArt.Width : 480)));

    /// <summary>
    /// Keeps the proportions and fits the picture into the given width: 960 × 600 for a width of
    /// 480 gets the scale 0.5 and becomes 480 × 300. Fractions of a pixel are dropped.
    /// </summary>
    private static Pixels Smaller(Pixels picture, float width)
    {
        // The limit of 1 leaves a picture that is narrow enough at its size instead of blowing it
        // up.
        var scale = MathF.Min(1, width / picture.Width);
        return VectorPainter.Paint((int)(picture.Width * scale), (int)(picture.Height * scale), canvas =>
        {
            using var image = picture.ToImage();
            canvas.Scale(scale);
            canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        });
    }

    /// <summary>
    /// Searches the names for the one whose value is the card's member, and takes the first if
    /// several share it. A card whose member has no name makes First throw.
    /// </summary>
    private string NameOf(CardFace face) => _world.Looks.Names.First(name => name.Value == face.Member).Key;

    /// <summary>The card as it is written: "juniper-2" has the pictures 3 and 4.</summary>
    private string CardOf(CardFace face) => $"{NameOf(face)}-{(face.Variation + 1) / 2}";

    /// <summary>
    /// The filter runs before AsParallel, so only the wanted cards are spread over the threads, and
    /// AsOrdered brings them back in the world's order. One CardArt serves all threads, so its
    /// Paint has to bear being called from several at once.
    /// </summary>
    private ParallelQuery<(string, Pixels)> Cards(Func<CardFace, bool> wanted, CardPicture kind, float scale)
    {
        var cards = new CardArt(_folder);
        return _world.Looks.Cards.Where(wanted).AsParallel().AsOrdered()
            .Select(face => ($"{NameOf(face)} {face.Variation}", cards.Paint(face.Look, kind, scale)));
    }

    private IEnumerable<(string, Pixels)> Heads()
    {
        string[] colours =
            ["#7fae7a", "#3d4f7c", "#cfc6bd", "#a8433c", "#e0b35a", "#2f6f6a", "#6b4a3a", "#8f86b8", "#d9738f", "#39313f"];
        string[] eyes = ["round", "sharp", "gentle", "calm", "hooded", "bright"], faces = ["slim", "soft", "strong"];
        // Each trait runs through its list at its own pace. Hair takes colour i and the eyes
        // colour 3i + 1, both modulo 10; their distance 2i + 1 is odd, so the two never meet on
        // the same colour. For i = 4 that is colour 4 for the hair and 3 for the eyes. The face
        // and the turn both follow i % 3, so a slim face is always the one turned by -14.
        return _art.HairStyles.Select((h, i) => (h, _art.PaintHead(new MemberLook
        {
            Hair = h,
            HairColour = colours[i % 10],
            Eyes = eyes[i % eyes.Length],
            Face = faces[i % 3],
            EyeColour = colours[(i * 3 + 1) % 10],
            Mood = _art.Moods.ElementAt(i % 8),
        }, 1.15f, turn: (i % 3 - 1) * 14)));
    }

    /// <summary>One figure, large: "look juniper pose=stage hair=long cloth=#112233,#445566".</summary>
    private IEnumerable<(string, Pixels)> Look(string[] words)
    {
        // The words are applied from left to right onto a default look, and the later one wins. A
        // bare name replaces the whole look, so it belongs first: in "pose=hold juniper" the pose
        // would be lost.
        var look = new MemberLook();
        // Splits at every equals sign, so a value can't contain one: such a word has three pieces
        // and matches none of the arms with a value.
        foreach (var word in words.Select(w => w.Split('=')))
            look = word switch
            {
                [var name] => _members[name],
                ["hair", var value] => look with { Hair = value },
                ["hc", var value] => look with { HairColour = value },
                ["eyes", var value] => look with { Eyes = value },
                ["ec", var value] => look with { EyeColour = value },
                ["face", var value] => look with { Face = value },
                ["outfit", var value] => look with { Outfit = value },
                ["cloth", var value] => look with { Cloth = value.Split(',') },
                ["mood", var value] => look with { Mood = value },
                ["pose", var value] => look with { Pose = value },
                ["with", var value] => look with { Accessories = value.Split(',') },
                ["holding", var value] => look with { Holds = value },
                ["build", var value] => look with { Build = value },
                _ => throw new InvalidDataException($"A look has no {word[0]}."),
            };
        return [("look", _art.PaintFigure(look, 1.3f))];
    }

    /// <summary>A sheet of the small figure, and members put together from theirs while they walk and greet.</summary>
    private List<(string, Pixels)> Small()
    {
        var art = new SmallArt(_folder);
        // Kept as an array because the sheets are used again for the walk, the greeting and the
        // raw sheet at the end.
        var sheets = _members.Values.AsParallel().AsOrdered().Select(art.Paint).ToArray();
        var pictures = new List<(string, Pixels)>();
        // Takes the members at 0, 3 and 6, so there must be at least seven. Eight frames of 45
        // degrees make a full cycle, and a ninth would equal the first.
        for (var member = 0; member < 3; member++)
            for (var frame = 0; frame < 8; frame++)
            {
                // Swings the thighs against each other, and each arm against the leg on its side.
                // In frame 2 it is 1: the left thigh stands at 28, the right at -28, the left arm
                // at 6 - 34 = -28. The body rises with its absolute value, so twice in a cycle.
                var step = MathF.Sin(frame * MathF.Tau / 8);
                // A quarter of a cycle ahead of the step, it decides which knee bends. In frame 0
                // it is 1 and bends the right one by 34 degrees; in frame 4 it is -1 and bends the
                // left one.
                var lift = MathF.Cos(frame * MathF.Tau / 8);
                pictures.Add(($"walk {frame}", Pose(art, sheets[member * 3], step > 0.5f ? "Smile" : "Base", new()
                {
                    ["leg-left-upper"] = 28 * step,
                    ["leg-right-upper"] = -28 * step,
                    ["leg-left-lower"] = 34 * MathF.Max(0, -lift),
                    ["leg-right-lower"] = 34 * MathF.Max(0, lift),
                    ["arm-left-upper"] = 6 - 34 * step,
                    ["arm-right-upper"] = -6 + 34 * step,
                    ["arm-left-lower"] = -24,
                    ["arm-right-lower"] = -24,
                    ["head"] = 3 * step,
                    ["hair-back"] = -2 * step,
                    ["torso"] = 2 * step,
                }, 6 * MathF.Abs(step))));
            }
        // Every third figure raises the left arm and every second the right, so that those at
        // multiples of six raise both. The head turns by -4, 0 or 4 degrees.
        for (var i = 0; i < sheets.Length; i++)
            pictures.Add(("", Pose(art, sheets[i], art.Faces.ElementAt(i % 12), new()
            {
                ["arm-left-upper"] = i % 3 == 0 ? 130 : 14,
                ["arm-left-lower"] = i % 3 == 0 ? 20 : 0,
                ["arm-right-upper"] = i % 2 == 0 ? -120 : -14,
                ["arm-right-lower"] = i % 2 == 0 ? -30 : 0,
                ["head"] = i % 3 * 4 - 4,
            }, 0)));
        pictures.Add(("sheet", sheets[0]));
        return pictures;
    }

    /// <summary>Members, or cards of theirs, as they come and in a costume with each hat of the trunk.</summary>
    private IEnumerable<(string, Pixels)> Worn(string[] names)
    {
        var art = new SmallArt(_folder);
        // Costumes that differ only in outfit or cloth count as one here, since the hat is what is
        // compared; the first of each stays. They are painted once and shared by all cards. The
        // nullable type lets a null for "no costume" be put in front later.
        var costumes = _world.Looks.Costumes.Values.DistinctBy(look => string.Join(" ", look.Accessories))
            .AsParallel().AsOrdered().Select(Pixels? (look) => art.PaintCostume(look)).ToArray();
        return _world.Looks.Cards.Where(face => names.Contains(NameOf(face)) || names.Contains(CardOf(face)))
            .AsParallel().AsOrdered().SelectMany(face =>
            {
                // Painted once for each card and then combined with every costume. With five
                // costumes a card gives six pictures, the first in its own clothes.
                var own = art.Paint(face.Look.Member);
                return costumes.Prepend(null).Select(costume =>
                    (CardOf(face), Smaller(Pose(art, own, "Smile", [], 0, costume), 150)));
            });
    }

    /// <summary>Puts a small figure together, its parts turned by the given degrees.</summary>
    private static Pixels Pose(
        SmallArt art, Pixels sheet, string face, Dictionary<string, float> turns, float rise, Pixels? costume = null) =>
        VectorPainter.Paint(460, 600, canvas =>
        {
            using var own = sheet.ToImage();
            using var worn = costume?.ToImage();
            // Parts are drawn in the order of Seen, later ones over earlier ones. With a costume
            // the crown part is left out.
            foreach (var part in art.Seen.Where(part => worn is null || part.Name != SmallArt.Crown))
            {
                canvas.Save();
                // The figure's origin is the middle of the 460 pixels, 420 below the top. As y
                // grows downwards, subtracting the rise lifts the figure.
                canvas.Translate(230, 420 - rise);
                // Collects the part and its ancestors up to one whose parent isn't found. The
                // stack hands them out in reverse, the root first, which the turning below depends
                // on. Parents that form a circle would keep this loop from ending.
                var chain = new Stack<SmallPart>();
                for (var p = part; p is not null; p = art.Parts.FirstOrDefault(q => q.Name == p.Parent))
                    chain.Push(p);
                // Each joint is given relative to its parent's, so a turned parent carries its
                // children along: a part turned by 20 on a parent turned by 130 ends at 150
                // degrees. Parts without an entry aren't turned.
                foreach (var p in chain)
                {
                    canvas.Translate(p.JointX, p.JointY);
                    canvas.RotateDegrees(turns.GetValueOrDefault(p.Name));
                }
                // The head and what hangs directly on it, save the hat, stay the member's own;
                // everything else comes from the costume.
                var isOwn = part.Parent == "head" && part.Name != "hat" || part.Name == "head";
                // The member's own bare arm goes below the costume's lower arm, at the same joint,
                // so that the skin which a sleeve leaves open is the member's.
                if (worn is not null && part.Name is ("arm-right-lower" or "arm-left-lower"))
                    Put(own, art.Parts.First(p => p.Name == SmallArt.BareArm));
                // Another mood only swaps the rectangle that is cut from the sheet; the joint is
                // still that of the "face" part.
                Put(worn is null || isOwn ? own : worn, part.Name == "face" ? art.Face(face) : part);
                canvas.Restore();
            }

            // Cuts the part from the sheet and lays it so that its pivot falls on the joint, the
            // current origin. The same rectangles serve for both sheets, so a costume must be laid
            // out exactly like a member's sheet.
            void Put(SKImage sheet, SmallPart place) => canvas.DrawImage(sheet,
                SKRect.Create(place.X, place.Y, place.Width, place.Height),
                SKRect.Create(-place.PivotX, -place.PivotY, place.Width, place.Height),
                new SKSamplingOptions(SKFilterMode.Linear));
        });

    private IEnumerable<(string, Pixels)> Outfits()
    {
        string[][] cloth = [
            ["#8f2f45", "#fff7ea", "#e9b44c", "#4a2736"], ["#3f6f9f", "#f3e3c4", "#e9b44c", "#3a3f5a"],
            ["#5f9a78", "#fff7ea", "#d97a4a", "#6a5570"], ["#e58aa4", "#fff7ea", "#7a4a9a", "#5a4a60"],
            ["#4d5a94", "#f4f0ff", "#e9b44c", "#2f3558"]];
        // Hair and eyes take the first colour of the rows two and one further on, so neither comes
        // from the row that the outfit wears. Steps of five visit all 13 hair styles and all 6
        // builds before one returns, as 5 shares no factor with 13 or 6: the hair goes 0, 5, 10,
        // 2.
        return _art.Outfits.Select((o, i) => (o, _art.PaintFigure(new MemberLook
        {
            Outfit = o,
            Cloth = cloth[i % 5],
            Hair = _art.HairStyles.ElementAt(i * 5 % 13),
            Pose = _art.Poses.ElementAt(i % 3),
            HairColour = cloth[(i + 2) % 5][0],
            EyeColour = cloth[(i + 1) % 5][0],
            Build = _art.Builds.ElementAt(i * 5 % 6),
        }, 0.62f)));
    }

    /// <summary>The town in the stalls and in the street, a row each.</summary>
    private IEnumerable<(string, Pixels)> Spectators()
    {
        var painter = SpectatorPainter.Of(_folder);
        return _world.Looks.Spectators.SelectMany(one => one.Pictures.Select(picture => painter.Paint(one, picture)))
            .Select(sprite => (sprite.Name, sprite.Pixels));
    }

    /// <summary>Every mood of two members, a member that blinks and talks, and a figure with its story faces laid on.</summary>
    private IEnumerable<(string, Pixels)> Moods()
    {
        // These members, and the two named below, must exist in the world's content; without one
        // of them the whole family fails.
        var (teller, talker) = (_members["maribel"], _members["rafe"]);
        // Painted once as the ground for the story faces. They are painted at the same scale of
        // 0.8 below, without which they wouldn't fit onto it.
        var figure = _art.PaintFigure(teller, 0.8f);
        return [
            .. new[] { "theo", "marina" }.SelectMany(
                m => _art.Moods.Select(mood => (mood, _art.PaintBust(_members[m] with { Mood = mood }, 0.4f)))),
            ("rest", _art.PaintBust(talker, 0.4f)),
            ("closed", _art.PaintBust(talker, 0.4f, FaceState.EyesClosed)),
            ("talking", _art.PaintBust(talker, 0.4f, FaceState.MouthOpen)),
            ("left", _art.PaintBust(talker, 0.4f, FaceState.LooksLeft)),
            ("right", _art.PaintBust(talker, 0.4f, FaceState.LooksRight)),
            .. _art.PaintFaces(teller, [1, 3, 6, 10, 13, 17], 0.8f).Select(face =>
            {
                // Put writes into the picture's bytes. A plain "with" would share the array, and
                // each copy would also show the faces laid on before it, so the bytes are copied
                // first. The face's position is in units and has to be turned into pixels.
                var copy = figure with { Bytes = [.. figure.Bytes] };
                copy.Put(face.Pixels, face.Left * SheetBuilder.PixelsPerUnit, face.Top * SheetBuilder.PixelsPerUnit);
                return (face.Name, copy);
            }),
        ];
    }

    /// <summary>All places, each at another time; or the named ones at all times, in the season among the words.</summary>
    private IEnumerable<(string, Pixels)> Scenes(string[] words)
    {
        var art = new SceneArt(_folder);
        // Every word that is a season counts as one and the rest are places, so their order
        // doesn't matter. Of several seasons the first is used.
        var (places, season) = (words.Except(art.Seasons).ToArray(), words.Intersect(art.Seasons).FirstOrDefault());
        // Without places, time and season shift with the index: the place at 5 gets time 2 and
        // season 1. A named place gets a picture for each time, and unless a season is given, the
        // first time goes with the first season, the second with the second, and so on.
        return places.Length == 0
            ? art.Places.Select(
                (p, i) => (p, art.Paint(p, art.Times.ElementAt((i + 1) % 4), art.Seasons.ElementAt(i % 4), 0.64f)))
            : places.SelectMany(
                p => art.Times.Select((time, i) => ($"{p} {time}", art.Paint(p, time, season ?? art.Seasons.ElementAt(i), 0.64f))));
    }

    private IEnumerable<(string, Pixels)> Poses(string[] poses)
    {
        string[] hair = ["soft", "ponytail", "wave", "part", "spiky", "long", "bob"], builds = [.. _art.Builds];
        // The index counts the poses that are left after the filter. A pose shown alone is
        // therefore always at 0, with soft hair and the first build, and may look different from
        // the same pose among all.
        return _art.Poses.Where(p => poses.Length == 0 || poses.Contains(p)).Select((p, i) => (p, _art.PaintFigure(new MemberLook
        {
            Pose = p,
            Hair = hair[i % 7],
            Build = builds[i % builds.Length],
            Mood = _art.Moods.ElementAt((i + 1) % 8),
        }, 0.6f)));
    }

    /// <summary>Rows of pictures with their names below, on a plain ground that shows light and dark edges alike.</summary>
    private static Pixels Arrange(List<(string Name, Pixels Pixels)> pictures, int width)
    {
        // Places are worked out before anything is painted, since the height of the canvas is
        // known only after the last row.
        var places = new List<(int X, int Y)>();
        var (x, y, row) = (12, 12, 0);
        using var small = new SKFont(SKTypeface.Default, 13);
        foreach (var (name, p) in pictures)
        {
            // A name that is wider than its picture takes the room it needs, so that names don't
            // run into each other.
            var w = Math.Max(p.Width, (int)small.MeasureText(name));
            // Starts a new row when the picture would pass the edge: at x = 1400 one of 120 would
            // end at 1520, beyond 1500. The first of a row stays even if it is too wide, as it
            // would fit no better in the next. The 34 pixels hold the name and a gap.
            if (x > 12 && x + w > width)
                (x, y, row) = (12, y + row + 34, 0);
            places.Add((x, y));
            x += w + 16;
            row = Math.Max(row, p.Height);
        }
        // Max needs at least one picture, which Save makes sure of. The 24 are the margins of 12
        // on both sides of the widest one, and y + row + 34 closes the last row, which no break
        // has added yet.
        return VectorPainter.Paint(Math.Max(width, pictures.Max(p => p.Pixels.Width) + 24), y + row + 34, canvas =>
        {
            canvas.Clear(new SKColor(0xff9a8fa0));
            using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
            for (var i = 0; i < pictures.Count; i++)
            {
                var (name, p) = pictures[i];
                using var image = p.ToImage();
                canvas.DrawImage(image, places[i].X, places[i].Y, SKSamplingOptions.Default);
                // The baseline lies 15 pixels below this picture and not below the row, so the
                // name stays with a picture that is shorter than its neighbours.
                canvas.DrawText(name, places[i].X, places[i].Y + p.Height + 15, SKTextAlign.Left, small, ink);
            }
        });
    }
}
