using System.Text.RegularExpressions;
using K7.Packer.Art;
using SkiaSharp;

namespace K7.Packer.World.Pictures;

/// <summary>Draws posters in all their forms. One costs some 200 ms, most of it for the people on it.</summary>
public sealed class PosterPainter(ArtFolder folder)
{
    /// <summary>
    /// How a form is filled: its size in units and its pixels for each, where the cast stands (the middle, the distance between
    /// neighbours, the height of the heads, the size of whoever stands in front), and the title: its letters, the room for
    /// them, and where they stand.
    /// </summary>
    private readonly record struct Layout(float Width, float Height, float Fineness, float Middle, float Gap,
        float Head, float Size, float Letters, float TitleWidth, TitlePlace Title)
    {
        public SKSize All => new(Width, Height);

        /// <summary>Of what must be seen, to the edges of the picture and of the title.</summary>
        public float Margin => Height / 40;

        /// <summary>What the shoulder of whoever stands at the right takes of the room for faces.</summary>
        public float Shoulder { get; init; }
    }

    /// <summary>From one line of a title to the next, as a part of its letters' size.</summary>
    private const float LineStep = 1.12f;

    private enum TitlePlace { Left, Below }

    // Whoever is named first stands in front: to the side of the middle, and how far back.
    private static readonly (float Side, int Back)[][] Rows =
    [
        [],
        [(0, 0)],
        [(-0.5f, 0), (0.5f, 0)],
        [(0, 0), (-0.95f, 1), (0.95f, 1)],
        [(-0.45f, 0), (0.45f, 0), (-1.25f, 1), (1.25f, 1)],
        [(0, 0), (-0.85f, 1), (0.85f, 1), (-1.6f, 2), (1.6f, 2)],
    ];

    private static readonly SKColor Ink = new(0xff5b1f36), Paper = new(0xfffff7ea);

    private readonly PosterArt _art = new(folder);
    private readonly Dictionary<string, CardView> _views = CardView.Read(folder.Text("cards/views.txt"));

    public byte[] Paint(Poster poster)
    {
        var layout = Of(poster);
        var pixels = _art.Group(Picture(poster, layout), layout.All, layout.Fineness, canvas => Title(canvas, poster, layout),
            canvas => Shade(canvas, poster, layout, TitlePlace.Left));
        // Fine letters need a format that keeps them.
        return poster.Form == PosterForm.Banner ? pixels.ToPng() : pixels.ToPhoto();
    }

    /// <summary>Whose eyes or mouth something hides, if only the title.</summary>
    public IEnumerable<HiddenFace> Hidden(Poster poster)
    {
        var layout = Of(poster);
        return _art.Hidden(Picture(poster, layout), layout.All, canvas => Title(canvas, poster, layout));
    }

    private GroupPicture Picture(Poster poster, Layout layout) =>
        new(poster.Place, poster.Time, poster.Season, Arrange(poster.Cast, layout))
        {
            Room = RoomFor(poster, layout),
            FillsRoom = poster.Form == PosterForm.Banner || (poster.Form == PosterForm.Strip && poster.Cast.Count == 1),
            ShowsHands = poster.Cast.Count == 1 && layout.Title == TitlePlace.Below,
        };

    /// <summary>Faces look at us beside the title, or above it.</summary>
    private static SKRect RoomFor(Poster poster, Layout layout)
    {
        var room = SKRect.Inflate(SKRect.Create(layout.All), -layout.Margin, -layout.Margin);
        if (poster.Title.Length == 0)
            return room;
        var lines = Lines(poster, layout);
        if (layout.Title == TitlePlace.Left)
        {
            room.Left = layout.Letters * 0.72f + lines.Max(line => Lettering.Width(line, layout.Letters)) + layout.Letters;
            room.Right -= layout.Shoulder;
        }
        else
            room.Bottom = FirstLine(lines.Count, layout);
        return room;
    }

    /// <summary>
    /// On a whole screen, people stand beside the title. What is in front of them, such as a table, hides their legs. On a banner
    /// with three, a title of one line takes two, so that they have room.
    /// </summary>
    private Layout Of(Poster poster)
    {
        var layout = Of(poster.Form);
        if (poster is { Form: PosterForm.Banner, Cast.Count: > 2 } && poster.Title.Contains(' ')
            && Lettering.Width(poster.Title, layout.Letters) is var width && width <= layout.TitleWidth)
            return layout with { TitleWidth = width - 1, Shoulder = 32 };
        return poster is { Form: PosterForm.Whole, Title: not "" }
            ? layout with
            {
                Middle = 780,
                Gap = poster.Cast.Count > 4 ? 164 : 200,
                Head = layout.Head + (folder.Has($"scenes/{poster.Place}#front") ? 96 : 0),
                Size = 0.72f,
            }
            : layout;
    }

    private static Layout Of(PosterForm form) => form switch
    {
        PosterForm.Banner => new(512, 228, 2, 384, 84, 92, 0.46f, 33, 226, TitlePlace.Left),
        PosterForm.Strip => new(800, 176, 2, 400, 176, 92, 0.5f, 30, 400, TitlePlace.Left),
        PosterForm.Whole => new(1136, 640, 1.5f, 568, 270, 216, 0.82f, 62, 440, TitlePlace.Left),
        PosterForm.Small => new(454, 256, 1.5f, 227, 108, 86, 0.33f, 30, 220, TitlePlace.Left),
        PosterForm.Panel => new(420, 236, 2, 210, 92, 82, 0.36f, 29, 400, TitlePlace.Below),
        PosterForm.Bill => new(300, 424, 2, 150, 92, 138, 0.6f, 32, 268, TitlePlace.Below),
        PosterForm.Portrait => new(220, 300, 2, 110, 70, 104, 0.5f, 34, 200, TitlePlace.Below),
        _ => new(260, 260, 2, 130, 84, 104, 0.5f, 26, 230, TitlePlace.Below),
    };

    /// <summary>From back to front. Where a picture says from where one sees somebody, it places everybody itself.</summary>
    private GroupMember[] Arrange(IReadOnlyList<Appearance> cast, Layout layout) =>
        cast.Any(one => one.Seen.Length > 0) ? [.. cast.Reverse().Select(one => Place(one, layout))] : InRows(cast, layout);

    /// <summary>A step is as wide and as high as on a card with figures of the same size.</summary>
    private GroupMember Place(Appearance one, Layout layout)
    {
        var (view, step) = (CardView.Sum(_views, one.Seen), layout.Size / 0.917f);
        return new(one.Member, new StandingPlace(layout.Middle + view.Right * 440 * step, layout.Head + view.Down * 616 * step,
            layout.Size * view.Size, view.Turn, view.Mirrored), view.Figure, view.Shadow)
        {
            IsHalfHidden = view.HalfHidden,
        };
    }

    /// <summary>Who stands further back is smaller.</summary>
    private static GroupMember[] InRows(IReadOnlyList<Appearance> cast, Layout layout) =>
    [
        .. cast.Zip(Rows[cast.Count], (one, row) =>
        {
            var size = layout.Size * (1 - 0.13f * row.Back) * (cast.Count == 1 ? 1.12f : 1);
            return new GroupMember(one.Member,
                new StandingPlace(layout.Middle + row.Side * layout.Gap, layout.Head - 16 * layout.Size * row.Back, size));
        }).Reverse(),
    ];

    private static void Title(SKCanvas canvas, Poster poster, Layout layout)
    {
        if (poster.Title.Length == 0)
            return;
        Shade(canvas, poster, layout, TitlePlace.Below);
        var lines = Lines(poster, layout);
        var (first, step) = (FirstLine(lines.Count, layout), layout.Letters * LineStep);
        using var edge = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = layout.Letters * 0.24f,
            StrokeJoin = SKStrokeJoin.Round,
            Color = Ink,
        };
        using var face = new SKPaint { IsAntialias = true, Color = Paper };
        for (var i = 0; i < lines.Count; i++)
        {
            var (outline, width) = Lettering.Outline(lines[i], layout.Letters, 0);
            using var letters = outline;
            canvas.Save();
            canvas.Translate(
                layout.Title == TitlePlace.Left ? layout.Letters * 0.72f : (layout.Width - width) / 2, first + step * i + layout.Letters * 0.82f);
            if (layout.Width < SceneArt.Width)
            {
                canvas.DrawPath(letters, edge);
                canvas.DrawPath(letters, face);
            }
            else
            {
                GoldLetters.Draw(canvas, letters, layout.Letters, GoldLetters.Above, GoldLetters.Below, GoldLetters.Edge);
            }
            canvas.Restore();
        }
    }

    private static float FirstLine(int lines, Layout layout)
    {
        var free = layout.Height - layout.Letters * LineStep * lines;
        return layout.Title == TitlePlace.Left ? free / 2 : free - layout.Letters * 0.5f;
    }

    /// <summary>
    /// Darkens the picture under its title: all of it where the title stands on people, else only the place behind them. A whole
    /// screen has letters that need no ground.
    /// </summary>
    private static void Shade(SKCanvas canvas, Poster poster, Layout layout, TitlePlace place)
    {
        if (poster.Title.Length == 0 || layout.Title != place || layout.Width >= SceneArt.Width)
            return;
        var isLeft = place == TitlePlace.Left;
        SKPoint from = isLeft ? new(0, 0) : new(0, layout.Height * 0.55f),
            to = isLeft ? new(layout.Width * 0.7f, 0) : new(0, layout.Height * 0.9f);
        var (dark, clear) = (Ink.WithAlpha(0xd0), Ink.WithAlpha(0));
        using var shader =
            SKShader.CreateLinearGradient(from, to, isLeft ? [dark, clear] : [clear, dark], SKShaderTileMode.Clamp);
        using var shade = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, layout.Width, layout.Height, shade);
    }

    private static List<string> Lines(Poster poster, Layout layout) =>
        [.. poster.Title.Split('\n').SelectMany(line => Lines(line, layout))];

    /// <summary>As few lines as the room allows, and of like length. A number stays with its word.</summary>
    private static List<string> Lines(string title, Layout layout)
    {
        var lines = Lines(title, layout.Letters, layout.TitleWidth);
        for (var width = layout.TitleWidth; width > layout.Letters; width -= layout.Letters / 4)
            if (Lines(title, layout.Letters, width) is var narrower && narrower.Count == lines.Count)
                lines = narrower;
            else
                break;
        return lines;
    }

    private static List<string> Lines(string title, float letters, float width)
    {
        var lines = new List<string>();
        foreach (var word in Regex.Split(title, @" (?!\d)"))
            if (lines.Count > 0 && Lettering.Width($"{lines[^1]} {word}", letters) <= width)
                lines[^1] += $" {word}";
            else
                lines.Add(word);
        return lines;
    }
}
