/*
 * Runs the member list of one anniversary event and is the hub that its rows and dialogs work
 * through. SceneNext or a return brings the event id, DownloadResource fetches the prefabs, icons
 * and step table, and Init builds the screen from them. UpdateStart then asks the server and fills
 * the list in the success callback, so these stages must run in that order. Rows read points
 * through PointsOf, set HasGiven after a gift, and leave for a member's room through
 * SceneNextToAnnivStageMain.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The members of the anniversary, whom the player gives points for their stages and visits in their rooms.</summary>
public sealed class AppSceneEventAnnivUnitSel : MenuScene<AppSceneEventAnnivUnitSel>
{
    public const string kTagName = "EventAnnivUnitSel";
    public const string kEventAnnivUnitSel_Reverse = nameof(kEventAnnivUnitSel_Reverse);
    public const string kEventAnnivUnitSel_Consume = nameof(kEventAnnivUnitSel_Consume);
    public const string kEventAnnivUnitSel_Blank = nameof(kEventAnnivUnitSel_Blank);
    public const string kEventAnnivUnitSel_FilterList = nameof(kEventAnnivUnitSel_FilterList);
    public const string PathItem = "Prefab/UI/Event/Event_Anniv_ChrSelect_Item.prefab";
    public const string PathConfirm = "Prefab/UI/Event/DialogContM_ConfirmTrackPt.prefab";
    public const string PathResult = "Prefab/UI/Event/DialogContM_YellPtResult.prefab";

    private const string PathMain = "Prefab/UI/Event/Event_Anniv_ChrSelect.prefab";
    private const string m_kArgsKeyName01 = "eventId";

    private EventAnnivUnitSelMain m_eventAnnivUnitSelMain = null!;
    private Anniv2ndStepPtDataSet? m_anniv2ndStepPtData;

    public int eventId { get; private set; }

    /// <summary>Whether points were given on this visit, which makes that answer newer than the page's own.</summary>
    public bool HasGiven { get; set; }

    public List<MEventAnniv2ndStageObject> Stages => SysMaster.GetEventAnniv2ndStageObjectList(eventId);

    /// <summary>
    /// An event without stages would give an empty list, so the top page is named instead; null
    /// means no detour.
    /// </summary>
    public override AppScreen.ScreenType? Detour => Stages is [] ? AppScreen.ScreenType.Mypage_Top : null;

    protected override string Tag => kTagName;

    protected override FixedStringAppCategory.ID[] Texts { get; } = [FixedStringAppCategory.ID.Event];

    public static void SceneNext(int eventId) => AppSceneManager.Next(
        AppScreen.ScreenType.Mypage_EventAnnivUnitSel, new KeyValuePair<string, object?>(m_kArgsKeyName01, eventId));

    /// <summary>
    /// Team types 2 to 4 are cast by number; any other value, such as 1 or 5, becomes Spring, so
    /// the result can always be used in a sprite name.
    /// </summary>
    public static Sys.Filter.Class GetFilterClass(int teamType) =>
        teamType is >= 2 and <= 4 ? (Sys.Filter.Class)teamType : Sys.Filter.Class.Spring;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        eventId = EventScreen.Argument(args, m_kArgsKeyName01);

    /// <summary>
    /// Init hands AddBack the event id, and the number received on return is taken as that id.
    /// </summary>
    public override void FromBack(int enumId) => eventId = enumId;

    public override IEnumerator DownloadResource()
    {
        GetComponent<MenuTitleAnnounceManager>()!.Download(kTagName);
        SysDownload.Download(Stages.Select(stage => SysPath.GetVoteIcon(stage.chara_id)), kTagName);
        UIDialogInputPt.Download(kTagName);
        Anniv2ndStepPtDataSet.Download(kTagName);
        SysDownload.Download([PathMain, PathItem, PathConfirm, PathResult], kTagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(eventId);
        yield return LoadTexts();
        m_anniv2ndStepPtData = Anniv2ndStepPtDataSet.Load(kTagName);
        m_eventAnnivUnitSelMain = CreateScreen<EventAnnivUnitSelMain>(PathMain);
    }

    public override void UpdateStart() =>
        SysRequestAnniv2nd.Mypageanniv2nd(eventId, DialogNetworkError.OrTop(m_eventAnnivUnitSelMain.Initialize));

    public void Refresh() => m_eventAnnivUnitSelMain.Refresh();

    /// <summary>What the player has given a member in this event.</summary>
    public long PointsOf(int charaId) => SysUser.GetEventAnniv2ndStageObject(eventId, charaId)?.track_point ?? 0;

    /// <summary>
    /// Counts from the points the member holds now, so call it before the gift is booked. Without a
    /// loaded step table the count is 0, which also suppresses the notice of a changed stage.
    /// </summary>
    public int GetStageIllustChangedStepCount(int charaId, long amount) =>
        m_anniv2ndStepPtData is { } steps ? SysUser.GetStepUpCount(steps, PointsOf(charaId), amount) : 0;

    public void SceneNextToAnnivStageMain(int charaId)
    {
        // The filter and order are stored before leaving, because RestoreList reads them when the
        // list is built again.
        m_eventAnnivUnitSelMain.SetGlobalData();
        AppSceneEventAnnivMain.SceneNext(
            charaId, PointsOf(charaId), getCharaRanking(charaId),
            SysMaster.GetEventObjectPassEventId(eventId)?.event_ed_flag == 0);
    }

    protected override void onAwake()
    {
        Object.AddComponent<MenuTitleAnnounceManager>();
        Object.AddComponent<EventAnnivUnitSelDialogManager>();
    }

    /// <summary>
    /// After a gift the ranking in the gift's own answer comes first; if that has no row for the
    /// member, the page's answer is searched, and 0 stands for no ranking. Where a member has
    /// several rows, the last one counts.
    /// </summary>
    private uint getCharaRanking(int charaId) =>
        (HasGiven ? SysRequest.Store.Anniv2ndStage : null)?.body?.ranking_info
            ?.LastOrDefault(row => row.chara_id == charaId)?.ranking
        ?? SysRequest.Store.MypageEventanniv2nd?.body?.ranking_info?.LastOrDefault(row => row.chara_id == charaId)?.ranking ?? 0;
}
