/*
 * Puts the home screen's dialogs, header and banners on show with sample data. The dialog scenes
 * go through Dialogs, which reuses the present MypageDialogManager or adds one to a new holder.
 * The header and banner scenes make a Holder themselves; its component releases the home scene's
 * tag when it is destroyed. SysMaster and SysUser are shared state: the header scene leaves its
 * status in place, while the banner scenes put back what they swapped.
 */
using K7.Api.Shared;
using K7.Api.User;
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>What belongs to the home screen, and what the local server gives no occasion for.</summary>
public static class Homes
{
    private static MypageDialogManager Dialogs =>
        MypageDialogManager.Instance ?? Holder().AddComponent<MypageDialogManager>();

    /// <summary>
    /// Takes the first card of the master data, so that data must be loaded and hold at least one
    /// card.
    /// </summary>
    private static int AnyCard => SysMaster.Instance.m_card![0].card_id;

    public static void HomeHeader()
    {
        SysUser.Instance.u_status = new UStatusObject
        {
            player_rank = 24,
            player_exp = SysMaster.GetPlayerRankObject(24)!.exp + 500,
            diamond_free = 1280,
            coin = 348200,
        };
        Gallery.ShowTitle(false);
        // The return value is not needed: the holder is made for its HomeTag, which releases the
        // scene's tag later.
        Holder();
        AppUIManager.CreateInstance("Prefab/Gallery/MypageHeader", App.UI.Footer, Gallery.Tag);
    }

    public static void HomeMissionButton() => Dialogs.CreateBtnMissionDialog(null, null);

    public static void HomeStoryOpened() => Dialogs.CreateStoryOpenDialog(null);

    public static void HomeEventEnded() => Dialogs.CreateEventFinishDialogToClose(null);

    public static void HomeEventEndedWithPrizes() => Dialogs.CreateEventFinishDialogToPresent(null, null);

    public static void HomeEventReward() => Dialogs.CreateGetRewardItemDialog(null, AnyCard);

    public static void HomeEventRewardWithPrizes() => Dialogs.CreateGetRewardItemDialogToPresent(null, null, AnyCard);

    public static void HomeLettersExchanged() => Dialogs.CreateChangeItemDialog(18, 41, 5, null, null);

    public static void HomeRanksOnly() => Dialogs.CreateRankReplaceDialog(null, 30, null);

    public static void HomeRanksWithGems() => ShowRanks(Sys.ItemType.FreeDiamond);

    public static void HomeRanksWithMedals() => ShowRanks(Sys.ItemType.OthersItem);

    public static void HomeRanksWithBoth() => ShowRanks(Sys.ItemType.FreeDiamond, Sys.ItemType.OthersItem);

    public static void HomeBannersForRookies(Driver driver) => ShowBannersWithoutEvents(driver, []);

    public static void HomeBannersForHelp(Driver driver) => ShowBannersWithoutEvents(driver,
    [
        new UTaskRookieObject
        {
            task_rookie_id = 10,
            receipt_flag = 1,
        },
    ]);

    /// <summary>
    /// Builds one entry of 25 pieces for each type passed, in the order of the arguments. Only
    /// OthersItem gets an option_id, the premium medal; FreeDiamond leaves it null.
    /// </summary>
    private static void ShowRanks(params Sys.ItemType[] types) => Dialogs.CreateRankReplaceDialog(
        new()
        {
            item_event_info = Array.ConvertAll(types, type => new ItemEventInfoObject
            {
                type = (int)type,
                option_id = type == Sys.ItemType.OthersItem ? Sys.ItemID.PremiumMedal : null,
                num = 25,
            }),
        },
        30, null);

    private static void ShowBannersWithoutEvents(Driver driver, UTaskRookieObject[] rookieTasks)
    {
        driver.Ask(SysRequestInfo.Basic);
        var (master, user) = (SysMaster.Instance, SysUser.Instance);
        // Saved after Ask and restored at the end, so the missing event and the given tasks hold
        // only while the home is built and its banner initialised.
        var before = (master.m_event, user.u_task_rookie);
        (master.m_event, user.u_task_rookie) = (null, rookieTasks);
        Gallery.ShowTitle(false);
        Holder();
        // Fetched and waited for before the home is made, so that the banner is at hand when
        // Initialize runs.
        SysDownload.Download(AppSceneMypage.BANNER_DEFAULT_PATH, Gallery.Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the blank banner");
        var home = AppUIManager.CreateInstance("Prefab/UI/Mypage/Mypage", App.UI.Front, Gallery.Tag);
        home.GetComponentInChildren<MypageSubBanner>()!.Initialize(null, null);
        AnimatorHelper.Get(home.Find("Ctrl_PartsL"))!.Play("In");
        (master.m_event, user.u_task_rookie) = before;
    }

    /// <summary>Stands in for the home scene: what is made under its tag goes when this does.</summary>
    private static SceneObject Holder()
    {
        var holder = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag);
        holder.AddComponent<HomeTag>();
        return holder;
    }

    private sealed class HomeTag : Component
    {
        protected override void Destroyed() => AppTagManager.ReleaseTags(AppSceneMypage.TagName);
    }
}
