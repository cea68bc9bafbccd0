namespace K7.Game;

/// <summary>How many episodes videos can open today.</summary>
public static class StoryVideos
{
    private const int Place = MypageMain.StoryApplovinId;

    /// <summary>After the first video the counter that came with its reward is the fresher one.</summary>
    public static int Left => (AppSaveDataManager.GetString(StoryMain02ItemMain.FIRSTFALGE, "0") == "1"
        ? SysRequestOfferwall.GetOfferwallCallBackListObject(Place)?.leave
        : SysRequestOfferwall.GetOfferwallListObject(Place)?.leave) ?? 0;

    public static int PerDay => SysRequestOfferwall.GetOfferwallListObject(Place)?.max_cnt
        ?? SysRequestOfferwall.GetOfferwallCallBackListObject(Place)?.max_cnt ?? 0;

    public static void Show(Action paid, string storyId) =>
        Pelora.Common.ApplovinShowController.ShowApplovin(paid, $"{Place}", storyId);

    public static void NoteWatched()
    {
        AppSaveDataManager.SetString(StoryMain02ItemMain.FIRSTFALGE, "1");
        AppSaveDataManager.Save();
    }
}
