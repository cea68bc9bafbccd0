namespace K7.Engine.Text;

/// <summary>What stands behind the letters so that they can be read on any picture.</summary>
public enum TextEffect : byte
{
    None,
    Shadow,
    Outline,
    OutlineShadow,

    /// <summary>
    /// As on a poster: an outline, a pale rim around that and a deep shadow, all as thick as the type is large.
    /// </summary>
    Lettering,
}
