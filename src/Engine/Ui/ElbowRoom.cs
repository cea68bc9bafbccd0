using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Ui;

/// <summary>
/// Spreads five figures over a row, so that each has as much of it as their arms take, and no hand lies at a neighbor's face. How
/// far they reach differs from figure to figure, and only the pictures tell.
/// </summary>
public sealed class ElbowRoom : Component
{
    /// <summary>Two may change sides if that keeps the one in the middle there.</summary>
    private static readonly int[][] s_orders = [[0, 1, 2, 3, 4], [4, 1, 2, 3, 0], [0, 3, 2, 1, 4], [4, 3, 2, 1, 0]];

    /// <summary>From left to right, and what each stands on.</summary>
    [Authored] private Picture[] _figures = [];

    [Authored] private SceneObject[] _places = [];

    [Authored] private float _width;

    /// <summary>How much of the pictures is seen, from above.</summary>
    [Authored] private float _seen = 1;

    private bool _isSpread;

    /// <summary>Once: nobody walks about when another picture shows them with their hands down.</summary>
    protected override void LateTick()
    {
        if (_isSpread || Array.Exists(_figures, figure => figure.Texture is not { Filling: >= 0 }))
            return;
        _isSpread = true;
        Spread();
    }

    private void Spread()
    {
        var reaches = _figures.Select(Reach).ToArray();
        var gap = (_width - reaches.Sum(reach => reach.Right - reach.Left)) / (_figures.Length - 1);
        var row = s_orders.Select(Row).MinBy(row => MathF.Abs(row[2]))!;
        for (var i = 0; i < _places.Length; i++)
            _places[i].LocalPosition = _places[i].LocalPosition with { X = row[i] };

        float[] Row(int[] order)
        {
            var (row, edge) = (new float[order.Length], -_width / 2);
            foreach (var i in order)
            {
                row[i] = edge - reaches[i].Left;
                edge += reaches[i].Right - reaches[i].Left + gap;
            }
            return row;
        }
    }

    private (float Left, float Right) Reach(Picture figure, int i)
    {
        var picture = figure.Texture!;
        var (left, right) = picture.Breadth(new Rect(0, 0, picture.Width, picture.Height * _seen));
        var (scale, middle) = (figure.Width / picture.Width * _places[i].LocalScale.X, picture.Width / 2f);
        return ((left - middle) * scale, (right - middle) * scale);
    }
}
