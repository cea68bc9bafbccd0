/*
 * Opens the empty-list notices and filter dialogs of the story lists directly, by adding the
 * component that owns them to a fresh object under the gallery's tag.
 */
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The dialogs of the story lists that one hardly meets in play.</summary>
public static class StoryLists
{
    public static void StoryNoEvents() => Make<StoryCtrlTabR>().Noevent();

    public static void StoryNoBookmarks()
    {
        // The static call below follows the creation of the manager, whose returned reference is
        // not needed.
        Make<StorySelectDialogManager>();
        StorySelectDialogManager.InErrorNoItem(null);
    }

    public static void StoryFilterParts() => Make<StoryUtil>().InDialogSortMain(1, null);

    public static void StoryFilterEventYears() => Make<StoryUtil>().InDialogSortEvent(3, null);

    public static void StoryFilterShortYears() => Make<StoryUtil>().InDialogSortMini(2, null);

    public static void StoryFilterRows()
    {
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.None, "Filter", SysPath.Prefab.UI.Story.Path_DialogContM_StoryFilter,
            UIDialog.Button.S_Po, "OK", StorySelectDialogManager.Close, App.UI.Front, Gallery.Tag);
        var rows = dialog.ui!.GetComponent<DialogContMStoryFilter>()!;
        // The rows are set up first, then given their starting choice, and the dialog comes in
        // last.
        rows.Setup(null, null);
        rows.Init(1, 2);
        dialog.In();
    }

    private static T Make<T>() where T : Component, new() =>
        AppUIManager.CreateInstance(App.UI.Front, Gallery.Tag).AddComponent<T>();
}
