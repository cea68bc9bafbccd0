/*
 * Shows title screens by number and opens title dialogs directly. Where the game makes a dialog
 * itself, the scene finds it as the panel's newest child and attaches it to the gallery's tag, so
 * that it is cleared with the rest.
 */
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The title screens, and dialogs of the title that no button leads to.</summary>
public static class Titles
{
    public static void TitleTroupe(Driver driver) => Show(driver, 1);

    public static void TitlePremiere(Driver driver) => Show(driver, 2);

    public static void TitleSeasons(Driver driver) => Show(driver, 5);

    public static void TitlePick(Driver driver) => Show(driver, 9);

    public static void TitleLogOut()
    {
        World.Current.Root.GetComponentInChildren<TitleMain>()!.OnLoginOut();
        // Has to follow at once: the last child is taken to be the dialog just opened.
        AppTagManager.Attach(AppUIManager.GetPanel(App.UI.Front)!.Object.Children[^1], Gallery.Tag);
    }

    public static void Birthday() => UIDialogManager.CreateBirthDay(
        date => UIDialogManager.CreateBelt(App.UI.Front, Gallery.Tag).In($"Born on {date.year}-{date.month}-{date.day}"),
        App.UI.Front, Gallery.Tag, null).In();

    public static void SignInWithTheThirdService()
    {
        new AppleOauthLogin().Login();
        AppTagManager.Attach(AppUIManager.GetPanel(App.UI.Overlay)!.Object.Children[^1], Gallery.Tag);
    }

    private static void Show(Driver driver, int number)
    {
        Gallery.ShowTitle(false);
        var title = AppUIManager.CreateInstance($"Prefab/UI/Title/Title{number:000}", App.UI.Footer, Gallery.Tag)
            .GetComponent<TitleMain>()!;
        title.Download();
        // The start-up calls below wait for the pictures. Number 1 stands for the prefab Title001.
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the title's pictures");
        title.OnAwake("0");
        // A title without this component is passed over.
        title.GetComponent<Title000Base>()?.OnAwake();
        title.OnScreen();
        title.OnStart();
    }
}
