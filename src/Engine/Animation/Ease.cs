namespace K7.Engine.Animation;

/// <summary>How a value goes from one key to the next.</summary>
public enum Ease : byte
{
    Linear,

    /// <summary>Quick at first, then settling: the usual way for things that come in.</summary>
    Out,

    /// <summary>Slow at first: for things that leave.</summary>
    In,

    InOut,

    /// <summary>A little beyond the end and back.</summary>
    Back,

    /// <summary>Swings about the end, ever less.</summary>
    Elastic,

    Bounce,

    /// <summary>Keeps the old value until the key's time.</summary>
    Step,
}
