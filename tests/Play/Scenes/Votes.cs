/*
 * Builds the cut-in by hand from downloaded prefabs. VoteCutIn waits for the files and then for
 * the event texts, fills in picture, name and message, hangs a small figure in the panel, and
 * starts the animations last, when all they show is in place.
 */
using K7.Engine.Animation;
using K7.Engine.Graphics;
using K7.Engine.Ui;
using K7.Game;
using static K7.Game.AppSceneEventVoteChrMain;

namespace K7.Play.Scenes;

/// <summary>The cut-in of a vote without a vote.</summary>
public static class Votes
{
    public static void VoteCutIn(Driver driver)
    {
        const string Large = "Img/Chr20/Chr20_001_003.png", Small = "Img/SdChr/SdChr_001_003.png";
        SysDownload.Download(
            [PathData.Path_Event_Vote_Cutin, PathData.Path_SdChr01, PathData.Path_BaseSdChr, Large, Small], Gallery.Tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the cut-in", 60);
        var texts = new K7.Engine.Scene.Routine(SysString.LoadCategory([FixedStringAppCategory.ID.Event]));
        // The condition itself steps the routine, once at each check, so this wait is what drives
        // the loading as well as what watches it.
        driver.WaitUntil(() =>
        {
            texts.Step();
            return texts.IsDone;
        }, "its words", 60);

        var cutIn = AppUIManager.CreateInstancePanel(PathData.Path_Event_Vote_Cutin, Gallery.Tag);
        // Pictures that are switched off at this moment get the large image too.
        foreach (var picture in cutIn.GetComponentsInChildren<Picture>(includeInactive: true))
            picture.Texture = AppResourceManager.Load<Texture>(Large, Gallery.Tag);
        cutIn.FindDeep("Label_Name")!.GetComponent<Label>()!.Text = "Juniper";
        cutIn.FindDeep("Label_Msg")!.GetComponent<Label>()!.Text = "I heard that all the way up in the gallery! Do it again!";

        var figure = AppUIManager.CreateInstance(PathData.Path_SdChr01, cutIn.FindDeep("Link_SdChr")!, Gallery.Tag)
            .GetComponent<CharactorSdScript>()!;
        figure.SetTexture(AppResourceManager.Load<Texture>(Small, Gallery.Tag));
        // The motions come from a prefab of their own, whose animator lends its set to the figure
        // before Play asks for one by name.
        figure.ctrlActAnimator!.MotionSet =
            AppUIManager.CreateInstance(PathData.Path_BaseSdChr, cutIn, Gallery.Tag).GetComponent<Animator>()!.MotionSet;
        figure.ctrlActAnimator.Play(EventData.EventCutInAnimeNameActIn);
        figure.ctrlFaceAnimator!.Play(EventData.EventCutInAnimeNameFaceIn);
        cutIn.GetComponent<Animator>()!.Play("In");
    }
}
