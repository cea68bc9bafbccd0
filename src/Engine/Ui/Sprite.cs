/*
 * Draws one named picture out of an atlas page into the widget's rectangle. Setting the atlas or a
 * new name only marks the lookup as stale; the next reader of the size, the readiness or the
 * drawing runs LookUp, which caches the picture's data and page. Those readers must call LookUp
 * before touching either. Draw then turns rectangle and data into corner pairs, and the shape
 * decides which QuadWriter method cuts or stretches them.
 */
using System.Numerics;
using K7.Engine.Assets;
using K7.Engine.Diagnostics;
using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>A picture from a sheet: frames, icons, digits, gauges. An unknown name shows nothing and is said once.</summary>
public sealed class Sprite : Widget, IBindable
{
    [Authored] private Atlas? _atlas;
    [Authored] private string _sprite = "";
    [Authored] private SpriteShape _shape;
    [Authored] private float _fill = 1;
    [Authored] private bool _mirrored;
    [Authored] private BlendMode _blend;
    [Authored] private Material? _material;
    /// <summary>
    /// A width of 0 marks "nothing found"; LookUp's answer rests on it.
    /// </summary>
    private SpriteData _data;
    private Texture? _page;
    private bool _isLookedUp;

    public Atlas? Atlas
    {
        get => _atlas;
        set
        {
            // Without a check for equality, assigning the same atlas again forces a new lookup.
            _atlas = value;
            _isLookedUp = false;
        }
    }

    public string SpriteName
    {
        get => _sprite;
        set
        {
            if (_sprite == value)
                return;
            _sprite = value;
            _atlas?.Fetch(value);
            _isLookedUp = false;
        }
    }

    public SpriteShape Shape
    {
        get => _shape;
        set => _shape = value;
    }

    /// <summary>How much of the picture is there, from 0 to 1, for the shapes that fill.</summary>
    public float FillAmount
    {
        get => _fill;
        set => _fill = Math.Clamp(value, 0, 1);
    }

    public bool IsMirrored
    {
        get => _mirrored;
        set => _mirrored = value;
    }

    public Material? Material
    {
        get => _material;
        set => _material = value;
    }

    /// <summary>The picture's own size in units, or zero when there is none.</summary>
    public Vector2 NaturalSize => LookUp() ? new Vector2(_data.Width, _data.Height) / _data.PixelsPerUnit : default;

    /// <summary>
    /// With no picture found, this makes the size zero.
    /// </summary>
    public void MakeNaturalSize() => Size = NaturalSize;

    /// <summary>
    /// A sprite with nothing to show counts as ready, so nobody waits for it.
    /// </summary>
    public override bool IsReady => !LookUp() || _page!.IsReady;

    public override void Fetch() => _atlas?.Fetch(_sprite);

    void IBindable.Reset() => Fetch();

    protected override void Shown() => Fetch();

    protected internal override void Draw(in DrawContext context)
    {
        if (!LookUp() || _page!.IsDisposed)
            return;
        var picture = new QuadWriter(context.Canvas, _page, _material ?? Material.Plain(_blend), Object.WorldMatrix, Tint);
        Vector2 from = Corner, to = from + Size;
        // Only the places swap, not the texture corners, so a bar from 0 to 100 at fill 0.25 runs
        // from 100 to 75.
        if (_mirrored)
            (from.X, to.X) = (to.X, from.X);
        // Texture pixels count downwards: a picture at (10, 20) of 30 by 40 goes from (10, 60) to
        // (40, 20).
        Vector2 uvFrom = new(_data.X, _data.Y + _data.Height), uvTo = new(_data.X + _data.Width, _data.Y);
        switch (_shape)
        {
            // Without any border, Fit falls through to the plain quad below.
            case SpriteShape.Fit when (_data.Left | _data.Right | _data.Top | _data.Bottom) != 0:
                picture.AddFrame(from, to, uvFrom, uvTo, _data);
                break;
            case SpriteShape.Tiled:
                picture.AddTiles(from, to, uvFrom, uvTo, NaturalSize);
                break;
            case SpriteShape.Ray:
                picture.AddRay(from, to, uvFrom, uvTo);
                break;
            case SpriteShape.FilledRight when (_data.Left | _data.Right) != 0:
                // The texture corners stay whole here, because AddBar does its own cutting.
                picture.AddBar(from, new Vector2(from.X + (to.X - from.X) * _fill, to.Y), uvFrom, uvTo, _data);
                break;
            case SpriteShape.FilledRight:
                picture.Add(from, new Vector2(from.X + (to.X - from.X) * _fill, to.Y), uvFrom,
                    new Vector2(uvFrom.X + _data.Width * _fill, uvTo.Y));
                break;
            case SpriteShape.FilledUp:
                // Place and texture shrink by the same share, so nothing is squashed: height 40 at
                // fill 0.25 shows the lowest 10 pixels.
                picture.Add(from, new Vector2(to.X, from.Y + (to.Y - from.Y) * _fill), uvFrom,
                    new Vector2(uvTo.X, uvFrom.Y - _data.Height * _fill));
                break;
            case SpriteShape.FilledAround:
                picture.AddPie(from, to, uvFrom, uvTo, _fill);
                break;
            default:
                picture.Add(from, to, uvFrom, uvTo);
                break;
        }
    }

    private bool LookUp()
    {
        if (!_isLookedUp)
        {
            // Set before the attempt, so a miss is logged once and not in each frame.
            _isLookedUp = true;
            _data = default;
            if (_atlas is not null && _sprite != "" && !_atlas.TryGet(_sprite, out _data, out _page))
                Log.Missing("sprite", $"{_atlas.Path}/{_sprite}");
        }
        return _data.Width > 0;
    }
}
