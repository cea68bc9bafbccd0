/*
 * Takes the home screen from its first downloads to its release. onAwake adds the components,
 * DownloadResource requests the assets, Init loads the texts and creates the screen, and
 * UpdateStart starts it. This order matters, since Init uses the help manager chosen during the
 * download and UpdateStart needs the screen that Init made. The favourites are held as unit
 * numbers by slot and turned into cards and characters on demand, while the chosen slot is also
 * kept in AppGlobalManager. Assets are requested under one tag, by which UnloadResource releases
 * them.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>
/// The scene of the home screen. It fetches what a visit needs and keeps what the screen's parts share: the favourites, which
/// of them is shown, and the blog. <see cref="MypageMain"/> runs the screen.
/// </summary>
public sealed partial class AppSceneMypage : AppScene<AppSceneMypage>
{
    public const string TagName = "Mypage";
    /// <summary>
    /// Key under which AppGlobalManager keeps the shown slot; Select writes it and RestoreSelection
    /// reads it.
    /// </summary>
    public const string MypageMain_SelectCharaNumber = "MypageMain_SelectCharaNumber";
    public const string BANNER_DEFAULT_PATH = "Img/Banner01/Banner01_00_000.png";
    public const string BANNER_ITEM_PATH = "Prefab/UI/Mypage/Mypage_Banner_Item";
    public const string BANNER_ITEM2_PATH = "Prefab/UI/Mypage/Mypage_Banner_Item2";
    public const string SCOUTLETTER_PREFAB_PATH = "Prefab/UI/Mypage/DialogContM_ChangeLetter";
    /// <summary>
    /// The id is padded to three digits, so item 7 gives Item01_007.png.
    /// </summary>
    public const string SCOUTLETTER_ICON_PATH = "Img/Item01/Item01_{0:000}.png";
    public const string EVENT_REWARD_PREFAB_PATH = "Prefab/UI/Event/DialogContS_NextReward";
    public const string APPLOVIN_ITEME_PATH = "Img/Item01/Applovin_item.png";

    private const string PathMypage = "Prefab/UI/Mypage/Mypage";
    private const int LastRookieTask = 10;

    /// <summary>
    /// Shared by Init and UnloadResource, so that the categories loaded and unloaded stay the same.
    /// </summary>
    private static readonly Category[] Texts =
        [Category.Mypage, Category.TitleList, Category.D_Challenge, Category.D_Event, Category.Event];

    private MenuTitleAnnounceManager m_titleAnnounce = null!;
    private MypageVoiceManager m_voices = null!;
    private MypageMain m_mypageMain = null!;

    /// <summary>What the tag on the small banner says of its event.</summary>
    public enum PopType
    {
        None,
        Open,
        Close,
    }

    public enum EventChangeType
    {
        /// <summary>
        /// Compared as a number with change_type from the announcement, so the value must not be
        /// shifted.
        /// </summary>
        ScoutLetter = 1,
    }

    /// <summary>The screen's help, while it is due.</summary>
    public TutorialSubManager? subManager { get; private set; }

    /// <summary>The numbers of the favourite cards, by slot.</summary>
    public long?[] favoriteUnitArray { get; private set; } = [];

    /// <summary>The slot that is shown.</summary>
    public int selectCharaNumber { get; set; } = 1;

    /// <summary>The first letters that were exchanged for others, if any were.</summary>
    public static ChangeItemObject? ChangedLetter(UMypageAnnounceObject? announce) =>
        announce?.change_item?.FirstOrDefault(change => change.change_type == (int)EventChangeType.ScoutLetter);

    /// <summary>The card that the player trained in the latest event and may keep.</summary>
    public static int? TrainedCard() =>
        SysUser.Instance.u_event_training_card?.Where(card => card.get_flag == 1).MaxBy(card => card.event_id)?.card_id;

    /// <summary>
    /// False as well when the player has no such task.
    /// </summary>
    public static bool TaskRookieAllClear() => SysUser.GetTaskRookieObject(LastRookieTask) is { receipt_flag: 1 };

    /// <summary>
    /// Null when the shown slot is empty, see CharaIn.
    /// </summary>
    public MCharaObject? GetDeckFavoriteCharaObj() => CharaIn(selectCharaNumber);

    public int GetDeckFavoriteCardId() => CardIn(selectCharaNumber);

    /// <summary>0 for an empty slot.</summary>
    public int CardIn(int slot) =>
        favoriteUnitArray.ElementAtOrDefault(slot) is { } number ? SysUser.GetCardObject(number)?.card_id ?? 0 : 0;

    /// <summary>
    /// Goes from slot to card id, then through the master data to the character. An unfilled slot
    /// arrives as card 0, and a card missing from the master data gives null.
    /// </summary>
    public MCharaObject? CharaIn(int slot) =>
        SysMaster.GetCardObject(CardIn(slot)) is { } card ? SysMaster.GetCharaObject(card.chara_id) : null;

    /// <summary>Shows the slot that was shown last in this run, or the first filled one if that has been emptied since.</summary>
    public void RestoreSelection()
    {
        // Without a kept value this is slot 0. If slot 3 was kept but is now empty, and slots 0
        // and 1 hold nothing and a card, slot 1 is chosen. A kept slot beyond the array counts as
        // empty, and with no card at all the choice falls back to 0.
        var kept = AppGlobalManager.GetInt(MypageMain_SelectCharaNumber, 0);
        Select(CardIn(kept) != 0 ? kept : Enumerable.Range(0, favoriteUnitArray.Length).FirstOrDefault(at => CardIn(at) != 0));
    }

    /// <summary>
    /// Sets the property and the kept value together, so the two cannot drift apart; a plain write
    /// to selectCharaNumber would not be remembered.
    /// </summary>
    public void Select(int slot) => AppGlobalManager.SetInt(MypageMain_SelectCharaNumber, selectCharaNumber = slot);

    public override IEnumerator DownloadResource()
    {
        if (AppUser.IsReview)
            TutorialMainManager.DownloadResource();
        // Decides whether subManager exists, which Init checks later.
        DownloadHelp();
        // Fills favoriteUnitArray, on which CardIn and all lookups by slot depend.
        DownloadFavorites();
        m_voices.Initialize();
        m_titleAnnounce.Download(TagName);
        SysDownload.UserItems(TagName);
        SysDownload.CreateDialogResult_Petit(TagName);
        SysDownload.Download(
            [
                BANNER_ITEM_PATH, BANNER_ITEM2_PATH, PathMypage, "Prefab/3D/Mypage/Mypage_Bg", BANNER_DEFAULT_PATH,
                APPLOVIN_ITEME_PATH,
            ],
            TagName);
        // Players still in the tutorial get neither the items for sale nor the notices.
        if (SysUser.TutorialClear)
        {
            SysDownload.SetSellItems(TagName);
            DownloadNotices(SysUser.Instance.u_mypage_announce);
        }
        DownloadBlog();
        SysDownload.DialogLPSPEXP(TagName);
        SysDownload.CreateRankUp(TagName);
        ChallengeUtil.DownloadClearItem(TagName);
        // Comes after Initialize on the voices, whose dictionary is read here.
        foreach (var sheet in m_voices.charaCueSheetInfoDic.Values.SelectMany(sheets => sheets))
            SysDownload.Download(sheet, TagName);
        AppBgmManager.MusicDownload();
        yield return null;
    }

    public override IEnumerator Init()
    {
        if (AppUser.IsReview)
            TutorialMainManager.Init();
        // Present only if DownloadHelp found help to show; otherwise the tutorial texts are not
        // loaded.
        if (subManager is not null)
        {
            subManager.Init();
            yield return SysString.LoadCategory([Category.Tutorial]);
        }
        StaticMenu.Instance!.AddBack(0);
        yield return SysString.LoadCategory(Texts);
        yield return m_titleAnnounce.LoadString();
        // Asks once a frame and goes on when the blog reports that it is no longer loading, so the
        // screen is not created before that.
        while (mypageBlogAssetLoad())
            yield return null;
        m_mypageMain = AppUIManager.CreateInstance(PathMypage, App.UI.Main, TagName).GetComponent<MypageMain>()!;
        AppBgmManager.PlayStart(AppBgmManager.BgmType.Cue11);
        m_voices.AddCueSheet();
        yield return null;
    }

    /// <summary>
    /// Relies on Init having run to its end, as m_mypageMain is null until then.
    /// </summary>
    public override void UpdateStart() => m_mypageMain.Initialize();

    /// <summary>
    /// The counterpart of DownloadResource and Init: assets go by tag, texts by the list they were
    /// loaded with.
    /// </summary>
    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        m_titleAnnounce.UnLoadString();
        SysString.UnloadCategory(Texts);
        SysDownload.UnloadCreateRankUp();
    }

    protected override void onAwake()
    {
        m_titleAnnounce = Object.AddComponent<MenuTitleAnnounceManager>();
        Object.AddComponent<MypageDialogManager>();
        m_voices = Object.AddComponent<MypageVoiceManager>();
        // Only ever switches the review on. When the flag is not set, IsReview keeps the value it
        // had.
        if (SysUser.TutorialClear && SysUser.Instance.u_mypage_announce is { review_tutorial_flag: 1 })
            AppUser.IsReview = true;
    }

    /// <summary>
    /// An unfinished tutorial takes precedence and also needs the birthday dialog. Afterwards the
    /// screen's own help is made only if it is still due; otherwise no manager is created and
    /// nothing more is loaded.
    /// </summary>
    private void DownloadHelp()
    {
        if (!SysUser.TutorialClear)
        {
            SysDownload.CreateBirthDay(TagName);
            subManager = new TutorialSubManager(TutorialSubDef.ScreenType.Main_Tutorial_MyPage, TagName);
        }
        else if (SysRequestTutorial.IsSub(TutorialSubDef.ScreenType.MyPage))
        {
            subManager = new TutorialSubManager(TutorialSubDef.ScreenType.MyPage, TagName);
        }
        subManager?.DownloadResource();
    }

    private void DownloadFavorites()
    {
        // Uses the first favourite deck. Without one the array stays as it is, and a deck without
        // units gives an empty array instead of null.
        if (SysUser.Instance.u_deck_favorite is [var deck, ..])
            favoriteUnitArray = SysUser.GetUnitArray(Sys.UnitType.Favorite, deck.deck_no) ?? [];
        for (var slot = 0; slot < favoriteUnitArray.Length; slot++)
            if (CardIn(slot) is not 0 and var card)
                SysDownload.Download(SysPath.GetCard20(card), TagName);
    }

    /// <summary>
    /// Handles a null announcement too: no letter is found and the check for the reward returns.
    /// </summary>
    private static void DownloadNotices(UMypageAnnounceObject? announce)
    {
        // The exchange needs two icons, that of the item given up and that of the item received.
        if (ChangedLetter(announce) is { } letter)
            SysDownload.Download(
                [
                    SCOUTLETTER_PREFAB_PATH, SysString.Format(SCOUTLETTER_ICON_PATH, letter.item_id),
                    SysString.Format(SCOUTLETTER_ICON_PATH, letter.change_item_id),
                ],
                TagName);
        if (announce is not { event_reward_receipt_flag: 1 })
            return;
        // The card is optional, but the reward dialog is fetched either way once the flag is 1.
        if (TrainedCard() is { } card)
            SysDownload.Download(SysPath.GetIcon((int)Sys.ItemType.Card, card), TagName);
        SysDownload.Download(EVENT_REWARD_PREFAB_PATH, TagName);
    }
}
