using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Diagnostics;
using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Petals, sparks, confetti: many small pictures of one atlas that fly, turn and fade, drawn as one batch. With none in
/// the air it costs nothing. The same seed gives the same flight.
/// </summary>
public sealed class Particles : Drawable, IBindable
{
    [Authored] private Atlas? _atlas;
    [Authored] private Material? _material;

    /// <summary>Each one shows one of these.</summary>
    [Authored] private string[] _sprites = [];

    /// <summary>Adds its light to what is below in place of covering it.</summary>
    [Authored] private bool _glows;

    /// <summary>How many of the steady stream may be in the air, and how many a burst has.</summary>
    [Authored] private int _max = 50;

    /// <summary>New ones in a second.</summary>
    [Authored] private float _rate = 10;

    /// <summary>Those that start at once.</summary>
    [Authored] private int _burst;

    /// <summary>Seconds until the stream ends, or 0 for never.</summary>
    [Authored] private float _duration;

    /// <summary>Whether it plays by itself whenever its object is shown.</summary>
    [Authored] private bool _autoPlay = true;

    /// <summary>Whether those in the air stay behind when the object moves: for trails.</summary>
    [Authored] private bool _inWorld;

    [Authored] private int _seed = 1;

    /// <summary>Width and height of where they start, around the object.</summary>
    [Authored] private Vector2 _area;

    // Of two values each one gets its own in between.
    [Authored] private Vector2 _life = Vector2.One;
    [Authored] private Vector2 _speed = new(50, 100);
    [Authored] private Vector2 _size = Vector2.One;
    [Authored] private Vector2 _angle;
    [Authored] private Vector2 _spin;

    /// <summary>Degrees against the clock from the right, and how far around that they leave.</summary>
    [Authored] private float _direction = 90;
    [Authored] private float _spread = 360;

    [Authored] private Vector2 _gravity;

    /// <summary>How strongly the air slows them.</summary>
    [Authored] private float _drag;

    /// <summary>They swing sideways by so many units, so many times a second.</summary>
    [Authored] private Vector2 _sway;

    /// <summary>They turn over so many times a second, as paper and petals do.</summary>
    [Authored] private float _flutter;

    /// <summary>They point where they fly.</summary>
    [Authored] private bool _aligned;

    /// <summary>Each one gets one of these, times the colour of its age.</summary>
    [Authored] private Color[] _tints = [Color.White];

    // Values from birth to end, evenly spaced.
    [Authored] private Color[] _colors = [Color.White, Color.White, new(1, 1, 1, 0)];
    [Authored] private float[] _sizes = [1];

    private Particle[] _flying = [];
    private (SpriteData Place, Texture Page)[] _pictures = [];
    private uint _random;
    private float _due;
    private float _played;

    public Particles() => IsResting = true;

    /// <summary>Whether new ones come by themselves.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>How many are in the air.</summary>
    public int Count { get; private set; }

    public int MaxCount => _max;

    public override Box LocalExtent
    {
        get
        {
            if (_inWorld)
                return Box.Around(default, new Vector3(10000, 10000, 0));
            var life = Math.Max(_life.X, _life.Y);
            var reach = Math.Max(_speed.X, _speed.Y) * life + _gravity.Length() * life * life / 2 + _sway.X + 100;
            return Box.Around(default, new Vector3(_area + new Vector2(reach * 2), 0));
        }
    }

    /// <summary>Starts the burst and the stream.</summary>
    public void Play()
    {
        IsPlaying = true;
        _played = _due = 0;
        IsResting = false;
        if (_burst > 0)
            Emit(_burst);
    }

    /// <summary>No new ones come; those in the air fly on.</summary>
    public void Stop() => IsPlaying = false;

    public void Clear()
    {
        Stop();
        Count = 0;
    }

    /// <summary>Lets so many go at once, however many are in the air.</summary>
    public void Emit(int count)
    {
        if (Pictures.Length == 0 || count <= 0)
            return;
        if (_flying.Length < Count + count)
            Array.Resize(ref _flying, Math.Max(Count + count, _max));
        for (; count > 0; count--)
            _flying[Count++] = Create();
        IsResting = false;
    }

    /// <summary>Makes it look as it will after so many seconds. An endless stream looks the same after one life.</summary>
    public void Skip(float seconds)
    {
        const float step = 1 / 30f;
        for (var left = Math.Min(seconds, _duration + Math.Max(_life.X, _life.Y) + step); left > 0; left -= step)
            Step(step);
    }

    protected override void Shown()
    {
        Fetch();
        if (_autoPlay)
            Play();
    }

    protected override void Hidden() => Clear();

    protected override void Animate() => Step(World.Current.Time.Delta * Object.WorldPace);

    private void Step(float seconds)
    {
        Fly(seconds);
        if (IsPlaying)
            Stream(seconds);
        else if (Count == 0)
            IsResting = true;
    }

    public override void Fetch()
    {
        foreach (var name in _sprites)
            _atlas?.Fetch(name);
    }

    void IBindable.Reset() => Fetch();

    protected internal override void Draw(in DrawContext context)
    {
        if (Count == 0)
            return;
        ref readonly var world = ref Object.WorldMatrix;
        var (right, up) = (new Vector3(world.M11, world.M12, world.M13), new Vector3(world.M21, world.M22, world.M23));
        var alpha = Object.WorldAlpha;
        for (var i = 0; i < Count; i++)
        {
            ref readonly var p = ref _flying[i];
            var (picture, page) = _pictures[p.Picture];
            var pixel = new Vector2(1f / page.Width, 1f / page.Height);
            var age = p.Age / p.Life;
            var size = p.Size * At(_sizes, age) / picture.PixelsPerUnit / 2;
            var angle = _aligned ? MathF.Atan2(p.Velocity.Y, p.Velocity.X) : p.Angle;
            var (sin, cos) = MathF.SinCos(angle);
            var width = picture.Width * size * (_flutter == 0 ? 1 : MathF.Cos((p.Phase + p.Age * _flutter) * MathF.Tau));
            var along = (right * cos + up * sin) * width;
            var across = (up * cos - right * sin) * (picture.Height * size);
            var at = p.Position;
            if (_sway.X != 0)
                at.X += _sway.X * MathF.Sin((p.Phase + p.Age * _sway.Y) * MathF.Tau);
            var center = _inWorld ? new Vector3(at, world.M43) : world.Translation + right * at.X + up * at.Y;

            var color = _tints[p.Tint] * ColorAt(age);
            var tint = color.WithAlpha(color.A * alpha).Premultiplied;
            if (_glows)
                tint = tint with { A = 0 };
            var uvFrom = new Vector2(picture.X, picture.Y + picture.Height) * pixel;
            var uvTo = new Vector2(picture.X + picture.Width, picture.Y) * pixel;
            var vertices = context.Canvas.Reserve(page, _material, 1);
            vertices[0] = new Vertex(center - along - across, uvFrom, tint);
            vertices[1] = new Vertex(center - along + across, new Vector2(uvFrom.X, uvTo.Y), tint);
            vertices[2] = new Vertex(center + along + across, uvTo, tint);
            vertices[3] = new Vertex(center + along - across, new Vector2(uvTo.X, uvFrom.Y), tint);
        }
    }

    private (SpriteData, Texture)[] Pictures
    {
        get
        {
            if (_pictures.Length > 0 || _atlas is null || _sprites.Length == 0)
                return _pictures;
            var found = new List<(SpriteData, Texture)>();
            foreach (var name in _sprites)
                if (_atlas.TryGet(name, out var picture, out var page))
                    found.Add((picture, page));
                else
                    Log.Missing("sprite", $"{_atlas.Path}/{name}");
            return _pictures = [.. found];
        }
    }

    private void Fly(float seconds)
    {
        var slowing = MathF.Exp(-_drag * seconds);
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            var p = _flying[i];
            p.Age += seconds;
            if (p.Age >= p.Life)
                continue;
            p.Velocity = (p.Velocity + _gravity * seconds) * slowing;
            p.Position += p.Velocity * seconds;
            p.Angle += p.Spin * seconds;
            _flying[kept++] = p;
        }
        Count = kept;
    }

    private void Stream(float seconds)
    {
        _played += seconds;
        _due += _rate * seconds;
        var count = Math.Min((int)_due, _max - Count);
        _due -= (int)_due;
        Emit(count);
        if (_duration > 0 && _played >= _duration)
            Stop();
    }

    private Particle Create()
    {
        if (_random == 0)
            _random = (uint)_seed * 2654435769 | 1;
        var (sin, cos) = MathF.SinCos((_direction + (Next() - 0.5f) * _spread) * (MathF.PI / 180));
        var position = (new Vector2(Next(), Next()) - new Vector2(0.5f)) * _area;
        var velocity = new Vector2(cos, sin) * Between(_speed);
        if (_inWorld)
        {
            position = Object.ToWorld(new Vector3(position, 0)).AsVector2();
            velocity = Vector2.TransformNormal(velocity, Flat(Object.WorldMatrix));
        }
        return new Particle
        {
            Position = position,
            Velocity = velocity,
            Life = Math.Max(Between(_life), 0.01f),
            Size = Between(_size),
            Angle = Between(_angle) * (MathF.PI / 180),
            Spin = Between(_spin) * (MathF.PI / 180),
            Phase = Next(),
            Picture = (int)(Next() * Pictures.Length),
            Tint = (int)(Next() * _tints.Length),
        };
    }

    private static Matrix3x2 Flat(in Matrix4x4 m) => new(m.M11, m.M12, m.M21, m.M22, 0, 0);

    private float Between(Vector2 range) => range.X + (range.Y - range.X) * Next();

    /// <summary>From 0 up to but not including 1.</summary>
    private float Next()
    {
        _random ^= _random << 13;
        _random ^= _random >> 17;
        _random ^= _random << 5;
        return (_random >> 8) / 16777216f;
    }

    private static float At(float[] values, float age)
    {
        var at = age * (values.Length - 1);
        var i = (int)at;
        return i + 1 < values.Length ? values[i] + (values[i + 1] - values[i]) * (at - i) : values[^1];
    }

    private Color ColorAt(float age)
    {
        var at = age * (_colors.Length - 1);
        var i = (int)at;
        return i + 1 < _colors.Length ? Color.Lerp(_colors[i], _colors[i + 1], at - i) : _colors[^1];
    }

    private struct Particle
    {
        public Vector2 Position;
        public Vector2 Velocity;
        public float Age;
        public float Life;
        public float Size;
        public float Angle;
        public float Spin;
        public float Phase;
        public int Picture;
        public int Tint;
    }
}
