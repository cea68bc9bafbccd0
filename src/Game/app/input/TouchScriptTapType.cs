namespace K7.Game;

/// <summary>What a thing in the scene wants to be done to it.</summary>
public enum TouchScriptTapType
{
    Tap,
    FlickUp,
    FlickDown,
    FlickLeft,
    FlickRight,
}
