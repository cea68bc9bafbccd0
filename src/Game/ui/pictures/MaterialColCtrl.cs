using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Hands a colour that motions change to a material, and so to everything that shares it.</summary>
public sealed class MaterialColCtrl : Component
{
    public Material? CommonMaterial;
    [Authored] public Color ApplyColor = Color.White;
    private Color m_prevApplyColor;

    protected override void Begin() => m_prevApplyColor = ApplyColor;

    protected override void Tick()
    {
        if (ApplyColor == m_prevApplyColor)
            return;
        m_prevApplyColor = ApplyColor;
        CommonMaterial?.SetColor("_Color", ApplyColor);
    }
}
