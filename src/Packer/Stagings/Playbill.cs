using K7.Packer.Packing;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>
/// The table of a show: "show 1 music=SHEET order=2,1,3,4,5,6", and below it a line for each file with its kind. A player pays
/// for a show before it is set up, so all that could stop it is checked here.
/// </summary>
internal sealed class Playbill(Direction heading, Scope scope, Func<string, string?> read)
{
    private const int Parts = 6;

    private static readonly string[] Kinds =
    [
        "None", "App", "LoadOnly", "UIPanel_Main", "UIPanel_Main_Narration", "UIPanel_RenderTex", "UIPanel_3D", "All_CtrlScale",
        "Link_SdChr", "Link_Obj", "TimelineDirectorAll", "TimelineDirectorList", "TimelineSoundFile", "TimelineMessageInfoFile",
        "TimelineMessageDataFile", "TimelineEmoIconFile", "TimelineNarrationFile", "TimelineVoiceFile",
        "TimelineShowLabelInfoFile", "TimelineShowLabelDataFile",
    ];

    /// <param name="scenes">The production's timelines.</param>
    /// <param name="made">All files of the production.</param>
    public PackedFile Pack(IReadOnlyList<Scene> scenes, IReadOnlyList<PackedFile> made)
    {
        var number = (int)heading.NumberOf(heading.Next("its number"));
        var (music, order) = (Music(), Order());
        heading.End();
        var entries = Pieces.Unfold(heading.Line.Children, scope)
            .Select(one => Entry(one.Line, one.Scope, Kinds, read, made)).ToList();
        CheckTimelines([.. scenes.Where(scene => entries.Exists(entry => entry.Path == scene.Path))]);

        var kinds = entries.GroupBy(entry => entry.Kind, entry => entry.Fields)
            .Select(kind => new Record(("type", kind.Key), ("dataList", kind.ToList())));
        var table = new Record(("placeList", kinds), ("bgmList", new[] { music }),
            ("idxList", order.Select(part => new Record(("order", part)))));
        return ContentJobs.Pack($"ScriptableObject/Performance/Master/performance_{number:000}.asset", table.Fields);
    }

    /// <summary>The cast screen plays it as the jukebox would.</summary>
    private Record Music()
    {
        var sheet = heading.Need("music").ToString();
        return sheet.StartsWith("Sound007_001_", StringComparison.Ordinal) && read($"sound/Sound007/{sheet}.txt") is not null
            ? new(("cueSheetName", sheet), ("downloadPath", $"Sound/Sound007/{sheet}"), ("streaming", false))
            : throw heading.Error($"\"{sheet}\" is no sheet of the jukebox.");
    }

    private int[] Order()
    {
        var order = heading.Find("order") is { Items: [_, ..] } value
            ? Array.ConvertAll(heading.Numbers(value), part => (int)part)
            : [];
        return order is [] || order.Order().SequenceEqual(Enumerable.Range(1, Parts))
            ? order
            : throw heading.Error($"The order names each of the {Parts} parts once.");
    }

    /// <summary>A line of a table: one of the kinds, and a file that is written or that the production makes.</summary>
    internal static (string Kind, string Path, Record Fields) Entry(
        SourceLine line, Scope values, string[] kinds, Func<string, string?> read, IReadOnlyList<PackedFile> made)
    {
        if (!kinds.Contains(line.Kind))
            throw line.Error($"A show has no files of the kind \"{line.Kind}\".{Spelling.Hint(line.Kind, kinds)}");
        var d = new Direction(line, line.Kind, line.Words, values);
        var path = d.Next("a path").ToString();
        var file = path + (path.StartsWith("Prefab/", StringComparison.Ordinal) ? ".prefab" : ".asset");
        if (read(file) is null && !made.Any(own => own.Path == file))
            throw line.Error($"There is no {file}.");
        var fields = new Record(("parentPath", d.Text("into")), ("resourcePath", file), ("objectName", d.Text("name")));
        d.End();
        return (line.Kind, path, fields);
    }

    private void CheckTimelines(Scene[] played)
    {
        if (played.Sum(scene => scene.Stage.Happenings.Count(one => one.Kind == Happening.Kinds.Clock)) != 1)
            throw heading.Error("Exactly one of a show's timelines has a \"clock\".");
        var slots = played.SelectMany(scene => scene.Parts).Select(part => part.Role.Slot).ToHashSet();
        if (Enumerable.Range(1, Parts).FirstOrDefault(slot => !slots.Contains(slot)) is > 0 and var idle)
            throw heading.Error($"The figure of slot {idle} never comes on stage.");
    }
}
