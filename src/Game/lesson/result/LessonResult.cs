using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The result of a lesson in its two halves: a belt for each member, then mastery, missions and drops.</summary>
public sealed class LessonResult : LessonPart<LessonResult>
{
    /// <summary>So many drops have room in their full size.</summary>
    private const float RoomForDrops = 4.7f;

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
        if (shown.Length == 0)
            return;
        var scale = Math.Min(1, RoomForDrops / shown.Length);
        var middle = (row.Children[0].LocalPosition.X + row.Children[shown.Length - 1].LocalPosition.X) / 2;
        (row.LocalScale, row.LocalPosition) = (new Vector3(scale, scale, 1), new Vector3(-middle * scale, 0, 0));
    }
}
