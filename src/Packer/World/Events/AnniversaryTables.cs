using K7.Engine.Templates;
using static K7.Packer.World.ClientSheets;

namespace K7.Packer.World;

/// <summary>
/// The members' little stages at the anniversary: who has one, the points for its steps, and the dresses to wear on it.
/// </summary>
internal static class AnniversaryTables
{
    private const int LastStep = 19, HungDresses = 5;

    /// <summary>Open-ended, and still exact as a number in a data file.</summary>
    private const long Endless = 1_000_000_000_000;

    public static void Fill(WorldDraft world) => world.Master.m_event_anniv2nd_stage =
    [
        .. from stages in world.Source.All("stages")
        from stage in stages.All("stage")
        select new MEventAnniv2ndStageObject
        {
            event_id = world.Source.Find(stages, "event", stages.Text).Number,
            chara_id = world.MemberId(stage, stage.Word(0)),
            card_id = world.CardId(stage, $"{stage.Word(0)} 1"),
            title_id = world.Source.Find(stage, "title", stage.Word(1)).Number,
        },
    ];

    /// <summary>Written as "OUTFIT" and its four colours, then what is worn on the head with it.</summary>
    public static string[][] Dresses(WorldSource source) => [.. source.All("stages").Take(1).SelectMany(stages =>
        stages.All("dress").Select(dress => dress.Words).ToArray() is { Length: HungDresses } dresses
            ? dresses
            : throw stages.Error($"The hanger holds {HungDresses} dresses."))];

    /// <param name="dress">From 1; 0 is what the member wears anyway.</param>
    public static string SheetOf(int member, int dress) =>
        dress == 0 ? $"Img/SdChr/SdChr_{member:000}_001.png" : $"Img/3D/AnnivMain/Dress/Dress_{member:000}_{dress:00}.png";

    public static IEnumerable<(string Name, TemplateField[] Fields)> Sheets(WorldDraft world)
    {
        foreach (var stages in world.Source.All("stages").Take(1))
        {
            long[] firsts = [0, .. stages.Get("steps").Numbers.Select(points => (long)points), Endless];
            if (firsts.Length != LastStep + 2 || !firsts.SequenceEqual(firsts.Distinct().Order()))
                throw stages.Get("steps").Error($"There are {LastStep} steps, each for more points than the one before.");
            yield return ("Anniv2nd/StepPt/StepPt", [List("stepPtDataList", Enumerable.Range(0, LastStep + 1)
                .Select(step => Record(("step", $"Step{step}"), ("min", firsts[step]), ("max", firsts[step + 1] - 1))))]);
            yield return ("AnnivMain/Motion/Motion", [List("charaDataList", world.Master.m_event_anniv2nd_stage!
                .Select(stage => stage.chara_id).Distinct()
                .Select(member => Record(("charaId", member), ("motionDataList", Wardrobe(member)))))]);
        }

        IEnumerable<TemplateValue> Wardrobe(int member) => Enumerable.Range(0, 1 + Dresses(world.Source).Length).Select(dress =>
            Record(("doressPath", SheetOf(member, dress)), ("motionPath", dress == 0 ? "" : NumberOf(dress))));
    }

    private static string NumberOf(int dress) =>
        $"ScriptableObject/AnnivMain/TimelineCustomAsset/000/Timeline_Anniv_Stage000_{dress:00}.asset";
}
