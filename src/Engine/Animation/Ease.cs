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

    /// <summary>Evenly, and for angles in degrees the shorter way round: see <see cref="Easing.Between"/>.</summary>
    Clerp,

    /// <summary>Shoots beyond the end and quivers to rest.</summary>
    Spring,

    // The classic curves, for those who name one exactly.
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InSine, OutSine, InOutSine,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBounce, OutBounce, InOutBounce,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
}
