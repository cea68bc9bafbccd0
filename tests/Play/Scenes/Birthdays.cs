/*
 * Builds an anniversary room for one member with a given number of points, and returns once it can
 * be looked at. Each scene only picks its numbers for Show, which puts the room's component on a
 * new root and runs Open as a coroutine while the driver waits for it.
 */
using System.Collections;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>
/// The rooms of the anniversary at some of their steps, one of each team. Each is built up from its first step.
/// </summary>
public static class Birthdays
{
    public static void BirthdayRoom00(Driver driver) => Show(driver, member: 1, points: 0);

    public static void BirthdayRoom02(Driver driver) => Show(driver, member: 5, points: 300);

    public static void BirthdayRoom05(Driver driver) => Show(driver, member: 11, points: 1500);

    public static void BirthdayRoom06(Driver driver) => Show(driver, member: 23, points: 2200);

    public static void BirthdayRoom19(Driver driver) => Show(driver, member: 31, points: 30_000);

    private static void Show(Driver driver, int member, long points)
    {
        var root = AppUIManager.CreateInstance(App.UI.Back, Gallery.Tag);
        var scene = root.AddComponent<AppSceneEventAnnivMain>();
        root.AddComponent<Stagehand>().Strike = scene.UnloadResource;
        var opening = scene.Run(Open());
        // Open being done isn't enough: the collider must be off too, or the room would still be
        // blocked.
        driver.WaitUntil(() => opening.IsDone && !AppUICollider.IsOn, "the room", 60);

        IEnumerator Open()
        {
            yield return Anniv2ndStepPtDataSet.Download(Gallery.Tag);
            // A step saved by an earlier room would otherwise carry over, so this goes before the
            // room reads its start values.
            AppSceneEventAnnivMain.DeleteStepSaveData();
            // No points means no rank: 0 points give 0, and 300 give 12.
            scene.FromNext(AppScreen.ScreenType.Mypage_EventAnnivMain, new()
            {
                ["AnnivMain_CharaId"] = member,
                ["AnnivMain_CharaTrackPoint"] = points,
                ["AnnivMain_CharaRanking"] = points == 0 ? 0u : 12u,
                ["AnnivMain_EventOpen"] = true,
            });
            yield return scene.DownloadResource();
            // Init builds on what was downloaded, so it waits for the queue to empty.
            yield return Engine.Scene.Wait.Until(() => !AppResourceManager.IsDownload);
            yield return scene.Init();
            scene.UpdateStart();
        }
    }
}
