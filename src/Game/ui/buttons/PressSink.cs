using K7.Engine.Input;

namespace K7.Game;

/// <summary>Lets the object above sink a little while the player presses this one, and spring back.</summary>
public sealed class PressSink : Component
{
    private const float Depth = 0.04f;
    private const float DownSeconds = 0.05f;
    private const float UpSeconds = 0.2f;

    /// <summary>What sinks in place of the object above.</summary>
    public SceneObject? Target { get; set; }

    protected override void Wake() => Object.GetOrAddComponent<TouchListener>().Pressed += OnPressed;

    private void OnPressed(SceneObject touched, bool pressed)
    {
        // Above an item there is the whole list. What was put away under the finger stays away.
        var whole = Target ?? (Object.GetComponent<UIScrollViewItem>() is null ? Object.Parent : Object);
        if (whole is null || whole.LocalScale == default)
            return;
        if (pressed)
            Tween.Scale(whole, new Vector3(1 - Depth), DownSeconds).With(Ease.Out);
        else
            Tween.Scale(whole, Vector3.One, UpSeconds).With(Ease.Back);
    }
}
