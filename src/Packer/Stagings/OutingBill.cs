using K7.Packer.Packing;
using K7.Packer.Text;

namespace K7.Packer.Stagings;

/// <summary>
/// The table of an outing's map: "outing 1", below it each spot, and below that a line for each file with its kind. Table 0 has
/// what is common to all. An act is paid for before it is set up, so all that could spoil it is checked here.
/// </summary>
internal sealed class OutingBill(Direction heading, Scope scope, Func<string, string?> read)
{
    private const int Figures = 6;
    private const string Common = "Common", Stage = "UIPanel_3D", Backdrop = "UIPanel_Footer";
    private const string Figure = "Link_SdChr", ResultFigure = "SpotAll_Result";

    private static readonly string[] Spots = ["SpotA", "SpotB", "SpotC", "SpotD", "Sudden"];

    private static readonly string[] Kinds =
    [
        "None", "UIPanel_Main", Stage, Backdrop, ResultFigure, "Link_Spot", "Link_Obj", Figure, "TimelineAssetList",
        "TimelineEmoIconFile", "TimelineVoiceFile", "TimelineSoundFile", "TimelineMessageInfoFile", "TimelineMessageDataFile",
    ];

    /// <param name="made">All files of the production.</param>
    public PackedFile Pack(IReadOnlyList<PackedFile> made)
    {
        var number = (int)heading.NumberOf(heading.Next("its number"));
        heading.End();
        var spots = Pieces.Unfold(heading.Line.Children, scope).ToList();
        var wanted = number == 0 ? [Common] : Spots;
        if (!spots.Select(spot => spot.Line.Kind).SequenceEqual(wanted))
            throw heading.Error($"This table has the entries {string.Join(", ", wanted)}.");
        var table = new Record(("spotList", spots.ConvertAll(spot => Spot(spot.Line, spot.Scope, made))));
        return ContentJobs.Pack($"ScriptableObject/OutingMain/Master/Outing_{number:000}.asset", table.Fields);
    }

    private static void CheckCommon(SourceLine line, List<string> kinds)
    {
        if (kinds.Count(kind => kind == Figure) != Figures || kinds.Count(kind => kind == ResultFigure) != Figures)
            throw line.Error($"There are {Figures} figures for the spot, and {Figures} for the results.");
        if (!kinds.TakeWhile(kind => !kind.StartsWith("Link_", StringComparison.Ordinal)).Contains(Stage)
            || !kinds.TakeWhile(kind => kind != ResultFigure).Contains(Backdrop))
            throw line.Error($"{Stage} comes before its links, and {Backdrop} before the figures of the results.");
    }

    private Record Spot(SourceLine line, Scope values, IReadOnlyList<PackedFile> made)
    {
        var entries = Pieces.Unfold(line.Children, values)
            .Select(one => Playbill.Entry(one.Line, one.Scope, Kinds, read, made)).ToList();
        if (line.Kind == Common)
            CheckCommon(line, entries.ConvertAll(entry => entry.Kind));
        var kinds = entries.GroupBy(entry => entry.Kind, entry => entry.Fields)
            .Select(kind => new Record(("type", kind.Key), ("dataList", kind.ToList())));
        return new(("spotType", line.Kind), ("downloadTypeDataList", kinds.ToList()));
    }
}
