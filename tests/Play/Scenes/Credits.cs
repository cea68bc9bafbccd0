/*
 * Rolls the staff credits of one section. The scene downloads its resources first, then the roll
 * is created from its prefab, and onAwake and onStart are called by hand in that order. Time then
 * runs to just before IntroTime.
 */
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The rolls of credits, without the story that leads to them.</summary>
public static class Credits
{
    public static void CreditsPlain(Driver driver) => Roll(driver, 1);

    public static void CreditsWithFigures(Driver driver) => Roll(driver, 2);

    private static void Roll(Driver driver, int section)
    {
        var scene = AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag).AddComponent<AppSceneStaffRoll>();
        scene.FromNext(AppScreen.ScreenType.Story_Staffroll, new() { ["sectionId"] = section });
        var fetching = scene.Run(scene.DownloadResource());
        driver.WaitUntil(() => fetching.IsDone && !AppResourceManager.IsDownload, "the credits");
        Gallery.ShowTitle(false);
        AppBgmManager.PlayStop();
        // The instance is shared, so another is added only when there is none.
        if (TouchManager.Instance is null)
            scene.Object.AddComponent<TouchManager>();
        var roll = AppUIManager.CreateInstance(scene.GetPathMain(), App.UI.Footer, Gallery.Tag).GetComponent<StaffRollMain>()!;
        roll.onAwake();
        roll.onStart();
        // Until the title page stands.
        driver.Play(roll.IntroTime - 1);
    }
}
