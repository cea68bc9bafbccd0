using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>
/// The faces of a figure: one body shows many moods, blinks and talks. Only what a mood changes is drawn for each; all that lies
/// under it and over it is painted once.
/// </summary>
public sealed partial class MemberArt
{
    /// <summary>
    /// The part of a figure's picture around the face, in many moods: they are counted from 1 in the order of moods.txt, and the
    /// one after those has its eyes closed. With 20 more comes the same mood as it blinks, with 40 more as it talks. They are laid
    /// over the figure at <see cref="FacePlace"/>.
    /// </summary>
    public Sprite[] PaintFaces(MemberLook look, string name, IEnumerable<int> numbers, float scale = 1)
    {
        using var layers = new FaceLayers(this, look, scale);
        return [.. numbers.SelectMany(number => Moods.ElementAtOrDefault(number - 1) is { } mood
            ? new[] { Face(number, mood, FaceState.Rest), Face(number + 20, mood, FaceState.EyesClosed),
                Face(number + 40, mood, FaceState.MouthOpen) }
            : [Face(number, look.Mood, FaceState.EyesClosed)])];

        Sprite Face(int number, string mood, FaceState state) => new($"{name}_{number:00}", layers.Paint(mood, state));
    }

    /// <summary>
    /// What is laid into a figure's picture, so that it lives: a face for each mood, and over that its closed eyes and its open mouth,
    /// as "sad", "sad-closed" and "sad-open". Their left and upper borders tell where they belong. Nothing for who looks away.
    /// </summary>
    public Sprite[] PaintLife(MemberLook look, IEnumerable<string> moods)
    {
        if (_poses.Called(look.Pose, "pose").LooksAway)
            return [];
        using var layers = new FaceLayers(this, look, 1);
        var faces = moods.ToDictionary(mood => mood, mood => layers.Paint(mood, FaceState.Rest));
        var some = faces.Values.First();
        var changing = faces.Values.Skip(1).Select(face => face.Differences(some)).Aggregate(SKRectI.Union);
        return [.. faces.SelectMany(face => new[]
        {
            Part(face.Key, face.Value, changing),
            Change($"{face.Key}-closed", face, FaceState.EyesClosed),
            Change($"{face.Key}-open", face, FaceState.MouthOpen),
        }).OfType<Sprite>()];

        Sprite? Change(string name, KeyValuePair<string, Pixels> face, FaceState state) =>
            layers.Paint(face.Key, state) is var changed && changed.Differences(face.Value) is { IsEmpty: false } place
                ? Part(name, changed, place)
                : null;

        Sprite Part(string name, Pixels face, SKRectI at)
        {
            var (left, top) = (at.Left & ~1, at.Top & ~1);
            return new(name, face.Part(SKRectI.Create(left, top, at.Right - left, at.Bottom - top)),
                (layers.Place.Left + left) / SheetBuilder.PixelsPerUnit, (layers.Place.Top + top) / SheetBuilder.PixelsPerUnit);
        }
    }

    private sealed class FaceLayers : IDisposable
    {
        private readonly MemberArt _art;
        private readonly MemberLook _look;
        private readonly float _scale;
        private readonly SKImage _under, _hair, _over;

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

        public Pixels Paint(string moodName, FaceState state)
        {
            var mood = _art._moods.Called(moodName, "mood");
            using Drawing face = Draw(painters => painters.OnHead(head => head.Features(mood, state))),
                brows = Draw(painters => painters.OnHead(head => head.Brows(mood)));
            return VectorPainter.Paint(Place.Width, Place.Height, canvas =>
            {
                canvas.DrawImage(_under, 0, 0, SKSamplingOptions.Default);
                Put(canvas, face);
                canvas.DrawImage(_hair, 0, 0, SKSamplingOptions.Default);
                Put(canvas, brows);
                canvas.DrawImage(_over, 0, 0, SKSamplingOptions.Default);
            });
        }

        public void Dispose()
        {
            _under.Dispose();
            _hair.Dispose();
            _over.Dispose();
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
