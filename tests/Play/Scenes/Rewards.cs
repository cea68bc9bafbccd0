/*
 * Opens dialogs for rewards, new ranks and celebrations with invented contents, so that they can
 * be seen without earning anything. The methods create a dialog under the gallery's tag, fill it
 * where it needs more than its texts, and bring it in after that. The rank-up scenes share a
 * helper that waits for the sounds first. The Won scenes go through Celebrate, which attaches the
 * win before the dialog comes in.
 */
using K7.Api.Shared;
using K7.Game;
using Type = K7.Game.Sys.ItemType;

namespace K7.Play.Scenes;

/// <summary>Dialogs that hand something over, and the celebration of a rank.</summary>
public static class Rewards
{
    /// <summary>
    /// Coin stands here twice, with 100 and 50, so the dialogs that take this list meet one type in
    /// two entries.
    /// </summary>
    private static readonly ItemEventInfoObject[] Some =
    [
        new() { type = (int)Type.Coin, num = 100 }, new() { type = (int)Type.Coin, num = 50 },
        new() { type = (int)Type.ConsumeItem, num = 3, option_id = Sys.ItemID.Onigiri },
    ];

    public static void RewardOne() => UIDialogManager.CreateReward(
        "First-Time Reward", (int)Type.ConsumeItem, 3, Sys.ItemID.Onigiri, null, App.UI.Front, Gallery.Tag).In();

    public static void RewardPair()
    {
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Reward, "Well Done!", "Prefab/UI/Dialog/DialogContM_Reward_Msg",
            UIDialog.Button.S_Po, UIDialog.ButtonLabel.Ok, _ => { }, App.UI.Front, Gallery.Tag);
        // The contents are filled in while the dialog is still waiting for In, so it appears
        // complete.
        dialog.ui!.GetComponent<UIDialogRewardItem>()!.Init(
            new Sys.RewardItem((int)Type.FreeDiamond, 50, null), new Sys.RewardItem((int)Type.Coin, 2000, null),
            "A mission is done. You received:", Gallery.Tag);
        dialog.In();
    }

    public static void RewardList()
    {
        var dialog = UIDialogManager.CreateReceiveRewardScroll(
            AppSceneType.SceneType.None, "Well Done!", "You received:", null, App.UI.Front, Gallery.Tag);
        // Two entries join the three shared ones, which makes a list of five with music and a card
        // among them.
        dialog.In([.. Some, new() { type = (int)Type.Music, num = 1, option_id = 1 },
            new() { type = (int)Type.Card, num = 2, option_id = 1010 }]);
    }

    public static void RewardMany()
    {
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Reward, "Well Done!", "Prefab/UI/Challenge/DialogContM_ReceiveReward",
            UIDialog.Button.S_Po, UIDialog.ButtonLabel.Ok, _ => { }, App.UI.Front, Gallery.Tag);
        // The message is made from RewardItem copies of the list, while ShowGoods takes the list
        // itself, because the two calls want different types.
        dialog.ui!.GetComponent<UIDialogReceiveMany>()!.Setup(
            SysString.GetRewardMany(Array.ConvertAll(Some, item => new Sys.RewardItem(item.type, item.num, item.option_id))),
            true);
        dialog.ShowGoods(Some);
        dialog.In();
    }

    /// <summary>
    /// Rises from 9 to 11, two ranks at once, where the workshop scene rises by one.
    /// </summary>
    public static void RankUp(Driver driver) => RankUp(driver, 9, 11);

    /// <summary>The rank at which the workshops begin.</summary>
    public static void RankUpWorkshops(Driver driver) => RankUp(driver, 2, 3);

    private static void RankUp(Driver driver, int from, int to)
    {
        SysDownload.CreateRankUp(Gallery.Tag);
        // The dialog is created after the download has ended, so that its sounds are at hand when
        // it comes in.
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the sounds");
        UIDialogManager.CreateRankUp(Gallery.Tag).In(null, from, to, 0, 1, 1, 0, Some, null, 0, 0);
    }

    public static void RankLimit() => UIDialogManager.CreateRankUp(Gallery.Tag).InLimit(null, null, 0, 0);

    public static void WonStory() => Celebrate("The Story Goes On", "The curtain is up again!", Win.Story);

    public static void WonJob() => Celebrate("A New Job!", "Another place in town is looking for helping hands.", Win.Job);

    /// <summary>Juniper is glad of it, while she says something sad on the screen below.</summary>
    public static void WonInMidSentence()
    {
        WonJob();
        // Set after the dialog is in, so the sad feeling arrives while the celebration is already
        // up.
        GameRun.Current.Figures.Feel((int)Sys.CharaID.Juniper, "sad");
    }

    public static void WonFriends() => Celebrate("Room for More Friends!", "Your friend list has grown.", Win.Friends);

    public static void WonCloser() => Celebrate(
        "Closer Than Before!", "Learning together brings people together.", Win.Closer([1010, 2010]));

    private static void Celebrate(string title, string text, Win win)
    {
        var dialog = UIDialogManager.CreateSimple_Close(UIDialog.Icon.None, title, text, _ => { }, App.UI.Front, Gallery.Tag);
        dialog.Celebrate(win);
        dialog.In();
    }
}
