/*
 * Runs the preparation of an act from its arguments to the way out. FromNext builds the record in
 * data, DownloadResource fetches guests and assets for it, and Init fills the lookup tables, takes
 * the units and only then creates the panel, so the steps need that order. Leave saves edited
 * units before it goes on, and UnloadResource puts back those that were not saved and releases the
 * assets.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using HelpType = K7.Game.TutorialSubDef.ScreenType;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// Where every act begins, be it a performance, an etude or an outing: the player invites a guest, chooses a unit and a boost,
/// and starts. The scene owns the act's record, and everything on the screen works on that.
/// </summary>
public sealed partial class AppSceneDigest : AppScene<AppSceneDigest>
{
    /// <summary>
    /// Everything the screen loads is requested under this tag, so that UnloadResource can release
    /// it in one call.
    /// </summary>
    public const string TagName = "Digest";
    public const string SkillStarAssetPath = "ScriptableObject/Skill/SkillStar.asset";
    public const string SkillLinkAssetPath = "ScriptableObject/Skill/SkillLink.asset";
    public const string SkillAdlibAssetPath = "ScriptableObject/Skill/SkillAdlib.asset";
    public const string SkillEventAssetPath = "ScriptableObject/Skill/SkillEvent.asset";
    public const string Key_program_id = "program_id", Key_performance_id = "performance_id", Key_etude_id = "etude_id";
    public const string Key_outing_id = "outing_id", Key_spot_id = "spot_id";

    private const string PathMain = "Prefab/UI/DigestUnitSel/DigestUnitSel.prefab";
    private const HelpType m_subTutorialSPDialogScreenType = HelpType.Digest_UnitSel02;

    private static readonly Category[] stringIdList =
        [Category.D_Performance, Category.DigestUnitSel, Category.Event, Category.D_EventPointName, Category.D_Rival];

    private readonly AppPreGBg m_appPreGBg = new();
    private DigestUnitSelMain? m_digestUnitSelMain;
    private HelpType m_tutorialSubDefScreenType;
    private TutorialSubManager? m_subTutorial;
    private TutorialSubManager? m_subTutorialSPDialog;
    /// <summary>
    /// True while the request for guests is open; FetchGuests waits for its answer to clear it.
    /// </summary>
    private bool m_isRequest;

    public DigestData.Info data { get; private set; } = new();

    /// <summary>A link names no act.</summary>
    public override ScreenType? Detour => data.BasicInfo.programId == 0 ? ScreenType.Acting_Main : null;

    private static Api.Performance.Support.Response.Root? m_performanceSupport => SysRequest.Store.PerformanceSupport;

    /// <summary>
    /// Counts on onAwake, which adds the manager if there is none.
    /// </summary>
    private static DigestUnitSelDataManager Tables => DigestUnitSelDataManager.Instance!;

    public static void Next(int program_id, int outing_id, int spot_id) => AppSceneManager.Next(
        ScreenType.Acting_Digest_Top, new(Key_program_id, program_id), new(Key_outing_id, outing_id), new(Key_spot_id, spot_id));

    public static void InSubTutorial() => Instance?.m_subTutorial?.In(null);

    public static void InSubTutorialSPDialog()
    {
        // Asked anew at each call, because m_subTutorialSPDialog stays set for the whole visit
        // once the help was due.
        if (SysRequestTutorial.IsSub(m_subTutorialSPDialogScreenType))
            Instance?.m_subTutorialSPDialog?.In(null);
    }

    /// <summary>
    /// Without arguments the record is left as it is, and Detour decides by the programId already
    /// in it. An unknown program also leaves the old record, since data is replaced only after that
    /// check.
    /// </summary>
    public override void FromNext(ScreenType screen, Dictionary<string, object?>? args)
    {
        if (args is null or { Count: 0 })
            return;
        var programId = Number(Key_program_id);
        if (SysMaster.GetProgramObject(programId) is not { } program)
        {
            App.LogFatal($"{Sys.GetLastScene}[programId][{programId}]_programObject is null");
            return;
        }
        data = new DigestData.Info();
        data.ResultInfo.CurrentCoin = SysUser.Instance.u_status?.coin ?? 0;
        var act = data.BasicInfo;
        (act.programId, act.programType) = (programId, program.program_type);
        // EventOf gets act as its only argument, so the program's id and type are filled in first.
        // Without an event the type is 0.
        act.eventType = DigestUnitSelUtil.EventOf(act)?.event_type ?? 0;

        if (act.IsDigest())
            DigestUnitSelUtil.SetDigestData(data, programId, Number(Key_performance_id));
        else if (act.IsEventEtude())
            DigestUnitSelUtil.SetEtudeData(data, programId, Number(Key_etude_id));
        else if (act.IsEventOuting())
            DigestUnitSelUtil.SetOutingData(data, programId, Number(Key_outing_id), Number(Key_spot_id));
        else
            App.LogFatal($"[programId][{programId}][{program.program_type}]program_type Error ");

        // A missing key counts as 0, and so does a value that is not an int, such as a long or a
        // string.
        int Number(string key) => args.GetValueOrDefault(key) as int? ?? 0;
    }

    public override IEnumerator DownloadResource()
    {
        // The guests are worked out for the act's attribute and boosts, so this needs the record
        // that FromNext has built.
        yield return FetchGuests();
        m_tutorialSubDefScreenType = data.BasicInfo.IsEventEtude() ? HelpType.EventEtude_UnitSel : HelpType.Digest_UnitSel;
        m_subTutorial = HelpIfDue(m_tutorialSubDefScreenType);
        m_subTutorialSPDialog = HelpIfDue(m_subTutorialSPDialogScreenType);
        yield return m_appPreGBg.DownloadPreBg(data.BasicInfo.programId, TagName);
        m_appPreGBg.Want(AppPreGBg.BgType.Digest, data.BasicInfo.IsEventOuting() ? data.Digest.OutingInfo.spot_id : null);
        SysDownload.DialogMemberChange(TagName);
        SysDownload.DialogLPSPEXP(TagName);
        SysDownload.Download(
        [
            PathMain, DigestUnitSelCtrlUnit.PathPage, DigestUnitSelCtrlGuestSelect.Path_Item, DigestUnitSelUtil.FacePath,
            DigestUnitSelDialogManager.PathGuests, DigestUnitSelDialogManager.PathSupport,
            "Prefab/UI/Dialog/DialogContL_LinkSkill_Item.prefab",
            SkillStarAssetPath, SkillLinkAssetPath, SkillAdlibAssetPath, SkillEventAssetPath,
        ], TagName);
        AppBgmManager.MusicDownload();
        // The names of the sound files stand in the data set, so this waits until it has been
        // read; the files themselves are only requested.
        yield return data.BasicInfo.IsEventEtude() ? FindEtudeMusic() : FindDigestMusic();
        yield return null;
    }

    public override IEnumerator Init()
    {
        // The screen to return to is put on the way back before this one.
        var (act, spot) = (data.BasicInfo, data.Digest.OutingInfo.spot_id);
        if (act.IsEventOuting())
            AppSceneOutingMap.AddBackWithSpot(data.EventInfo.eventId, spot);
        else
            AppSceneActing.CommonAddBack(act.programId);
        StaticMenu.Instance?.AddBack(0, ScreenType.Acting_Digest_Top);
        if (act.IsEventOuting())
            m_appPreGBg.CreateInstanceOutingPrepBg(spot, TagName);
        else
            m_appPreGBg.CreateInstancePrepBg(AppPreGBg.BgType.Digest, TagName);
        StaticMenu.Instance?.BgOff();
        PlayMusic();
        // The panel's labels take their texts from these categories, so they are loaded before it
        // is created.
        yield return SysString.LoadCategory(stringIdList);

        Tables.SetSkillStarData(SkillStarAssetPath, TagName);
        Tables.SetSkillLinkData(SkillLinkAssetPath, TagName);
        Tables.SetSkillAdlibData(SkillAdlibAssetPath, TagName);
        Tables.SetSkillEventData(SkillEventAssetPath, TagName);
        // Notes the hash of each unit as it is on arrival. GetChangeUnit measures edits against
        // these, so this must come before the player can change a card.
        TakeDecks();
        m_subTutorial?.Init();
        m_subTutorialSPDialog?.Init();
        yield return null;

        m_digestUnitSelMain = AppUIManager.CreateInstancePanel(PathMain, TagName).GetComponent<DigestUnitSelMain>()!;
        m_digestUnitSelMain.OnAwake();
        yield return null;

        // Both ways out pass through Leave, so edited units are saved before the scene changes.
        StaticMenu.Instance?.SetBeginDelegate(() => Leave(() => StaticMenu.Instance?.Finish()));
        StaticMenu.Instance?.SetPageTop(() => Leave(() => AppSceneManager.Next(AppScreen.ScreenType.Acting_Main)));
        yield return null;
    }

    /// <summary>
    /// Needs the panel that Init creates.
    /// </summary>
    public override void UpdateStart() => AppUICollider.While(this, m_digestUnitSelMain!.InGuestSelect);

    public override void UnloadResource()
    {
        // After a successful Leave this finds nothing to do, because NoteSaved has already matched
        // the hashes. On another way out it restores the cards from the last saved hash.
        DropUnsavedEdits();
        AppBgmManager.PlayStop(data.BasicInfo.cueSheetName);
        SysString.UnloadCategory(stringIdList);
        AppTagManager.ReleaseTags(TagName);
        StaticMenu.Instance?.BgOn();
    }

    /// <summary>Asks for other guests, and goes on when their pictures are here.</summary>
    public IEnumerator ReRequestSupport(Action? afterDownload)
    {
        // FetchGuests waits for the list but only requests the pictures, so the downloads are
        // waited for here before afterDownload runs.
        yield return FetchGuests();
        yield return null;
        yield return Wait.Until(() => !AppResourceManager.IsDownload);
        afterDownload?.Invoke();
    }

    /// <summary>Saves the edited units, lets the screen go out, and goes on.</summary>
    public void Leave(Action next)
    {
        // With no edited unit the callback comes at once, otherwise after the server has accepted
        // the units. In both cases next is handed to EndScreen, not called here.
        AppUICollider.UntilNextScreen(this);
        RequestDeckPerformance(() => m_digestUnitSelMain!.EndScreen(next));
    }

    protected override void onAwake()
    {
        // Added only when there is no instance, so that the whole screen shares one guest list and
        // one set of kept dialogs.
        if (DigestUnitSelDialogManager.Instance is null)
            Object.AddComponent<DigestUnitSelDialogManager>();
        if (DigestUnitSelDataManager.Instance is null)
            Object.AddComponent<DigestUnitSelDataManager>();
    }

    private static AppResourceManager.Request? download(string path, Action<string>? finished = null) =>
        AppResourceManager.Download(path, TagName, finished);

    /// <summary>
    /// Gives null when the help is not due, which is why callers use it with a null check. Its
    /// download starts here, well before Init needs it.
    /// </summary>
    private static TutorialSubManager? HelpIfDue(HelpType type)
    {
        var help = SysRequestTutorial.IsSub(type) ? new TutorialSubManager(type, TagName) : null;
        help?.DownloadResource();
        return help;
    }

    /// <summary>After a refusal this never ends: the error's dialog leads to the title.</summary>
    private IEnumerator FetchGuests()
    {
        // Set before the request goes out: if the answer came within the call and the flag were
        // set afterwards, the wait below would never end.
        m_isRequest = true;
        SysRequestPerformance.Support(DialogNetworkError.OrTop(() =>
        {
            var offered = m_performanceSupport?.body;
            // Either list may be null here; SetGuestList reads that as no players.
            Tables.SetGuestList(offered?.friend_list, offered?.guest_list, DigestUnitSelUtil.IsEvent);
            m_isRequest = false;
        }));
        yield return Wait.Until(() => !m_isRequest);
        foreach (var guest in Tables.GuestInfoList)
        {
            SysDownload.DialogCardDetail(guest.cardId, TagName);
            // A titleId of 0 or less has no picture to fetch.
            if (guest.titleId > 0)
                download(SysPath.GetTitle(guest.titleId));
            if (guest.titleIdSub is { } second)
                download(SysPath.GetTitle(second));
        }
    }
}
