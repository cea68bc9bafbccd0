using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>A small figure who is always the one that the template names, and glad to be there.</summary>
public sealed class StaffRollFigure : CharactorSdScript
{
    [Authored] private Texture? m_sheet;

    protected override void Begin()
    {
        SetTexture(m_sheet);
        ctrlFaceAnimator?.Play("Face_Smile");
    }
}
