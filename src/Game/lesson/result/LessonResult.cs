using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The result of a lesson in its two halves: a belt for each member, then mastery, missions and drops.</summary>
public sealed class LessonResult : LessonPart<LessonResult>
{
    private const int LongestRow = 5;

    /// <summary>So many drops have room side by side in their full size. Few are shown larger.</summary>
    private const float RoomForDrops = 4.7f, Largest = 1.36f, InTwoRows = 0.74f, DropSize = 114;

    /// <summary>A practice card is named below its picture.</summary>
    private const float RowPitch = 128, Raised = 6;

    [Part("Title")] public SceneObject ctrlTitleAnimation = null!;
    [Part("Belts")] public SceneObject ctrlChrBeltSetAnimation = null!;
    [Part("Summary")] public SceneObject ctrlInfoBeltSetAnimation = null!;

    /// <summary>That of slot 1 first, which stands in the middle.</summary>
    [Part("Belt_#")] public LessonResultBelt[] ctrlCheBelts = [];

    /// <summary>For one teacher, for two, and for the team of an outing.</summary>
    [Part("Master_#")] public SceneObject[] ctrlMasters = [];

    [Part("Mission_#")] public SceneObject[] ctrlMissionIcons = [];
    [Part("Label_Lesson")] public Label ctrlMasterLabelTitle = null!;
    [Part("Label_Mission_3")] public Label ctrlMissionLabelInfo03 = null!;
    [Part] public DropRow ctrlDrops = null!;

    /// <summary>A closed parcel for each, in the middle of the panel. Those beyond the last place aren't shown.</summary>
    public void SetDrops(IReadOnlyList<LessonMain.lessonClearItem> drops, string tag)
    {
        var row = ctrlDrops.Object;
        var shown = drops.Take(row.Children.Count).ToArray();
        ctrlDrops.Set([.. shown.Select(drop => new ItemEventInfoObject { type = drop.type, option_id = drop.optionId })], tag);
        foreach (var (i, drop) in shown.Index())
            ctrlDrops.Icon(i).Show(AppResourceManager.Load<Texture>(SysPath.GetIcon(drop.type, drop.optionId), tag),
                SysString.Format(SysString.GetCommon(FixedStringAppStringCmn.ID.Quantity), drop.num));
        var (columns, rows) = GridOf(shown.Length);
        foreach (var (i, place) in row.Children.Take(shown.Length).Index())
            place.LocalPosition =
                new((i % columns - (columns - 1) / 2f) * DropSize, ((rows - 1) / 2f - i / columns) * RowPitch, 0);
        var scale = Math.Min(rows == 1 ? Largest : InTwoRows, RoomForDrops / Math.Max(1, columns));
        (row.LocalScale, row.LocalPosition) = (new Vector3(scale, scale, 1), new Vector3(0, Raised, 0));
    }

    /// <summary>Many stand in two rows.</summary>
    private static (int Columns, int Rows) GridOf(int count) => count > LongestRow ? ((count + 1) / 2, 2) : (count, 1);
}
