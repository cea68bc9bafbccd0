using K7.Engine.Text;

namespace K7.Game;

/// <summary>On the text of a dialog: takes the room that a short text leaves empty out of its window.</summary>
public sealed class UIDialogSnugText : Component
{
    private const float LeastRoom = 130, Margin = 32;

    private TextLayout? _fitted;

    // Texts are written before and after a dialog comes in, so the window follows whatever stands there.
    protected override void LateTick()
    {
        if (GetComponent<Label>() is not { Layout: { } layout } label || layout == _fitted)
            return;
        _fitted = layout;
        var spare = label.Height - Math.Max(LeastRoom, layout.Size.Y + 2 * Margin);
        if (Object.GetComponentInSelfOrParent<UIDialogWindow>() is not { } window)
            return;
        window.Shorten(2 * MathF.Floor(Math.Max(0, spare) / 2));
        window.Fit(2 * MathF.Ceiling(layout.Size.Y / 2));
    }
}
