/*
 * Adds a masked material to the base picture; the base calls onAwake before its first Build, so
 * the material is made first. LateTick copies the fields to it, which is how values changed by
 * motions arrive.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A picture that comes and goes by a mask. Motions may change the cutoff and the added colour.</summary>
public sealed class SpriteAlphaTransition : SpriteTexture
{
    [Authored] private Texture? m_mask;
    [Authored] private float m_cutoff;
    [Authored] private bool m_invert;
    [Authored] private Color m_addColor = Color.Transparent;
    private MaskedMaterial? m_material;

    /// <summary>
    /// Without a mask, Build clears the renderer's texture, so the Mask setter has to build again.
    /// </summary>
    public override bool IsSetting => base.IsSetting && m_mask is not null;

    public Texture? Mask
    {
        get => m_mask;
        set
        {
            m_mask = value;
            Build();
        }
    }

    public float Cutoff { get => m_cutoff; set => m_cutoff = value; }

    public bool Invert { get => m_invert; set => m_invert = value; }

    public Color AddColor { get => m_addColor; set => m_addColor = value; }

    protected override void onAwake() => m_material = new MaskedMaterial(Renderer);

    protected override void LateTick() => m_material!.Set(m_mask, m_cutoff, m_invert, m_addColor);
}
