/*
 * Opens the dialogs of the cast screen. The kept ones are created on first use and reopened with
 * In, so whatever is passed at creation stays as the first call gave it, and what must change is
 * handed over at each opening. The warnings go through Warn, which makes a new dialog each time.
 * NoteSpot and InCheckStartAct share a saved mark for each spot, which holds the run of the event
 * it was made in.
 */
using static K7.Game.DigestUnitSelUtil;
using Badges = System.Collections.Generic.List<K7.Game.UICardIcon.SeasonBadge>;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using Icon = K7.Game.UIDialog.Icon;
using TextId = K7.Game.FixedStringAppStringDigestUnitSel.ID;

namespace K7.Game;

/// <summary>The dialogs of the cast screen. Those that can come twice are made once and kept.</summary>
public sealed class DigestUnitSelDialogManager : MonoSingleton<DigestUnitSelDialogManager>
{
    public const string PathGuests = "Prefab/UI/DigestUnitSel/DialogContW_Scroll_GuestSel.prefab";
    public const string PathSupport = "Prefab/UI/DigestUnitSel/DialogContL_SupportMember.prefab";
    public const string Key_Deigest_CheckActStart = "Key_Deigest_CheckActStart_event{0}_spot{1}";

    private const string Tag = AppSceneDigest.TagName;

    private UIDialogLinkSkill? m_dialogLinkSkill;
    private UIDialog? m_dialogSupport;
    private DialogContLSupportMemberMain? m_dialogSupportMain;
    private UIDialogCompareActor? m_dialogMemberChange;
    /// <summary>
    /// The callback of the latest InCompareActor. The kept dialog calls through this field, so each
    /// opening can bring its own.
    /// </summary>
    private Action<long>? onSelect;
    private UIDialog? m_dialogGuestSelect;
    private DigestUnitSelCtrlGuestSelect? m_guestSelMain;
    private UIDialogRewardStatus? m_dialogRewardStatus;
    private UIDialog? m_appDialogEventRtire;
    private UIDialogRecoverSP? m_uiDialogSp;
    private UIDialogSimple? m_dialogStartAct;

    /// <summary>Runs when the guests' dialog has fetched a new list.</summary>
    public Action? GuestsRefreshed { get; set; }

    /// <summary>Keeps in mind that the player knows of an outing's spot, for this run of the event.</summary>
    public static void NoteSpot(int eventId, int spotId)
    {
        // The value is the run, not a plain yes, so a mark from an earlier run no longer matches.
        // If event 12 ends 20000 days after the Unix epoch, the mark for its spot 3 is 20000.
        AppSaveDataManager.SetInt(SpotKey(eventId, spotId), RunOf(eventId));
        AppSaveDataManager.Save();
    }

    public static void InTimeOver(Action closed)
    {
        // An act that is neither an etude nor an outing gets the first pair of texts.
        var (title, text) = IsEventEtude ? (DialogId.Di_Dialog_Digest_Title02, DialogId.Di_Dialog_Digest_Text02)
            : IsEventOuting ? (DialogId.Di_Dialog_Digest_Title03, DialogId.Di_Dialog_Digest_Text03)
            : (DialogId.Di_Dialog_Digest_Title01, DialogId.Di_Dialog_Digest_Text01);
        Warn(SysString.GetDialog(title), SysString.GetDialog(text), closed);
    }

    /// <summary>The server has reckoned other points than the game.</summary>
    public static void InRefused(Action closed) => Warn(Text(TextId.Dg_Dialog_Title05), Text(TextId.Dg_Dialog_Text03), closed);

    /// <summary>
    /// Closing the warning leads to the top, so there is no return to this screen from here.
    /// </summary>
    public void InError_OutingStart() => InRefused(AppSceneManager.JumpTop);

    public void InLinkSkill(int unitNo)
    {
        m_dialogLinkSkill ??= UIDialogManager.CreateLinkSkill(null, App.UI.Front, Tag);
        // For a unit number that DeckInfo lacks, the dialog is made but not opened.
        if (Act.DeckInfo.TryGetValue(unitNo, out var unit))
            m_dialogLinkSkill.In(unit.skillLinlList);
    }

    /// <summary>
    /// Needs a unitNo that is in DeckInfo; the indexer below throws for any other.
    /// </summary>
    public void InSupport(int unitNo)
    {
        if (m_dialogSupport is null)
        {
            // The button's callback reads the field when it is pressed. By then Create has
            // returned and the field is set, which is why the callback can refer to the dialog
            // being made.
            m_dialogSupport = UIDialogManager.Create(
                UIDialog.Window.Large, Icon.Info, Text(TextId.Dg_Dialog_Title02), PathSupport,
                UIDialog.Button.S_Mi, SysString.Close, _ => m_dialogSupport!.Out(), App.UI.Front, Tag);
            m_dialogSupportMain = m_dialogSupport.ui!.GetComponent<DialogContLSupportMemberMain>()!;
            m_dialogSupportMain.SetLabel(Text(TextId.Dg_Dialog_Text01));
        }
        // Handed over at each opening, because the dialog is kept and another unit may be asked
        // for.
        m_dialogSupportMain!.Init(Act.DeckInfo[unitNo].supporCardtList);
        m_dialogSupport.In();
    }

    public void InCompareActor(long cardNo, int unitNo, bool isLead, Action<long> selected)
    {
        // Set before the dialog opens, so a choice made in it reaches this caller and not the one
        // before.
        onSelect = selected;
        m_dialogMemberChange ??= UIDialogManager.CreateCompareActor(chosen => onSelect?.Invoke(chosen), null, App.UI.Front, Tag);
        m_dialogMemberChange.In(cardNo, Sys.UnitType.Performance, unitNo, null, null, isLead, Act.EventInfo.boostCardList, true);
    }

    public void InUserCard(long cardNo, GameObjectDelegate? onIn, Action? onOut, double? coefficient, Badges? badges) =>
        StaticDialog.CardDetail_InUserCard(cardNo, onIn, onOut, coefficient, badges);

    public void InOtherCard(
        int cardId, int level, int intimacy, int ultimate, int specialtraining, int starSkillLevel, int adlibSkillLevel,
        GameObjectDelegate? onIn, Action? onOut, double? coefficient, Badges? badges) =>
        StaticDialog.CardDetail_InOtherCard(
            cardId, level, intimacy, ultimate, specialtraining, starSkillLevel, adlibSkillLevel,
            onIn, onOut, coefficient, badges);

    /// <summary>What holding a guest's icon shows: the card, or how far the camp's partner has come.</summary>
    public void InGuestCard(DigestData.GuestInfo guest)
    {
        // The partner belongs to the camp and has no player's card to show, so the reward status
        // opens instead.
        if (guest.guestType == Sys.DigestGuestType.CampMember)
            InAppDialogRewardStatus();
        else
            InOtherCard(
                guest.cardId, guest.cardLevel, guest.intimacy, guest.ultimate, guest.specialtraining, guest.starSkillLevel,
                guest.adlibSkillLevel, null, null, guest.parameterCoefficient, [GetSeasonBadgeType(guest.cardId)]);
    }

    /// <summary>
    /// onClickItem is bound when the dialog is first made; later calls open the same dialog with
    /// the first callback.
    /// </summary>
    public void InAppDialogGuest(Action<uint, Sys.DigestGuestType> onClickItem)
    {
        if (m_dialogGuestSelect is null)
        {
            m_dialogGuestSelect = UIDialogManager.Create(
                UIDialog.Window.Wide, Icon.Edit, Text(TextId.Dg_Dialog_Title03), PathGuests,
                UIDialog.Button.S_Mi, SysString.Close, _ => m_dialogGuestSelect!.Out(), App.UI.Front, Tag);
            m_guestSelMain = m_dialogGuestSelect.ui!.GetComponent<DigestUnitSelCtrlGuestSelect>()!;
            // A refresh fetches the guests and waits for their pictures. Only then does the list
            // filter again and GuestsRefreshed tell the rest of the screen, so neither works on
            // the old list.
            m_guestSelMain.OnAwake(onClickItem, () => AppUICollider.While(Run(AppSceneDigest.Instance!.ReRequestSupport(() =>
            {
                m_guestSelMain.OnFilter();
                GuestsRefreshed?.Invoke();
            }))));
        }
        else
        {
            // The guests may have changed since the dialog was last open, so the filter runs over
            // them again.
            m_guestSelMain!.OnFilter();
        }
        m_dialogGuestSelect.In();
    }

    /// <summary>
    /// onOut runs once the dialog has gone out. If the dialog was never made, nothing happens and
    /// onOut is not called.
    /// </summary>
    public void OutAppDialogGuest(Action? onOut) => m_dialogGuestSelect?.Out(_ => onOut?.Invoke());

    public void InAppDialogRewardStatus()
    {
        m_dialogRewardStatus ??= UIDialogManagerEvent.CreateDialogRewardStatus(App.UI.Fore, Tag);
        m_dialogRewardStatus.In(Act.EventInfo.eventId, (Sys.AttrType)Act.BasicInfo.attrType, null);
    }

    /// <summary>
    /// The title, the text and onYes are those of the first call. Cancel only closes the dialog;
    /// Yes closes it first and then runs onYes.
    /// </summary>
    public void InEventStop(string title, string text, Action? onYes) =>
        (m_appDialogEventRtire ??= UIDialogManager.CreateSimple_Ne_Po(Icon.Caution, title, text,
            SysString.Cancel, _ => m_appDialogEventRtire!.Out(),
            SysString.Yes, _ => m_appDialogEventRtire!.Out(_ => onYes?.Invoke()), App.UI.Front, Tag)).In();

    public void InRecoverSP(int needSp, Action refilled)
    {
        // The action after a refill is bound at creation, while needSp is given anew at each
        // opening.
        m_uiDialogSp ??= UIDialogManager.CreateRecoverSP(UIDialogRecoverManager.AfterRefill(refilled), App.UI.Front, Tag);
        m_uiDialogSp.In(needSp, _ => AppSceneDigest.InSubTutorialSPDialog());
    }

    /// <summary>Says once, whatever the answer, that a newer spot of the outing is open.</summary>
    public void InCheckStartAct(int eventId, int spotId, int newerSpotId, Action onStop, Action onStart)
    {
        // A spot without a mark reads 0. RunOf gives the day number of the event's end, or 1 for
        // an unknown event, so a missing mark doesn't pass for the current run.
        if (AppSaveDataManager.GetInt(SpotKey(eventId, newerSpotId), 0) == RunOf(eventId))
        {
            onStart();
            return;
        }
        // Noted before the dialog opens, so the mark is there whichever button is pressed, and
        // even if the game is closed first.
        NoteSpot(eventId, newerSpotId);
        // Either answer waits until the dialog is out before it calls onStop or onStart. The texts
        // and both callbacks are fixed at creation.
        m_dialogStartAct ??= UIDialogManager.CreateSimple_Mi_Po(
            Icon.Caution, Text(TextId.Dg_Dialog_Title10), SysString.Format(Text(TextId.Dg_Dialog_Text10), spotId, newerSpotId),
            Text(TextId.Dg_ActRetire), _ => m_dialogStartAct!.Out(_ => onStop()),
            Text(TextId.Dg_ActStart), _ => m_dialogStartAct!.Out(_ => onStart()), App.UI.Front, Tag);
        m_dialogStartAct.In();
    }

    /// <summary>
    /// Event 12 and spot 3 give Key_Deigest_CheckActStart_event12_spot3. Saved marks are found by
    /// this text, so a change to the format would lose them.
    /// </summary>
    private static string SpotKey(int eventId, int spotId) => string.Format(null, Key_Deigest_CheckActStart, eventId, spotId);

    /// <summary>The event comes back, and its spots are closed again. The day on which it ends tells its runs apart.</summary>
    private static int RunOf(int eventId) => SysMaster.GetEventObjectPassEventId(eventId) is { } run
        ? (int)(SysRequest.StringToDate(run.event_ed_date) - DateTime.UnixEpoch).TotalDays
        : 1;

    private static void Warn(string title, string text, Action closed)
    {
        // Kept in a local, not a field, so each warning has its own text and its own closed. It is
        // declared first because the button's callback refers to it.
        UIDialog? dialog = null;
        AppUICollider.Off(AppSceneDigest.Instance!); // the player was leaving
        dialog = UIDialogManager.CreateSimple_Mi(
            Icon.Caution, title, text, SysString.Close, _ => dialog!.Out(_ => closed()), App.UI.Fore, Tag);
        dialog.In();
    }
}
