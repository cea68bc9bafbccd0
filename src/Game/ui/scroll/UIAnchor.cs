namespace K7.Game;

/// <summary>Keeps its object at a side or corner of the screen, or of a widget or panel.</summary>
public sealed class UIAnchor : Component
{
    [Authored] public Camera? uiCamera;
    [Authored] public SceneObject? container;
    [Authored] public Side side = Side.Center;

    /// <summary>Whether the object is placed once, or in every frame.</summary>
    [Authored] public bool runOnlyOnce = true;

    [Authored] public Vector2 relativeOffset;
    [Authored] public Vector2 pixelOffset;

    public enum Side
    {
        BottomLeft,
        Left,
        TopLeft,
        Top,
        TopRight,
        Right,
        BottomRight,
        Bottom,
        Center,
    }

    /// <summary>Told once, after the object was placed for the first time.</summary>
    public Action? OnStarted;

    public bool Started { get; private set; }

    /// <summary>Places the object within the call.</summary>
    public void OnUpdate() => throw new NotImplementedException();
}
