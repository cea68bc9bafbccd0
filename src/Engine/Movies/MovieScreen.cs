using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Ui;

namespace K7.Engine.Movies;

/// <summary>
/// Draws any moment of a film into a texture. Pictures are decoded beside the frames, shortly before they are needed, and go
/// when their last scene is over, so a film of minutes takes no more memory than its largest scenes. Main thread only.
/// </summary>
public sealed class MovieScreen : IDisposable
{
    /// <summary>How many seconds before its scene a picture is fetched.</summary>
    private const float Ahead = 1.5f;

    private readonly GamePlatform _platform;
    private readonly Movie _movie;
    private readonly RenderTarget _target;
    private readonly Texture?[] _pictures;
    private readonly bool[] _isWanted;

    /// <param name="scale">Pixels for one unit of the film.</param>
    public MovieScreen(GamePlatform platform, Movie movie, float scale)
    {
        (_platform, _movie) = (platform, movie);
        _target = RenderTarget.Create(platform, (int)(movie.Width * scale), (int)(movie.Height * scale));
        _pictures = new Texture?[movie.Pictures.Length];
        _isWanted = new bool[movie.Pictures.Length];
    }

    public Texture Texture => _target.Texture;

    /// <summary>Fetches what a moment needs; true when all of it is there. <see cref="Draw"/> waits for what isn't.</summary>
    public bool Prepare(float time)
    {
        Fetch(time);
        return Array.TrueForAll(_pictures, picture => picture is not { IsReady: false });
    }

    public void Draw(float time)
    {
        Fetch(time);
        var canvas = _platform.Canvas;
        canvas.Begin(
            _target, new Rect(0, 0, Texture.Width, Texture.Height),
            Matrix4x4.CreateOrthographic(_movie.Width, _movie.Height, -1, 1));
        canvas.Clear(Color.Black);
        foreach (var scene in _movie.Scenes)
            if (time >= scene.Start && time < scene.Start + scene.Length)
                Draw(canvas, scene, time - scene.Start);
        canvas.End();
    }

    public void Dispose()
    {
        foreach (var picture in _pictures)
            picture?.Dispose();
        _target.Dispose();
    }

    private void Draw(Canvas canvas, MovieScene scene, float time)
    {
        var whole = MoviePose.At(scene.Moves, time);
        foreach (var layer in scene.Layers)
        {
            var pose = MoviePose.At(layer.Moves, time);
            var alpha = whole.Alpha * pose.Alpha;
            if (alpha <= 0 || _pictures[layer.Picture] is not { } picture)
                continue;
            var color = Color.White.WithAlpha(alpha).Premultiplied;
            if (layer.Glows)
                color = color with { A = 0 };
            for (var i = 0; i < layer.Count; i++)
            {
                var place = pose.Place * (layer.Count == 1 ? Matrix3x2.Identity : Strewn(layer, i, time)) * whole.Place;
                var half = new Vector2(_movie.Pictures[layer.Picture].Width, _movie.Pictures[layer.Picture].Height) / 2;
                new QuadWriter(canvas, picture, null, new Matrix4x4(place), color)
                    .Add(-half, half, new Vector2(0, picture.Height), new Vector2(picture.Width, 0));
            }
        }
    }

    /// <summary>One of many that drift over the frame. Each has its own pace, size and turn, the same in every showing.</summary>
    private Matrix3x2 Strewn(MovieLayer layer, int index, float time)
    {
        const float margin = 60;
        var (a, b, c) = (Share(index, 0.7548777f), Share(index, 0.5698403f), Share(index, 0.3819660f));
        var room = new Vector2(_movie.Width, _movie.Height) + new Vector2(margin * 2);
        var at = new Vector2(a, b) * room + layer.Drift * ((0.7f + c * 0.6f) * time);
        at.X += MathF.Sin((c + time * 0.3f) * MathF.Tau) * 24;
        at -= room * new Vector2(MathF.Floor(at.X / room.X), MathF.Floor(at.Y / room.Y));
        return Matrix3x2.CreateScale(MathF.Cos((a + time * (0.3f + b * 0.4f)) * MathF.Tau) * 0.4f + 0.6f, 1)
            * Matrix3x2.CreateRotation((b + time * (c - 0.5f) * 0.6f) * MathF.Tau)
            * Matrix3x2.CreateScale(0.6f + b * 0.7f)
            * Matrix3x2.CreateTranslation(at - room / 2);
    }

    /// <summary>Shares of 1 that fill it evenly.</summary>
    private static float Share(int index, float step) => (index + 1) * step % 1;

    private void Fetch(float time)
    {
        Array.Clear(_isWanted);
        foreach (var scene in _movie.Scenes)
            if (time >= scene.Start - Ahead && time < scene.Start + scene.Length)
                foreach (var layer in scene.Layers)
                    _isWanted[layer.Picture] = true;
        for (var i = 0; i < _isWanted.Length; i++)
        {
            if (!_isWanted[i])
            {
                _pictures[i]?.Dispose();
                _pictures[i] = null;
            }
            else if (_pictures[i] is null && PictureFile.Read(_movie.Pictures[i].File) is { } file)
            {
                _pictures[i] = Texture.FromFile(_platform, file);
            }
        }
    }
}
