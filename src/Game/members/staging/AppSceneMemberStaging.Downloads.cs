/*
 * Lists the assets that one staging needs and requests them under TagName, so that UnloadResource
 * can let them go together. DownloadResource joins a few paths that don't depend on the category
 * with those that CategoryPaths picks for m_stagingCategory. The choice rests on Card,
 * m_rearCardId and Company, so FromNext has to run first. The create methods load by the same path
 * constants, so a prefab that is added to one of them belongs in CategoryPaths too.
 */
using System.Collections;

namespace K7.Game;

/// <summary>What each staging is made of.</summary>
public sealed partial class AppSceneMemberStaging
{
    public const string Dialogs = "Prefab/UI/MemberStaging/";
    public const string PathMemberStagingTapArea = Dialogs + "MemberStaging_TapArea.prefab";
    public const string PathMemberStagingTouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";
    public const string PathMemberStagingEvolution = "Prefab/3D/MemberEvolution/MemberEvolution.prefab";
    public const string PathMemberStagingEvolutionResult = Dialogs + "DialogContM_ResultEvolution.prefab";
    public const string m_kPathMemberStagingEvolutionUltimate =
        "Prefab/3D/MemberEvolutionUltimate/MemberEvolutionUltimate.prefab";
    public const string m_kPathMemberStagingEvolutionUltimateResult = Dialogs + "DialogContM_ResultEvolutionUltimate.prefab";
    public const string PathMemberStagingLevelUp = LevelUpPath + ".prefab";
    public const string PathMemberStagingLevelUpBg = LevelUpPath + "_Bg.prefab";
    public const string PathMemberStagingLevelUpCard01 = LevelUpPath + "_Card01.prefab";
    public const string PathMemberStagingLevelUpCard02 = LevelUpPath + "_Card02.prefab";
    public const string PathMemberStagingLevelUpCard03 = LevelUpPath + "_Card03.prefab";
    public const string PathMemberStagingLevelUpCard04 = LevelUpPath + "_Card04.prefab";
    public const string PathMemberStagingLevelUpExcellent = LevelUpPath + "_Excellent.prefab";
    public const string PathMemberStagingLevelUpSkillUp = LevelUpPath + "_SkillUp.prefab";
    public const string PathMemberStagingLevelUpSuccess = LevelUpPath + "_Success.prefab";
    public const string PathMemberStagingLevelUpResult = Dialogs + "DialogContW_ResultLevelUp.prefab";
    public const string PathMemberStagingParamUp = "Prefab/3D/MemberParamUp/MemberParamUp.prefab";
    public const string PathMemberStagingParamUpResult = Dialogs + "DialogContL_ResultParamUp.prefab";

    private const string LevelUpPath = "Prefab/3D/MemberLevelUp/MemberLevelUp";
    private const string WipeShader = "Shader/SpriteAlphaTransition.shader";

    /// <summary>
    /// DownloadResource only adds to this list; repeats stay in it and are dropped when it is
    /// handed on.
    /// </summary>
    public List<string> m_downloadPath { get; } = [];

    public override IEnumerator DownloadResource()
    {
        m_downloadPath.AddRange(
        [
            PathMemberStagingTapArea, PathMemberStagingTouchScreen,
            SysPath.GetCard20(Card.CardId), SysPath.GetCard02(Card.CardId),
            .. FilesOf(SysSound.GetCardVoice(Card.CharaId)), .. FilesOf(SysSound.GetCardSe()), .. CategoryPaths(),
        ]);
        // Paths can repeat, for instance the figure from GetCard20 when m_rearCardId equals
        // Card.CardId, so Distinct asks for each one once.
        SysDownload.Download(m_downloadPath.Distinct(), TagName);
        if (m_stagingCategory == StagingCategory.EvolutionUltimate)
            StagingEvolutionUltimateDataScriptableObject.Download(TagName);
        // The icon paths stand inside an asset, so they can't join the list above: the asset is
        // read first, and the callback then requests each filePath under the same tag. These are
        // the two stagings whose create methods gather actors.
        if (m_stagingCategory is StagingCategory.LevelUp or StagingCategory.ParamUp)
            yield return DownloadWait.Read<FluxEmoIconScriptableObject>(AppSceneDigestMain.FeelingsPath, TagName,
                feelings => SysDownload.Download(feelings.Records.Select(feeling => feeling.filePath), TagName));
        yield return null;
    }

    /// <summary>
    /// A cue sheet comes as two files, so both paths have to be listed.
    /// </summary>
    private static string[] FilesOf(SysSound.CueSheetInfo sheet) =>
        [sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath];

    /// <summary>
    /// The size fills only the first path: "M" gives DialogBase_M.prefab, while the button and the
    /// title are the same for all sizes. The letter matches that of the result window, as in
    /// DialogContM_ResultEvolution.
    /// </summary>
    private static string[] WindowOf(string size) =>
    [
        $"Prefab/UI/Dialog/DialogBase_{size}.prefab", "Prefab/UI/Dialog/DialogBtnL_Ne_Po.prefab",
        "Prefab/UI/Dialog/DialogTitle_Icon.prefab",
    ];

    /// <summary>
    /// Company's order matters for LevelUp: a figure from GetSdChr is listed for everyone in it,
    /// but Celebrant's pictures only for the first two. With Company [10, 22, 35], PicturesOf runs
    /// for 10, the growing card, and for 22; with a single member, Take(2) yields just that one.
    /// ParamUp lists a picture for each item of the Training category, and none if m_item is null.
    /// An unknown category adds nothing.
    /// </summary>
    private string[] CategoryPaths() => m_stagingCategory switch
    {
        StagingCategory.Evolution =>
            [PathMemberStagingEvolution, PathMemberStagingEvolutionResult, .. WindowOf("M"), SysPath.GetCard20(m_rearCardId)],
        StagingCategory.LevelUp =>
        [
            PathMemberStagingLevelUp, PathMemberStagingLevelUpBg, PathMemberStagingLevelUpCard01, PathMemberStagingLevelUpCard02,
            PathMemberStagingLevelUpCard03, PathMemberStagingLevelUpCard04, PathMemberStagingLevelUpExcellent,
            PathMemberStagingLevelUpSkillUp, PathMemberStagingLevelUpSuccess, PathMemberStagingLevelUpResult, .. WindowOf("W"),
            WipeShader, .. FilesOf(SysSound.GeResultSe()), SysMaster.STARASSET, GrowthActors.PathOf("Run"),
            GrowthActors.PathOf("Rest"), GrowthActors.PathOf("Star"), .. Company.Select(SysPath.GetSdChr),
            .. Company.Take(2).SelectMany(Celebrant.PicturesOf),
        ],
        StagingCategory.ParamUp =>
        [
            PathMemberStagingParamUp, PathMemberStagingParamUpResult, .. WindowOf("L"), WipeShader,
            StagingParamUpDataScriptableObject.m_kPathAsset,
            .. from item in MasterData.m_item ?? []
               where item.item_category == (int)Sys.ItemCategory.Training
               select SysPath.GetItem(item.item_id),
            SysPath.GetItem01_Default(), GrowthActors.PathOf("Train"), SysPath.GetSdChr(Card.CardId),
            .. Celebrant.PicturesOf(Card.CardId),
        ],
        StagingCategory.EvolutionUltimate =>
        [
            m_kPathMemberStagingEvolutionUltimate, m_kPathMemberStagingEvolutionUltimateResult,
            .. FilesOf(SysSound.GetUltimateSe()), SysPath.Card.Prefab.Icon, SysPath.GetCardIcon(Card.CardId),
        ],
        _ => [],
    };
}
