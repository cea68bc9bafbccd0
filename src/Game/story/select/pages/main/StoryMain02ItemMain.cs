/*
 * Fills a row with an episode and sends its tap down one of four ways. An open episode plays; from
 * section 2 on, a locked one shows the experience dialog; in section 1 it offers a video while any
 * are left; otherwise it names the rank needed. The order of these tests matters, because the last
 * branch takes whatever the others leave.
 */
using static K7.Game.StorySelectUtil;
using MainStoryInfo = K7.Game.AppSceneStory.MainStoryInfo;
using Text = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>An episode of the main story. A tap plays it, offers a video for it, or says what is still missing.</summary>
public sealed class StoryMain02ItemMain : Component
{
    /// <summary>The saved value that is "1" once a video has opened an episode.</summary>
    public const string FIRSTFALGE = "StoryApplovin_Firstfalg";

    [Authored] private Label labelStoryNum = null!;
    [Authored] private Label labelTitle = null!;
    [Authored] private Label? labelPop;
    [Authored] private SceneObject ctrlPop = null!;

    /// <summary>Three lines: the chapter, the episode's number, its title.</summary>
    public static string NameOf(MainStoryInfo episode) => SysString.GetD_StoryMain(episode.episodeNameId);

    public void setMainItem02(MainStoryInfo episode, StoryCtrlMain02.inDialogExpDelegate inDialogExp)
    {
        labelStoryNum.Write(Line(NameOf(episode), 1));
        labelTitle.Write(Line(NameOf(episode), 2));
        GetComponent<StoryLook>()!.Show(episode);
        ctrlPop.SetActive(!episode.openFlag);
        labelPop?.Write(OpensByVideo(episode) ? "Watch a video to unlock!" : "Unlock to Read");
        Object.OnTap(() => OnTap(episode, inDialogExp));
    }

    /// <summary>
    /// StoryVideos.Left is read at each call. The label keeps what was true when the row was
    /// filled, but the tap asks again, so a row that promised a video can name a rank once none are
    /// left.
    /// </summary>
    private static bool OpensByVideo(MainStoryInfo episode) => episode.sectionId == 1 && StoryVideos.Left != 0;

    private static void OnTap(MainStoryInfo episode, StoryCtrlMain02.inDialogExpDelegate inDialogExp)
    {
        var scene = AppSceneStory.Instance!;
        if (episode.openFlag)
        {
            scene.storyTutorialInfo.outAction();
            scene.NextScene(AppSceneStory.StoryType.Main, episode.actId, episode.episodeId, null);
        }
        else if (episode.sectionId >= 2)
        {
            // The needed experience goes in twice: once inside the message, and once as a number
            // beside the current value.
            inDialogExp(Say(Text.St_Dialog_Title02), Say(Text.St_Dialog_Text14, Line(NameOf(episode), 1), episode.storyOpenExp),
                episode.storyExp, episode.storyOpenExp);
        }
        else if (OpensByVideo(episode))
        {
            // The last argument joins act and episode: act 2, episode 5 gives "2-5".
            StorySelectDialogManager.ShowApplovinDialog("Confirm Story Unlock",
                "[323232FF]Watch a video to unlock a chapter of the Main Story?\n"
                    + $"(Limited to {StoryVideos.PerDay} times per day)",
                $"{episode.actId}-{episode.episodeId}");
        }
        else
            StorySelectDialogManager.InNeedRank(episode.actId, episode.storyOpenRank);
    }
}
