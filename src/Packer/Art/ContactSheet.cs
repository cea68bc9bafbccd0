using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>Draws a family of pictures side by side into one PNG file, for a person to look at.</summary>
public static class ContactSheet
{
    public static int Save(string output, string[] names)
    {
        var folder = ArtFolder.Find();
        var pictures = names switch
        {
            [var name] when name.StartsWith("ui/", StringComparison.Ordinal) => Ui(folder, name[3..]),
            ["heads"] => Heads(folder),
            ["look", .. var words] => Look(folder, words),
            ["outfits"] => Outfits(folder),
            ["scenes"] => Scenes(folder),
            ["accessories"] => Accessories(folder),
            ["small"] => Small(folder),
            ["members"] => Members(folder),
            ["title"] => [("", new PosterArt(folder).Title(1.3f))],
            ["splash"] => [("", new PosterArt(folder).Splash(1.3f))],
            ["cards"] => Cards(folder),
            ["icons"] => Icons(folder),
            ["moods"] => Moods(folder),
            ["poses"] => Poses(folder),
            _ => null,
        };
        if (pictures is null)
        {
            Console.Error.WriteLine($"No family of pictures has the name \"{string.Join(' ', names)}\".");
            return 1;
        }
        File.WriteAllBytes(output, Arrange([.. pictures.Select(p => (p.Item1, p.Item2.Trimmed()))], 1500).ToPng());
        return 0;
    }

    static List<(string, Pixels)> Ui(ArtFolder folder, string sheet) => [.. new UiArt(folder).Draw(sheet).Select(s => (s.Name, s.Pixels))];

    static List<(string, Pixels)> Heads(ArtFolder folder)
    {
        var art = new MemberArt(folder);
        string[] colours = ["#7fae7a", "#3d4f7c", "#cfc6bd", "#a8433c", "#e0b35a", "#2f6f6a", "#6b4a3a", "#8f86b8", "#d9738f", "#39313f"];
        string[] eyes = ["round", "sharp", "gentle", "calm", "bright"], faces = ["slim", "soft", "strong"];
        return [.. art.HairStyles.Select((h, i) => (h, art.PaintHead(new MemberLook
        {
            Hair = h, HairColour = colours[i % 10], Eyes = eyes[i % 5], Face = faces[i % 3], EyeColour = colours[(i * 3 + 1) % 10],
            Mood = art.Moods.ElementAt(i % 8),
        }, 1.15f, right: (i % 3 - 1) * 14)))];
    }

    /// <summary>One figure, large: "look pose=stage hair=long cloth=#112233,#445566".</summary>
    static List<(string, Pixels)> Look(ArtFolder folder, string[] words)
    {
        var look = new MemberLook();
        foreach (var word in words.Select(w => w.Split('=')))
            look = word[0] switch
            {
                "hair" => look with { Hair = word[1] },
                "hc" => look with { HairColour = word[1] },
                "eyes" => look with { Eyes = word[1] },
                "ec" => look with { EyeColour = word[1] },
                "face" => look with { Face = word[1] },
                "outfit" => look with { Outfit = word[1] },
                "cloth" => look with { Cloth = word[1].Split(',') },
                "mood" => look with { Mood = word[1] },
                "pose" => look with { Pose = word[1] },
                "accessory" => look with { Accessory = word[1] },
                "build" => look with { Build = word[1] },
                _ => throw new ArgumentException($"A look has no {word[0]}."),
            };
        return [("look", new MemberArt(folder).PaintFigure(look, 1.3f))];
    }

    static List<(string, Pixels)> Accessories(ArtFolder folder)
    {
        var art = new MemberArt(folder);
        var cast = Cast.Read(folder).Values.ToArray();
        return [.. art.Accessories.Select((a, i) => (a, art.PaintHead(cast[i % cast.Length] with { Accessory = a }, 0.95f, right: (i % 3 - 1) * 12)))];
    }

    static List<(string, Pixels)> Members(ArtFolder folder)
    {
        var art = new MemberArt(folder);
        return [.. Cast.Read(folder).AsParallel().AsOrdered().Select(m => (m.Key, art.PaintFigure(m.Value, 0.6f)))];
    }

    /// <summary>A sheet of the small figure, and members put together from theirs while they walk and greet.</summary>
    static List<(string, Pixels)> Small(ArtFolder folder)
    {
        var art = new SmallArt(folder);
        var sheets = Cast.Read(folder).Values.AsParallel().AsOrdered().Select(art.Paint).ToArray();
        var pictures = new List<(string, Pixels)>();
        for (var member = 0; member < 3; member++)
            for (var frame = 0; frame < 8; frame++)
            {
                var step = MathF.Sin(frame * MathF.Tau / 8);
                var lift = MathF.Cos(frame * MathF.Tau / 8);
                pictures.Add(($"walk {frame}", Pose(art, sheets[member * 3], step > 0.5f ? "Smile" : "Base", new()
                {
                    ["leg-left-upper"] = 28 * step, ["leg-right-upper"] = -28 * step,
                    ["leg-left-lower"] = 34 * MathF.Max(0, -lift), ["leg-right-lower"] = 34 * MathF.Max(0, lift),
                    ["arm-left-upper"] = 6 - 34 * step, ["arm-right-upper"] = -6 + 34 * step,
                    ["arm-left-lower"] = -24, ["arm-right-lower"] = -24, ["head"] = 3 * step, ["hair-back"] = -2 * step, ["torso"] = 2 * step,
                }, 6 * MathF.Abs(step))));
            }
        for (var i = 0; i < sheets.Length; i++)
            pictures.Add(("", Pose(art, sheets[i], art.Faces.ElementAt(i % 12), new()
            {
                ["arm-left-upper"] = i % 3 == 0 ? 130 : 14, ["arm-left-lower"] = i % 3 == 0 ? 20 : 0,
                ["arm-right-upper"] = i % 2 == 0 ? -120 : -14, ["arm-right-lower"] = i % 2 == 0 ? -30 : 0, ["head"] = i % 3 * 4 - 4,
            }, 0)));
        pictures.Add(("sheet", sheets[0]));
        return pictures;
    }

    /// <summary>Puts a small figure together, its parts turned by the given degrees.</summary>
    static Pixels Pose(SmallArt art, Pixels sheet, string face, Dictionary<string, float> turns, float rise) => VectorPainter.Paint(460, 600, canvas =>
    {
        using var image = sheet.ToImage();
        foreach (var part in art.Parts)
        {
            canvas.Save();
            canvas.Translate(230, 420 - rise);
            var chain = new Stack<SmallPart>();
            for (var p = part; p is not null; p = art.Parts.FirstOrDefault(q => q.Name == p.Parent))
                chain.Push(p);
            foreach (var p in chain)
            {
                canvas.Translate(p.JointX, p.JointY);
                canvas.RotateDegrees(turns.GetValueOrDefault(p.Name));
            }
            var place = part.Name == "face" ? art.Face(face) : part;
            canvas.DrawImage(image, SKRect.Create(place.X, place.Y, place.Width, place.Height),
                SKRect.Create(-place.PivotX, -place.PivotY, place.Width, place.Height), new SKSamplingOptions(SKFilterMode.Linear));
            canvas.Restore();
        }
    });

    static List<(string, Pixels)> Outfits(ArtFolder folder)
    {
        var art = new MemberArt(folder);
        string[][] cloth = [
            ["#8f2f45", "#fff7ea", "#e9b44c", "#4a2736"], ["#3f6f9f", "#f3e3c4", "#e9b44c", "#3a3f5a"], ["#5f9a78", "#fff7ea", "#d97a4a", "#6a5570"],
            ["#e58aa4", "#fff7ea", "#7a4a9a", "#5a4a60"], ["#4d5a94", "#f4f0ff", "#e9b44c", "#2f3558"]];
        return [.. art.Outfits.Select((o, i) => (o, art.PaintFigure(new MemberLook
        {
            Outfit = o, Cloth = cloth[i % 5], Hair = art.HairStyles.ElementAt(i * 5 % 13), Pose = art.Poses.ElementAt(i % 3),
            HairColour = cloth[(i + 2) % 5][0], EyeColour = cloth[(i + 1) % 5][0], Build = art.Builds.ElementAt(i * 5 % 6),
        }, 0.62f)))];
    }

    /// <summary>Every mood of two members, a member that blinks and talks, and a figure with its story faces laid on.</summary>
    static List<(string, Pixels)> Moods(ArtFolder folder)
    {
        var (art, cast) = (new MemberArt(folder), Cast.Read(folder));
        var figure = art.PaintFigure(cast["winter2"], 0.8f);
        var place = art.FacePlace(cast["winter2"], 0.8f);
        return [
            .. new[] { "spring2", "autumn4" }.SelectMany(m => art.Moods.Select(mood => (mood, art.PaintBust(cast[m] with { Mood = mood }, 0.4f)))),
            ("rest", art.PaintBust(cast["summer3"], 0.4f)),
            ("closed", art.PaintBust(cast["summer3"], 0.4f, FaceState.EyesClosed)),
            ("talking", art.PaintBust(cast["summer3"], 0.4f, FaceState.MouthOpen)),
            .. art.PaintFaces(cast["winter2"], "face", 0.8f).Where((_, i) => i % 5 == 0).Select(face =>
            {
                var copy = figure with { Rgba = [.. figure.Rgba] };
                copy.Put(face.Pixels, place.Left, place.Top);
                return (face.Name, copy);
            }),
        ];
    }

    static List<(string, Pixels)> Scenes(ArtFolder folder)
    {
        var art = new SceneArt(folder);
        return [.. art.Places.Select((p, i) => (p, art.Paint(p, art.Times.ElementAt((i + 1) % 4), art.Seasons.ElementAt(i % 4), 0.64f)))];
    }

    /// <summary>Every member in another play.</summary>
    static CardLook[] Deck(ArtFolder folder)
    {
        var plays = new Plays(folder);
        string[] attributes = ["comedy", "action", "serious"], names = [.. plays.Names];
        return [.. Cast.Read(folder).Values.Select((member, i) =>
            plays.Card(member, names[(i * 7 + 8) % names.Length], (i * 7 + 8) % names.Length < 4 ? 1 : (i * 7 + 8) % names.Length < 7 ? 2 : 3 + i % 2, attributes[i % 3]))];
    }

    static List<(string, Pixels)> Cards(ArtFolder folder)
    {
        var art = new CardArt(folder);
        return [
            .. Deck(folder).AsParallel().AsOrdered().Select(c => ("Small", art.Paint(c, CardPicture.Small, 1.45f))),
            .. Deck(folder).Take(6).AsParallel().AsOrdered().Select(c => ("Tall", art.Paint(c, CardPicture.Tall, 1))),
            .. Deck(folder).Take(4).AsParallel().AsOrdered().Select(c => ("Wide", art.Paint(c, CardPicture.Wide, 1))),
            .. Enum.GetValues<CardPicture>().Select(kind => ("Blank", art.PaintBlank(kind))),
        ];
    }

    /// <summary>Card icons as large as on the screen, then finer, and two cards to look at closely.</summary>
    static List<(string, Pixels)> Icons(ArtFolder folder)
    {
        var art = new CardArt(folder);
        return [
            .. Deck(folder).AsParallel().AsOrdered().Select(c => ("", art.Paint(c, CardPicture.Icon, 1))),
            .. Deck(folder).AsParallel().AsOrdered().Select(c => ("", art.Paint(c, CardPicture.Icon, 1.9f))),
            .. new[] { 0, 9, 16, 21 }.AsParallel().AsOrdered().Select(i => ("", art.Paint(Deck(folder)[i], CardPicture.Large, 1.6f))),
        ];
    }

    static List<(string, Pixels)> Poses(ArtFolder folder)
    {
        var art = new MemberArt(folder);
        string[] hair = ["soft", "ponytail", "wave", "part", "spiky", "long", "bob"], builds = [.. art.Builds];
        return [.. art.Poses.Select((p, i) => (p, art.PaintFigure(new MemberLook
        {
            Pose = p, Hair = hair[i % 7], Build = builds[i % builds.Length], Mood = art.Moods.ElementAt((i + 1) % 8),
        }, 0.75f)))];
    }

    /// <summary>Rows of pictures with their names below, on a plain ground that shows light and dark edges alike.</summary>
    static Pixels Arrange(List<(string Name, Pixels Pixels)> pictures, int width)
    {
        var places = new List<(int X, int Y)>();
        var (x, y, row) = (12, 12, 0);
        using var small = new SKFont(SKTypeface.Default, 13);
        foreach (var (name, p) in pictures)
        {
            var w = Math.Max(p.Width, (int)small.MeasureText(name));
            if (x > 12 && x + w > width)
                (x, y, row) = (12, y + row + 34, 0);
            places.Add((x, y));
            x += w + 16;
            row = Math.Max(row, p.Height);
        }
        return VectorPainter.Paint(Math.Max(width, pictures.Max(p => p.Pixels.Width) + 24), y + row + 34, canvas =>
        {
            canvas.Clear(new SKColor(0xff9a8fa0));
            using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
            for (var i = 0; i < pictures.Count; i++)
            {
                var (name, p) = pictures[i];
                using var image = p.ToImage();
                canvas.DrawImage(image, places[i].X, places[i].Y, SKSamplingOptions.Default);
                canvas.DrawText(name, places[i].X, places[i].Y + p.Height + 15, SKTextAlign.Left, small, ink);
            }
        });
    }
}
