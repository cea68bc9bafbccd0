/*
 * Shows the notices and questions of the story lists in dialogs that are kept and used again. The
 * static methods that need a dialog take it from Instance, and show nothing when there is none.
 * Reasons for a locked episode run through InNotOpen to InSimpleOk and share one dialog, while
 * questions end in Ask, which sets the right button and opens them. Since a kept dialog still has
 * what the last call gave it, each call must set whatever varies.
 */
using static K7.Game.StorySelectUtil;
using Button = K7.Game.UIDialog.Button;
using Icon = K7.Game.UIDialog.Icon;
using Position = K7.Game.CommonDialogButton.Position;
using Text = K7.Game.FixedStringAppStringStory.ID;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>
/// The notices and questions of the story lists. Each is made on first use, and told its words and actions at every call.
/// </summary>
public sealed class StorySelectDialogManager : MonoSingleton<StorySelectDialogManager>
{
    private const string Tag = AppSceneStory.TagName;
    private const App.UI Front = App.UI.Front;

    private readonly KeptDialog<UIDialogSimple> m_dialogSimpleOk =
        new(() => UIDialogManager.CreateSimple_Ok(Icon.Caution, "", "", Close, Front, Tag));

    /// <summary>
    /// The titles are fixed when these are made; the price and the action for Yes come with each
    /// call.
    /// </summary>
    private readonly KeptDialog<UIDialogSimple> m_dialogConfilmUserItem = new(() => Question(Say(Text.St_Dialog_Title06)));
    private readonly KeptDialog<UIDialogSimple> m_dialogConfilmUserItemForMini = new(() => Question(Say(Text.St_Dialog_Title08)));
    private readonly KeptDialog<UIDialogSimple> m_dialogApplovin = new(() => Question(""));

    private readonly KeptDialog<UIDialogText2Block> m_dialogConfilmUserItemForMini2Block =
        new(() => UIDialogManager.CreateText2Block(
            Window.Middle, Icon.Caution, Say(Text.St_Dialog_Title08), "", Say(Text.St_Dialog_Text21), Button.S_Ne_Po,
            SysString.No, Close, null, null, SysString.Yes, Close, Front, Tag));

    /// <summary>
    /// Made without an action, as what follows the error depends on the caller; InErrorNoItem sets
    /// it.
    /// </summary>
    private readonly KeptDialog<UIDialogSimple> m_dialogErrorNoItem = new(() =>
        UIDialogManager.CreateError(SysString.GetD_Error(FixedStringAppStringD_Error.ID.Error_021), null, App.UI.Overlay, Tag));

    /// <summary>
    /// Close on the two voice buttons is only a start: InConfirmDownloadVoice gives the centre one
    /// the answer without voices and the right one the answer with them.
    /// </summary>
    private readonly KeptDialog<UIDialogSimple> m_dialogConfirmDownloadVoice = new(() => UIDialogManager.CreateSimple(
        Window.Small, Icon.Caution, Say(Text.St_Dialog_Title03), Say(Text.St_Dialog_Text02), Button.S_Mi_Mi_Po,
        SysString.Close, Close, Say(Text.Btn_VoiceOff), Close, Say(Text.Btn_VoiceOn), Close, Front, Tag));

    private readonly KeptDialog<UIDialog> m_dialogSummary = new(() => UIDialogManager.Create(
        Window.Large, Icon.Info, Say(Text.St_StorySummary), SysPath.Prefab.UI.Story.Path_DialogContL_StorySummary, Button.S_Po,
        SysString.OK, Close, Front, Tag));

    private readonly KeptDialog<UIDialogSimple> m_uiDialogConfirmGetGem = new(() => UIDialogManager.CreateSimple(
        Window.Small, Icon.Reward, "Watch Videos", "", Button.L_Po, null, null, SysString.Close, Close, null, null, App.UI.Fore,
        Tag));

    /// <summary>
    /// Not a KeptDialog, because rewards may be added to it while it lives. InRewardByFirstRead
    /// makes another once it is gone.
    /// </summary>
    private UIDialogReward? m_dialogFirstReward;

    /// <summary>For a button that only closes its dialog.</summary>
    public static void Close(SceneObject bar) => bar.GetComponentInSelfOrParent<UIDialog>()!.Out();

    // Why an episode is locked ---------------------------------------------------------------------------------------

    public static void InSimpleOk(string title, string message)
    {
        if (Instance?.m_dialogSimpleOk.Dialog is not { } dialog)
            return;
        dialog.SetTitleText(title);
        dialog.Text = message;
        dialog.In();
    }

    /// <summary>
    /// Gives the notice the title that the reasons below have in common.
    /// </summary>
    public static void InNotOpen(string why) => InSimpleOk(Say(Text.St_Dialog_Title02), why);

    public static void InEndEvent() => InNotOpen(Say(Text.St_Dialog_Text12));

    /// <summary>
    /// An event without a row leaves its name empty in the sentence, and the notice is shown all
    /// the same.
    /// </summary>
    public static void InCanOpenByEventPlay(int eventId) => InNotOpen(Say(Text.St_Dialog_Text11,
        SysMaster.GetEventObjectPassEventId(eventId) is { } row ? SysString.GetD_Event(row.event_name_id) : ""));

    public static void InNeedOpenLastEpisode() => InNotOpen(Say(Text.St_Dialog_Text18));

    public static void InEndEventLesson() => InNotOpen(Say(Text.St_Dialog_Text19));

    /// <param name="otherwise">The rank to name for an act that the table of ranks doesn't know.</param>
    public static void InNeedRank(int actId, long otherwise) => InNotOpen(Say(Text.St_Dialog_Text01,
        Array.Find(SysMaster.Instance.m_story_open ?? [], row => row.act_id == actId)?.story_open_rank ?? otherwise));

    // Opening it with bookmarks --------------------------------------------------------------------------------------

    public static void InConfirmUseItem(int useItemId, int bookmarkConsumeNum, Action? onPressYes)
    {
        if (Instance?.m_dialogConfilmUserItem.Dialog is not { } dialog)
            return;
        dialog.Text = Price(Text.St_Dialog_Text09, useItemId, bookmarkConsumeNum);
        // Yes can be pressed from the exact price upwards: at a price of 5, owning 5 enables it
        // and owning 4 doesn't.
        Ask(dialog, onPressYes, SysUser.GetItemNum(useItemId) >= bookmarkConsumeNum);
    }

    public static void OutConfirmUseItem(Action? onDialogOut)
    {
        // If the dialog isn't open, onDialogOut is dropped, not run, so a caller can't count on it
        // for work that must happen.
        if (Instance?.m_dialogConfilmUserItem is { IsOpen: true } dialog)
            dialog.Out(onDialogOut);
    }

    public static void OutConfirmUseItem() => OutConfirmUseItem(null);

    public static void InConfirmUseItemForMini(int useItemId, int bookmarkConsumeNum, Action? onPressYes)
    {
        // Without an item there is no price to ask for, so nothing opens and onPressYes isn't
        // used.
        if (useItemId == 0)
            return;
        // Two dialogs share the work. At a price of 2, a player with 1 sees the question whose Yes
        // is disabled, and onPressYes is left out; a player with 2 sees the one with two blocks,
        // which gets it.
        if (SysUser.GetItemNum(useItemId) < bookmarkConsumeNum)
            Instance?.inConfirmUseItemForMini(useItemId, bookmarkConsumeNum);
        else
            Instance?.inConfirmUseItemForMini2Block(useItemId, bookmarkConsumeNum, onPressYes);
    }

    public static void OutConfirmUseItemForMini2Block() => Instance?.m_dialogConfilmUserItemForMini2Block.Out();

    public static void InErrorNoItem(Action? onOutDialog)
    {
        if (Instance?.m_dialogErrorNoItem is not { } error)
            return;
        // Set anew before each showing, or the button would still run the last caller's action.
        // That action is handed to Out along with the closing, not called here.
        error.Dialog.button.SetDelegate(Position.Center, () => error.Out(onOutDialog));
        error.In();
    }

    // Opening it with a video ----------------------------------------------------------------------------------------

    /// <param name="storyId">The act and the episode, as in "2-1".</param>
    public static void ShowApplovinDialog(string title, string message, string storyId)
    {
        if (Instance?.m_dialogApplovin.Dialog is not { } dialog)
            return;
        dialog.SetTitleText(title);
        dialog.Text = message;
        // Yes takes down the question before the video starts. The inner block runs only when
        // StoryVideos calls back, and updates the list before the result is shown.
        Ask(dialog, () =>
        {
            dialog.Out();
            StoryVideos.Show(() =>
            {
                StoryVideos.NoteWatched(); // first, or the next episode would offer a video that isn't left
                onRequestOk();
                inResultApplovinStory();
            }, storyId);
        }, true);
    }

    /// <summary>
    /// Without a story scene there is no list to update, and nothing happens.
    /// </summary>
    public static void onRequestOk() => AppSceneStory.Instance?.StorySelectMain.UpdateListMain02();

    public static void inResultApplovinStory()
    {
        StoryVideos.NoteWatched();
        if (Instance?.m_uiDialogConfirmGetGem.Dialog is not { } dialog)
            return;
        // The times used are what is left taken from the day's limit: with a limit of 5 and 3
        // left, the text says 2.
        dialog.Text = "[323232FF]You have unlocked a chapter of the Main Story by watching a video\n"
            + $"(Completed {StoryVideos.PerDay - StoryVideos.Left} times, limited to {StoryVideos.PerDay} times per day)";
        dialog.In();
    }

    // Before and after reading ---------------------------------------------------------------------------------------

    /// <summary>Both answers change the screen, and the dialog goes with it.</summary>
    public static void InConfirmDownloadVoice(Action? onPressOnVoice, Action? onPressOffVoice)
    {
        // With the option at 0 the player isn't asked: the answer without voices is taken at once,
        // even when there is no Instance.
        if (SysOption.GetOptionVoiceDl() == 0)
            onPressOffVoice?.Invoke();
        else if (Instance?.m_dialogConfirmDownloadVoice.Dialog is { } dialog)
        {
            // Ask sets only the right button, so the centre one needs its action here, before the
            // dialog opens.
            dialog.button.SetDelegate(Position.Center, onPressOffVoice);
            Ask(dialog, onPressOnVoice, true);
        }
    }

    public static void InRewardByFirstRead(int itemType, int num, int? optionId)
    {
        if (Instance is not { } self)
            return;
        // A second reward joins the dialog that is still alive, so that the first isn't lost;
        // otherwise a new dialog starts with this one.
        if (Alive(self.m_dialogFirstReward))
            self.m_dialogFirstReward.Additional(itemType, num, optionId);
        else
            self.m_dialogFirstReward =
                UIDialogManager.CreateReward(Say(Text.St_Dialog_Title07), itemType, num, optionId, null, Front, Tag);
        // Set at each call, also when a reward was only added to a dialog that is already there.
        self.m_dialogFirstReward.EarnedBy = Celebrant.CardsOf(AppSceneStory.Instance?.WhoTold);
        self.m_dialogFirstReward.In();
    }

    public static void InSummary(int eventId)
    {
        if (Instance?.m_dialogSummary.Dialog is not { } dialog)
            return;
        var summary = dialog.ui!.GetComponent<DialogContL_StorySummary>()!;
        // Its list can be measured only once it is shown.
        dialog.In(null, _ =>
        {
            // The texts and faces go in first, so that Refresh works on this event's content and
            // not on the last one's.
            summary.Init(eventId);
            summary.Refresh();
        });
    }

    public void inConfirmUseItemForMini(int useItemId, int bookmarkConsumeNum)
    {
        m_dialogConfilmUserItemForMini.Dialog.Text = Price(Text.St_Dialog_Text22, useItemId, bookmarkConsumeNum);
        // Reached when the player owns too little, so there is no action to pass and Yes is
        // disabled.
        Ask(m_dialogConfilmUserItemForMini.Dialog, null, false);
    }

    public void inConfirmUseItemForMini2Block(int useItemId, int bookmarkConsumeNum, Action? onPressYes)
    {
        // Only the price changes from call to call; the title and the other text were given when
        // the dialog was made.
        m_dialogConfilmUserItemForMini2Block.Dialog.textMain = Price(Text.St_Dialog_Text20, useItemId, bookmarkConsumeNum);
        Ask(m_dialogConfilmUserItemForMini2Block.Dialog, onPressYes, true);
    }

    /// <summary>
    /// Yes begins as Close as well, until Ask puts the caller's action in its place.
    /// </summary>
    private static UIDialogSimple Question(string title) =>
        UIDialogManager.CreateSimple_NoYes(Icon.Caution, title, "", Close, Close, Front, Tag);

    /// <summary>
    /// Passes the item's name, the count and the unit in this order, so a sentence used here must
    /// have its places to match.
    /// </summary>
    private static string Price(Text sentence, int itemId, int count) =>
        Say(sentence, SysString.GetItemName(itemId), count, SysString.UnitSheet);

    /// <summary>
    /// Both the action and the enabled state are set each time. Otherwise a Yes disabled by a price
    /// too high would stay disabled for the next question that the player could afford.
    /// </summary>
    private static void Ask(UIDialog dialog, Action? yes, bool canSayYes)
    {
        dialog.button.SetDelegate(Position.Right, yes);
        dialog.button.EnableRight(canSayYes);
        dialog.In();
    }
}
