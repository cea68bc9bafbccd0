/*
 * Stages the growth of a camp's card. Init must run first: it derives from the result type which
 * rows count, picks the layout and the closing sound, and prepares both rows. Stage runs the rows
 * at once and waits until those that count report back or a tap sets m_pointEffectSkip. Either way
 * it plays the sound and finishes both rows before calling m_finishDel.
 */
using System.Collections;
using K7.Engine.Input;
using CampResultType = K7.Game.DigestMainManager.CampResultType;

namespace K7.Game;

/// <summary>The card of a camp, and beside it the rows of what has risen.</summary>
public sealed class DigestMainCampResultCtrlMode : DigestMainAnimator
{
    [Authored] private CommonLinkIcon m_linkIcon = null!;
    [Authored] private DigestMainCampResultCtrlModeItemBase m_ctrlLevel = null!, m_ctrlSkill = null!;
    private bool m_pointEffectSkip, m_hasCard, m_hasSkill;
    private Action m_finishDel = null!;
    private string m_appCueName = "";

    public void Init(CampResultType campResultType_, Action inFinishDel_)
    {
        var camp = new CampGrowth(AppSceneDigestMain.Instance!.Info);
        new TrainingCard(camp.Before, SysMaster.GetCardObject(camp.Before.card_id))
            .ShowAt(m_linkIcon, AppSceneDigestMain.TagName, isLoadAsync: false);
        m_finishDel = inFinishDel_;
        (m_hasCard, m_hasSkill) = (campResultType_ != CampResultType.Skill, campResultType_ != CampResultType.Card);
        Play(!m_hasCard ? "Mode_Skill" : !m_hasSkill ? "Mode_Level" : "Mode_Both");
        m_ctrlLevel.Init();
        m_ctrlSkill.Init();
        // A maximum matters only for what has risen: in a Skill result, a card already at its top
        // level doesn't choose se_Digest10, but a star level at its maximum does.
        var isAtTop = m_hasCard && camp.After.card_level == camp.MaxLevel || m_hasSkill && camp.After.star_level == camp.MaxStar;
        m_appCueName = isAtTop ? "se_Digest10" : "se_Digest12";
    }

    /// <param name="tapArea">A tap on it shows the end at once.</param>
    public IEnumerator Stage(BoxCollider tapArea)
    {
        yield return Wait.Seconds(0.2);
        tapArea.Enabled = true;
        tapArea.Object.OnSilentTap(() => (tapArea.Enabled, m_pointEffectSkip) = (false, true));
        // A row that isn't part of the result counts as done from the start, so the wait below
        // never hangs on it.
        var (isLevelDone, isSkillDone) = (!m_hasCard, !m_hasSkill);
        Routine[] rows = [Run(m_ctrlLevel.OnStart(() => isLevelDone = true)), Run(m_ctrlSkill.OnStart(() => isSkillDone = true))];
        yield return Wait.Until(() => isLevelDone && isSkillDone || m_pointEffectSkip);
        if (m_pointEffectSkip)
        {
            // Stopped before the skip, so that no row goes on moving after it has been set to its
            // end.
            Array.ForEach(rows, row => row.Stop());
            m_ctrlLevel.TapSkip();
            m_ctrlSkill.TapSkip();
        }
        yield return Wait.Seconds(0.2);
        AppCueSheetManager.getCueSheet(SysSound.GetDigestSe().cueSheetName)?.playSe(m_appCueName);
        m_ctrlLevel.Finish();
        m_ctrlSkill.Finish();
        m_finishDel();
    }
}
