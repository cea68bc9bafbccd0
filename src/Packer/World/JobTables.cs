using K7.Engine.Templates;
using K7.Server.World;
using static K7.Packer.World.ClientSheets;

namespace K7.Packer.World;

/// <summary>The part-time jobs: their places, the sheets of their tap games, and what a perfect game brings.</summary>
internal static class JobTables
{
    private const double LaneY = -270, TopY = 320;

    /// <summary>
    /// How far a pulsing target rises in a second for each unit of its radius: thirty frames of a cosine's mean.
    /// </summary>
    private const double PulseRise = 30 * 2 / Math.PI;

    /// <summary>The last balloon must have this long before the whistle, which comes a second early.</summary>
    private const double LastSeconds = 3;

    /// <param name="Pay">In percent.</param>
    private sealed record Target(double Time, int Lane, Thing Balloon, int Pay)
    {
        public int Coins => Balloon.NumberOf("coins", 0) * Pay / 100;

        public int BoxChance => Balloon.NumberOf("box", 0);

        public double Rises(double pace) => Balloon.Get("rises").Numbers[0] / pace;
    }

    public static void Fill(WorldDraft world) => world.Master.m_workspot = [.. Jobs(world).Select(at => new MWorkspotObject
    {
        workarea_id = at.Area.Number,
        workspot_id = at.Job.Number,
        spot_open_rank = at.Job.Get("rank").Number,
        standby_time = at.Job.Get("rests").Number,
        workspot_name_id = world.Texts.Add("D_ArbeitSpot", at.Area.Number * 100 + at.Job.Number, at.Job.Get("name").Text, at.Job),
        random_reward_item = world.GoodsOf(at.Job, "drops"),
    })];

    public static WorkRule[] Rules(WorldDraft world) => [.. Jobs(world).Select(at => new WorkRule
    {
        workarea_id = at.Area.Number,
        workspot_id = at.Job.Number,
        coin_max = at.Job.All("sheet").Max(sheet => Targets(world, at.Area, at.Job, sheet).Sum(target => target.Coins)),
        item_max = at.Job.All("sheet").Max(sheet => Targets(world, at.Area, at.Job, sheet).Count(target => target.BoxChance > 0)),
        first_clear = world.GoodsOf(at.Job, "first"),
    })];

    /// <summary>The clients' records, by their paths.</summary>
    public static IEnumerable<(string Name, TemplateField[] Fields)> Sheets(WorldDraft world)
    {
        yield return ("master", [List("timeList", [Record(("gameTime", world.Source.The("shift").Number))])]);
        foreach (var area in world.Source.All("area"))
        {
            var jobs = area.All("job").ToArray();
            yield return ($"Area/area_{area.Number:000}",
            [
                List("sheetList", jobs.SelectMany(job =>
                    job.All("sheet").Select((sheet, i) => Sheet(world, area, job, sheet, i + 1)))),
                List("laneList", area.Get("lanes").Numbers.Select((x, i) =>
                    Record(("laneId", i + 1), ("pos", new[] { x, LaneY })))),
                List("rateList", jobs.Select(job => Record(("spotId", job.Number),
                    ("rateData", job.All("sheet").Select((sheet, i) => Record(("rate", sheet.Number), ("kindId", i + 1))))))),
                List("fluxRateList", jobs.Select(job => Record(("spotId", job.Number),
                    ("rateData", job.All("work").Select(set => Record(("rate", set.NumberAt(2)), ("sequenceId", set.Number))))))),
                List("fluxPathList", jobs.SelectMany(job => job.All("work")).Select(Props)),
            ]);
        }
    }

    private static IEnumerable<(Thing Area, Thing Job)> Jobs(WorldDraft world) =>
        world.Source.All("area").SelectMany(area => area.All("job").Select((job, i) => job.Number == i + 1
            ? (area, job)
            : throw job.Error("The jobs of an area count from 1, without gaps.")));

    private static TemplateValue Props(Thing set) => Record(("sequenceId", set.Number), ("dataList", new[]
    {
        Record(("parentPath", "Link_Obj"), ("resourcePath", $"Prefab/3D/ArbeitMain/Obj/{set.Word(1)}"),
            ("objectName", set.Word(1))),
    }));

    private static TemplateValue Sheet(WorldDraft world, Thing area, Thing job, Thing sheet, int kind)
    {
        var (targets, pace) = (Targets(world, area, job, sheet).ToArray(), job.Get("pace").Numbers[0]);
        foreach (var lane in targets.GroupBy(target => target.Lane))
            foreach (var (first, next) in lane.Zip(lane.Skip(1)))
                if (next.Time + next.Rises(pace) < first.Time + first.Rises(pace))
                    throw sheet.Error($"In lane {lane.Key}, the {next.Balloon.Name} of second {next.Time} would hide another.");
        return Record(("spotId", job.Number), ("kindId", kind),
            ("sheetData", targets.GroupBy(target => target.Time).Select(group => Record(
                ("appearTime", group.Key), ("lineData", group.Select(target => Detail(target, pace)))))));
    }

    private static TemplateValue Detail(Target target, double pace)
    {
        var (balloon, moves) = (target.Balloon, target.Balloon.Get("moves"));
        var seconds = target.Rises(pace);
        var pattern = WorldDraft.OneOf(moves, moves.Text, "straight", "swaying", "pulsing");
        return Record(
            ("laneId", target.Lane), ("scale", balloon.Get("size").Numbers[0]), ("speed", seconds), ("patternId", pattern),
            ("radius", moves.Text == "pulsing" ? (TopY - LaneY) / seconds / PulseRise : 70), ("laps", 0.8),
            ("colorId", balloon.Number), ("coinNum", target.Coins), ("itemCount", 1),
            ("coinRate", 100 - target.BoxChance), ("itemRate", target.BoxChance));
    }

    /// <summary>A line is "SECOND BALLOON LANES", and with "every SECONDS" they come one after another.</summary>
    private static IEnumerable<Target> Targets(WorldDraft world, Thing area, Thing job, Thing sheet) =>
        sheet.Everything.SelectMany(line =>
        {
            var balloon = world.Source.Find(line, "balloon", line.Word(0));
            var lanes = line.Words.Skip(1).TakeWhile(word => word != "every").Select(line.Whole).ToArray();
            var (start, step) = (Seconds(line, line.Kind), line.Words.Contains("every") ? Seconds(line, line.Words[^1]) : 0);
            if (lanes.Any(lane => lane < 1 || lane > area.Get("lanes").Words.Length))
                throw line.Error("There is no such lane.");
            if (start + step * (lanes.Length - 1) > world.Source.The("shift").Number - LastSeconds)
                throw line.Error("The shift is over before these can be tapped.");
            var pay = job.NumberOf("pays", 100);
            return lanes.Select((lane, i) => new Target(Math.Round(start + i * step, 2), lane, balloon, pay));
        }).OrderBy(target => target.Time);

    private static double Seconds(Thing line, string word) =>
        double.TryParse(word, System.Globalization.CultureInfo.InvariantCulture, out var seconds)
            ? seconds
            : throw line.Error($"\"{word}\" should be seconds.");
}
