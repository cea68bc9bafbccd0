using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>An ad-lib with the points that it adds. When lead and guest both have one, the guest's is the second.</summary>
public sealed class EtudeAdlibSkill : Component
{
    /// <summary>How an idea feels: it comes, it is liked, it is tried, it works.</summary>
    private static readonly string[] Faces = ["surprised", "bright", "wink", "laugh", "proud"];

    private const float FaceSeconds = 0.45f;

    [Authored] private AdlibSkill m_labelSkillMain = new(), m_labelSkillSub = new();

    public void SetMain(string label, Texture? texture) =>
        (m_labelSkillMain.m_labelSkill.Text, m_labelSkillMain.m_texture!.Texture) = (label, texture);

    public void HaveIdea(int who) => Run(Feel(who));

    public void SetSub(string label, int cardId, int ultimate, string tagName)
    {
        m_labelSkillSub.m_labelSkill.Text = label;
        LinkSkillPanel.ShowIcon(m_labelSkillSub.m_linkIcon!.GetIcon(tagName), new(cardId, ultimate), tagName);
    }

    public void SetNumPtMain(long point) => m_labelSkillMain.m_numPt.Value = point;

    public void SetNumPtSub(long point) => m_labelSkillSub.m_numPt.Value = point;

    private static IEnumerator Feel(int who)
    {
        foreach (var face in Faces)
        {
            GameRun.Current.Figures.Feel(who, face);
            yield return Wait.Seconds(FaceSeconds);
        }
    }

    [Authored]
    public sealed class AdlibSkill
    {
        public Label m_labelSkill = null!;
        public Picture? m_texture;
        public CommonLinkIcon? m_linkIcon;
        public SpriteNumber m_numPt = null!;
    }
}
