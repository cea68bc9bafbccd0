/*
 * Writes a part into its row. Line breaks are taken out of the title, while the body keeps its
 * own.
 */
namespace K7.Game;

/// <summary>The parts of a show.</summary>
public sealed class PerformanceUnitSelDialogCast : PerformanceUnitSelDialogBaseScrollView
{
    protected override void Write(SceneObject row, PerformanceUnitSelManager.ScrollViewItemData part)
    {
        var item = row.GetComponent<DialogCastItemMain>()!;
        (item.nameUILabel.Text, item.textUILabel.Text) = (part.title.ReplaceLineEndings(""), part.body);
    }
}
