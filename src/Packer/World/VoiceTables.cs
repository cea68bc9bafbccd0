namespace K7.Packer.World;

/// <summary>
/// What members say, on the home screen and elsewhere. Numbers are made of the member's, the occasion's and the line's place there, so new lines
/// go below the old ones of their occasion.
/// </summary>
internal static class VoiceTables
{
    private const int General = 1, OwnBirthday = 3, YourBirthday = 4;
    private const int YourBirthdayPackage = 5, FirstOwnBirthdayPackage = 100;
    private const int FirstYear = 101; // the sheets of what is said on some days only

    /// <summary>The occasions of the home screen: cue numbers, rank among lines, and time of day.</summary>
    private static readonly (string Kind, int Cue, int Priority, int? Time)[] Home =
        [("morning", 10, 60, 1), ("noon", 20, 60, 2), ("night", 30, 60, 3), ("late", 40, 60, 4), ("home", 50, 0, null)];

    /// <summary>What else they say aloud: the category of the sheet, and the cues in the order of the lines.</summary>
    private static readonly (string Kind, int Category, string[] Cues)[] Elsewhere =
    [
        ("lesson", 8, ["lesson01", "lesson02", "lesson03"]), ("grow", 3, ["1", "2"]), ("bloom", 3, ["4", "5"]), ("come", 5, ["0"]), ("done", 7, ["0"]),
    ];

    /// <summary>Fills the tables, and tells all that is said aloud.</summary>
    public static List<SpokenLine> Fill(WorldDraft world)
    {
        var lines = new List<SpokenLine>();
        var voices = new List<MVoiceObject>();
        var packages = Enumerable.Range(1, 4).Select(team => new MVoicePackageObject { voice_package_id = team, team_type = team, voice_type = General }).ToList();
        packages.Add(new() { voice_package_id = YourBirthdayPackage, team_type = 5, voice_type = YourBirthday });
        foreach (var member in world.Source.All("member"))
        {
            if (member.Find("says") is not { } says)
                continue;
            foreach (var (kind, category, cues) in Elsewhere)
                lines.AddRange(says.All(kind).Zip(cues, (line, cue) => new SpokenLine(member.Number, Sheet(category, member.Number), cue, line.Text)));
            var team = WorldDraft.TeamOf(member, member.Get("team").Text);
            foreach (var (kind, cue, priority, time) in Home)
                foreach (var (line, i) in says.All(kind).Select((line, i) => (line, i)))
                    Add(team, cue + i, line, priority, time);
            Add(YourBirthdayPackage, 1, says.Get("yours"), 30);

            var package = FirstOwnBirthdayPackage + member.Number;
            packages.Add(new() { voice_package_id = package, team_type = team, voice_type = OwnBirthday, option_id = member.Number });
            // A leap year has everybody's birthday.
            var birthday = DateTime.ParseExact($"2020 {member.Get("birthday").Text}", "yyyy MMMM d", null);
            Add(package, 2, says.Get("birthday"), 40, day: birthday);

            void Add(int package, int cue, Thing line, int priority, int? time = null, DateTime? day = null) => voices.Add(new MVoiceObject
            {
                voice_id = member.Number * 100 + cue, voice_package_id = package, chara_id = member.Number, queue_name = cue, serif = line.Text,
                priority = priority, time_period_type = time, op_date = day is null ? WorldDraft.Begin : $"{day:yyyy-MM-dd} 00:00:00",
                ed_date = day is null ? WorldDraft.Never : $"{day:yyyy-MM-dd} 23:59:59",
            });
        }
        lines.AddRange(voices.Select(voice => new SpokenLine(voice.chara_id, Sheet(voice.voice_package_id <= 4 ? 1 : FirstYear, voice.chara_id),
            $"{voice.queue_name}", voice.serif!)));
        world.Master.m_voice = [.. voices.OrderBy(voice => voice.voice_id)];
        world.Master.m_voice_package = [.. packages];
        return lines;
    }

    private static string Sheet(int category, int member) => $"Sound008_{category:000}_{member:000}";
}
