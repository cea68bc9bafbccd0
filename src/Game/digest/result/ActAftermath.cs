using System.Globalization;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using ErrorId = K7.Game.FixedStringAppStringD_Error.ID;
using TextId = K7.Game.FixedStringAppStringDigestMain.ID;

namespace K7.Game;

/// <summary>
/// What may follow the result of any act, be it a digest, an etude or an outing. Each step is handed the way on, as those of a
/// <see cref="DialogChain"/> are; which of them are due, and in what order, is for the screen to say.
/// </summary>
/// <param name="tag">The screen's. It has the texts of DigestMain, D_Error and Friend loaded.</param>
public sealed class ActAftermath(string tag)
{
    private const string EmergencyCue = "se_Digest11";

    private UIDialogEventPtReward? m_eventRewardDialog;
    private int m_eventPtRewardIndex;
    private FriendDialogConfirm? m_dialogConfirm;

    /// <summary>The points at which a reward was reached, as its dialog writes them.</summary>
    public static string PointsOf(ItemEventInfoObject reward) =>
        string.Create(CultureInfo.InvariantCulture, $"{reward.min_event_point:#,0}");

    /// <summary>Back into the lesson in which the act turned up, if that still runs.</summary>
    /// <returns>Whether it does; else the screen has to find another way.</returns>
    public static bool ReturnToLesson(int programId)
    {
        if (!IsLessonWaiting(programId))
            return false;
        ActingUtil.RequestResume(ActingUtil.Next_Acting_Lesson_Game);
        return true;
    }

    public static bool IsLessonWaiting(int programId) =>
        ActingUtil.ContinueObject is { program_id: { } program, lesson_id: not null } && program == programId;

    /// <summary>Names all that the dialogs show, but for the pictures of drops and of a first clear.</summary>
    public void Download(DigestData.GuestInfo guest, ItemEventInfoRootObject? eventReward)
    {
        SysDownload.DialogCardDetail([guest.cardId], tag);
        SysDownload.Download(
        [
            "Prefab/UI/Dialog/DialogBase_M.prefab", AppSceneFriend.DialogConfirmPath + ".prefab",
            "Prefab/UI/Dialog/DialogBtnS_Ne_Po.prefab", "Prefab/UI/Dialog/DialogContS_Reward.prefab",
            "Prefab/UI/Dialog/DialogContM_Reward_Msg.prefab",
        ], tag);
        if (eventReward?.item_event_info is { } rewards)
            SysDownload.CreateGetRewardEventPt(rewards, tag);
    }

    /// <summary>Some of the drops went to the present box.</summary>
    public void TellOverflow(Action next) =>
        UIDialogManager.CreateBelt(App.UI.Front, tag).In(SysString.GetDialog(DialogId.Di_Belt_Reword_Text001), _ => next());

    /// <summary>One dialog opens again and again, for each reward that the event's points have reached.</summary>
    /// <param name="open">Opens it on a reward, with the screen's own words and layout.</param>
    public void GiveEventRewards(
        string title, ItemEventInfoObject[] rewards, Action<UIDialogEventPtReward, ItemEventInfoObject> open, Action next)
    {
        if (m_eventPtRewardIndex >= rewards.Length)
        {
            next();
            return;
        }
        m_eventRewardDialog ??= UIDialogManagerEvent.CreateGetRewardEventPt(title, () =>
        {
            m_eventPtRewardIndex++;
            GiveEventRewards(title, rewards, open, next);
        }, App.UI.Front, tag);
        open(m_eventRewardDialog, rewards[m_eventPtRewardIndex]);
    }

    /// <param name="lead">The card that led the cast. It is glad of the reward.</param>
    public void GiveFirstClear(AppSceneDigestMain.ItemInfo reward, int lead, Action next)
    {
        var dialog = UIDialogManager.CreateReward(
            SysString.GetDialog(DialogId.Di_Dialog_Reward_Title01), (int)reward.itemType, reward.num, reward.id, next,
            App.UI.Front, tag);
        dialog.EarnedBy = [lead];
        dialog.In();
    }

    /// <summary>A notice with an OK, such as that higher levels have opened.</summary>
    public void Tell(string title, string text, Win win, Action next)
    {
        UIDialogSimple dialog = null!;
        dialog = UIDialogManager.CreateSimple_Ok(
            UIDialog.Icon.Info, title, text, _ => dialog.Out(_ => next()), App.UI.Front, tag);
        dialog.Celebrate(win);
        dialog.In();
    }

    /// <summary>The band that calls to a surprise act. It passes, so that one can read what this one has brought.</summary>
    public void AnnounceEmergency(Action next)
    {
        var cutIn = AppUIManager.CreateInstancePanel(AppSceneDigestMain.digestMainEvCutinPath, tag);
        AppCueSheetManager.addCueSheetList(SysSound.GetDigestSe())?.playSe(EmergencyCue);
        cutIn.GetComponent<DigestMainEvCutin>()!.ctrlCutin.Move("Cutin_In", next);
    }

    /// <summary>Offers to ask the guest for their friendship. Whatever comes of it, it goes on.</summary>
    public void friendRequest(DigestData.GuestInfo guest, Action finishDel) => FriendDialogConfirm.CreateIn(
        SysString.GetDigestMain(TextId.Dgm_Dialog_Title01), SysString.GetDigestMain(TextId.Dgm_Dialog_Text01), tag, () =>
        {
            if (m_dialogConfirm!.IsOk)
                SysRequestFriend.Request(
                    guest.playerId, () => friendRequestEnd(finishDel), () => onFullMyFriendList(finishDel),
                    () => onFullTargetFriendList(finishDel), () => onPlayerNotFound(finishDel), () => onAlreadyFriend(finishDel),
                    () => onAlreadyFriendRequest(finishDel));
            else
                finishDel();
        }, dialog =>
        {
            m_dialogConfirm = dialog;
            dialog.Init(tag, card => StaticDialog.CardDetail_InOtherCard(
                card.id, card.lv, card.intimacy, card.ultimate, card.training, card.skillLvStar, card.skillLvAdlib));
            dialog.Setup(AsFriend(guest));
        });

    private static FriendData AsFriend(DigestData.GuestInfo guest)
    {
        var friend = new FriendData
        {
            playerId = guest.playerId,
            name = guest.playerName,
            rank = guest.playerRank,
            dateLogin = guest.lastLogin,
        };
        friend.favorite.cards.Add(new()
        {
            id = guest.cardId,
            lv = guest.cardLevel,
            intimacy = guest.intimacy,
            ultimate = guest.ultimate,
            training = guest.specialtraining,
            skillLvStar = guest.starSkillLevel,
            skillLvAdlib = guest.adlibSkillLevel,
            team = guest.team,
            attr = guest.attr,
        });
        return friend;
    }

    private void friendRequestEnd(Action finishDel)
    {
        UIDialogSimple dialog = null!;
        dialog = UIDialogManager.CreateSimple_Mi(
            UIDialog.Icon.None, SysString.GetDigestMain(TextId.Dgm_Dialog_Title02),
            SysString.GetDigestMain(TextId.Dgm_Dialog_Text02), SysString.Close,
            _ => dialog.Out(_ => finishDel()), App.UI.Front, tag);
        dialog.In();
    }

    private void onFullMyFriendList(Action finishDel) => Refused(ErrorId.Error_014, finishDel);

    private void onFullTargetFriendList(Action finishDel) => Refused(ErrorId.Error_015, finishDel);

    private void onPlayerNotFound(Action finishDel) => Refused(ErrorId.Error_016, finishDel);

    private void onAlreadyFriend(Action finishDel) => Refused(ErrorId.Error_017, finishDel);

    private void onAlreadyFriendRequest(Action finishDel) => Refused(ErrorId.Error_018, finishDel);

    private void Refused(ErrorId why, Action finishDel) =>
        UIDialogManager.CreateError(SysString.GetD_Error(why), finishDel, App.UI.Fore, tag).In();
}
