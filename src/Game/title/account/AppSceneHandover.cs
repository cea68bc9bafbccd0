using System.Collections;

namespace K7.Game;

/// <summary>The menu's account screen, where a player binds a sign-in or looks up the code.</summary>
public sealed class AppSceneHandover : MenuScene<AppSceneHandover>
{
    public const string TagName = "Handover";

    private const string Menu_Handover = "Prefab/UI/Menu/Menu_Handover.prefab";
    private const TutorialSubDef.ScreenType Help = TutorialSubDef.ScreenType.DataBackup;

    private static readonly string[] Paths =
    [
        Menu_Handover,
        "Prefab/UI/Dialog/DialogBase_L.prefab",
        "Prefab/UI/Dialog/DialogBase_S.prefab",
        "Prefab/UI/Dialog/DialogBtnS_Mi.prefab",
        "Prefab/UI/Dialog/DialogBtnS_Po.prefab",
        "Prefab/UI/Dialog/DialogBtnS_Ne_Po.prefab",
        "Prefab/UI/Dialog/DialogContL_Text.prefab",
        "Prefab/UI/Dialog/DialogContS_Text.prefab",
        "Prefab/UI/Dialog/DialogTitle_Icon.prefab",
        "Prefab/UI/Dialog/DialogContS_Reward.prefab",
        "Img/Item01/Item01_001.png",
    ];

    private AppScreen.ScreenType m_currentScreen;
    private HandoverMain? m_handOverMain;
    private TutorialSubManager? m_subTutorialBackup;

    protected override string Tag => TagName;

    protected override FixedStringAppCategory.ID[] Texts => [FixedStringAppCategory.ID.Handover];

    public static void SubTutorialBackUpIn()
    {
        if (SysRequestTutorial.IsSub(Help))
            Instance?.m_subTutorialBackup?.In(null, true);
    }

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) => m_currentScreen = screen;

    public override void FromJump(AppScreen.ScreenType screen) => m_currentScreen = screen;

    public override IEnumerator DownloadResource()
    {
        if (SysRequestTutorial.IsSub(Help))
        {
            m_subTutorialBackup = new TutorialSubManager(Help, TagName);
            m_subTutorialBackup.DownloadResource();
        }
        SysDownload.Download(Paths, TagName);
        yield return null;
    }

    public override IEnumerator Init()
    {
        // Not before now: a screen of this class that was left for this one still had its own.
        Object.AddComponent<HandoverDialogManager>();
        StaticMenu.Instance!.AddBack(0);
        m_subTutorialBackup?.Init();
        yield return LoadTexts();
        m_handOverMain = CreateScreen<HandoverMain>(Menu_Handover);
        m_handOverMain.Init();
        yield return null;
    }

    public override void UpdateStart() => m_handOverMain!.Play(m_currentScreen);
}
