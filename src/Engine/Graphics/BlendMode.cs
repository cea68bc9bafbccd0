namespace K7.Engine.Graphics;

/// <summary>How a drawn picture meets what is below it.</summary>
public enum BlendMode : byte
{
    /// <summary>Covers it by its opacity.</summary>
    Normal,

    /// <summary>Adds its light.</summary>
    Additive,

    /// <summary>Darkens it, as a coloured glass would.</summary>
    Multiply,
}
