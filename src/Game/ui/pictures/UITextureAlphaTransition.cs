/*
 * Puts a masked material on the Picture of its own object, which is added if absent. The main
 * texture goes straight to that picture, while mask, cutoff, inversion and added colour wait in
 * fields until LateTick writes them to the material.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Lets the picture beside it come and go by a mask. Motions may change the cutoff and the added colour.</summary>
public sealed class UITextureAlphaTransition : Component
{
    [Authored] private Texture? m_mask;
    [Authored] private float m_cutoff;
    [Authored] private bool m_invert;
    [Authored] private Color m_addColor = Color.Transparent;
    private MaskedMaterial? m_material;

    public Texture? mainTexture
    {
        get => Picture.Texture;
        set => Picture.Texture = value;
    }

    public Texture? Mask { get => m_mask; set => m_mask = value; }

    public float Cutoff { get => m_cutoff; set => m_cutoff = value; }

    public bool Invert { get => m_invert; set => m_invert = value; }

    public Color AddColor { get => m_addColor; set => m_addColor = value; }

    /// <summary>
    /// Null until Wake has made the material.
    /// </summary>
    public Material? DynamicMaterial => m_material?.Material;

    private Picture Picture => Object.GetOrAddComponent<Picture>();

    /// <summary>
    /// Passes the widget shader, as MaskedMaterial would otherwise load its default one.
    /// </summary>
    protected override void Wake() => m_material = new MaskedMaterial(Picture, MaskedMaterial.WidgetShaderPath);

    protected override void LateTick() => m_material!.Set(m_mask, m_cutoff, m_invert, m_addColor);
}
