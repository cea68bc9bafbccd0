using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// A flat rectangle of the user interface. Its pivot, (0, 0) for the bottom left corner and (1, 1) for the top right one,
/// lies at its object's place. On its own it shows nothing and serves as the measure of what is below it.
/// </summary>
public class Widget : Drawable
{
    [Authored] private Vector2 _size = new(100, 100);
    [Authored] private Vector2 _pivot = new(0.5f, 0.5f);
    [Authored] private Color _color = Color.White;

    public float Width
    {
        get => _size.X;
        set => Size = new Vector2(value, _size.Y);
    }

    public float Height
    {
        get => _size.Y;
        set => Size = new Vector2(_size.X, value);
    }

    public Vector2 Size
    {
        get => _size;
        set
        {
            if (_size == value)
                return;
            _size = value;
            Changed();
            ExtentChanged();
        }
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot == value)
                return;
            _pivot = value;
            Changed();
            ExtentChanged();
        }
    }

    public Color Color
    {
        get => _color;
        set => _color = value;
    }

    /// <summary>The opacity within <see cref="Color"/>.</summary>
    public float Alpha
    {
        get => _color.A;
        set => _color = _color.WithAlpha(value);
    }

    /// <summary>The bottom left corner, in the object's own space.</summary>
    public Vector2 Corner => -_pivot * _size;

    /// <summary>The middle, in the object's own space.</summary>
    public Vector2 Middle => (new Vector2(0.5f) - _pivot) * _size;

    public override Box LocalExtent => new(new Vector3(Corner, 0), new Vector3(Corner + _size, 0));

    protected internal override void Draw(in DrawContext context)
    {
    }

    /// <summary>Size, pivot or content changed; what was worked out from them is stale.</summary>
    protected virtual void Changed()
    {
    }

    /// <summary>The colour as vertices carry it, faded with the objects above.</summary>
    protected Color32 Tint => _color.WithAlpha(_color.A * Object.WorldAlpha).Premultiplied;
}
