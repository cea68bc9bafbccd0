/*
 * Writes the story into its row with title and body unchanged; the row's prefab has to carry a
 * DialogSynopsisItemMain.
 */
namespace K7.Game;

/// <summary>The story of a show.</summary>
public sealed class PerformanceUnitSelDialogSynopsis : PerformanceUnitSelDialogBaseScrollView
{
    protected override void Write(SceneObject row, PerformanceUnitSelManager.ScrollViewItemData story)
    {
        var item = row.GetComponent<DialogSynopsisItemMain>()!;
        (item.titleUILabel.Text, item.textUILabel.Text) = (story.title, story.body);
    }
}
