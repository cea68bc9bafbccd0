/*
 * Reveals the skill's new level in timed steps of about 0.9 seconds: first the arrow, then the
 * number. Init hides both and so has to come before OnStart, while TapSkip shows them at once and
 * leaves finishDel_ to OnStart.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The level of the card's skill, before and after.</summary>
public sealed class DigestMainCampResultCtrlModeItemSkill : DigestMainCampResultCtrlModeItemBase
{
    [Authored] private SceneObject m_arrow = null!;
    [Authored] private Label m_lvNumAfter = null!;

    public override void Init()
    {
        var camp = Camp;
        m_labelLevelNum.Text = Words.DialogSkillLevel(camp.Before.star_level);
        m_lvNumAfter.Text = $"{camp.After.star_level}";
        m_lvNumAfter.Object.SetActive(false);
        m_arrow.SetActive(false);
        m_ctrlText02.Text = SysUser.Get_TRA_Star_string_Digest(camp.After);
    }

    public override IEnumerator OnStart(Action finishDel_)
    {
        yield return Wait.Seconds(0.2);
        m_arrow.SetActive(true);
        yield return Wait.Seconds(0.5);
        m_lvNumAfter.Object.SetActive(true);
        // The label is active by now, so its move plays on a visible object.
        m_lvNumAfter.Object.Move("Pop");
        yield return Wait.Seconds(0.2);
        finishDel_();
    }

    public override void TapSkip()
    {
        m_arrow.SetActive(true);
        m_lvNumAfter.Object.SetActive(true);
    }
}
