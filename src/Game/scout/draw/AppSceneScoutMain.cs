/*
 * Builds the screen on which drawn cards are revealed, and rebuilds it for further draws.
 * SceneNext picks the server's reply and passes it on as scene arguments, from which FromNext
 * fills resultCardInfoList; downloads, Init and CreateStageSets read that list, so it has to be
 * filled first. The first Init creates the house, which stays until UnloadResource, while cut-ins
 * and cloned sequences are made anew for each draw. ReAwake takes a further draw along the same
 * path behind a fade: cards, downloads, Init, then UpdateStart.
 */
using System.Collections;
using System.Globalization;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The scene that presents a draw. It builds the house for the cards that the server has drawn, again for each further draw,
/// and leaves the rest to <see cref="ScoutMainManager"/>.
/// </summary>
public sealed partial class AppSceneScoutMain : AppScene<AppSceneScoutMain>
{
    public const string TagName = "ScoutMain";
    /// <summary>
    /// Kept apart from TagName so that reInit can release the cut-ins of the last draw while the
    /// house, the panels and the sequence templates stay loaded.
    /// </summary>
    public const string TagNameCutin = "ScoutMainCutin";
    public const string m_kKeyScoutId = "scoutId";
    public const string m_kKeyScoutConsumeType = "scoutConsumeType";
    public const string m_kKeyItemEventInfo = "itemEventInfo";
    public const string m_assetScoutSoundPath = "ScriptableObject/Scout/ScoutSound.asset";
    public const string UiFolder = "Prefab/UI/ScoutMain/";
    public const AppBgmManager.BgmType Music = (AppBgmManager.BgmType)4;

    private const int m_kSingleScountCount = 1;

    private static readonly FixedStringAppCategory.ID[] stringIdList =
    [
        FixedStringAppCategory.ID.Scout, FixedStringAppCategory.ID.ScoutMain, FixedStringAppCategory.ID.D_CardName,
        FixedStringAppCategory.ID.D_ScmText,
    ];

    private ScoutMainManager m_scoutMainManager = null!;
    private ScoutAll? m_scoutAll;
    private UIDialogSimple? m_appDialogYellPoint;
    private bool m_isConsume;

    /// <summary>The reply that holds a draw.</summary>
    public enum kSceneNextType
    {
        ScoutPlay,
        ScoutChange,
    }

    public int ScoutId { get; private set; }

    public Consume ScoutConsumeType { get; set; }

    public Sys.ScoutType ScoutType { get; private set; }

    /// <summary>
    /// A further draw has to be put here before ReAwake is called, since setScoutInfo reads the
    /// cards from it once the fade is done.
    /// </summary>
    public ItemEventInfoRootObject? ItemEventInfo { get; set; }

    /// <summary>
    /// In the order of the reply, but shorter than it when an item's card or character isn't in the
    /// tables, as setScoutInfo drops those.
    /// </summary>
    public List<ScoutResultCardInfo> resultCardInfoList { get; private set; } = [];

    /// <summary>
    /// An empty draw counts as single, too: 0 or 1 cards give true, 2 or more false.
    /// </summary>
    public bool IsSingle => resultCardInfoList.Count <= m_kSingleScountCount;

    /// <summary>The card that the next round promises, if it does.</summary>
    public int? Disicion_card_id { get; private set; }

    public ScoutStage ScoutStage { get; private set; } = null!;

    /// <summary>From N to SSR.</summary>
    public ScoutCutIn[] CutIns { get; private set; } = [];

    /// <summary>
    /// The four shortcuts go by position in ScoutProps.Rarities, and throw while CutIns is empty:
    /// before the first Init, and from reInit's clearing until Init has refilled it.
    /// </summary>
    public ScoutCutIn ScoutCutinN => CutIns[0];

    public ScoutCutIn ScoutCutinR => CutIns[1];

    public ScoutCutIn ScoutCutinSR => CutIns[2];

    public ScoutCutIn ScoutCutinSSR => CutIns[3];

    public TouchScreen DialogTouchScreen { get; private set; } = null!;

    public ScoutMainUI ScoutMainUI { get; private set; } = null!;

    public ScoutMainTapArea ScoutMainTapArea { get; private set; } = null!;

    public static void SceneNext(int scoutId, Consume consumeType, kSceneNextType kSceneNextType)
    {
        // A number cast to the enum can lie outside it; without this check it would be taken for
        // ScoutChange below.
        if (!Enum.IsDefined(kSceneNextType))
        {
            App.AssertFatal("SceneNext ApiTypeが正しくありません");
            return;
        }
        // A missing reply leaves this null, and the scene then opens with no cards, because
        // setScoutInfo takes null for an empty list.
        var drawn = kSceneNextType == kSceneNextType.ScoutPlay
            ? SysRequest.Store.ScoutPlay?.body?.scout
            : SysRequest.Store.ScoutChange?.body?.scout;
        AppSceneManager.Next(Screen.Scout_Game,
            new(m_kKeyScoutId, scoutId), new(m_kKeyScoutConsumeType, consumeType), new(m_kKeyItemEventInfo, drawn));
    }

    /// <summary>
    /// Sys.Rarity.SSR gives Prefab/UI/ScoutMain/ScoutMain_DecisionBelt_SSR.prefab.
    /// </summary>
    public static string BeltPath(Sys.Rarity rarity) => $"{UiFolder}ScoutMain_DecisionBelt_{rarity}.prefab";

    public override void FromNext(Screen screen, Dictionary<string, object?>? args)
    {
        ScoutId = args?.GetValueOrDefault(m_kKeyScoutId) as int? ?? 0;
        // Convert accepts a boxed enum as well as a boxed number, and turns a missing argument
        // into 0.
        ScoutConsumeType =
            (Consume)Convert.ToInt32(args?.GetValueOrDefault(m_kKeyScoutConsumeType), CultureInfo.InvariantCulture);
        ItemEventInfo = args?.GetValueOrDefault(m_kKeyItemEventInfo) as ItemEventInfoRootObject;
        // Has to be known before setScoutInfo, which compares it with Friend; an id without a
        // table row gives type 0.
        ScoutType = (Sys.ScoutType)(SysMaster.GetScoutObject(ScoutId)?.scout_type ?? 0);
        setScoutInfo();
    }

    /// <summary>
    /// Finds the row whose decision_count equals the next round: with rows for 10 and 20 and a next
    /// round of 20, the second row's card is returned. No list or no such row gives null.
    /// </summary>
    public int? getDicisionCardId() =>
        SysMaster.GetScoutDecisionObjectList(ScoutId)
            ?.Find(row => row.decision_count == ScoutItemDecision.NextRound(ScoutId))?.card_id;

    /// <summary>
    /// The transfers are started by the Download helper, which nobody awaits, so a caller has to
    /// wait until AppResourceManager.IsDownload is false, as coReAwake does, before using the
    /// files.
    /// </summary>
    public override IEnumerator DownloadResource()
    {
        foreach (var card in resultCardInfoList)
        {
            Download(SysPath.GetSdChr(card.card_id), SysPath.GetCard20(card.card_id));
            if (card.rarity == (int)Sys.Rarity.SSR)
                Download(SysPath.GetCard06(card.card_id));
            SysDownload.DialogCardDetail([card.card_id], TagName);
            if (card.Voice is { } voice)
                Download(voice.cueSheetAcbDownloadPath, voice.cueSheetAwbDownloadPath);
        }
        Disicion_card_id = getDicisionCardId();
        if (Disicion_card_id is { } promised)
            Download(SysPath.GetCardIcon(promised));
        Download(SysPath.GetCardIcon(0), UiFolder + "DialogContW_ScoutResult.prefab", UiFolder + "ScoutMain.prefab",
            UiFolder + "ScoutMain_TapArea.prefab", AppSceneScout.Folder + "DialogContM_ConfirmScout.prefab");
        Download([.. ScoutProps.Rarities[1..].Select(BeltPath)]);
        yield return DownloadHouse();
    }

    /// <summary>All that doesn't depend on the cards.</summary>
    public static IEnumerator DownloadHouse()
    {
        Download("Shader/Spritealphatransition.shader", ScoutStage.PathBlankBanner);
        Download([.. Enumerable.Range(0, 4).Select(livery => $"Img/SdChr/SdChr_Rireri_Rarity_{livery:00}.png")]);
        // The table of sounds tells which sheets are needed.
        yield return AppResourceManager.Download(m_assetScoutSoundPath, TagName);
        var music = SysSound.GetBasicBgm();
        Download(music.cueSheetAcbDownloadPath, music.cueSheetAwbDownloadPath);
        var sounds = AppResourceManager.Load<FluxSoundScriptableObject>(m_assetScoutSoundPath, TagName)?.Records ?? [];
        // A streamed sheet called Abc gives Sound/Abc.acb and Sound/Abc.awb, any other only the
        // .acb. Records that share a sheet repeat its paths, which Download reduces to one.
        Download([.. sounds.SelectMany(sound => (sound.streaming ? [".acb", ".awb"] : new[] { ".acb" })
            .Select(ending => $"Sound/{sound.cueSheet}{ending}"))]);
        Download([.. ScoutProps.Paths]);
    }

    public override IEnumerator Init()
    {
        // Init runs again from reInit for each further draw, so whatever may exist only once, the
        // house and the panels, is made behind this flag.
        var isFirst = m_scoutAll is null;
        if (isFirst)
            yield return CreateHouse();
        yield return ScoutStage.CreateSd(coCreateSdChr);
        CutIns = Array.ConvertAll(ScoutProps.Rarities, rarity => ScoutCutIn.Create(rarity, TagNameCutin));
        foreach (var (cutIn, rarity) in CutIns.Zip(ScoutProps.Rarities))
            yield return cutIn.OnAwake(coCreateSdChr, ScoutProps.Tornado(rarity));

        yield return SysString.LoadCategory(stringIdList);
        m_scoutMainManager.AddSoundData<FluxSoundScriptableObject>(m_assetScoutSoundPath, new ScoutCriSound(), TagName);
        AppBgmManager.PlayStart(Music, forceFlag_: true);
        AppCueSheetManager.getCueSheet(SysSound.GetBasicBgm().cueSheetName)?.setFadeOutTime(1);
        StaticMenu.Instance?.BgOff();
        if (isFirst)
        {
            DialogTouchScreen = CreatePanel<TouchScreen>("prefab/UI/Dialog/TouchScreen.prefab");
            ScoutMainUI = CreatePanel<ScoutMainUI>(UiFolder + "ScoutMain.prefab");
            ScoutMainTapArea = CreatePanel<ScoutMainTapArea>(UiFolder + "ScoutMain_TapArea.prefab");
        }
        // CreateHouse left the root inactive, so on the first draw the hall and stage appear only
        // now that figures, cut-ins and panels exist.
        m_scoutAll!.Object.SetActive(true);
        yield return Routine.EndOfFrame;

        yield return CreateStageSets();
        yield return m_scoutMainManager.ScoutStandby();
    }

    public override void UpdateStart() => Run(m_scoutMainManager.ScoutStart());

    /// <summary>Presents the draw that is now in <see cref="ItemEventInfo"/>, without leaving the screen.</summary>
    public void ReAwake()
    {
        var bonus = SysRequest.Store.ScoutPlay?.body?.bonus?.item_event_info ?? [];
        // Without points among the bonus items the next draw starts at once; with them it waits
        // until the player has closed the dialog.
        if (Array.Find(bonus, ScoutDialogManager.IsPoints) is not { } points)
        {
            Run(coFade());
            return;
        }
        var (title, name) = ScoutDialogManager.WordsFor(points);
        // The dialog is made once and gets new text each time. Its button handler reads the field
        // only when pressed, as the field isn't set yet while the dialog is being created; the
        // fade starts from the callback of Out.
        m_appDialogYellPoint ??= UIDialogManager.CreateSimple_Mi(UIDialog.Icon.Reward, title, "",
            SysString.Close, _ => m_appDialogYellPoint!.Out(_ => Run(coFade())), App.UI.Front, TagName);
        m_appDialogYellPoint.Object.Name = "DialogTrackPoint";
        m_appDialogYellPoint.Text = ScoutTexts.Points(name, points.num);
        m_appDialogYellPoint.In();
    }

    public override void UnloadResource()
    {
        StaticMenu.Instance?.BgOn();
        AppTagManager.ReleaseTags(TagName);
        AppTagManager.ReleaseTags(TagNameCutin);
        AppBgmManager.PlayStop();
        AppCueSheetManager.RemoveCueSheet(false);
        SysString.UnloadCategory(stringIdList);
    }

    /// <summary>
    /// Handed to the stage and the cut-ins as a callback for new figures; the yield after dressing
    /// spreads the work over several frames.
    /// </summary>
    public static IEnumerator coCreateSdChr(SceneObject sdObj)
    {
        ScoutProps.Dress(sdObj, TagName);
        yield return null;
    }

    protected override void onAwake()
    {
        m_scoutMainManager = Object.AddComponent<ScoutMainManager>();
        // The first Init already copies sequences into this object, and reInit, which otherwise
        // replaces it, runs only for further draws.
        makeScoutSequenceClone();
        ScoutSequence = new SceneObject("ScoutSequence", Object);
    }

    private static void Download(params string[] paths) => SysDownload.Download(paths.Distinct(), TagName);

    private static T CreatePanel<T>(string path) where T : class =>
        AppUIManager.CreateInstancePanel(path, TagName).GetComponent<T>()!;

    private void setScoutInfo()
    {
        m_isConsume = ScoutType != Sys.ScoutType.Friend;
        resultCardInfoList =
            [.. (ItemEventInfo?.item_event_info ?? []).Select(ScoutResultCardInfo.Of).OfType<ScoutResultCardInfo>()];
    }

    private IEnumerator CreateHouse()
    {
        m_scoutAll = AppUIManager.CreateInstance(ScoutProps.PathAll, App.UI.D3D, TagName).GetComponent<ScoutAll>()!;
        m_scoutAll.Object.SetActive(false);
        AppUIManager.CreateInstance(ScoutProps.PathHall, m_scoutAll.ctrlScale, TagName)
            .SetLayerChildren(AppUIManager.GetLayer(App.UI.Main), true);
        ScoutStage = AppUIManager.CreateInstance(ScoutProps.PathStage, m_scoutAll.ctrlScale, TagName).GetComponent<ScoutStage>()!;
        yield return ScoutStage.OnAwake();
        // Started without a yield, so Init doesn't wait for the monitor's picture.
        Run(ScoutStage.ImgMonitorDownload(ScoutId));
    }

    private IEnumerator coFade()
    {
        AppFade.FadeIn(null);
        while (!AppFade.IsDone)
            yield return null;
        yield return coReAwake();
    }

    private IEnumerator coReAwake()
    {
        AppLoading.On(this);
        setScoutInfo();
        yield return DownloadResource();
        while (AppResourceManager.IsDownload)
            yield return null;
        yield return reInit();
    }

    private IEnumerator reInit()
    {
        // The old clones and cut-ins go before Init makes their successors, and CutIns is emptied
        // before its tag is released, so that it holds no released objects. The templates under
        // ScoutSequence stay, as SequenceOf hands them out again.
        ScoutSequenceClone.Destroy();
        CutIns = [];
        AppTagManager.ReleaseTags(TagNameCutin);
        makeScoutSequenceClone();
        yield return Init();
        yield return null;
        AppLoading.Off(this);
        AppFade.FadeOut(null);
        UpdateStart();
    }

    /// <summary>One card of a draw.</summary>
    public sealed record ScoutResultCardInfo(
        int card_id, int chara_id, int attr_type, int rarity, int? scout_serif_id, int new_flag, int chara_type, int team_type,
            int bloom)
    {
        public bool TeachesSkills => chara_type == (int)Sys.CharaType.SkillOthers;

        /// <summary>The sheet with the line that is spoken at its reveal, if one is.</summary>
        public SysSound.CueSheetInfo? Voice =>
            rarity == (int)Sys.Rarity.SSR && !TeachesSkills ? SysSound.GetScoutVoice(chara_id) : null;

        /// <summary>Nothing for a card that the tables don't know.</summary>
        public static ScoutResultCardInfo? Of(ItemEventInfoObject item) =>
            SysMaster.GetCardObject(item.option_id ?? 0) is { } card && SysMaster.GetCharaObject(card.chara_id) is { } chara
                ? new(card.card_id, card.chara_id, card.attr_type, card.rarity, card.scout_serif_id, item.new_flag,
                    chara.chara_type, chara.team_type, card.bloom)
                : null;
    }
}
