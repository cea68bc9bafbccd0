using K7.Packer.Voices;

namespace K7.Packer.World;

/// <summary>
/// What members say, on the home screen and elsewhere. Numbers are made of the member's, the occasion's and the line's place
/// there, so new lines go below the old ones of their occasion.
/// </summary>
internal static class VoiceTables
{
    // Kinds of packages. The four teams have the general ones, numbered like them.
    private const int General = 1, OwnBirthday = 3, YourBirthday = 4;
    private const int YourBirthdayPackage = 5, FirstOwnBirthdayPackage = 100;

    // Categories of sheets: what is said every day, and what is said on some days only.
    private const int Everyday = 1, SomeDays = 101;

    /// <summary>The category of what a member says when their SSR card comes to a tryout.</summary>
    private const int Tryout = 4;

    /// <summary>The occasions of the home screen: the first cue, the rank among lines, and the time of day.</summary>
    private static readonly (string Kind, int Cue, int Priority, int? Time)[] Home =
        [("morning", 10, 60, 1), ("noon", 20, 60, 2), ("night", 30, 60, 3), ("late", 40, 60, 4), ("home", 50, 0, null)];

    /// <summary>What else they say aloud: the category of the sheet, and the cues in the order of the lines.</summary>
    private static readonly (string Kind, int Category, string[] Cues)[] Elsewhere =
    [
        ("lesson", 8, ["lesson01", "lesson02", "lesson03"]),
        ("grow", 3, ["1", "2"]),
        ("bloom", 3, ["4", "5"]),
        ("come", 5, ["0"]),
        ("done", 7, ["0"]),
    ];

    /// <summary>Fills the tables, and tells all that is said aloud.</summary>
    public static List<SpokenLine> Fill(WorldDraft world)
    {
        var (lines, voices) = (new List<SpokenLine>(), new List<MVoiceObject>());
        var packages = new List<MVoicePackageObject>();
        for (var team = 1; team <= 4; team++)
            packages.Add(new() { voice_package_id = team, team_type = team, voice_type = General });
        packages.Add(new() { voice_package_id = YourBirthdayPackage, team_type = 5, voice_type = YourBirthday });

        foreach (var member in world.Source.All("member"))
        {
            if (member.All("card").FirstOrDefault(card => card.Get("rarity").Text == "SSR") is { } star)
                lines.Add(new(member.Number, Sheet(Tryout, member.Number), "0", star.Get("joins").Text));
            if (member.Find("says") is not { } says)
                continue;
            var (id, team) = (member.Number, WorldDraft.TeamOf(member, member.Get("team").Text));
            foreach (var (kind, first, priority, time) in Home)
                voices.AddRange(says.All(kind).Select((line, i) => Voice(id, team, first + i, line, priority, time)));
            voices.Add(Voice(id, YourBirthdayPackage, 1, says.Get("yours"), 30));

            var package = FirstOwnBirthdayPackage + id;
            packages.Add(new() { voice_package_id = package, team_type = team, voice_type = OwnBirthday, option_id = id });
            var birthday = Voice(id, package, 2, says.Get("birthday"), 40);
            (birthday.op_date, birthday.ed_date) = DayOf(member.Get("birthday"));
            voices.Add(birthday);

            foreach (var (kind, category, cues) in Elsewhere)
                lines.AddRange(says.All(kind).Zip(cues, (line, cue) => new SpokenLine(id, Sheet(category, id), cue, line.Text)));
        }
        foreach (var voice in voices)
        {
            var category = voice.voice_package_id < YourBirthdayPackage ? Everyday : SomeDays;
            lines.Add(new(voice.chara_id, Sheet(category, voice.chara_id), $"{voice.queue_name}", voice.serif!));
        }
        world.Master.m_voice = [.. voices.OrderBy(voice => voice.voice_id)];
        world.Master.m_voice_package = [.. packages];
        return lines;
    }

    private static MVoiceObject Voice(int member, int package, int cue, Thing line, int priority, int? time = null) => new()
    {
        voice_id = member * 100 + cue,
        voice_package_id = package,
        chara_id = member,
        queue_name = cue,
        serif = line.Text,
        priority = priority,
        time_period_type = time,
        op_date = WorldDraft.Begin,
        ed_date = WorldDraft.Never,
    };

    /// <summary>The day in the first year of the game, which was a leap year and so has everybody's birthday.</summary>
    private static (string Begin, string End) DayOf(Thing birthday) =>
        DateTime.TryParseExact($"2020 {birthday.Text}", "yyyy MMMM d", null, default, out var day)
            ? ($"{day:yyyy-MM-dd} 00:00:00", $"{day:yyyy-MM-dd} 23:59:59")
            : throw birthday.Error("A birthday reads like \"May 30\".");

    private static string Sheet(int category, int member) => $"Sound008_{category:000}_{member:000}";
}
