using System.Collections;

namespace K7.Game;

/// <summary>One link skill before an outing's act.</summary>
public sealed class OutingCtrlLinkSkillPanel : LinkSkillPanel
{
    [Authored] private OutingMainAnimatorObject m_linkSkillPanel = null!;

    public IEnumerator OnInit(InnerOutingLinkSkill skill)
    {
        Show(skill.skillParamator, skill.cardDataList, skill.attrType, AppSceneOutingMain.TagName);
        yield return null;
    }

    public void In() => m_linkSkillPanel.In();

    public void Out() => m_linkSkillPanel.Out();

    public void Off() => m_linkSkillPanel.Off();

    /// <param name="cardDataList">The five of the unit, then the guest.</param>
    public sealed record InnerOutingLinkSkill(int attrType, SysUser.SkillParamator skillParamator, LinkMember[] cardDataList);
}
