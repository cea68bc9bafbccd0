/*
 * Turns the text of a film into one Movie for each frame that its "file" lines name. An instance
 * serves a single text: one pass over the lines fills _values, _named, _drawn and _scenes, then
 * the collected pictures are painted in parallel, and last the scenes are built once per frame.
 * Scenes come last because a layer's position depends on the frame's width and on what the painter
 * returns. Layers refer to pictures by their index in _drawn, so that order has to hold from the
 * first pass to the finished Movie.
 */
using System.Numerics;
using K7.Engine.Animation;
using K7.Engine.Movies;
using K7.Engine.Templates;
using K7.Packer.Art;
using K7.Packer.Motions;
using K7.Packer.Text;
using K7.Packer.World.Pictures;

namespace K7.Packer.Movies;

/// <summary>
/// Makes films from their texts (content/movie/README.md). All pictures are drawn side by side; a film of thirty takes a few
/// seconds.
/// </summary>
public sealed class MovieCompiler
{
    private const float DesignWidth = 1136;

    private readonly Scope _values;
    private readonly MoviePainter _painter;
    private readonly MotionCompiler _motions;
    private readonly Dictionary<string, SourceLine> _named = [];
    /// <summary>
    /// A line's position here is its picture's number in the layers and in the Movie, so lines are
    /// only ever appended.
    /// </summary>
    private readonly List<SourceLine> _drawn = [];
    private readonly List<(SourceLine Line, float Length, List<(SourceLine Line, int Picture)> Layers)> _scenes = [];

    private MovieCompiler(Scope style, ArtFolder art, Looks? looks)
    {
        // The painter and the motions get this same instance, so what a "value" line sets is there
        // for them too.
        _values = new Scope(style);
        _painter = new MoviePainter(art, _values, looks);
        _motions = new MotionCompiler(_values);
    }

    /// <summary>The film, once for each width of the frame that its text names.</summary>
    public static IEnumerable<(string Name, Movie Movie)> Compile(
        string file, string text, Scope style, ArtFolder art, Looks? looks) =>
        new MovieCompiler(style, art, looks).Compile(SourceLine.Read(file, text));

    private List<(string Name, Movie Movie)> Compile(List<SourceLine> lines)
    {
        var (sheet, cue) = ("", "");
        var frames = new List<(string Name, float Width, float Height)>();
        foreach (var line in lines)
            switch (line.Kind)
            {
                case "file":
                    var frame = Value(line, 1).Items;
                    frames.Add((line.Words[0].Value, (float)frame[0].Number, (float)frame[1].Number));
                    break;
                case "music":
                    (sheet, cue) = (Value(line, 0).Text, Value(line, 1).ToString());
                    break;
                case "value":
                    _values[line.Words[0].Value] = Value(line, 1);
                    break;
                case "picture":
                    _named[line.Words[0].Value] = line.Children is [var only]
                        ? only
                        : throw line.Error("Below a picture's name stands what it is.");
                    break;
                case "scene":
                    ReadScene(line);
                    break;
                default:
                    throw line.Error(
                        $"A film has no \"{line.Kind}\"."
                        + Spelling.Hint(line.Kind, ["file", "music", "value", "picture", "scene"]));
            }
        // AsOrdered keeps picture i in step with _drawn[i]; without it layers would show the wrong
        // pictures. Painting starts after the last line is read, so no "value" line changes
        // _values meanwhile.
        var pictures = _drawn.AsParallel().AsOrdered().Select(_painter.Paint).ToArray();
        return [.. frames.Select(frame => (frame.Name,
            new Movie(frame.Width, frame.Height, sheet, cue, [.. pictures.Select(picture => picture.Picture)],
                Scenes(pictures, frame.Width))))];
    }

    private void ReadScene(SourceLine scene)
    {
        var layers = new List<(SourceLine, int)>();
        foreach (var layer in scene.Children)
        {
            // Such a line moves the scene as a whole and is no layer; Scenes reads it later.
            if (MotionCompiler.IsProperty(layer.Kind))
                continue;
            // A kind that is no known name describes its picture itself, so a picture has to be
            // named above the scenes that use it.
            var picture = _named.GetValueOrDefault(layer.Kind, layer);
            var index = _drawn.FindIndex(drawn => LookOf(drawn) == LookOf(picture));
            if (index < 0)
            {
                index = _drawn.Count;
                _drawn.Add(picture);
            }
            // The layer's own line is kept, not the named picture's, because place, scale and
            // moves are read from it.
            layers.Add((layer, index));
        }
        // The length is read now and sees only values set above the scene; "early", the layers'
        // numbers and the moves are read after the whole text and see each value as last set.
        _scenes.Add((scene, (float)Value(scene, 0).Number, layers));
    }

    /// <summary>What a picture is, without what its layer does with it: the same for pictures that are drawn once.</summary>
    private static string LookOf(SourceLine line) => string.Join(' ',
        line.Words.Where(word => word.Key is not ("at" or "scale" or "count" or "drift") && word.Value != "glows")
            .Prepend(new SourceWord("", line.Kind)));

    private MovieScene[] Scenes(MoviePainter.Painted[] pictures, float width)
    {
        var scenes = new List<MovieScene>();
        var end = 0f;
        foreach (var (line, length, layers) in _scenes)
        {
            // "early" lets a scene overlap the one before: after a scene of 4 s, one of 3 s with
            // early=0.5 runs from 3.5 to 6.5, and the next counts from 6.5.
            var start = end - Number(line, "early", 0);
            end = start + length;
            var moves = line.Children.Where(child => MotionCompiler.IsProperty(child.Kind));
            scenes.Add(new MovieScene(start, length, [.. moves.Select(move => _motions.ReadTrack(move, length, Ease.Linear))],
                [.. layers.Select(layer => Layer(layer.Line, layer.Picture, pictures[layer.Picture].Lower, length, width))]));
        }
        return [.. scenes];
    }

    private MovieLayer Layer(SourceLine line, int picture, float lower, float length, float width)
    {
        // A place fills the frame, however wide that is.
        var stretch = _named.GetValueOrDefault(line.Kind, line).Kind == "place" ? width / DesignWidth : 1;
        // For a place in a frame 1420 wide, stretch is 1.25: with at 100 and 40, scale 1 and lower
        // 10, the scale becomes 1.25 and the position 125 and 50 - 12.5 = 37.5.
        var scale = Number(line, "scale", 1) * stretch;
        var at = Pair(line, "at") * stretch - new Vector2(0, lower * scale);
        var moves = line.Children.ConvertAll(child => _motions.ReadTrack(child, length, Ease.Out));
        Rest(moves, "x", at.X);
        Rest(moves, "y", at.Y);
        moves.Add(new MotionTrack("", "scale", [new MotionKey(0, scale, Ease.Linear)]));
        return new MovieLayer(
            picture, line.Words.Exists(word => word.Value == "glows"), (int)Number(line, "count", 1),
            Pair(line, "drift"), [.. moves]);
    }

    /// <summary>Moves count from the layer's own place; without any it stays there.</summary>
    private static void Rest(List<MotionTrack> moves, string property, float value)
    {
        // With a value of 100, keys of 0 and 50 become 100 and 150, their times and eases
        // unchanged.
        var index = moves.FindIndex(move => move.Property == property);
        if (index < 0)
            moves.Add(new MotionTrack("", property, [new MotionKey(0, value, Ease.Linear)]));
        else
            moves[index] =
                moves[index] with { Keys = Array.ConvertAll(moves[index].Keys, key => key with { Value = key.Value + value }) };
    }

    private TemplateValue Value(SourceLine line, int index) => index < line.Words.Count
        ? ValueReader.Read(line.Words[index].Value, _values, line)
        : throw line.Error($"After \"{line.Kind}\" something is missing.");

    /// <summary>
    /// Find gives the default when no word has the key; the pattern turns that into null, which
    /// lets callers choose their own fallback.
    /// </summary>
    private TemplateValue? Key(SourceLine line, string key) =>
        line.Words.Find(word => word.Key == key) is { Key: not null } word ? ValueReader.Read(word.Value, _values, line) : null;

    private float Number(SourceLine line, string key, float otherwise) => (float)(Key(line, key)?.Number ?? otherwise);

    /// <summary>
    /// Gives zero for both when the key is missing or its value has not exactly two items.
    /// </summary>
    private Vector2 Pair(SourceLine line, string key) =>
        Key(line, key) is { Items: [var x, var y] } ? new Vector2((float)x.Number, (float)y.Number) : default;
}
