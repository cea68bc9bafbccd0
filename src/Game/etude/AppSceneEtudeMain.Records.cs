/*
 * Turns the act, the server's reply and the loaded tables into records and hands them to the
 * manager's OnInit. Init first adds the sounds and loads the strings, then notes the event points
 * won, and builds the gauges' record before the others, because ForSteps takes names and
 * thresholds from it. ForManager, ForResult and ForSteps fill one record each from the scene's
 * shared state. That state has to be complete by then: cast and result come from FromNext,
 * backdrop, music and tables from DownloadResource.
 */
using System.Collections;

namespace K7.Game;

// Behind the loading picture: every part of the staging is handed a record of what it shows, so none reads the act or the reply.
public sealed partial class AppSceneEtudeMain
{
    public override IEnumerator Init()
    {
        AppIdleTimerDisabled.On();
        AppBgmManager.PlayStop();
        StaticMenu.Instance?.BgOff();
        var effects = AppCueSheetManager.addCueSheetList(SysSound.GetEtudeSe());
        // No sheet is added when the data set named no music, and the manager is then handed null.
        var music = Inner.m_cueSheet == "" ? null
            : AppCueSheetManager.addCueSheetList(Inner.m_cueSheet, false, Inner.m_cueSheetPath, null);
        // The rival's name and the line after a defeat are looked up in these categories further
        // down, so the wait has to come first.
        yield return SysString.LoadCategory(stringIdList);
        yield return Inner.m_etudeChanceManager.LoadString();

        var (act, rivals) = (m_digestDataInfo, Rivals);
        // How far the remaining points have moved from the figure in the act's record: 300 there
        // and 420 now give 120. ForResult reads this field, so it has to be set before the records
        // are built.
        act.EventInfo.eventPointGet = SysUser.GetRemainingEventPoint(act.EventInfo.eventId) - act.Etude.EventInfo.remainingPoint;
        // The rival's name is empty when the program has no event or the event names no rival. An
        // empty reply gives an empty list of over-act thresholds.
        var gauges = new EtudeMain.InnerEtudeMain
        {
            m_gauge = Inner.m_scoreGet,
            m_gaugeMaxPoint = act.Etude.Point.max,
            m_needClearPoint = act.Etude.Point.need,
            m_overActList = Reply.over_act_list ?? [],
            m_bellamName = SysString.GetCommon(FixedStringAppStringCmn.ID.TroupeName),
            m_rivalName = Event?.rival_name_id is { } name ? SysString.GetD_Rival((int)name) : "",
            m_appCueSheetSe = effects,
        };
        var links = Unit.skillLinlList.ConvertAll(skill =>
            new EtudeLinkSkill.InnerEtudeLinkSkill(skill, Inner.m_linkSkillChrIds, act.BasicInfo.attrType));
        // The leader goes in apart from the mob; the range from 1 copies the other five names into
        // an array of their own.
        var cast = new EtudeMainAll.InnerEtudeMainAll(Unit.deckInfo, m_digestDataGuestInfo.cardId, rivals[0], rivals[1..]);
        yield return m_etudeMainManager.OnInit(
            ForManager(effects, music), gauges, ForResult(effects), links, ForSteps(gauges), cast);
    }

    /// <summary>
    /// The reply's tipping_flag counts twice here: it lets resultOrder open the chance bonus, and
    /// the bonus's music is added for a flag of 1 and left null otherwise.
    /// </summary>
    private EtudeMainManager.InnerEtudeMainManager ForManager(AppCueSheet? effects, AppCueSheet? music) => new()
    {
        m_programId = m_digestDataInfo.BasicInfo.programId,
        m_eventReward = Reply.event_point_achievement,
        m_eventPointNameId = m_digestDataInfo.EventInfo.event_point_name_id,
        m_unitNameId = m_digestDataInfo.EventInfo.unit_name_id,
        m_guestInfo = m_digestDataGuestInfo,
        m_tippingFlag = Reply.tipping_flag == 1,
        m_imgBgpath = Inner.m_bgPath,
        m_appCueSheet = music,
        m_appCueName = Inner.m_cueName,
        m_appCueSheetVolume = SysOption.GetOptionVolumeBgm(),
        m_getFirstItemList = Inner.m_getFirstItemList,
        m_cardIdLead = Inner.m_linkSkillChrIds[0].cardId,
        m_appCueSheetSe = effects,
        m_aftermath = m_aftermath,
        m_etudeChanceManager = Inner.m_etudeChanceManager,
        m_appCueSheetEtudeChance = Reply.tipping_flag == 1 ? AppCueSheetManager.addCueSheetList(SysSound.GetEtudeBGm()) : null,
    };

    /// <summary>
    /// Sets the figures before and after the act side by side. Those before were kept in the act's
    /// record, while those after are read from SysUser at this moment.
    /// </summary>
    private EtudeMainResult.InnerEtudeMainResult ForResult(AppCueSheet? effects) => new()
    {
        m_getPoint = m_digestDataInfo.EventInfo.eventPointGet,
        m_currentPoint = m_digestDataInfo.EventInfo.eventPointBefore,
        m_afterPoint = SysUser.GetEventPoint(m_digestDataInfo.EventInfo.eventId),
        m_remainingPoint = m_digestDataInfo.Etude.EventInfo.remainingPoint,
        m_remainingPointAfter = SysUser.GetRemainingEventPoint(m_digestDataInfo.EventInfo.eventId),
        m_overActCoefficient = Reply.over_act_coefficient,
        m_boostEventPoint = Reply.boost_event_point,
        m_unit_name_id = m_digestDataInfo.EventInfo.unit_name_id,
        m_appCueSheetSe = effects,
    };

    /// <summary>
    /// An over-act starts at the first threshold of the list: with 1000 and 2000 there, a score of
    /// 1200 counts and 999 does not, and an empty list gives false. The tables loaded here were
    /// fetched by DownloadResource under the same tag, and sounds and voices are passed on as
    /// paths.
    /// </summary>
    private EtudeMainFlux.InnerEtudeMainFlux ForSteps(EtudeMain.InnerEtudeMain gauges)
    {
        // TakeCast puts the lead first and the guest last, whatever stands between them.
        var (lead, guest) = (Inner.m_linkSkillChrIds[0], Inner.m_linkSkillChrIds[^1]);
        return new()
        {
            m_etudeSequence = m_etudeMainSequence,
            m_messageInfoFile = AppResourceManager.Load<FluxMessageInfoScriptableObject>(Path_Asset_MessageInfo, TagName),
            m_messageDataFile = AppResourceManager.Load<FluxMessageDataScriptableObject>(Path_Asset_Message, TagName),
            m_emoIconFile = AppResourceManager.Load<FluxEmoIconScriptableObject>(Path_Asset_EmoIcon, TagName),
            m_soundFile = Path_Asset_Se,
            m_voiceFile = Path_Asset_Voice,
            m_adlibSkill = Inner.m_adlibSkill,
            m_resultType = Inner.m_resultType,
            m_isOverAct = gauges.m_overActList is [var first, ..] && Inner.m_scoreGet >= first,
            m_cardIdLead = lead.cardId,
            m_ultimateLead = lead.ultimate,
            m_cardIdGuest = guest.cardId,
            m_ultimateGuest = guest.ultimate,
            m_AdlibSkillIdLead = SysMaster.GetCardObject(lead.cardId)?.skill_adlib_id,
            m_adlibSkillIdGuest = SysMaster.GetCardObject(guest.cardId)?.skill_adlib_id,
            m_bellamName = gauges.m_bellamName,
            m_rivalName = gauges.m_rivalName,
            m_emotionObject = Inner.m_emotionObject,
            m_resultMessage = LastWord(lead.charId),
            m_rivalResource = Rivals[0],
            m_battleEnmChr02Etude = Inner.m_battleEnmChr02Etude,
            m_battleMyChr01Etude = Inner.m_battleMyChr01Etude,
            m_chrIds = Inner.m_chrIds,
            m_addPointLead = Inner.m_addPointLead,
            m_addPointGuest = Inner.m_addPointGuest,
        };
    }

    /// <summary>Whoever wins has it.</summary>
    private string LastWord(int leadId)
    {
        // Win and GreatWin both go this way. Should the lead have several rows, the last one
        // counts; without a table or a row the text is empty.
        if (Inner.m_resultType != EtudeMainFlux.ResultType.Lose)
            return AppResourceManager.Load<EtudeWinMessageDataSet>(Path_Asset_WinMessage, TagName)
                ?.etudeWinMessageData.FindLast(row => row.chara_id == leadId)?.winMessage ?? "";
        var act = m_digestDataInfo.BasicInfo;
        // After a defeat the line belongs to this act of this program. It may have none, and then
        // the text is empty.
        return SysMaster.GetMProgramEtudeObject(act.programId, act.id)?.defeat_serif_id is { } line
            ? SysString.GetD_RivalText((int)line)
            : "";
    }
}
