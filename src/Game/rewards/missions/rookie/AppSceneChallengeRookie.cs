/*
 * Loads, builds and releases the rookie board. DownloadResource fetches the prefabs, reward icons
 * and sounds under one tag, Init creates the board with its dialogs and touch cover, and
 * UpdateStart has the board send its request. What was fetched under TagName is released by that
 * tag in UnloadResource, while cue sheets and text categories are given back by name.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>The board of a new player's nine missions. Whoever opens it gets the rewards of those that are cleared.</summary>
public sealed class AppSceneChallengeRookie : AppScene<AppSceneChallengeRookie>
{
    public const string TagName = "ChallengeRookie";
    public const int ChallengeRookieIDMin = 1;
    public const int ChallengeRookieIDMax = 9;
    public const TutorialSubDef.ScreenType SubType = TutorialSubDef.ScreenType.Rookie;
    public const string PathBoard = "Prefab/UI/Challenge/Challenge_Rookie";
    public const string PathPanel = "Prefab/UI/Challenge/Challenge_Rookie_SubPanel";
    public const string PathPicture = "Img/ChallengeImg/ChallengeImg_001.png";

    public static readonly Category[] CategoryAppScene = [Category.Rookie, Category.D_RookieText];
    public static readonly string[] Path = [PathBoard, PathPanel, RewardReceipt.PathMany, Guide.PathNavigator, PathPicture];

    private ChallengeRookieMain m_rookie = null!;

    /// <summary>The help, while it is still to be shown.</summary>
    public TutorialSubManager? subTutorial { get; private set; }

    public override IEnumerator DownloadResource()
    {
        // subTutorial stays null when no help is due, and the board's Play tests just that to
        // decide whether to show it first.
        if (SysRequestTutorial.IsSub(SubType))
        {
            subTutorial = new TutorialSubManager(SubType, TagName);
            subTutorial.DownloadResource();
        }
        SysDownload.Download(Path, TagName);
        for (var id = ChallengeRookieIDMin; id <= ChallengeRookieIDMax; id++)
            if (SysMaster.GetTaskRookieObject_01(id)?.reward?.item_event_info is [var reward, ..])
                SysDownload.DownloadItemEventInfo(reward, TagName);
        SysDownload.Download(SysSound.GetNaviVoice(), TagName);
        SysDownload.Download(SysSound.GetChallengeRookieSe(), TagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        subTutorial?.Init();
        // The texts must be loaded before m_rookie.Init, which reads the title and the greeting
        // from them.
        yield return SysString.LoadCategory(CategoryAppScene);
        var board = AppUIManager.CreateInstancePanel(PathBoard, TagName);
        // Added before m_rookie.Init, which looks this component up to set its callbacks. The
        // touch screen below is needed there too.
        board.AddComponent<ChallengeRookieDialogManager>();
        m_rookie = board.GetComponent<ChallengeRookieMain>()!;
        m_rookie.TouchScreen =
            AppUIManager.CreateInstancePanel("Prefab/UI/Dialog/TouchScreen", TagName).GetComponent<TouchScreen>()!;
        m_rookie.Init();
    }

    /// <summary>
    /// Must follow Init, whose panels have to read the player's rows before the request changes
    /// them.
    /// </summary>
    public override void UpdateStart() => m_rookie.Request();

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(TagName);
        AppCueSheetManager.removeCueSheet(SysSound.GetNaviVoice().cueSheetName);
        AppCueSheetManager.removeCueSheet(SysSound.GetChallengeRookieSe().cueSheetName);
        SysString.UnloadCategory(CategoryAppScene);
    }
}
