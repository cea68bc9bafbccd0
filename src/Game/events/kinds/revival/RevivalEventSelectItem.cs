/*
 * Shows one past event in the scroll list and leads the player from a tap to the event's top.
 * InsideCallBack binds the item to an event id, loads its rare cards and sets the taps. Choose
 * then chains the dialogs: the notice about other acts if needed, the cards of the first run if
 * the player joined it, and the final confirmation. Only that last OK sends the request.
 */
using K7.Engine.Graphics;
using TovarLib;
using static K7.Game.AppSceneRevivalEventSelect;
using static K7.Game.FixedStringAppStringRevivalEventSel.ID;

namespace K7.Game;

/// <summary>A past event in the list, and the questions that lead from a tap on it to its top.</summary>
public sealed class RevivalEventSelectItem : CommonCamScrollViewItem
{
    [Authored] private SceneObject m_item = null!;
    [Authored] private SceneObject m_disabled = null!;
    [Authored] private Picture m_imgBnr = null!;
    [Authored] private SceneObject m_btnReward = null!;
    [Authored] private Label m_labelGet = null!;
    [Authored] private WidgetColorContainer m_getBase = null!;

    /// <summary>It can't be chosen.</summary>
    private bool m_filterFlag;

    private List<RevivalEventSelectDialogManager.RewardClass> m_rewardClassList = [];

    private static AppSceneRevivalEventSelect Screen => AppSceneRevivalEventSelect.Instance!;

    private static RevivalEventSelectDialogManager Dialogs => RevivalEventSelectDialogManager.Instance!;

    public override void InsideCallBack(int eventId)
    {
        // The event the player came from is shown as disabled: its press sinks are off and neither
        // tap gets a handler. Each state is set both ways, so binding another id leaves nothing
        // behind.
        m_filterFlag = eventId == Screen.selectEventId;
        m_disabled.SetActive(m_filterFlag);
        foreach (var sink in Object.GetComponentsInChildren<PressSink>(includeInactive: true))
            sink.Enabled = !m_filterFlag;
        m_item.OnTap(m_filterFlag ? null : () => Choose(eventId));
        m_btnReward.OnTap(m_filterFlag ? null : () => Dialogs.RewardListDialog(eventId));
        // Must come before ssrCompleteCheck, which counts in the list that this fills.
        rewardSetting(eventId);
        ssrCompleteCheck();
        m_imgBnr.Texture = AppResourceManager.Load<Texture>(BannerOf(eventId), TagName);
    }

    public override void OutsideCallBack(int id)
    {
    }

    /// <summary>
    /// An id that isn't on offer gets an empty list, which then counts as 0 of 0.
    /// </summary>
    private void rewardSetting(int eventId) =>
        m_rewardClassList = RevivalOffer.Find(eventId) is { } revival ? RevivalOffer.Actors(revival) : [];

    private void ssrCompleteCheck()
    {
        var best = m_rewardClassList.FindAll(reward => reward.rarity == (int)Sys.Rarity.SSR);
        var won = best.Count(reward => reward.getFlag);
        m_labelGet.Text = SysString.Format(SysString.GetRevivalEventSel(Re_SSR_Get), won, best.Count);
        // With 2 of 2 won the index is 1, with 1 of 2 it is 0. The check for won > 0 keeps an
        // event without such cards, 0 of 0, from counting as complete.
        m_getBase.ApplyColorIndex = won > 0 && won == best.Count ? 1 : 0;
    }

    private void Choose(int eventId)
    {
        if (RevivalOffer.Find(eventId) is not { } revival)
            return;
        // Held in a local, so the dialogs keep the cards of the tapped event even if the item is
        // bound to another one meanwhile.
        var rewards = m_rewardClassList;
        if (EventLook.Of(SysMaster.GetEventObjectPassEventId(eventId)) is RevivalEvent { HasOtherActs: true })
            Dialogs.EtudeConfirmationDialog(eventId, RecallFirstRun);
        else
            RecallFirstRun();

        void RecallFirstRun()
        {
            // The cards are shown only to a player whose first run has join_flag 1; others go
            // straight to the confirmation.
            if (SysUser.GetOriginalEventObject(revival.original_event_id) is { join_flag: 1 })
                Dialogs.GetMemberDialog(eventId, rewards, Confirm);
            else
                Confirm();
        }

        void Confirm() => Dialogs.ConfirmationDialog(eventId, () => SysRequestRevival.Select(Screen.eventRevivalId, eventId,
            DialogNetworkError.OrTop(() => Screen.EndAnimation(() => AppSceneEventTop.SceneNext(eventId)))));
    }
}
