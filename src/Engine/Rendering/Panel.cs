using System.Numerics;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Templates;

namespace K7.Engine.Rendering;

/// <summary>
/// A group of drawables that lies as a whole above or below other panels, and that may cut off what sticks out of it.
/// </summary>
public sealed class Panel : Component
{
    [Authored] private int _depth;
    [Authored] private bool _byDistance;
    [Authored] private Vector2 _clipSize;
    [Authored] private Vector2 _clipCenter;
    [Authored] private Vector2 _clipSoftness;

    /// <summary>From -512 to 511. Panels of equal depth are drawn in the order of the tree.</summary>
    public int Depth
    {
        get => _depth;
        set => _depth = Math.Clamp(value, -512, 511);
    }

    /// <summary>
    /// Whether what lies in it is drawn and touched from far to near, before its depth counts. A panel within is one flat
    /// thing at the distance of its object, and its own depth goes first: -1 keeps a floor under all that stands on it.
    /// </summary>
    public bool IsByDistance
    {
        get => _byDistance;
        set => _byDistance = value;
    }

    /// <summary>The window that things are seen through, or zero to cut nothing off.</summary>
    public Vector2 ClipSize
    {
        get => _clipSize;
        set => _clipSize = value;
    }

    public Vector2 ClipCenter
    {
        get => _clipCenter;
        set => _clipCenter = value;
    }

    /// <summary>How far in from the window's left and right side, and from its top and bottom, things fade out.</summary>
    public Vector2 ClipSoftness
    {
        get => _clipSoftness;
        set => _clipSoftness = value;
    }

    public bool Clips => _clipSize != default;

    /// <summary>The window in the world; it stays upright, however the panel is turned.</summary>
    public Box WorldClip => Box.Around(new Vector3(_clipCenter, 0), new Vector3(_clipSize, 0)).Transform(Object.WorldMatrix);

    internal SoftEdge WorldSoftEdge
    {
        get
        {
            var window = WorldClip;
            var share = Vector2.Min(_clipSoftness / Vector2.Max(_clipSize, Vector2.One), new Vector2(0.5f));
            return new SoftEdge(window.Min.AsVector2(), window.Max.AsVector2(), window.Size.AsVector2() * share);
        }
    }

    /// <summary>The window as a camera sees it, from -1 to 1 across its part of the screen.</summary>
    internal Box ClipIn(in Matrix4x4 viewProjection) => WorldClip.Transform(viewProjection);
}
