using System.Collections;
using K7.Engine.Input;
using static K7.Game.DigestUnitSelUtil;
using BranchVariable = K7.Game.DigestUnitSelCtrlBtnSet.BranchVariable;
using TextId = K7.Game.FixedStringAppStringDigestUnitSel.ID;

namespace K7.Game;

/// <summary>Runs the cast screen: first the list of guests, then the units. An event's act can be stopped from either.</summary>
public sealed class DigestUnitSelMain : MonoAutoHierarchy
{
    [Part] private DigestUnitSelCtrlGuestSelect m_ctrlGuestSelect = null!;
    [Part] private DigestUnitSelCtrlUpdateBtn m_ctrlBtnUpdate = null!;
    [Part] private DigestUnitSelCtrlStopBtn m_ctrlStopBtn = null!;
    [Part] private DigestUnitSelCtrlChr m_ctrlChr = null!;
    [Part] private DigestUnitSelCtrlInfo m_ctrlInfo = null!;
    [Part] private DigestUnitSelCtrlUnit m_ctrlUnit = null!;
    [Part] private DigestUnitSelCtrlBtnSet m_ctrlBtnSet = null!;
    private Action<Action?>? m_endScreen;

    public DigestUnitSelMain() => IsResting = true;

    public static bool isVisibleStopButton => IsEvent && !IsClosing;

    private static DigestUnitSelDialogManager Dialogs => DigestUnitSelDialogManager.Instance!;

    /// <summary>The parts of each phase. The last one tells when they have come or gone.</summary>
    private CommonAnimatorObject[] GuestParts =>
        isVisibleStopButton ? [m_ctrlBtnUpdate, m_ctrlStopBtn, m_ctrlGuestSelect] : [m_ctrlBtnUpdate, m_ctrlGuestSelect];

    private CommonAnimatorObject[] UnitParts => [m_ctrlUnit, m_ctrlInfo, m_ctrlChr, m_ctrlBtnSet];

    public void OnAwake()
    {
        foreach (var part in UnitParts)
            part.SetActive(false);
        m_ctrlGuestSelect.OnAwake(ChooseGuest, RefreshGuests);
        m_ctrlBtnUpdate.OnAwake(RefreshGuests);
        if (isVisibleStopButton)
            m_ctrlStopBtn.OnAwake(getBranchVariable());
        SetTitleBarText_Guest();
    }

    public void InGuestSelect(Action? finished) => BringIn(GuestParts, finished);

    /// <summary>Lets the phase that is shown go out.</summary>
    public void EndScreen(Action? finished) => m_endScreen?.Invoke(finished);

    public void SetPtLabelAdlib(int boost) => m_ctrlUnit.SetPtLabelAdlib(boost);

    public BranchVariable getBranchVariable()
    {
        var isFirstLevel = Act.BasicInfo.level == 1;
        var branch = new BranchVariable
        {
            m_apiRetire = Retire,
            m_needPoint = IsEventEtude ? Act.Etude.Point.need : Act.Digest.Point.need,
            m_gavePoint = IsEventEtude ? 0 : Act.Digest.Point.gave,
            m_maxPoint = IsEventEtude ? Act.Etude.Point.max : 0,
        };
        (branch.m_buttonStart, branch.m_buttonRetire, branch.m_dialogRetireTitle, branch.m_dialogRetire) =
            IsEventEtude ? (TextId.Dg_BattleStart, TextId.Dg_BattleRetire, TextId.Dg_Dialog_Title08,
                isFirstLevel ? TextId.Dg_Dialog_Text07 : TextId.Dg_Dialog_Text06)
            : IsEventOuting ? (TextId.Dg_ActStart, TextId.Dg_ActRetire, TextId.Dg_Dialog_Title09,
                isFirstLevel ? TextId.Dg_Dialog_Text09 : TextId.Dg_Dialog_Text08)
            : (TextId.Dg_DigestStart, TextId.Dg_DigestRetire, TextId.Dg_Dialog_Title06,
                isFirstLevel ? TextId.Dg_Dialog_Text05 : TextId.Dg_Dialog_Text04);
        return branch;
    }

    private void BringIn(CommonAnimatorObject[] parts, Action? finished)
    {
        foreach (var part in parts)
            part.In(part == parts[^1] ? finished : null);
        m_endScreen = gone =>
        {
            foreach (var part in parts)
                part.Out(part == parts[^1] ? gone : null);
        };
    }

    // The guest --------------------------------------------------------------------------------------------------------

    private void RefreshGuests() =>
        AppUICollider.While(Run(AppSceneDigest.Instance!.ReRequestSupport(m_ctrlGuestSelect.OnFilter)));

    private void ChooseGuest(uint playerId, Sys.DigestGuestType type) => EndScreen(() =>
    {
        foreach (var part in GuestParts)
            part.SetActive(false);
        TakeGuest(playerId, type);
        AppLoading.While(Run(BuildUnitPhase()));
    });

    private void ChangeGuest(uint playerId, Sys.DigestGuestType type) => Dialogs.OutAppDialogGuest(() =>
    {
        TakeGuest(playerId, type);
        EstimateAnew();
    });

    private static void TakeGuest(uint playerId, Sys.DigestGuestType type)
    {
        (Act.PlayInfo.GuestPlayerId, Act.PlayInfo.GuestType) = (playerId, type);
        DigestUnitSelDataManager.Instance!.SetcurrentGuestInfo = Guest;
    }

    // The units --------------------------------------------------------------------------------------------------------

    private IEnumerator BuildUnitPhase()
    {
        if (IsEventEtude)
            m_ctrlInfo.OnAwakeEtude();
        else if (IsEventOuting)
            m_ctrlInfo.OnAwakeOuting();
        else
            m_ctrlInfo.OnAwake();
        m_ctrlBtnSet.OnAwake(this, getBranchVariable());
        m_ctrlChr.SetTexture(FacePath);
        yield return m_ctrlUnit.OnAwake(m_ctrlBtnSet, ChangeGuest);

        // The chosen guest may come back from a fresh list with a card that has grown, and the server counts that one.
        Dialogs.GuestsRefreshed = () =>
        {
            TakeGuest(Act.PlayInfo.GuestPlayerId, Act.PlayInfo.GuestType);
            EstimateAnew();
        };
        m_ctrlBtnSet.MaybePtOut(ShowEstimate);
        SetTitleBarText();
        m_ctrlUnit.Refresh(Act.PlayInfo.SelectedDeckNo);
        // The start lies where guests were: a second click on one must not begin the act.
        InputRouter.CurrentOrNone?.TakeTimeToRead();
        BringIn(UnitParts, () =>
        {
            InputRouter.CurrentOrNone?.TakeTimeToRead();
            AppSceneDigest.InSubTutorial();
        });
        ShowEstimate();
    }

    private void EstimateAnew()
    {
        m_ctrlUnit.ChangeUnitInfo();
        m_ctrlBtnSet.MaybePtOut(ShowEstimate);
    }

    private void ShowEstimate() => m_ctrlBtnSet.ViewMaybePt(Act.PlayInfo.SelectedDeckNo);

    // Stopping ---------------------------------------------------------------------------------------------------------

    private static void Retire()
    {
        var act = Act.BasicInfo;
        if (IsEventEtude)
            SysRequestEtude.Retire(act.programId, act.id, Retired);
        else if (IsEventOuting)
            SysRequestOuting.Retire(act.programId, act.id, Act.Digest.OutingInfo.spot_id, Retired);
        else
            SysRequestPerformance.Retire(act.programId, act.id, Retired);
    }

    private static void Retired(enStatusCode status)
    {
        if (status == enStatusCode.TimeOver)
            DigestUnitSelDialogManager.InTimeOver(() => AppSceneDigest.Instance!.Leave(DigestUnitSelSceneManager.BackToProgram));
        else if (status == enStatusCode.OK)
            AppSceneDigest.Instance!.Leave(BackToLessonIfAny);
        else
            DialogNetworkError.OpenTop(status);
    }

    private static void BackToLessonIfAny()
    {
        var programId = Act.BasicInfo.programId;
        if (GetContinueObjectProgramId() == programId && GetContinueObject()!.lesson_id is { } lessonId)
            DigestUnitSelRequestManager.RequestLessonResume(programId, lessonId, DigestUnitSelSceneManager.NextLessonGame);
        else
            DigestUnitSelSceneManager.BackToProgram();
    }
}
