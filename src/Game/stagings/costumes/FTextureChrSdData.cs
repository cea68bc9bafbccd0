using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Which sheet a figure wears, and whether it changes back.</summary>
[Authored]
public sealed class FTextureChrSdData
{
    /// <summary>The figure's slot, counted from 1.</summary>
    public int m_idx = 1;

    /// <summary>None for the slot's sheet in the hub's list.</summary>
    public Texture? m_texture;

    public bool m_finishDefault;
}
