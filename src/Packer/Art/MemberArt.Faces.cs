using System.Globalization;
using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The faces of a figure: one body shows many moods, blinks and talks. Only what a mood changes is drawn for each; all that lies
/// under it and over it is painted once.
/// </summary>
public sealed partial class MemberArt
{
    /// <summary>What changes in a face, in the order of its numbers on the sheets of stories.</summary>
    private static readonly (FaceState State, string Name)[] Changes =
    [
        (FaceState.EyesClosed, "closed"), (FaceState.MouthOpen, "open"), (FaceState.LooksLeft, "left"), (FaceState.LooksRight, "right"),
    ];

    /// <summary>
    /// A story's faces for a figure: they are counted from 1 in the order of moods.txt, and the one after those has its eyes closed.
    /// With 20 more come the eyes of the same face as it blinks, with 40 more its mouth as it talks, with 60 and 80 more its eyes
    /// as it looks to the left and to the right. Their left and upper borders tell where they belong on the figure's picture.
    /// </summary>
    public Sprite[] PaintFaces(MemberLook look, IEnumerable<int> numbers, float scale = 1) => PaintFaces(look, scale,
        [.. numbers.Select(number => Moods.ElementAtOrDefault(number - 1) is { } mood
            ? ($"{number}", mood, FaceState.Rest)
            : ($"{number}", look.Mood, FaceState.EyesClosed))],
        (number, change) => $"face_{int.Parse(number, CultureInfo.InvariantCulture) + 20 * (change + 1):00}");

    /// <summary>
    /// What is laid into a figure's picture, so that it lives: a face for each mood, and what changes in it, as "sad", "sad-closed",
    /// "sad-open", "sad-left" and "sad-right". Nothing for who looks away.
    /// </summary>
    public Sprite[] PaintLife(MemberLook look, IEnumerable<string> moods) => PoseOf(look).LooksAway
        ? []
        : PaintFaces(look, 1, [.. moods.Select(mood => (mood, mood, FaceState.Rest))],
            (mood, change) => change < 0 ? mood : $"{mood}-{Changes[change].Name}");

    /// <param name="nameOf">Called with a face's name and the number of what changes, or -1 for the whole face.</param>
    private Sprite[] PaintFaces(
        MemberLook look, float scale, (string Name, string Mood, FaceState State)[] faces, Func<string, int, string> nameOf)
    {
        // Who looks away has one all the same, so that a story can name it: nothing.
        if (PoseOf(look).LooksAway)
            return [.. faces.Select(face => new Sprite(nameOf(face.Name, -1), Pixels.Empty(2, 2)))];
        using var layers = new FaceLayers(this, look, scale);
        var whole = Array.ConvertAll(faces, face => layers.Paint(face.Mood, face.State));
        // Where no face differs from the others, none is kept.
        var differing = whole.Select(face => face.Differences(whole[0])).Where(place => !place.IsEmpty)
            .DefaultIfEmpty(new SKRectI(0, 0, 2, 2)).Aggregate(SKRectI.Union);
        var parts = new List<Sprite>();
        foreach (var (i, face) in faces.Index())
        {
            parts.Add(Part(nameOf(face.Name, -1), whole[i], differing));
            foreach (var (change, (state, _)) in Changes.Index())
                if (layers.Changes(face.Mood, face.State, face.State | state)
                    && layers.Paint(face.Mood, face.State | state) is var changed
                    && changed.Differences(whole[i]) is { IsEmpty: false } place)
                    parts.Add(Part(nameOf(face.Name, change), changed, place));
        }
        return [.. parts];

        // A sheet keeps places in steps of two pixels.
        Sprite Part(string name, Pixels face, SKRectI at)
        {
            var (left, top) = (at.Left & ~1, at.Top & ~1);
            var size = new SKSizeI((at.Right - left + 1) & ~1, (at.Bottom - top + 1) & ~1);
            return new(name, face.Part(SKRectI.Create(new(left, top), size)),
                (layers.Place.Left + left) / SheetBuilder.PixelsPerUnit, (layers.Place.Top + top) / SheetBuilder.PixelsPerUnit);
        }
    }

    /// <summary>Where a face lies on the figure's picture of the same scale, in pixels.</summary>
    private SKRectI FacePlace(MemberLook look, float scale)
    {
        var head = HeadAt(look);
        return SKRectI.Create(
            (int)((head.X - 104) * scale) & ~1, (int)((head.Y - 62) * scale) & ~1, (int)(208 * scale), (int)(188 * scale));
    }

    private sealed class FaceLayers : IDisposable
    {
        private readonly MemberArt _art;
        private readonly MemberLook _look;
        private readonly float _scale;
        private readonly SKImage _under, _hair, _over;

        /// <summary>What lies under the eyes, with the blush of each mood.</summary>
        private readonly Dictionary<string, SKImage> _heads = [];

        /// <summary>What a face is made of, each drawn once, as eyes close in a mood whether or not the mouth is open.</summary>
        private readonly Dictionary<(string Mood, string Feature, FaceState State), Drawing> _features = [];

        public FaceLayers(MemberArt art, MemberLook look, float scale)
        {
            (_art, _look, _scale, Place) = (art, look, scale, art.FacePlace(look, scale));
            _under = Layer(painters =>
            {
                painters.Body.Backdrop();
                painters.UnderHead();
                painters.OnHead(head => head.Skull());
            });
            _hair = Layer(painters => painters.OnHead(head => head.Cover()));
            _over = Layer(painters =>
            {
                painters.OnHead(head => head.Hat());
                painters.Body.ArmsOver();
                painters.Body.Lights();
            });
        }

        public SKRectI Place { get; }

        public Pixels Paint(string mood, FaceState state) => VectorPainter.Paint(Place.Width, Place.Height, canvas =>
        {
            canvas.DrawImage(Blushing(mood), 0, 0, SKSamplingOptions.Default);
            Put(canvas, Eyes(mood, state));
            Put(canvas, Feature(mood, "around eyes", FaceState.Rest, (head, mood) => head.AroundEyes(mood)));
            Put(canvas, Mouth(mood, state));
            canvas.DrawImage(_hair, 0, 0, SKSamplingOptions.Default);
            Put(canvas, Feature(mood, "brows", FaceState.Rest, (head, mood) => head.Brows(mood)));
            canvas.DrawImage(_over, 0, 0, SKSamplingOptions.Default);
        });

        /// <summary>Whether a face looks different then. Most that don't are told without painting them.</summary>
        public bool Changes(string mood, FaceState from, FaceState to) =>
            Eyes(mood, from) != Eyes(mood, to) || Mouth(mood, from) != Mouth(mood, to);

        public void Dispose()
        {
            _under.Dispose();
            _hair.Dispose();
            _over.Dispose();
            foreach (var head in _heads.Values)
                head.Dispose();
            foreach (var feature in _features.Values)
                feature.Dispose();
        }

        private SKImage Blushing(string mood)
        {
            if (!_heads.TryGetValue(mood, out var head))
                _heads[mood] = head = VectorPainter.Paint(Place.Width, Place.Height, canvas =>
                {
                    canvas.DrawImage(_under, 0, 0, SKSamplingOptions.Default);
                    Put(canvas, Feature(mood, "cheeks", FaceState.Rest, (head, mood) => head.Cheeks(mood)));
                }).ToImage();
            return head;
        }

        private Drawing Eyes(string mood, FaceState state) => Feature(mood, "eyes",
            _art._moods.Called(mood, "mood").HasStillEyes ? FaceState.Rest : state & ~FaceState.MouthOpen,
            (head, mood) => head.Eyes(mood, state));

        private Drawing Mouth(string mood, FaceState state) => Feature(mood, "mouth", state & FaceState.MouthOpen,
            (head, mood) => head.Mouth(mood, state));

        private Drawing Feature(string moodName, string name, FaceState state, Action<HeadPainter, Mood> draw)
        {
            if (!_features.TryGetValue((moodName, name, state), out var feature))
            {
                var mood = _art._moods.Called(moodName, "mood");
                feature = Draw(painters => painters.OnHead(head => draw(head, mood)));
                _features.Add((moodName, name, state), feature);
            }
            return feature;
        }

        private Drawing Draw(Action<Painters> draw)
        {
            var sketch = new Sketch(_art.Folder);
            draw(_art.PaintersOf(sketch, _look));
            return new Drawing(Whole(sketch));
        }

        private SKImage Layer(Action<Painters> draw)
        {
            using var drawing = Draw(draw);
            return VectorPainter.Paint(Place.Width, Place.Height, canvas => Put(canvas, drawing)).ToImage();
        }

        private void Put(SKCanvas canvas, Drawing drawing)
        {
            canvas.Save();
            canvas.Translate(-Place.Left, -Place.Top);
            canvas.Scale(_scale);
            canvas.DrawPicture(drawing.Picture);
            canvas.Restore();
        }
    }
}
