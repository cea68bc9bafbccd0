/*
 * Loads, builds and releases the missions' screen, and is where its other parts ask for the
 * limited time's guest and end date. onAwake reads the guest from the master data, and
 * DownloadResource depends on that to fetch the picture and voice. Init then builds ChallengeMain,
 * which UpdateStart needs. The static Refresh and EndScreen let dialogs and requests reach the
 * screen without holding it.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The missions of the day, of the week, of a limited time and of videos. It always opens on those of the day.</summary>
public sealed class AppSceneChallenge : AppScene<AppSceneChallenge>
{
    /// <summary>
    /// Downloads, the panel and the dialogs are tagged with this, so that UnloadResource can
    /// release them in one call.
    /// </summary>
    public const string TagName = "Challenge";
    public const string PathZurod = Guide.PathNavigator;
    public const string PathMain = "Prefab/UI/Challenge/Challenge";
    public const string PathItem = "Prefab/UI/Challenge/Challenge_Item";
    public const string PathItemApplovin = "Prefab/UI/Challenge/Challenge_Item_Applovin";
    public const string PathInfo = "Prefab/UI/Challenge/DialogContM_ChallengeInfo";
    public const TutorialSubDef.ScreenType SubType = TutorialSubDef.ScreenType.Challenge;

    public static readonly Category[] CategoryAppSceneChallenge = [Category.Challenge, Category.Mypage, Category.D_Challenge];
    public static readonly string[] PrefabPaths = [PathMain, PathItem, PathItemApplovin, PathInfo, RewardReceipt.PathMany];

    /// <summary>
    /// Null until Init has built the panel; before that, Refresh and EndScreen do nothing and
    /// EndScreen's callback isn't run.
    /// </summary>
    private ChallengeMain? m_challengeMain;

    /// <summary>The tabs, in their order.</summary>
    public enum ChallengeType
    {
        None = -1,
        Daily,
        Weekly,
        Limited,
        /// <summary>
        /// Has to stay behind the tabs that have mission rows: DownloadResource runs from Daily up
        /// to, but not including, this one.
        /// </summary>
        Videos,
        Max,
    }

    public enum DailyType
    {
        Lesson = 1,
        Digest,
        Arbeit,
        Clear = 255,
    }

    /// <summary>
    /// A number means different tasks on different tabs: 1 is Login here but Lesson in DailyType.
    /// Compare a mission's Kind along with its TaskType.
    /// </summary>
    public enum WeeklyType
    {
        Login = 1,
        Lesson,
        Digest,
        Arbeit,
    }

    public enum LimitedType
    {
        Login = 1,
        Lesson,
        Digest,
        Arbeit,
        Flower,
        Clear = 255,
    }

    /// <summary>The help, while it is still to be shown.</summary>
    public TutorialSubManager? SubTutorial { get; private set; }

    // Who stands beside the limited missions, what they say, and until when, in the server's time.
    public int? CharaID { get; private set; }
    /// <summary>
    /// Set together with CharaID, so either both are there or neither is.
    /// </summary>
    public string? PathChara { get; private set; }
    public int? StringID { get; private set; }
    public DateTime EndDate { get; private set; }

    /// <summary>Draws the screen anew after a claim. What is left of the videos has to be asked for first.</summary>
    public static void Refresh(ChallengeType type)
    {
        if (Instance?.m_challengeMain is not { } main)
            return;
        if (type == ChallengeType.Videos)
            SysRequestOfferwall.getApplovinList(main.Refresh);
        else
            main.Refresh();
    }

    public static void EndScreen(Action? finishDel) => Instance?.m_challengeMain?.EndScreen(finishDel);

    public override IEnumerator DownloadResource()
    {
        if (SysRequestTutorial.IsSub(SubType))
        {
            SubTutorial = new TutorialSubManager(SubType, TagName);
            SubTutorial.DownloadResource();
        }
        SysDownload.Download(PrefabPaths, TagName);
        for (var type = ChallengeType.Daily; type < ChallengeType.Videos; type++)
            foreach (var mission in ChallengeMission.All(type))
                SysDownload.DownloadItemEventInfoArray(mission.Rewards, TagName);
        foreach (var reward in ChallengeUtil.Videos?.item_data ?? [])
            SysDownload.CreateReward(reward.type, reward.num, reward.option_id, TagName);
        Guide.Download(TagName);
        if (CharaID is { } chara)
        {
            SysDownload.Download(PathChara!, TagName);
            SysDownload.Download(SysSound.GetChallengeVoice(chara), TagName);
        }
        yield return null;
    }

    public override IEnumerator Init()
    {
        SubTutorial?.Init();
        // Waited for before the panel is built, since the texts on it come from these categories.
        yield return SysString.LoadCategory(CategoryAppSceneChallenge);
        m_challengeMain = AppUIManager.CreateInstancePanel(PathMain, TagName).GetComponent<ChallengeMain>()!;
        m_challengeMain.OnAwake(ChallengeType.Daily);
        // Sits on the panel's object; the dialogs' static methods look for this instance and
        // mostly do nothing without it.
        m_challengeMain.Object.AddComponent<ChallengeDialogManager>();
        yield return null;
    }

    public override void UpdateStart() => m_challengeMain!.OnStart();

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        m_challengeMain?.RemoveCueSheet();
        SysString.UnloadCategory(CategoryAppSceneChallenge);
    }

    protected override void onAwake()
    {
        // Without an end date nothing is set: CharaID stays null, so the navigator speaks on the
        // limited tab too, and EndDate keeps its default.
        if (SysMaster.Instance.m_task_limited_term is not { ed_date: not null } term)
            return;
        (StringID, EndDate) = (term.task_serif_id, SysRequest.StringToDate(term.ed_date));
        // Needs both halves of the file name. If one is missing there is no guest, though StringID
        // and EndDate are already set.
        if (term is { pre_filename: { } chara, post_filename: { } variation })
            (CharaID, PathChara) = (chara, SysPath.GetCard20(chara, variation));
    }
}
