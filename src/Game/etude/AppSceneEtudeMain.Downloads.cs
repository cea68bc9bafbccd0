/*
 * Fetches what an etude shows and plays before its staging is built. DownloadResource reads five
 * tables one after another, and their callbacks ask for the files that the tables name; the
 * remaining pictures, prefabs and sheets are then requested without waiting. It relies on the cast
 * and the act paths that FromNext has left in Inner, and it leaves the backdrop, the music and the
 * first-clear gifts there for Init. The requests carry TagName, which UnloadResource releases.
 */
using System.Collections;
using System.Globalization;

namespace K7.Game;

// What an etude needs. Its data set and the tables of the sequences name further files, so they are waited for.
public sealed partial class AppSceneEtudeMain
{
    /// <summary>
    /// Templates is a stem without an ending, to which the paths below add theirs: "_Win.prefab"
    /// gives "Prefab/UI/EtudeMain/EtudeMain_Win.prefab". DownloadResource also uses it to sort out
    /// the files of the chance bonus.
    /// </summary>
    public const string Templates = "Prefab/UI/EtudeMain/EtudeMain", Sequences = StageTemplates + "Sequence/";
    public const string Path_EtudeMain = Templates + ".prefab";
    public const string Path_EtudeMain_Result = Templates + "_Result.prefab";
    public const string Path_EtudeMain_Mob = Templates + "_Mob.prefab";
    public const string Path_EtudeMain_Start = Templates + "_Start.prefab";
    public const string Path_EtudeMain_Turn = Templates + "_Turn.prefab";
    public const string Path_EtudeMain_Win = Templates + "_Win.prefab";
    public const string Path_EtudeMain_Lose = Templates + "_Lose.prefab";
    public const string Path_TapArea = Templates + "_TapArea.prefab";
    public const string Path_LinkSkillTitle = Templates + "_LinkSkill_Title.prefab";
    public const string Path_LinkSkill = Templates + "_LinkSkill.prefab";
    public const string Path_ChanceCutin = Templates + "_ChanceCutin.prefab";
    public const string Path_TouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";
    public const string Path_SkillLinkAsset = AppSceneDigestMain.SkillLinkAssetPath;
    public const string Path_SkillEventAsset = AppSceneDigestMain.SkillEventAssetPath;
    public const string Path_SkillAdlibAsset = "ScriptableObject/Skill/SkillAdlib.asset";
    public const string Path_All = StageTemplates + "All/All.prefab";
    public const string Path_EffChrPassive = StageTemplates + "Eff/Eff_ChrPassive.prefab";
    public const string Path_EffChrActive = StageTemplates + "Eff/Eff_ChrActive.prefab";
    public const string Path_EffHeart = StageTemplates + "Eff/Eff_Heart.prefab";
    public const string Path_UIRootRenderTex = StageTemplates + "RenderTex/UIRoot_RenderTex.prefab";
    public const string Path_EtudeSpotLight = StageTemplates + "RenderTex/Etude_SpotLight.prefab";
    public const string Path_SdChr01 = Figures + "01.prefab", Path_SdChr02 = Figures + "02.prefab";
    public const string Path_SdChr03 = Figures + "03.prefab";
    public const string Path_Asset_Se = OwnTables + "Se.asset", Path_Asset_Message = OwnTables + "InGameMessage.asset";
    public const string Path_Asset_WinMessage = OwnTables + "WinMessage.asset";
    public const string Path_Asset_Voice = SharedTables + "CRI/Voice/Voice_001.asset";
    public const string Path_Asset_EmoIcon = AppSceneDigestMain.FeelingsPath;
    public const string Path_Asset_MessageInfo = SharedTables + "MessageInfo/MessageInfo_001.asset";

    /// <summary>
    /// More stems: Figures and "01.prefab" make "Prefab/3D/ShowMain/SdChr/SdChr01.prefab". Their
    /// place below the paths does not matter, since constants are worked out at compile time.
    /// </summary>
    private const string StageTemplates = "Prefab/3D/EtudeMain/", Figures = "Prefab/3D/ShowMain/SdChr/SdChr";
    private const string OwnTables = "ScriptableObject/EtudeBattle/", SharedTables = "ScriptableObject/Performance/FluxFiles/";

    /// <summary>The sequences that are the same in every etude: by their step, whom they move.</summary>
    private static readonly (string Step, string[] Who)[] Common =
    [
        ("000_Wait", ["Cam", "AnnUi", "MyChr01"]),
        ("010_AllIn", ["Cam", "AnnUi", "MyChr01", "MyChr11", "MyChr21", "MyChr31", "MyChr41", "MyChr03", "EnmChr02"]),
        ("020_EnmIn",
        ["Cam", "AnnUi", "MyChr01", "MyChr11", "EnmChr02", "EnmChr12", "EnmChr22", "EnmChr32", "EnmChr42", "EnmChr52"]),
        ("021_EnmEtude", ["Cam"]),
        ("022_EnmOut", ["Cam", "MyChr01", "MyChr11", "EnmChr02", "EnmChr12"]),
        ("030_MyIn", ["Cam", "AnnUi", "MyChr01", "MyChr11", "MyChr21", "MyChr31", "MyChr41", "MyChr03"]),
        ("031_MyWait_Lead", ["CutIn"]), ("031_MyWait_Set", ["CutIn"]), ("031_MyWait_Guest", ["CutIn"]),
        ("031_MyEtude", ["Cam"]),
        ("032_MyOut", ["Cam", "MyChr01", "MyChr11", "EnmChr02"]),
        ("040_EnmReact", ["EnmChr02"]),
        ("050_Win01", ["Cam", "AnnUi", "MyChr01", "MyChr11", "MyChr21", "EnmChr02"]),
        ("051_Win02", ["EnmChr02"]), ("052_Win03", ["EnmChr02"]),
        ("060_Lose", ["Cam", "AnnUi", "MyChr01", "MyChr11", "EnmChr02", "EnmChr12"]),
    ];

    /// <summary>
    /// One object serves the whole scene: it fetches its files in DownloadResource and is then
    /// handed to the manager, whose closing steps show their dialogs through it.
    /// </summary>
    private readonly ActAftermath m_aftermath = new(TagName);

    /// <summary>
    /// Without a stored reply each read makes an empty body, so the callers can ask for its fields
    /// without checking the body for null.
    /// </summary>
    private static Api.Etude.Start.Response.Main Reply => EtudeStart?.body ?? new();

    private string[] Rivals
    {
        get
        {
            var names = m_digestDataInfo.Etude.BasicInfo;
            // The leader has to stay first: index 0 is used for the large picture, the steps and
            // the voice id, and the five from index 1 on are passed to the cast as the mob.
            return [names.rivalLeader, names.rivalMob1, names.rivalMob2, names.rivalMob3, names.rivalMob4, names.rivalMob5];
        }
    }

    /// <summary>
    /// CommonPath("MyChr01", "000_Wait") gives
    /// "Prefab/3D/EtudeMain/Sequence/Common/Battle_MyChr01_000_Wait.prefab".
    /// </summary>
    public static string CommonPath(string who, string step) => $"{Sequences}Common/Battle_{who}_{step}.prefab";

    public static AppResourceManager.Request download(string path, Action<string>? action = null) =>
        AppResourceManager.Download(path, TagName, action);

    public override IEnumerator DownloadResource()
    {
        // The data set is chosen by the program's id, and TakePlace notes its backdrop and music
        // in Inner.
        yield return Fetch<EtudeDataSet>(
            SysString.Format(EtudeDataSet.PathAsset, m_digestDataInfo.BasicInfo.programId), TakePlace);
        yield return Fetch<FluxEmoIconScriptableObject>(
            Path_Asset_EmoIcon, icons => Download(icons.Records.Select(row => row.filePath)));
        // Many lines can share a sheet. Tuples compare by value, so Distinct leaves one entry for
        // each pair of sheet and streaming.
        yield return Fetch<FluxVoiceScriptableObject>(Path_Asset_Voice, voices => Download(voices.Records
            .Select(line => (Sheet: SheetOf(line), line.streaming)).Distinct()
            .SelectMany(one => TimelineFiles.OfSheet("Sound/" + one.Sheet, one.streaming))));
        yield return Fetch<FluxMessageInfoScriptableObject>(
            Path_Asset_MessageInfo, balloons => Download(balloons.Records.Select(row => row.filePath)));
        yield return Fetch<FluxSoundScriptableObject>(Path_Asset_Se, effects =>
            Download(effects.Records.SelectMany(cue => TimelineFiles.OfSheet("Sound/" + cue.cueSheet, cue.streaming))));

        // The members come in the order of their slots and the guest last. So cards[0] and
        // cards[^1] below are the lead and the guest, who get the larger picture along with the
        // rival leader.
        int[] cards = [.. Inner.m_linkSkillChrIds.Select(member => member.cardId)];
        Download([.. cards.Select(SysPath.GetSdChr), .. Rivals.Select(SysPath.GetEtudeRivalSD),
            .. cards.Select(id => SysPath.GetCardIcon(id))]);
        Download([SysPath.GetCard20(cards[0]), SysPath.GetCard20(cards[^1]), SysPath.GetEtudeRival20(Rivals[0])]);
        // Without a first clear m_getFirstItemList stays null, and resultOrder passes over the
        // gift.
        if (Reply.etude_first_clear is { } gift)
        {
            var spoils = new ActSpoils(null, gift);
            spoils.Download(TagName);
            Inner.m_getFirstItemList = spoils.FirstClear;
        }
        m_aftermath.Download(m_digestDataGuestInfo, Reply.event_point_achievement);

        // The chance bonus fetches its own.
        Download(
            SysPath.Prefab.UI.EtudeMain.Paths.Where(path => !path.StartsWith(Templates + "_Chance", StringComparison.Ordinal)));
        // The cut-in is named here because its path also starts with "_Chance" after the stem, so
        // the filter above drops it. The last two paths are the acts that ChooseMood has picked.
        Download(
        [
            Path_ChanceCutin, Path_TouchScreen, Path_SkillLinkAsset, Path_SkillEventAsset, Path_SkillAdlibAsset, Path_All,
            Path_EffChrPassive, Path_EffChrActive, Path_EffHeart, Path_UIRootRenderTex, Path_EtudeSpotLight, Path_SdChr01,
            Path_SdChr02, Path_SdChr03, .. Common.SelectMany(step => step.Who.Select(who => CommonPath(who, step.Step))),
            Path_Asset_Message, Path_Asset_WinMessage, Inner.m_battleEnmChr02Etude, Inner.m_battleMyChr01Etude,
        ]);
        // UnloadResource removes these same three sheets by name, so a sheet added here needs its
        // counterpart there.
        foreach (var sheet in new[] { SysSound.GetEtudeSe(), SysSound.GetEtudeBGm(), SysSound.GetDigestSe() })
            SysDownload.Download(sheet, TagName);
        Inner.m_etudeChanceManager.Download();

        // The sheet's name can have a gap for the speaker's id. charaNumber counts from 1: 1 takes
        // the lead's id, 2 the rival's and 3 the guest's, as TakeCast has laid them out. A number
        // outside the cast puts in 0 instead of throwing.
        string SheetOf(FluxVoiceScriptableData line) =>
            string.Format(CultureInfo.InvariantCulture, line.cueSheet, Inner.m_chrIds.ElementAtOrDefault(line.charaNumber - 1));
    }

    /// <summary>
    /// Gives the caller nothing to wait on, unlike Fetch, so the files cannot be counted on
    /// straight after the call.
    /// </summary>
    private static void Download(IEnumerable<string> paths) => SysDownload.Download(paths, TagName);

    private static IEnumerator Fetch<T>(string path, Action<T> read) where T : class => DownloadWait.Read(path, TagName, read);

    /// <summary>
    /// Rows with other keys are passed over. If several match, all are fetched but the last one
    /// stays in Inner. Without a music row m_cueSheet stays empty, and Init goes on without music.
    /// </summary>
    private void TakePlace(EtudeDataSet set)
    {
        foreach (var picture in set.etudeBgData?.Where(row => row.mKey == "Bg") ?? [])
            Download([Inner.m_bgPath = picture.mPath]);
        foreach (var music in set.etudeBgmData?.Where(row => row.mKey == "inGameBgm") ?? [])
        {
            (Inner.m_cueSheet, Inner.m_cueName) = (music.mCueSheet, music.mCueName);
            // A type "A" and a sheet "B" make "A/B" here and "Sound/A/B" for the files; Init uses
            // the short form when it adds the sheet.
            Inner.m_cueSheetPath = $"{music.mType}/{music.mCueSheet}";
            Download(TimelineFiles.OfSheet("Sound/" + Inner.m_cueSheetPath, music.mStreaming));
        }
    }
}
