using System.Numerics;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Engine.Ui;

namespace K7.Engine.Input;

/// <summary>
/// Makes its object something to touch: a box in the object's own space, by default as large as the object's widget.
/// What lies under it gets no touches. Switched off, hidden or faded out, it is not there.
/// </summary>
public sealed class BoxCollider : Component, IExtent
{
    [Authored] private Vector3 _center;
    [Authored] private Vector3 _size;

    /// <summary>The middle of the box, in the object's own space.</summary>
    public Vector3 Center
    {
        get => _size == default && Widget is { } widget ? _center + widget.LocalExtent.Center : _center;
        set
        {
            (_center, _size) = (value, Size);
            Object?.Unsurvey();
        }
    }

    /// <summary>The box's sides. Without any, the box follows the widget on the object.</summary>
    public Vector3 Size
    {
        get => _size == default && Widget is { } widget ? widget.LocalExtent.Size : _size;
        set
        {
            (_center, _size) = (Center, value);
            Object?.Unsurvey();
        }
    }

    public Box LocalExtent => Box.Around(Center, Size);

    private Widget? Widget => Object?.GetComponent<Widget>();
}
