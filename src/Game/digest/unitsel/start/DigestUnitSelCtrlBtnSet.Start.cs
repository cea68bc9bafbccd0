/*
 * Carries a press on the start button through to the scene that plays the act. PressStart checks
 * unit and points, offers a refill if they fall short, and ends in apiStart, which calls the
 * branch's own start: apiDigest, apiEtude, or checkStartAct and then apiOuting. The answer to the
 * request goes through WhenTaken; a good one runs PlayDigest, PlayEtude or PlayOuting, which moves
 * on to the next scene. The estimate in Unit.satisfyPoint must be up to date by then, because
 * Points sends it.
 */
using System.Globalization;
using static K7.Game.DigestUnitSelUtil;
using Argument = System.Collections.Generic.KeyValuePair<string, object?>;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

// The start: one request that carries the points and the edited units, and the way on to the act with what the server says.
public sealed partial class DigestUnitSelCtrlBtnSet
{
    /// <summary>
    /// WhenTaken sets it while the arguments of the request are still being put together, so before
    /// anything is sent. Nothing sets it back, and apiStart does nothing once it is set.
    /// </summary>
    private bool _isStarting;

    public static Api.Performance.Start.Response.Root? PerformanceStart => SysRequest.Store.PerformanceStart;

    public static Api.Etude.Start.Response.Root? EtudeStart => SysRequest.Store.EtudeStart;

    public static Api.Outing.Start.Response.Root? OutingStart => SysRequest.Store.OutingStart;

    private static AppSceneDigest Scene => AppSceneDigest.Instance!;

    /// <summary>
    /// The cast drops the fraction, as the sum in ViewMaybePt does: 1234.9 is sent as 1234.
    /// </summary>
    private static long Points => (long)Unit.satisfyPoint[Boost];

    /// <summary>
    /// Unit numbers count from 1, the player's list from 0.
    /// </summary>
    private static UDeckPerformanceObject[] EditedDecks =>
        [.. Scene.GetChangeUnit().Select(deckNo => SysUser.Instance.u_deck_performance![deckNo - 1])];

    private static Argument[] ActArguments => [new("guestPlayerInfo", Guest), new("digestInfo", Act)];

    /// <summary>
    /// Looked up again at every read, so the same name can give another state after a reply than
    /// before the request.
    /// </summary>
    private static UEventOutingSpotObject? Spot =>
        SysUser.GetEventOutingSpotObject(Act.EventInfo.eventId, Act.Digest.OutingInfo.spot_id);

    /// <summary>The first spot of the outing that isn't cleared yet.</summary>
    private static int? NextSpot => SysMaster.GetProgramLessonSpotObjectList(Act.BasicInfo.programId)
        .Where(spot => SysUser.GetEventOutingSpotObject(Act.EventInfo.eventId, spot.spot_id) is null or { clear_flag: 0 })
        .Min(spot => (int?)spot.spot_id);

    /// <summary>Rolls a chance, exact to as many decimals as it is written with: 12.5 is 125 in 1000.</summary>
    public static bool DetectFromPercent(double percent)
    {
        var text = percent.ToString(CultureInfo.InvariantCulture);
        // A text without a point gives -1 and so no decimals: 7 has scale 1 and wins with 0 to 6
        // out of 0 to 99.
        var decimals = text.IndexOf('.') is > 0 and var point ? text.Length - point - 1 : 0;
        // With 15 decimals the range of the roll is 10^17, which still fits a long.
        var scale = (long)Math.Pow(10, Math.Min(decimals, 15));
        // The roll runs from 0 to one below the range, so 0 percent never wins and 100 always
        // does.
        return AppRandom.Shared.NextInt64(scale * 100) < (long)(percent * scale);
    }

    private void PressStart()
    {
        if (!isDeckSet)
            return;
        if (isEnoughSp)
            apiStart();
        else
            DigestUnitSelDialogManager.Instance!.InRecoverSP(Boost, apiStart);
    }

    /// <summary>Also runs after a refill, which may have been too small.</summary>
    private void apiStart()
    {
        // The refill dialog calls this later, so everything is checked again: the row may be gone
        // or a start already under way.
        if (IsAlive && !_isStarting && isDeckSet && isEnoughSp)
            m_branchVariable.m_apiStart?.Invoke();
    }

    private void apiDigest()
    {
        var (act, choice) = (Act.BasicInfo, Act.PlayInfo);
        long?[] links =
            [.. from link in Unit.skillLinlList where link.linkSkillType == SysUser.LinkSkillType.Event select link.skillLinkId];
        // The camp partner goes without a player id, and a list with no event links is sent as
        // null, not empty.
        SysRequestPerformance.Start(
            act.programId, act.id, Boost, Points, choice.SelectedDeckNo, EditedDecks,
            choice.IsCampMember() ? null : choice.GuestPlayerId, Guest!.cardId, links is [] ? null : links,
            WhenTaken(() => PerformanceStart?.body?.injustice_flag, PlayDigest));
    }

    private static void PlayDigest()
    {
        var reply = PerformanceStart!.body!;
        NoteGains(
            reply.event_point_achievement, reply.boost_event_point, reply.boost_set_event_point, reply.link_special_event_point);
        // Both are needed, the flag and the data. The act's record is written before the change of
        // scene, since it travels along in ActArguments.
        if (reply is { performance_flag: 1, performance_event_info: { } next })
        {
            var surprise = Act.Digest.EventInfo;
            surprise.emergencyOpenFlag = true;
            (surprise.emergencyProgramId, surprise.emergencyPerformanceId) = (next.program_id, next.performance_id);
        }
        AppSceneManager.Next(ScreenType.Acting_Digest_Game,
        [
            .. ActArguments,
            new("performanceClear", reply.performance_clear),
            new("performanceFirstClear", reply.performance_first_clear),
        ]);
    }

    /// <summary>The ad-libs are rolled here, and what comes of them takes the estimate's place.</summary>
    private void apiEtude()
    {
        var (act, choice, rolled) = (Act.BasicInfo, Act.PlayInfo, Act.Etude.EventInfo);
        var ways = Act.Etude.DeckPoint[choice.SelectedDeckNo];
        (rolled.adlibLead, rolled.adlibGuest) = (DetectFromPercent(ways.adlibRateLead), DetectFromPercent(ways.adlibRateGuest));
        var points = (rolled.adlibLead, rolled.adlibGuest) switch
        {
            (true, true) => ways.pointFull,
            (true, false) => ways.pointLead,
            (false, true) => ways.pointGuest,
            _ => ways.pointDefault,
        };
        // Has to come before the request: Points reads this entry, and would otherwise send the
        // estimate without ad-libs.
        Unit.satisfyPoint[Boost] = points[Boost];
        SysRequestEtude.Start(
            act.programId, act.id, Boost, Points, choice.SelectedDeckNo, EditedDecks, choice.GuestPlayerId, Guest!.cardId,
            WhenTaken(() => EtudeStart?.body?.injustice_flag, PlayEtude));
    }

    private static void PlayEtude() => AppSceneManager.Next(ScreenType.Acting_Etude_Game, ActArguments);

    /// <summary>Whoever is about to play at a cleared spot may not know of the next one.</summary>
    private void checkStartAct()
    {
        // NextSpot is the lowest uncleared number, and null once all are cleared. With 1 and 2
        // cleared and 3 open, choosing 1 asks first and names 3, while choosing 3 starts at once.
        if (Spot is { clear_flag: not 0 } && !IsClosing && NextSpot is { } newer)
            DigestUnitSelDialogManager.Instance!.InCheckStartAct(
                Act.EventInfo.eventId, Act.Digest.OutingInfo.spot_id, newer, m_branchVariable.AskToRetire, apiOuting);
        else
            apiOuting();
    }

    private void apiOuting()
    {
        // wasCleared is taken now because PlayOuting reads Spot after the reply, when a first
        // clear may already show.
        var (act, choice, wasCleared) = (Act.BasicInfo, Act.PlayInfo, Spot is { clear_flag: not 0 });
        SysRequestOuting.Start(
            act.programId, act.id, Act.Digest.OutingInfo.spot_id, Boost, Points, choice.SelectedDeckNo, EditedDecks,
            choice.GuestPlayerId, Guest!.cardId, null,
            WhenTaken(() => OutingStart?.body?.injustice_flag, () => PlayOuting(wasCleared)));
    }

    private static void PlayOuting(bool wasCleared)
    {
        var (reply, outing) = (OutingStart!.body!, Act.Digest.OutingInfo);
        Act.EventInfo.eventPointAfter = Spot?.event_point ?? 0;
        // True only for a first clear that leaves another spot open; clearing the last one gives
        // false, as NextSpot is then null.
        outing.isNewOutingSpot = !wasCleared && Spot is { clear_flag: 1 } && NextSpot is not null;
        outing.outing_id = Act.BasicInfo.id;
        NoteGains(
            reply.event_point_achievement, reply.boost_event_point, reply.boost_set_event_point, reply.link_special_event_point);
        if (reply is { outing_flag: 1, outing_event_info: { } next })
        {
            var surprise = outing.outingInfoDigest;
            (surprise.emergencyOpenFlag, surprise.emergencyProgramId) = (true, next.program_id);
            (surprise.emergencyOutingId, surprise.emergencySpotId) = (next.outing_id, next.spot_id);
        }
        DigestUnitSelDialogManager.NoteSpot(Act.EventInfo.eventId, outing.spot_id);
        AppSceneOutingMain.Next(Act, Guest!, reply.outing_clear, reply.outing_first_clear);
    }

    /// <summary>
    /// Nulls are stored too, so a reply without a bonus wipes the earlier value.
    /// </summary>
    private static void NoteGains(ItemEventInfoRootObject? rewards, int? forBoosts, int? forSet, int? forLinks)
    {
        var gains = Act.EventInfo;
        gains.eventReward = rewards;
        (gains.seasonCharBonus, gains.boostSetPoint, gains.eventLinkSkillPoint) = (forBoosts, forSet, forLinks);
    }

    /// <summary>What answers a start. However that goes, the visit is over, so there is no second one.</summary>
    private Action<enStatusCode> WhenTaken(Func<int?> injusticeFlag, Action play)
    {
        _isStarting = true;
        // injusticeFlag is a function so that the reply is read when the answer comes, not while
        // the request is being built. The status is looked at first, and play, which relies on a
        // reply body, comes last.
        return status =>
        {
            if (status == enStatusCode.TimeOver)
                DigestUnitSelDialogManager.InTimeOver(() => Scene.Leave(DigestUnitSelSceneManager.BackToProgram));
            else if (status == enStatusCode.NotEnoughItem)
                TellShort();
            else if (status != enStatusCode.OK)
                DialogNetworkError.OpenTop(status);
            else if (injusticeFlag() == 1 && IsEventOuting)
                DigestUnitSelDialogManager.Instance!.InError_OutingStart();
            else if (injusticeFlag() == 1)
                DigestUnitSelDialogManager.InRefused(() => AppSceneManager.Next(ScreenType.Title_Top));
            else
            {
                Scene.NoteSaved();
                play();
            }
        };
    }

    private static void TellShort()
    {
        AppUICollider.Off(Scene);
        Action next =
            IsEventOuting ? DigestUnitSelSceneManager.BackToProgram : () => AppSceneManager.Next(ScreenType.Acting_Main);
        var text = SysString.GetD_Error(FixedStringAppStringD_Error.ID.Error_021);
        UIDialogManager.CreateError(text, () => Scene.Leave(next), App.UI.Fore, AppSceneDigest.TagName).In();
    }
}
