/*
 * Opens one member's room with the points, ranking and event state that SceneNext passes. FromNext
 * works out the present step and the one last shown, and the detour applies if no step is found.
 * DownloadResource then reads two tables that name further files and gathers their contents in
 * m_innerTimelineData, and Init builds the room's objects and hands them that data. UpdateStart
 * begins the show. The step last shown is kept in the save data for each member, so that a later
 * visit brings in just what is new.
 */
using System.Collections;
using System.Globalization;
using Kind = K7.Game.AnnivMainMasterDataSet.kAnnivMainMasterType;
using Paths3D = K7.Game.SysPath.Prefab._3D.AnnivMain;
using PathsUI = K7.Game.SysPath.Prefab.UI.AnnivMain;
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>
/// A member's room at the anniversary, which grows into a little theatre with the points that they are given. It asks the server
/// nothing: the list of members hands it all that it shows.
/// </summary>
public sealed class AppSceneEventAnnivMain : MenuScene<AppSceneEventAnnivMain>
{
    private const string m_kArgsCharaIdKey = "AnnivMain_CharaId";
    private const string m_kArgsCharaTrackPtKey = "AnnivMain_CharaTrackPoint";
    private const string m_kArgsCharaRankingKey = "AnnivMain_CharaRanking";
    private const string m_kArgsEventOpenKey = "AnnivMain_EventOpen";
    private const string m_kTagName = "EventAnnivMain";
    private const string m_kSaveDataCharaStep = "AnnivMain_Chara{0:000}_Step";
    private const string m_kAnnivMainSeHangerCueName = "se_sas31";

    /// <summary>
    /// Filled piece by piece during the download and passed to the room in Init, so a table that
    /// failed to arrive leaves its part unset.
    /// </summary>
    private readonly EventAnnivMainCharaMain.InnerTimelineData m_innerTimelineData = new();
    private AnnivMainEventData m_annivMainEventData;
    private StepData? m_stepData;
    private int m_charaId;
    private EventAnnivMain m_annivMain = null!;
    private AppCueSheet? m_annivMainSe;

    /// <summary>
    /// No step data means the points matched no step or the step table was not loaded; the later
    /// stages rely on it being there.
    /// </summary>
    public override AppScreen.ScreenType? Detour => m_stepData is null ? AppScreen.ScreenType.Mypage_Top : null;

    protected override string Tag => m_kTagName;

    protected override FixedStringAppCategory.ID[] Texts { get; } = [FixedStringAppCategory.ID.AnnivMain];

    public static void SceneNext(int charaId, long trackPt, uint rankingNum, bool isEvOpen) => AppSceneManager.Next(
        AppScreen.ScreenType.Mypage_EventAnnivMain, new(m_kArgsCharaIdKey, charaId), new(m_kArgsCharaTrackPtKey, trackPt),
        new(m_kArgsCharaRankingKey, rankingNum), new(m_kArgsEventOpenKey, isEvOpen));

    /// <summary>Forgets which steps were shown, so that every room is built up anew.</summary>
    public static void DeleteStepSaveData()
    {
        // Just main characters have their key deleted; without a character table nothing happens.
        foreach (var chara in SysRequest.Store.masterData.m_chara ?? [])
            if (chara.chara_type == (int)Sys.CharaType.Main)
                AppSaveDataManager.DeleteInt(SaveKeyOf(chara.chara_id));
    }

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // Without arguments the member, the event data and the steps stay as they were.
        if (args is null)
            return;
        m_charaId = args.GetValueOrDefault(m_kArgsCharaIdKey) as int? ?? 0;
        // The boxed values must have exactly the types that SceneNext sends: an int under the
        // points key would fail the cast to long and become 0. A missing open flag counts as
        // closed.
        m_annivMainEventData = new(
            args.GetValueOrDefault(m_kArgsEventOpenKey) is true,
            args.GetValueOrDefault(m_kArgsCharaTrackPtKey) as long? ?? 0,
            args.GetValueOrDefault(m_kArgsCharaRankingKey) as uint? ?? 0);
        // This also saves the present step as shown, so it should run once for each entry.
        m_stepData = getStepData(m_charaId, m_annivMainEventData.trackPt, m_kTagName);
    }

    public override IEnumerator DownloadResource()
    {
        Fetch(PathsUI.Paths);
        Fetch([.. Paths3D.AnnivAll.Paths, .. Paths3D.Room.Paths, .. Paths3D.Tool.Paths, .. Paths3D.Effect.Paths]);
        EventAnnivMainStepMain.Download(m_stepData!.currentStep, m_charaId, m_kTagName);
        EventAnnivMainCharaMain.Download(m_kTagName);

        var master = AppResourceManager.Download(AnnivMainMasterDataSet.kPathAsset, m_kTagName);
        // The wait is needed because the files to fetch next are named inside this table.
        yield return master;
        if (!master.IsError)
            masterAssetInternalDownload();

        var motions = AppResourceManager.Download(AnnivMainMotionDataSet.kPathAsset, m_kTagName);
        yield return motions;
        // Without a record for the member no motions are fetched, and motionCharaData keeps its
        // initial value.
        if (!motions.IsError
            && Load<AnnivMainMotionDataSet>(AnnivMainMotionDataSet.kPathAsset)?.SerchCharaData(m_charaId) is { } own)
        {
            m_innerTimelineData.motionCharaData = own;
            // Dresses may lack a path, and empty ones are left out before fetching.
            Fetch(own.motionDataList.SelectMany(dress => new[] { dress.doressPath, dress.motionPath }).Where(path => path != ""));
        }
        Anniv2ndStepPtDataSet.Download(m_kTagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(0);
        yield return LoadTexts();

        var root = AppUIManager.CreateInstance(App.UI.Main, m_kTagName);
        root.Name = m_kTagName;
        root.SetParent(Object);
        m_annivMain = root.AddComponent<EventAnnivMain>();
        var controls = CreateScreen<EventAnnivMainCtrlMain>(PathsUI.Path_AnnivMain);
        var frame = AppUIManager.CreateInstance(Paths3D.AnnivAll.Path_AnnivAll, App.UI.D3D, m_kTagName);
        var timelines = AppUIManager.CreateInstance(App.UI.D3D, m_kTagName);
        timelines.Name = "EventAnnivMainTimeline";
        timelines.SetParent(root);
        var tapArea = AppUIManager.CreateInstance(PathsUI.Path_AnnivMain_TapArea, App.UI.D3D, m_kTagName);
        // The room's root must know its controls, stage, timelines and tap area before OnInit
        // runs.
        m_annivMain.SetClassScript(controls, frame.GetComponent<EventAnnivMainAnnivAll>()!,
            timelines.AddComponent<EventAnnivMainCharaMain>(), tapArea.GetComponent<EventAnnivMainTapArea>()!);
        // Waits for the room to be set up; the sound sheet fetched below depends on it.
        yield return m_annivMain.OnInit(m_stepData!, m_innerTimelineData, m_annivMainEventData, m_kTagName);

        // The timelines' table of sounds has brought the sheet.
        m_annivMainSe = AppCueSheetManager.getCueSheet(SysSound.GetEvent2ndAnnivMainSe().cueSheetName);
    }

    public override void UpdateStart() => m_annivMain.OnStart(m_innerTimelineData.motionCharaData.charaId);

    /// <summary>
    /// Stays silent if the sheet was not found.
    /// </summary>
    public void PlaySEHangerRotation() => m_annivMainSe?.playSe(m_kAnnivMainSeHangerCueName);

    public void ResetNextEffectSeSeek() => m_annivMainSe?.resetSeek();

    /// <summary>
    /// The number is padded to three digits, so member 7 gets AnnivMain_Chara007_Step. Saving and
    /// deleting both go through here and so agree on the key.
    /// </summary>
    private static string SaveKeyOf(int charaId) => string.Format(CultureInfo.InvariantCulture, m_kSaveDataCharaStep, charaId);

    /// <summary>The list of members has fetched the steps. The first step needs no entrance: it stands there already.</summary>
    private static StepData? getStepData(int charaId, long trackPt, string tagName)
    {
        if (Anniv2ndStepPtDataSet.Load(tagName)?.SearchStep(trackPt)?.step is not { } current)
            return null;
        var previous = (Step)AppSaveDataManager.GetInt(SaveKeyOf(charaId));
        // If the saved step is higher than the points now allow, it no longer fits, and the room
        // is built up from Step0.
        if (previous > current)
            previous = Step.Step0;
        // Stored as soon as the previous value has been read, so the next visit starts from this
        // step.
        AppSaveDataManager.SetInt(SaveKeyOf(charaId), (int)current);
        AppSaveDataManager.Save();
        // A saved Step0 with a present Step1 gives Step1 for both, so nothing has to come in; with
        // a higher present step, the steps after Step1 do. If the present step is Step0, both are
        // Step0.
        return new(current, previous == Step.Step0 && current > Step.Step0 ? Step.Step1 : previous);
    }

    private static void Fetch(IEnumerable<string> paths) => SysDownload.Download(paths, m_kTagName);

    private static T? Load<T>(string path) where T : class => AppResourceManager.Load<T>(path, m_kTagName);

    private void masterAssetInternalDownload()
    {
        // An empty table replaces one that fails to load, so the loops simply find nothing.
        m_innerTimelineData.masterDataSet = Load<AnnivMainMasterDataSet>(AnnivMainMasterDataSet.kPathAsset) ?? new();
        // Each file is read in its own callback, because its contents can be loaded just after it
        // has arrived and may name more files.
        foreach (var entry in m_innerTimelineData.masterDataSet.typeDataList)
            foreach (var file in entry.scriptableDataList)
                AppResourceManager.Download(file.resourcePath, m_kTagName, _ => Arrived(entry.type, file.resourcePath));
    }

    /// <summary>A table names further files.</summary>
    private void Arrived(Kind kind, string path)
    {
        // Each kind of table is stored in its own field of the timeline data, and the files it
        // names are fetched at once. A kind not listed is downloaded but otherwise ignored.
        switch (kind)
        {
            case Kind.TimelineSoundFile:
                m_innerTimelineData.soundFile = Load<TimelineSoundScriptableObject>(path);
                Fetch(TimelineFiles.OfSounds(path, m_kTagName));
                break;
            case Kind.TimelineVoiceFile:
                m_innerTimelineData.voiceFile = Load<TimelineVoiceScriptableObject>(path);
                // Voices are looked up by slot, and this room has one member, so the same id fills
                // all the slots.
                Fetch(TimelineFiles.OfVoices(path, [.. Enumerable.Repeat(m_charaId, EventAnnivMainCharaMain.Slots)], m_kTagName));
                break;
            case Kind.TimelineMessageInfoFile:
                m_innerTimelineData.messageInfoFile = Load<TimelineMessageInfoScriptableObject>(path);
                Fetch(TimelineFiles.OfBalloons(path, m_kTagName));
                break;
            case Kind.TimelineEmoIconFile:
                m_innerTimelineData.emoIconFile = Load<TimelineEmoIconScriptableObject>(path);
                Fetch(TimelineFiles.OfIcons(path, m_kTagName));
                break;
            // This table is just stored; no further files are fetched for it.
            case Kind.TimelineMessageDataFile:
                m_innerTimelineData.messageDataFile = Load<TimelineMessageDataScriptableObject>(path);
                break;
        }
    }

    /// <param name="rankingNum">The player's place among the member's supporters; 0 for none.</param>
    public readonly record struct AnnivMainEventData(bool isEvOpen, long trackPt, uint rankingNum);

    /// <param name="priviousStep">What stands when the room is entered. The steps after it come in.</param>
    public sealed record StepData(Step currentStep, Step priviousStep);
}
