/*
 * Runs through the tutorial's guide pages, cursor spots and help screens, and shows a panel with
 * given pages and the rewarded video. The three series fill a queue from an enum and pass their
 * local Next as the callback for the end of a step, so the steps chain themselves after the scene
 * method has returned. Resources are downloaded before anything that shows them is initialised.
 */
using K7.Game;
using Pelora.Common;

namespace K7.Play.Scenes;

/// <summary>The guide, the spots and the helps, each with all of its kind one after the other, and the rewarded video.</summary>
public static class Tutorials
{
    /// <summary>Every block of pages.</summary>
    public static void TutorialGuide(Driver driver)
    {
        var manager = Manager(driver);
        var steps = new Queue<TutorialMainDef.ID>(Enum.GetValues<TutorialMainDef.ID>());
        Next();

        void Next()
        {
            // The filter stays on between blocks and is taken off when the queue has run dry.
            if (steps.TryDequeue(out var step))
                manager.InNavi(step, Next, new("イベント終了時刻", "4/30 23:59"), new("イベントPt名", "Lanterns"));
            else
                manager.OffFilter();
        }
    }

    /// <summary>Every spot, three seconds each.</summary>
    public static void TutorialSpots(Driver driver)
    {
        var manager = Manager(driver);
        var types = new Queue<TutorialMainDef.CursorType>(Enum.GetValues<TutorialMainDef.CursorType>());
        Next();

        void Next()
        {
            if (types.TryDequeue(out var type))
                manager.OnCursor(type, Next);
            else
                manager.OffFilter();
        }
    }

    /// <summary>Every help.</summary>
    public static void TutorialHelps(Driver driver)
    {
        var helps = new Queue<TutorialSubManager>(
            Enum.GetValues<TutorialSubDef.ScreenType>().Select(type => new TutorialSubManager(type, Gallery.Tag)));
        // Going through the queue does not empty it, so Next later finds the same helps that were
        // downloaded here.
        foreach (var help in helps)
            help.DownloadResource();
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the helps");
        Next();

        void Next()
        {
            if (!helps.TryDequeue(out var help))
                return;
            help.Init();
            help.In(Next, sendRequest: false);
        }
    }

    /// <summary>Pages that code hands over.</summary>
    public static void TutorialExplanation(Driver driver)
    {
        string[] pictures = ["Img/Tutorial/Lesson.png", "Img/Tutorial/Show.png"];
        SysDownload.Download(pictures, Gallery.Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the pictures");
        var panel = AppUIManager.CreateInstance("Prefab/Gallery/Explanation", App.UI.Front, Gallery.Tag)
            .GetComponent<UIDialogTutorial>()!;
        // Pictures and texts pair up by position, two of each.
        panel.Init(pictures, ["First we rehearse.", "Then we play."], Gallery.Tag);
        panel.In(outFinishDel: null);
    }

    /// <summary>The video of the home screen's free gems.</summary>
    public static void RewardedVideo(Driver driver)
    {
        // The callback shows that the reward has arrived; the scene itself goes on to wait for the
        // close button.
        ApplovinShowController.ShowApplovin(
            () => UIDialogManager.CreateBelt(App.UI.Front, Gallery.Tag).In("The video has paid."), "1", "");
        driver.WaitFor("CloseVideo");
    }

    /// <summary>
    /// Gives each scene a fresh manager. The old resources go first and the game runs on for a
    /// moment before Create; Init comes after the download because it follows the wait for it.
    /// </summary>
    private static TutorialMainManager Manager(Driver driver)
    {
        TutorialMainManager.UnloadResource();
        driver.Play(0.1);
        TutorialMainManager.Create();
        TutorialMainManager.DownloadResource();
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the tutorial");
        TutorialMainManager.Init();
        return TutorialMainManager.Instance!;
    }
}
