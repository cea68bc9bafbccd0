using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>Places its children in cells of one size, line after line.</summary>
public sealed class Grid : ChildLayout
{
    [Authored] private float _cellWidth = 100;
    [Authored] private float _cellHeight = 100;
    [Authored] private int _maxPerLine;
    [Authored] private bool _vertical;

    public float CellWidth
    {
        get => _cellWidth;
        set => _cellWidth = value;
    }

    public float CellHeight
    {
        get => _cellHeight;
        set => _cellHeight = value;
    }

    /// <summary>How many cells a line has, or 0 for a single line.</summary>
    public int MaxPerLine
    {
        get => _maxPerLine;
        set => _maxPerLine = value;
    }

    /// <summary>
    /// Whether a line runs down and the next one stands to its right, or lines run to the right and follow each other down.
    /// </summary>
    public bool IsVertical
    {
        get => _vertical;
        set => _vertical = value;
    }

    protected override void Place(List<SceneObject> children)
    {
        var line = _maxPerLine > 0 ? _maxPerLine : Math.Max(children.Count, 1);
        var (along, across) = (Math.Min(line, children.Count) - 1, (children.Count - 1) / line);
        var (lastColumn, lastRow) = _vertical ? (across, along) : (along, across);
        var first = new Vector2(-Pivot.X * lastColumn * _cellWidth, (1 - Pivot.Y) * lastRow * _cellHeight);
        for (var i = 0; i < children.Count; i++)
        {
            var (column, row) = _vertical ? (i / line, i % line) : (i % line, i / line);
            children[i].LocalPosition = new Vector3(
                first.X + column * _cellWidth, first.Y - row * _cellHeight, children[i].LocalPosition.Z);
        }
    }
}
