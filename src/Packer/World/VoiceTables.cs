namespace K7.Packer.World;

/// <summary>
/// What members say on the home screen. Numbers are made of the member's, the occasion's and the line's place there, so new lines
/// go below the old ones of their occasion.
/// </summary>
internal static class VoiceTables
{
    private const int General = 1, OwnBirthday = 3, YourBirthday = 4;
    private const int YourBirthdayPackage = 5, FirstOwnBirthdayPackage = 100;

    /// <summary>The occasions of the home screen: cue numbers, rank among lines, and time of day.</summary>
    private static readonly (string Kind, int Cue, int Priority, int? Time)[] Home =
        [("morning", 10, 60, 1), ("noon", 20, 60, 2), ("night", 30, 60, 3), ("late", 40, 60, 4), ("home", 50, 0, null)];

    public static void Fill(WorldDraft world)
    {
        var voices = new List<MVoiceObject>();
        var packages = Enumerable.Range(1, 4).Select(team => new MVoicePackageObject { voice_package_id = team, team_type = team, voice_type = General }).ToList();
        packages.Add(new() { voice_package_id = YourBirthdayPackage, team_type = 5, voice_type = YourBirthday });
        foreach (var member in world.Source.All("member"))
        {
            if (member.Find("says") is not { } says)
                continue;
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
        world.Master.m_voice = [.. voices.OrderBy(voice => voice.voice_id)];
        world.Master.m_voice_package = [.. packages];
    }
}
