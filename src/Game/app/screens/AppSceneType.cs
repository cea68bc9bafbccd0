namespace K7.Game;

/// <summary>The scenes that show the screens, and the class of each.</summary>
public static class AppSceneType
{
    /// <summary>Scenes whose class isn't called AppScene and their own name.</summary>
    private static readonly Dictionary<SceneType, string> OtherNames = new()
    {
        [SceneType.MenuItemList] = "AppSceneItemList",
        [SceneType.MenuHandover] = "AppSceneHandover",
        [SceneType.MenuExchange] = "AppSceneExchange",
        [SceneType.EventTopCamp] = "AppSceneEventTop",
    };

    public enum SceneType
    {
        None,
        Debug,
        DownloadShortTop,
        DownloadShortWait,
        DownloadLong,
        DownloadLongAll,
        Title,
        DownloadMovie,
        Movie,
        Story,
        StoryMain,
        StoryMainLoad,
        StaffRoll,
        Performance,
        PerformanceUnitSel,
        Digest,
        DigestMain,
        Friend,
        Scout,
        ScoutMain,
        ScoutResult,
        Mypage,
        Present,
        Lesson,
        LessonUnitSel,
        Arbeit,
        ArbeitUnitSel,
        Acting,
        Member,
        Shop,
        LoginBonus,
        Menu,
        MenuIllustAlbum,
        MenuAlbum,
        MenuProfile,
        MenuItemList,
        MenuTitleList,
        MenuJukebox,
        MemberConnectCard,
        MemberStaging,
        MenuHandover,
        ChallengeRookie,
        Challenge,
        EventTop,
        EventTopCamp,
        EventRanking,
        EventGacha,
        EventAnnivUnitSel,
        EventAnnivMain,
        EventAnnivTapeExchange,
        EtudeMain,
        MenuExchange,
        EventVoteChrSelect,
        EventVoteChrMain,
        MenuVoice,
        OutingMap,
        OutingMain,
        RevivalEventSelect,
    }

    public static IReadOnlyList<SceneType> EventScene { get; } =
    [
        SceneType.EventTop, SceneType.EventTopCamp, SceneType.EventRanking, SceneType.EventGacha,
        SceneType.EventVoteChrMain, SceneType.EventVoteChrSelect, SceneType.EventAnnivTapeExchange, SceneType.EventAnnivUnitSel,
    ];

    /// <summary>Scenes that stand beside each other: going from one to the next adds no step to the way back.</summary>
    public static IReadOnlyList<IReadOnlyList<SceneType>> SameHierarchySceneList { get; } =
    [
        [SceneType.LessonUnitSel, SceneType.Digest, SceneType.PerformanceUnitSel],
        [SceneType.MenuExchange, SceneType.MenuVoice],
    ];

    public static bool IsEventScene(SceneType sceneType) => EventScene.Contains(sceneType);

    /// <summary>Whether there is a class for the scene, so that a switch to it can be accepted.</summary>
    public static bool HasClass(SceneType sceneType) =>
        sceneType is not (SceneType.None or SceneType.Debug or SceneType.ScoutResult);

    /// <summary>Adds the scene's component to the object, which takes the scene's name.</summary>
    public static IAppScene? AddCompomentScene(SceneObject target, SceneType sceneType)
    {
        if (!HasClass(sceneType))
        {
            App.LogFatal(
                $"AddCompomentScene Type: {sceneType} / AppSceneManager.CurrentScreen = {AppSceneManager.CurrentScreen}");
            return null;
        }
        target.Name = sceneType.ToString();
        return (IAppScene)target.AddComponent(ComponentTypes.Find(ClassNameOf(sceneType))!);
    }

    public static string ClassNameOf(SceneType sceneType) => OtherNames.GetValueOrDefault(sceneType, $"AppScene{sceneType}");
}
