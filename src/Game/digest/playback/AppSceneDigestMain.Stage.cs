/*
 * Builds what an act is played with out of the files that DownloadResource fetched. Init collects
 * the record's texture paths, registers the sounds, then creates the main panel, the flyer, the
 * sequences, the touch screen and the stage. Last of all it hands figures, icons and panels to
 * DigestMainManager and calls InitStart. These are routines whose bare yields spread the work over
 * frames, so a step that uses an earlier result has to stay behind it.
 */
using System.Collections;

namespace K7.Game;

// Behind the loading picture: sounds, sequences and the stage are set up, a little in each frame.
public sealed partial class AppSceneDigestMain
{
    /// <summary>
    /// Turns needs an entry for each of these slots, and DownloadResource fetches as many figures.
    /// </summary>
    public const int UnitSize = 5;

    /// <summary>
    /// Stands for the names 00_01 to 06_01, which CreateSequences writes out one by one; the two
    /// have to agree, or a sequence is made that was never queued.
    /// </summary>
    private const int MainSequences = 7;

    /// <summary>Each member has a sequence for comedy, action and serious acting, to be played beside a main one.</summary>
    private static readonly string[] Turns = ["02_01_Sd01", "03_01_Sd02", "03_01_Sd03", "04_01_Sd04", "04_01_Sd05"];
    /// <summary>
    /// MannerOf picks from these by position, and the words are part of the file names.
    /// </summary>
    private static readonly string[] Manners = ["01Com", "02Act", "03Ser"];

    public readonly Dictionary<string, string> m_texturePathList = [];
    public readonly Dictionary<string, AppCueSheet> appCueSheetList = [];
    public TouchScreen dialogTouchScreen = null!;

    /// <summary>Nothing in the open air.</summary>
    public RenderSpotLightMain? renderSpotLightMain;

    /// <summary>
    /// Parent of the sequences, so it must be set before CreateSequences runs.
    /// </summary>
    public SceneObject m_digestMainFluxManager = null!;
    public SceneObject digestSequence_00_01 = null!, digestSequence_01_01 = null!, digestSequence_02_01 = null!;
    public SceneObject digestSequence_03_01 = null!, digestSequence_04_01 = null!, digestSequence_05_01 = null!;
    public SceneObject digestSequence_06_01 = null!;
    public SceneObject digestSequence_02_01_Sd01 = null!, digestSequence_03_01_Sd02 = null!, digestSequence_03_01_Sd03 = null!;
    public SceneObject digestSequence_04_01_Sd04 = null!, digestSequence_04_01_Sd05 = null!;

    /// <summary>
    /// Yields the 7 main names first, then each turn with each manner, such as 02_01_Sd01_01Com.
    /// </summary>
    private static IEnumerable<string> SequencePaths => Enumerable.Range(0, MainSequences).Select(step => $"{step:00}_01")
        .Concat(Turns.SelectMany(turn => Manners.Select(manner => $"{turn}_{manner}"))).Select(SequencePath);

    public static string SequencePath(string name) => $"{StageTemplates}Sequence/Digest_{name}.prefab";

    public override IEnumerator Init()
    {
        AppBgmManager.PlayStop();
        StaticMenu.Instance?.BgOff();
        yield return SysString.LoadCategory(stringIdList);
        StringData = new();
        // Only textures with a path are taken; PictureOf answers for the rest with an empty
        // string.
        foreach (var row in digestMaterialDataList.Values.Where(row => row is { mType: "Texture", mPath: not "" }))
            m_texturePathList[row.mColumn] = row.mPath;
        yield return null;
        yield return AddSounds();

        var main = Create<DigestMain>(Templates + "DigestMain");
        var flyer = Create<DigestFlyer>(StageTemplates + "3D_Digest_Flyer");
        flyer.OnAwake(PictureOf("flyerB"), PictureOf("flyerF"));
        yield return null;
        yield return CreateSequences();
        dialogTouchScreen = AppUIManager.CreateInstance(TouchScreenPath, App.UI.Fore, TagName).GetComponent<TouchScreen>()!;
        yield return null;
        yield return CreateStage();
        yield return main.OnInit();

        var manager = DigestMainManager.Instance!;
        // Figures is read only now, after OnInit has been waited for.
        manager.SetSdChrObject([.. main.Figures]);
        manager.AddEmoIconData<FluxEmoIconScriptableObject>(FeelingsPath, TagName);
        // Comes last, when sounds, sequences, stage and figures are in place.
        manager.InitStart(main, flyer);
    }

    /// <summary>
    /// The prefab must carry a T. The exclamation mark checks nothing, so without one the caller
    /// gets null and fails on first use.
    /// </summary>
    private static T Create<T>(string path) where T : class => AppUIManager.CreateInstancePanel(path, TagName).GetComponent<T>()!;

    public string PictureOf(string column) => m_texturePathList.GetValueOrDefault(column, "");

    /// <summary>
    /// One registration per frame, to keep each frame short.
    /// </summary>
    private IEnumerator AddSounds()
    {
        DigestSoundSchedule.Register(digestSoundDataList.Values, appCueSheetList);
        yield return null;
        AppCueSheetManager.addCueSheetList(SysSound.GetDigestSe());
        yield return null;
        AppCueSheetManager.addCueSheetList(SysSound.GeResultSe());
        yield return null;
        var manager = DigestMainManager.Instance!;
        // CharaIds must be the same, in the same order, as when DownloadResource built the names
        // of the voice sheets from it.
        manager.AddVoiceData<FluxVoiceScriptableObject>(CharaIds, assetMasterVoice, new DigestFluxCriVoice(), TagName);
        yield return null;
        manager.AddSoundData<FluxSoundScriptableObject>(assetMasterSe, new DigestFluxCriSound(), TagName);
        yield return null;
    }

    /// <summary>
    /// Makes twelve sequences in groups of 2, 2, 3, 2 and 3 with a frame between them: the seven
    /// main ones, then one for each member.
    /// </summary>
    private IEnumerator CreateSequences()
    {
        (digestSequence_00_01, digestSequence_01_01) = (Make("00_01"), Make("01_01"));
        yield return null;
        (digestSequence_02_01, digestSequence_03_01) = (Make("02_01"), Make("03_01"));
        yield return null;
        (digestSequence_04_01, digestSequence_05_01, digestSequence_06_01) = (Make("04_01"), Make("05_01"), Make("06_01"));
        yield return null;
        (digestSequence_02_01_Sd01, digestSequence_03_01_Sd02) = (TurnOf(1), TurnOf(2));
        yield return null;
        (digestSequence_03_01_Sd03, digestSequence_04_01_Sd04, digestSequence_04_01_Sd05) = (TurnOf(3), TurnOf(4), TurnOf(5));

        SceneObject Make(string name) => AppUIManager.CreateInstance(SequencePath(name), m_digestMainFluxManager, TagName);

        // Slots count from 1 and Turns from 0: slot 4 with a card of serious acting makes
        // 04_01_Sd04_03Ser.
        SceneObject TurnOf(int slot) => Make($"{Turns[slot - 1]}_{MannerOf(CardOf(slot))}");
    }

    /// <summary>
    /// Comedy and a card that the master data lacks both end at the first manner, so there is a
    /// sequence to make in either case.
    /// </summary>
    private static string MannerOf(int cardId) => (Sys.AttrType?)SysMaster.GetCardObject(cardId)?.attr_type switch
    {
        Sys.AttrType.Action => Manners[1],
        Sys.AttrType.Serious => Manners[2],
        _ => Manners[0],
    };

    /// <summary>Seasons, votes, anniversaries and camps play in the open air, where the light may change.</summary>
    private IEnumerator CreateStage()
    {
        var background = Create<DigestBg>(StageTemplates + "3D_Digest_Bg");
        var isOutside = IsEventSeason || IsEventAnniv || IsEventCamp;
        if (!isOutside)
        {
            AppUIManager.CreateInstancePanel(StageTemplates + "3D_Digest_Stage", TagName);
            AppUIManager.CreateInstancePanel(StageTemplates + "RenderTex_Screen", TagName);
            // The light room has to exist first, because the spotlight is created beneath its
            // panelRenderTexObj.
            var lights = Create<PerformanceRenderTexMain>(LightRoomPath).panelRenderTexObj;
            renderSpotLightMain = AppUIManager.CreateInstance(StageTemplates + "Render_SpotLight", lights, TagName)
                .GetComponent<RenderSpotLightMain>();
        }
        yield return null;
        // The second picture and its mask are passed on only outdoors. Indoors they are empty even
        // if the record names them.
        background.OnAwake(PictureOf("bg"), isOutside ? PictureOf("bg02") : "", isOutside ? PictureOf("bg02Mask") : "");
        yield return null;
    }
}
