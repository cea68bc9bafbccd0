namespace K7.Engine.Platform;

/// <summary>What the pointer did in this frame. The mouse counts as the first touch.</summary>
public enum PointerPhase : byte
{
    /// <summary>Not pressed.</summary>
    None,

    /// <summary>Pressed in this frame.</summary>
    Began,

    /// <summary>Held and moved.</summary>
    Moved,

    /// <summary>Held in place.</summary>
    Stationary,

    /// <summary>Let go in this frame.</summary>
    Ended,
}
