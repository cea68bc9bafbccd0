using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>Places children of different sizes in rows and columns, each as large as the largest widget in it.</summary>
public sealed class Table : ChildLayout
{
    /// <summary>Tables of digits are laid out every second, which must leave no garbage.</summary>
    private const int MostOnStack = 32;

    [Authored] private int _columns;
    [Authored] private Vector2 _padding;
    [Authored] private Vector2 _align = new(0, 1);

    /// <summary>How many children a row has, or 0 for a single row.</summary>
    public int Columns
    {
        get => _columns;
        set => _columns = value;
    }

    /// <summary>Kept free on each side of a cell, so that the first child begins that far from the corner.</summary>
    public Vector2 Padding
    {
        get => _padding;
        set => _padding = value;
    }

    /// <summary>Where a child lies in a cell that is larger: (0, 1) at its top left corner.</summary>
    public Vector2 CellAlign
    {
        get => _align;
        set => _align = value;
    }

    protected override void Place(List<SceneObject> children)
    {
        var columns = Math.Clamp(_columns > 0 ? _columns : children.Count, 1, Math.Max(children.Count, 1));
        var rows = (children.Count + columns - 1) / columns;
        var isSmall = children.Count <= MostOnStack;
        var bounds = isSmall ? stackalloc Box[children.Count] : new Box[children.Count];
        var sizes = isSmall ? stackalloc float[columns + rows] : new float[columns + rows];
        sizes.Clear();
        var widths = sizes[..columns];
        var heights = sizes[columns..];
        var whole = Vector2.Zero;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            LayOutWithin(child);
            bounds[i] = WidgetBounds.Of(child, Object, includeInactive: !child.ActiveSelf);
            if (bounds[i].IsEmpty)
                bounds[i] = new Box(child.LocalPosition, child.LocalPosition);
            widths[i % columns] = Math.Max(widths[i % columns], bounds[i].Size.X + _padding.X * 2);
            heights[i / columns] = Math.Max(heights[i / columns], bounds[i].Size.Y + _padding.Y * 2);
        }
        foreach (var width in widths)
            whole.X += width;
        foreach (var height in heights)
            whole.Y += height;

        var corner = new Vector2(-Pivot.X * whole.X, (1 - Pivot.Y) * whole.Y);
        for (var row = 0; row < rows; row++)
        {
            var left = corner.X;
            for (var column = 0; column < columns && row * columns + column < children.Count; column++)
            {
                var i = row * columns + column;
                var free = new Vector2(widths[column], heights[row]) - _padding * 2 - bounds[i].Size.AsVector2();
                // The child moves by as much as its widgets have to.
                var x = left + _padding.X + free.X * _align.X - bounds[i].Min.X;
                var y = corner.Y - _padding.Y - free.Y * (1 - _align.Y) - bounds[i].Max.Y;
                children[i].LocalPosition += new Vector3(x, y, 0);
                left += widths[column];
            }
            corner.Y -= heights[row];
        }
    }
}
