/*
 * Fills a link skill panel from one record and plays its cut-in. OnInit shows the skill with its
 * members, In brings the panel on, and Out or Off plays a leaving state.
 */
using System.Collections;

namespace K7.Game;

/// <summary>A link skill in the cut-in of an etude.</summary>
public sealed class EtudeLinkSkill : LinkSkillPanel
{
    public IEnumerator OnInit(InnerEtudeLinkSkill innerEtudeLinkSkill)
    {
        var (skill, members, attrType) = innerEtudeLinkSkill;
        Show(skill, members, attrType, AppSceneEtudeMain.TagName);
        yield return null;
    }

    public void In() => PlayAnime("LinkSkillCutIn_In");

    public void Out() => Leave("LinkSkillCutIn_Out");

    public void Off() => Leave("LinkSkillCutIn_Off");

    /// <summary>
    /// The panel is hidden in the callback given to Move rather than at once, which would cut the
    /// motion short.
    /// </summary>
    private void Leave(string state) => Object.GetComponentInChildren<Animator>()?.Move(state, () => SetActive(false));

    public sealed record InnerEtudeLinkSkill(
        SysUser.SkillParamator skillParamator, IReadOnlyList<LinkMember> m_idList, int m_attrType);
}
