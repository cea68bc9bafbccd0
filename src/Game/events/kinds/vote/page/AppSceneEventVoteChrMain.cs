/*
 * Runs the life of one candidate's page: FromNext reads the event and candidate, DownloadResource
 * asks for the files, Init loads the strings and builds the panel, UpdateStart brings it in and
 * UnloadResource lets go of it all. SceneData, Data, Path and StringData hold the state that the
 * panels read through the page's Instance. FromNext has to run first, since the later steps use
 * what it sets without checking for null. Where it turns the arguments down, Data stays null and
 * Detour names another screen.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The page of one candidate in a vote, on which the player cheers for them, and is thanked when it is over.</summary>
public sealed partial class AppSceneEventVoteChrMain : AppScene<AppSceneEventVoteChrMain>
{
    public const string TagName = "EventVoteChrMain";

    private static readonly Category[] stringIdList = [Category.D_Title, Category.D_Program, Category.D_Error, Category.Event];

    /// <summary>
    /// Set in Init and used by UpdateStart, so the panel has to be built before the page starts.
    /// </summary>
    private EventVoteChrMain m_eventVoteChrMain = null!;

    public AppSceneData SceneData { get; private set; } = null!;

    public EventString StringData { get; private set; } = null!;

    public EventData Data { get; private set; } = null!;

    public PathData Path { get; private set; } = null!;

    /// <summary>
    /// Data doubles as the sign that the arguments were accepted: FromNext leaves it null for an
    /// event without a vote or a candidate who isn't in it, and the player is sent to Mypage_Top.
    /// </summary>
    public override AppScreen.ScreenType? Detour => Data is null ? AppScreen.ScreenType.Mypage_Top : null;

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args)
    {
        // Both lookups are tested here because AppSceneData takes the same candidate with a
        // null-forgiving operator and PathData reads its cards at once.
        var (eventId, charaId) = (EventScreen.Argument(args, "event_id"), EventScreen.Argument(args, "chara_id"));
        if (SysMaster.GetEventVoteSection(eventId) == Sys.VoteSection.None
            || SysMaster.GetEventVoteChara(eventId, charaId) is null)
            return;
        // SceneData comes first, as EventData and PathData are built from it.
        SceneData = new AppSceneData(eventId, charaId);
        Data = new EventData(SceneData);
        Path = new PathData(SceneData);
    }

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download(Path.DownloadPathList, TagName);
        // The result has to show also when the cut-in can't be fetched.
        SysDownload.Download(PathData.Path_DialogContM_YellPtResult, TagName);
        SysDownload.Download(SysPath.GetTitle(SceneData.CheerPlaceObject.title_id), TagName);
        // The megaphone is worn only after the vote has ended. EventVoteChrMainProfile.Init tests
        // the same section before it loads the prefab, so the two conditions have to stay in step.
        if (Data.VoteSection == Sys.VoteSection.End)
            SysDownload.Download(PathData.Path_Tool_Megaphone, TagName);
        // PathMsgChrTexture is null when the candidate has no thanks card; OfType drops it, and
        // the background is still fetched.
        if (Data.IsEventVoteFavorite)
            SysDownload.Download(new[] { Path.PathMsgChrTexture, Path.PathMsgBgTexture }.OfType<string>(), TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        yield return SysString.LoadCategory(stringIdList);
        // StringData has to be there before OnInit, which takes the title bar's texts from it.
        StringData = new EventString(SceneData, Data.VoteSection, Data.IsEventVoteFavorite);
        m_eventVoteChrMain = AppUIManager.CreateInstancePanel(PathData.Path_Event_Vote_ChrMain, TagName)
            .GetComponent<EventVoteChrMain>()!;
        yield return m_eventVoteChrMain.OnInit();
    }

    /// <summary>
    /// The callback that ends While is handed down to the profile panel and is called when its
    /// entrance has played.
    /// </summary>
    public override void UpdateStart() =>
        AppUICollider.While(this, done => m_eventVoteChrMain.OnStart(_ => done()));

    public override void UnloadResource()
    {
        AppBgmManager.MusicDownload();
        // Takes back the same categories that Init loaded, so both go by stringIdList.
        SysString.UnloadCategory(stringIdList);
        // What the page downloads, loads and instantiates carries this one tag, so releasing it
        // covers the dialogs and the cut-in too.
        AppTagManager.ReleaseTags(TagName);
    }

    /// <summary>Whose page it is.</summary>
    public sealed record AppSceneData(int EventId, int CharaId)
    {
        public MEventObject EventObject { get; } = SysMaster.GetEventObjectPassEventId(EventId)!;

        public MEventCheerPlaceObject CheerPlaceObject { get; } = SysMaster.GetEventVoteChara(EventId, CharaId)!;

        /// <summary>
        /// Falls back to 0 for a character without master data, and PathMsgBgTexture then points to
        /// VoteBg_00.png.
        /// </summary>
        public int TeamType { get; } = SysMaster.GetCharaObject(CharaId)?.team_type ?? 0;
    }

    public sealed class PathData(AppSceneData sceneData)
    {
        public const string Path_Event_Vote_ChrMain = "Prefab/UI/Event/Event_Vote_ChrMain.prefab";
        public const string Path_Event_Vote_ChrMain_Msg = "Prefab/UI/Event/Event_Vote_ChrMain_Msg.prefab";
        public const string Path_SdChr01 = "Prefab/3D/ShowMain/SdChr/SdChr01.prefab";
        public const string Path_TouchScreen = "Prefab/UI/Dialog/TouchScreen.prefab";
        public const string Path_InputAsset = "ScriptableObject/Character/Character.asset";
        public const string Path_DialogContL_InputPt = "Prefab/UI/Event/DialogContL_InputPt.prefab";
        public const string Path_DialogContS_NextReward = "prefab/UI/Event/DialogContS_NextReward.prefab";
        public const string Path_EffHeart = "Prefab/3D/EtudeMain/Eff/Eff_Heart.prefab";
        public const string Path_Tool_Megaphone = "Prefab/3D/OptionParts/Tool_Megaphone.prefab";
        public const string Path_Event_Vote_Cutin = "Prefab/UI/Event/Event_Vote_Cutin.prefab";
        public const string Path_DialogContM_YellPtResult = "Prefab/UI/Event/DialogContM_YellPtResult.prefab";
        public const string Path_BaseSdChr = "Prefab/3D/Event/Event_Vote_SdChr01.prefab";
        public const string Path_PosterBase = "Img/VotePoster/VotePoster_{0:000}.png";
        public const string Path_MsgBgBase = "Img/VoteBg/VoteBg_{0:00}.png";

        public string PathSdTexture { get; } = SysPath.GetSdChr(sceneData.CheerPlaceObject.card_id3);

        public string PathChrTexture { get; } = SysPath.GetCard20(sceneData.CheerPlaceObject.card_id3);

        /// <summary>
        /// Three digits at least: candidate 7 gives VotePoster_007.png.
        /// </summary>
        public string PathPosterTexture { get; } = SysString.Format(Path_PosterBase, sceneData.CharaId);

        public string PathTitleIcon { get; } = SysPath.GetIcon((int)Sys.ItemType.Title, null);

        public string? PathMsgChrTexture { get; } =
            sceneData.CheerPlaceObject.card_id_thanks is { } card ? SysPath.GetCard20(card) : null;

        public string PathMsgBgTexture { get; } = SysString.Format(Path_MsgBgBase, sceneData.TeamType);

        /// <summary>
        /// Built anew on each read. The cut-in prefab isn't in it, as EventVoteChrMainProfile
        /// fetches that after a vote has gone through.
        /// </summary>
        public string[] DownloadPathList =>
        [
            PathSdTexture, PathChrTexture, PathPosterTexture, PathTitleIcon, Path_Event_Vote_ChrMain, Path_Event_Vote_ChrMain_Msg,
            Path_DialogContL_InputPt, Path_DialogContS_NextReward, Path_SdChr01, Path_BaseSdChr, Path_TouchScreen,
            Path_InputAsset, Path_EffHeart,
        ];
    }
}
