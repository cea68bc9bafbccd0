/*
 * Adds the state of a mission to what the base class shows: a stamp when done, a claim button when
 * unclaimed, otherwise the info button. Setup is called again to redraw a row and replaces the
 * buttons' actions, so they belong to the mission just set. Videos take their own path, where the
 * info button plays one and a dialog follows before the list is refreshed.
 */
using Pelora.Common;
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>A mission in a list, with a button that tells more, one that claims it, or a stamp.</summary>
public sealed class ChallengeItemMain : ChallengeItemInfoBase
{
    /// <summary>On a video's row it plays the video.</summary>
    [Authored] private CommonButton m_btnInfo = null!;
    [Authored] private CommonButton m_btnReceive = null!;
    [Authored] private SceneObject m_stamp = null!;

    private UIDialogSimple? m_uiDialogConfirmGetGem;

    public void Setup(ChallengeType type, int task_id)
    {
        setupBase(type, task_id);
        if (type == ChallengeType.Videos)
        {
            setupVideos(task_id);
            return;
        }
        var mission = ChallengeMission.Find(type, task_id)!;
        // Has to come first, because enableStamp also switches both buttons. For a mission still
        // under way it turns both on, and the next two calls leave only the info button.
        enableStamp(mission.IsDone);
        enableReceiveButton(mission.IsUnclaimed);
        enableInfoButton(!mission.IsDone && !mission.IsUnclaimed);
        m_btnInfo.SetDelegate(_ => ChallengeDialogManager.DialogInfoCreateIn(type, task_id, null));
        m_btnReceive.SetDelegate(_ => ChallengeUtil.RequestReceive(type, task_id));
    }

    public void enableInfoButton(bool enable) => m_btnInfo.SetActive(enable);

    public void enableReceiveButton(bool enable) => m_btnReceive.SetActive(enable);

    public void enableStamp(bool enable)
    {
        m_stamp.SetActive(enable);
        enableInfoButton(!enable);
        enableReceiveButton(!enable);
    }

    public void ShowDialogConfirmGetJewel(Action closeAction)
    {
        m_uiDialogConfirmGetGem ??= UIDialogManager.CreateSimple(
            UIDialog.Window.Small, UIDialog.Icon.Reward, ChallengeUtil.VideosTitle, "", UIDialog.Button.L_Po, null, null,
            SysString.Close, _ => m_uiDialogConfirmGetGem!.Out(_ => closeAction()), null, null, App.UI.Fore,
            AppSceneChallenge.TagName);
        m_uiDialogConfirmGetGem.Text = $"{SysString.LabelColor_Black}You received\nGems x 1";
        m_uiDialogConfirmGetGem.ShowGoods(new Sys.RewardItem((int)Sys.ItemType.FreeDiamond, 1, null));
        m_uiDialogConfirmGetGem.In();
    }

    protected override void setReward(Sys.RewardItem[] rewards, bool isLimit)
    {
        // A row uses the first set of places for one reward or two and hides the second place when
        // it isn't needed.
        m_rewardItemInfos[0].SetActive(rewards.Length == 2);
        for (var i = 0; i < rewards.Length; i++)
            m_rewardItemInfos[0].Setup(rewards[i], i, false, isLimit);
    }

    private void setupVideos(int task_id)
    {
        // The same comparison as the gauge in setupBase, so stamp and gauge agree. Without the
        // videos' data it is false and there is no stamp.
        enableStamp(ChallengeUtil.Videos?.leave < task_id);
        // Needed after enableStamp, which turns this button on when there is no stamp; a video is
        // not claimed by button.
        enableReceiveButton(false);
        // The refresh waits until the dialog has been closed, and itself asks first for what is
        // left of the videos.
        m_btnInfo.SetDelegate(_ => ApplovinShowController.ShowApplovin(
            () => ShowDialogConfirmGetJewel(() => AppSceneChallenge.Refresh(ChallengeType.Videos)),
            $"{MypageMain.MissionApplovinId}", ""));
    }
}
