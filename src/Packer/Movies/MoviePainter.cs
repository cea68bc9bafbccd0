/*
 * Turns one line of a film's text into a finished picture with its size in units of the film.
 * Paint chooses by the line's kind: most kinds give plain pixels that it wraps itself, while
 * Member builds the whole result, since it must also say how far the middle lies from the head.
 * Word reads the words without a key by their position; Key and Color read values through the
 * style. Pixels are divided by Density at the end. An unknown kind, member, sprite or colour ends
 * as an error of the line.
 */
using K7.Engine.Movies;
using K7.Engine.Templates;
using K7.Packer.Art;
using K7.Packer.Text;
using K7.Packer.World.Pictures;
using SkiaSharp;

namespace K7.Packer.Movies;

/// <summary>
/// Draws the pictures of films, each as a line of the film's text describes it: "place park day spring", "member juniper
/// pose=greet size=0.6", "words \"Spring\"", "sprite effects/Petal", "logo", "fill $cream". A member costs some 100 ms.
/// </summary>
internal sealed class MoviePainter(ArtFolder folder, Scope style, Looks? looks)
{
    /// <summary>Pixels for one unit of the film.</summary>
    private const float Density = 1.5f;

    /// <summary>
    /// The space around the middle of a member's head, in units of the drawing: to each side and below. What stays empty at the
    /// sides is cut off.
    /// </summary>
    private const float Side = 800, Below = 960;

    private readonly PosterArt _posters = new(folder);
    private readonly SceneArt _scenes = new(folder);
    private readonly MemberArt _members = new(folder);

    /// <summary>A finished picture, and where its middle lies seen from the place that its layer names.</summary>
    public sealed record Painted(MoviePicture Picture, float Lower = 0);

    public Painted Paint(SourceLine line)
    {
        var picture = line.Kind switch
        {
            "place" => Place(line),
            "words" => Words(line),
            "sprite" => Sprite(line),
            "logo" => _posters.Logo(Density),
            "fill" => VectorPainter.Paint(4, 4, canvas => canvas.Clear(Color(Word(line, 0), line))),
            "member" => null,
            _ => throw line.Error($"\"{line.Kind}\" is no " +
                $"picture.{Spelling.Hint(line.Kind, ["place", "member", "words", "sprite", "logo", "fill"])}"),
        };
        // Only "member" leaves this empty; an unknown kind has thrown already.
        if (picture is null)
            return Member(line);
        // One colour needs no more than 4 by 4 pixels, so a fill states its size apart from them:
        // one and a half times the scene each way. For the others the size follows from the
        // pixels, so 852 pixels are 568 units.
        return line.Kind == "fill"
            ? new Painted(new MoviePicture(SceneArt.Width * 1.5f, SceneArt.Height * 1.5f, picture.ToPng()))
            : new Painted(new MoviePicture(picture.Width / Density, picture.Height / Density, picture.ToPhoto()));
    }

    /// <summary>"part=0,0,568,640" cuts a piece out of the picture, from the left and from the top.</summary>
    private Pixels Place(SourceLine line)
    {
        var place = _scenes.Paint(Word(line, 0), Word(line, 1, "day"), Word(line, 2, "spring"), Density);
        // Without exactly four items the whole place is returned.
        if (Key(line, "part") is not { Items: [var x, var y, var width, var height] })
            return place;
        // For "part=0,0,568,640" this is 852 by 960 pixels.
        var part = Pixels.Empty((int)(width.Number * Density), (int)(height.Number * Density));
        // Copies row by row at four bytes a pixel. The start counts whole rows of the place first
        // and then the pixels to the left of the part.
        for (var row = 0; row < part.Height; row++)
            place.Bytes.AsSpan(((row + (int)(y.Number * Density)) * place.Width + (int)(x.Number * Density)) * 4, part.Width * 4)
                .CopyTo(part.Bytes.AsSpan(row * part.Width * 4));
        return part;
    }

    /// <summary>
    /// Finds the member's look, lets the keys of the line replace parts of it, and draws the figure
    /// with a soft shadow around the middle of its head.
    /// </summary>
    private Painted Member(SourceLine line)
    {
        // "member juniper 2" wears what her second card shows.
        var name = Word(line, 1, "") is [>= '0' and <= '9', ..] card ? $"{Word(line, 0)} {card}" : Word(line, 0);
        // Without any looks this fails like an unknown name, only with nothing to suggest.
        if (looks?.Find(name) is not { } look)
            throw line.Error($"The troupe has no \"{name}\".{Spelling.Hint(Word(line, 0), looks?.Names.Keys ?? [])}");
        // A key that is missing keeps what the look has, except "holding": without it the hands
        // are empty, whatever the look says.
        look = look with
        {
            Outfit = Key(line, "outfit")?.Text ?? look.Outfit,
            Cloth = Key(line, "cloth") is { } cloth ? [.. cloth.Items.Select(colour => colour.Text)] : look.Cloth,
            Accessories = Key(line, "with") is { } things ? [.. things.Items.Select(thing => thing.Text)] : look.Accessories,
            Holds = Key(line, "holding")?.Text ?? "",
            Mood = Key(line, "mood")?.Text ?? look.Mood,
            Pose = Key(line, "pose")?.Text ?? look.Pose,
        };
        var size = (float)(Key(line, "size")?.Number ?? 0.5);
        // Pixels for one unit of the drawing: 0.75 at the usual size of 0.5, which makes the
        // canvas below 1200 pixels wide, and 900 high when nothing reaches up.
        var scale = size * Density;
        // An umbrella or a rope reaches far up.
        var above = _members.Has(look, MemberArt.Depth.Behind) ? 960 : 240;
        using var figure = new Drawing(_members.Layer(look, MemberArt.Depth.All, default));
        using var shade = SKImageFilter.CreateDropShadow(0, 0, 5 * scale, 5 * scale, new SKColor(0x702a0a24));
        using var paint = new SKPaint { ImageFilter = shade };
        var pixels = VectorPainter.Paint((int)(Side * 2 * scale), (int)((above + Below) * scale), canvas =>
        {
            // The figure goes to a layer of its own, so that the shadow falls from its whole
            // outline when the layer is restored, and not from each of its parts onto the others.
            canvas.SaveLayer(paint);
            canvas.Scale(scale);
            // Moves the origin to the middle of the head. Mirroring has to come after this and
            // before the shift by Room, so that the figure turns about its head and stays in
            // place.
            canvas.Translate(Side, above);
            if (line.Words.Exists(word => word.Value == "mirrored"))
                canvas.Scale(-1, 1);
            canvas.Translate(-MemberArt.Room, -MemberArt.Room);
            canvas.DrawPicture(figure.Picture);
            canvas.Restore();
        });
        var drawn = pixels.Differences(Pixels.Empty(pixels.Width, pixels.Height));
        // The smaller of the two empty sides is cut from both, so the head stays in the middle. Of
        // 1200 pixels drawn from 300 to 1000, 200 go on each side and 800 remain.
        var margin = Math.Min(drawn.Left, pixels.Width - drawn.Right);
        pixels = pixels.Part(new SKRectI(margin, 0, pixels.Width - margin, pixels.Height));
        // The head lies "above" units from the top, the picture's middle at half of above and
        // Below together. At size 0.5 the middle is thus 180 units below the head, or 0 if the
        // figure needs the high canvas.
        return new Painted(
            new MoviePicture(pixels.Width / Density, pixels.Height / Density, pixels.ToPhoto()), (Below - above) / 2 * size);
    }

    private Pixels Words(SourceLine line)
    {
        var size = (float)(Key(line, "size")?.Number ?? 48);
        // Leaves room for the rim around the letters and 8 units more, on all four sides.
        var margin = GoldLetters.Rim(size) + 8;
        var (outline, width) = Lettering.Outline(ValueReader.Read(Word(line, 0), style, line).Text, size, size * 0.04f);
        using var letters = outline;
        SKColor Tone(string key, SKColor otherwise) => Key(line, key) is { } own ? Color(own.Text, line) : otherwise;
        return VectorPainter.Paint((int)((width + margin * 2) * Density), (int)((size * 1.3f + margin * 2) * Density), canvas =>
        {
            canvas.Scale(Density);
            // The letters stand on a line that lies their size below the upper margin; the
            // remaining 0.3 of the size is for what hangs below it.
            canvas.Translate(margin, margin + size);
            GoldLetters.Draw(canvas, letters, size,
                Tone("color", GoldLetters.Above), Tone("below", GoldLetters.Below), Tone("edge", GoldLetters.Edge));
        });
    }

    private Pixels Sprite(SourceLine line)
    {
        // "effects/Petal" names the sheet and then the sprite. Without a "/" the one word serves
        // as both.
        var path = Word(line, 0).Split('/');
        var sprites = new UiArt(folder);
        return sprites.Draw(path[0], path[^1])?.Pixels
            ?? throw line.Error($"There is no sprite \"{Word(line, 0)}\".{Spelling.Hint(path[^1], sprites.Names(path[0]))}");
    }

    /// <summary>
    /// The text goes through the style first, so "$cream" works as well as a colour written out.
    /// </summary>
    private SKColor Color(string text, SourceLine line) =>
        SKColor.TryParse(ValueReader.Read(text, style, line).Text, out var color)
            ? color
            : throw line.Error($"\"{text}\" is no colour.");

    /// <summary>
    /// Find gives a default value if no word has the key; its Key is null, which tells it from a
    /// real word. The first of several words with the same key counts.
    /// </summary>
    private TemplateValue? Key(SourceLine line, string key) =>
        line.Words.Find(word => word.Key == key) is { Key: not null } word ? ValueReader.Read(word.Value, style, line) : null;

    /// <summary>
    /// Words with a key are not counted: in "member juniper pose=greet 2" the "2" has index 1. A
    /// missing word is an error unless the caller gives a value for it.
    /// </summary>
    private static string Word(SourceLine line, int index, string? otherwise = null) =>
        line.Words.Where(word => word.Key == "").ElementAtOrDefault(index) is { Value: { } value }
            ? value
            : otherwise ?? throw line.Error($"After \"{line.Kind}\" something is missing.");
}
