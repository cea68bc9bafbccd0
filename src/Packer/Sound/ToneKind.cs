namespace K7.Packer.Sound;

internal enum ToneKind
{
    /// <summary>A fixed pitch.</summary>
    Pitch,

    /// <summary>A step of the chord that sounds at the time.</summary>
    Step,

    /// <summary>One voice of that chord, counted from below.</summary>
    Voice,

    /// <summary>All its voices.</summary>
    Chord,
}
