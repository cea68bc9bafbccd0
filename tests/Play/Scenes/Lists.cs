/*
 * Shows the same scrolling list with 5000 lines or 3, either alone on the main layer or in a large
 * dialog above a long one. Fill serves them all: it gives the list a line prefab, a count and a
 * callback that dresses the line for an index.
 */
using System.Globalization;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>Lists on the screen and in dialogs, long and short.</summary>
public static class Lists
{
    private const string List = "Prefab/UI/Dialog/DialogContL_Scroll_V.prefab";
    private const string Line = "Prefab/UI/Dialog/DialogContL_LinkSkill_Item.prefab";

    public static void ListLong() => Fill(AppUIManager.CreateInstance(List, App.UI.Main, Gallery.Tag), 5000);

    /// <summary>Over a long one, which stands still and dark meanwhile.</summary>
    public static void ListShort() => OpenDialog(3);

    public static void ListInDialog() => OpenDialog(5000);

    private static void OpenDialog(int count)
    {
        ListLong();
        var dialog = UIDialogManager.Create(
            UIDialog.Window.Large, UIDialog.Icon.Info, "Lines", List, UIDialog.Button.L_Mi, "Close",
            bar => bar.GetComponentInSelfOrParent<UIDialog>()!.Out(), App.UI.Front, Gallery.Tag);
        // Filled before In, so the lines are set up when the dialog comes in.
        Fill(dialog.Object, count);
        dialog.In();
    }

    private static void Fill(SceneObject holder, int count) => holder.GetComponentInChildren<UIScrollViewCamera>()!.OnStart(
        Line, count, Gallery.Tag,
        (index, line) =>
        {
            line.Find("Label_Name")!.GetComponent<Label>()!.Text =
                string.Create(CultureInfo.InvariantCulture, $"Line {index + 1:#,0} of {count:#,0}");
            line.Find("Label_Limit")!.SetActive(false);
            line.Find("Ctrl_Act")!.SetActive(false);
        },
        null);
}
