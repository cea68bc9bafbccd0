namespace K7.Engine.Ui;

/// <summary>How a sprite fills its rectangle.</summary>
public enum SpriteShape
{
    /// <summary>Stretched as a whole, or by its borders when it has any.</summary>
    Fit,

    /// <summary>Stretched as a whole, borders or not.</summary>
    Stretched,

    /// <summary>Stretched as a whole, for a ray that widens to the right from its middle: the empty corners aren't drawn.</summary>
    Ray,

    /// <summary>Repeated in its own size.</summary>
    Tiled,

    /// <summary>Cut off after <see cref="Sprite.FillAmount"/>, from the left.</summary>
    FilledRight,

    /// <summary>Cut off after <see cref="Sprite.FillAmount"/>, from the bottom.</summary>
    FilledUp,

    /// <summary>Shown from the top around the middle with the clock, like a pie.</summary>
    FilledAround,
}
