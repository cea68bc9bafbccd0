using System.Globalization;
using K7.Packer.Voices;

namespace K7.Packer.World;

/// <summary>
/// What members say, on the home screen and elsewhere. Numbers are made of the member's, the occasion's and the line's place
/// there, so new lines go below the old ones of their occasion.
/// </summary>
internal static class VoiceTables
{
    // Kinds of packages. The four teams have the general ones, numbered like them.
    private const int General = 1, Season = 2, OwnBirthday = 3, YourBirthday = 4, Cast = 6;
    private const int YourBirthdayPackage = 5, FirstOwnBirthdayPackage = 100, FirstSet = 201;

    /// <summary>
    /// The category of the sheets with what is said every day. What is said on some days only has one for each year.
    /// </summary>
    private const int Everyday = 1;

    private static readonly DateTime Opening = new(2019, 10, 23);

    /// <summary>The seasons that sets can be for, by the numbers under which clients know their names.</summary>
    private static readonly Dictionary<string, int> Seasons = new()
    {
        ["new-year"] = 1,
        ["valentine"] = 2,
        ["first-flowers"] = 3,
        ["april-fools"] = 4,
        ["early-summer"] = 5,
        ["star-festival"] = 7,
        ["summer-holidays"] = 8,
        ["halloween"] = 10,
        ["winter-holidays"] = 12,
        ["anniversary"] = 100,
        ["second-anniversary"] = 101,
    };

    /// <summary>The category of what a member says when their SSR card comes to a tryout.</summary>
    private const int Tryout = 4;

    /// <summary>The occasions of the home screen: the first cue, the rank among lines, and the time of day.</summary>
    private static readonly (string Kind, int Cue, int Priority, int? Time)[] Home =
        [("morning", 10, 60, 1), ("noon", 20, 60, 2), ("night", 30, 60, 3), ("late", 40, 60, 4), ("home", 50, 0, null)];

    /// <summary>What else they say aloud: the category of the sheet, and the cues in the order of the lines.</summary>
    private static readonly (string Kind, int Category, string[] Cues)[] Elsewhere =
    [
        ("lesson", 8, ["lesson01", "lesson02", "lesson03"]),
        ("warm-up", 8, ["lesson04"]),
        ("wrap-up", 8, ["lesson05"]),
        ("grow", 3, ["1", "2"]),
        ("bloom", 3, ["4", "5"]),
        ("come", 5, ["0", "1"]),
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
            foreach (var (kind, category, cues) in Elsewhere)
                lines.AddRange(LinesOf(member, kind).Zip(cues, (line, cue) =>
                    new SpokenLine(member.Number, Sheet(category, member.Number), cue, line)));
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
        }
        foreach (var set in world.Source.All("voices"))
        {
            packages.Add(Package(world, set));
            voices.AddRange(set.All("says").Select((line, place) => Voice(world, set, line, place)));
        }
        foreach (var voice in voices)
        {
            var category = voice.voice_package_id < YourBirthdayPackage ? Everyday : YearOf(voice) * 100 + 1;
            lines.Add(new(voice.chara_id, Sheet(category, voice.chara_id), $"{voice.queue_name}", voice.serif!));
        }
        world.Master.m_voice = [.. voices.OrderBy(voice => voice.voice_id)];
        world.Master.m_voice_package = [.. packages.OrderBy(package => package.voice_package_id)];
        return lines;
    }

    /// <summary>Those who have only a few lines need no "says" around them.</summary>
    public static string[] LinesOf(Thing member, string kind) =>
        [.. (member.Find("says") ?? member).All(kind).Select(line => line.Text)];

    /// <summary>A set by its name, the lines for the player's birthday, or by a member's name the one for their own.</summary>
    public static int PackageId(WorldDraft world, Thing asker, string name) => name == "your-birthday" ? YourBirthdayPackage
        : world.Source.All("member").FirstOrDefault(member => member.Name == name) is { } member
            ? FirstOwnBirthdayPackage + member.Number
            : world.Source.Find(asker, "voices", name).Number;

    /// <summary>The shelves of the exchange. An offered set that is on none has one to itself, numbered as its offer.</summary>
    public static IEnumerable<(int Number, string About, int[] Sets)> Shelves(WorldDraft world)
    {
        var shelves = world.Source.All("shelf").Select(shelf => (shelf.Number, About: shelf.Get("about").Text,
            Sets: shelf.All("holds").SelectMany(sets => sets.List).Select(set => PackageId(world, shelf, set)).ToArray()))
            .ToList();
        return shelves.Concat(
            from offer in world.Source.All("exchange")
            where offer.Get("tab").Text == "voice"
            let set = PackageId(world, offer, offer.Get("gives").Text.Split(' ')[^1])
            where !shelves.Exists(shelf => shelf.Sets.Contains(set))
            select (offer.Number, offer.Get("about").Text, new[] { set }));
    }

    /// <summary>The lines that are spoken in a role, written as "ROLE, PROGRAM, CARD".</summary>
    public static IEnumerable<(int Voice, string Role, string Program, int Card)> Roles(WorldDraft world) =>
        from set in world.Source.All("voices")
        from line in set.All("says").Index()
        from role in line.Item.All("as")
        select role.List is [var name, var program, var card]
            ? (IdOf(set, line.Index), name, world.Source.Find(role, "program", program).Get("name").Text,
                world.CardId(role, card, 2))
            : throw role.Error("A role is who is played, the program and a card, with commas between.");

    /// <summary>A set belongs to the team of who speaks first.</summary>
    private static MVoicePackageObject Package(WorldDraft world, Thing set)
    {
        var (occasion, first) = (set.Get("for"), world.Source.Find(set, "member", set.Get("says").Word(0)));
        WorldDraft.OneOf(occasion, occasion.Text, ["cast", .. Seasons.Keys]);
        return new()
        {
            voice_package_id = set.Number >= FirstSet ? set.Number : throw set.Error($"The numbers of sets begin at {FirstSet}."),
            team_type = WorldDraft.TeamOf(first, first.Get("team").Text),
            voice_type = occasion.Text == "cast" ? Cast : Season,
            season_type = Seasons.TryGetValue(occasion.Text, out var season) ? season : null,
        };
    }

    private static MVoiceObject Voice(WorldDraft world, Thing set, Thing line, int place) =>
        DateTime.TryParseExact(set.Get("said").Text, "yyyy-MM-dd", null, default, out var day) && day >= Opening
            ? new()
            {
                voice_id = IdOf(set, place),
                voice_package_id = set.Number,
                chara_id = world.MemberId(line, line.Word(0)),
                queue_name = IdOf(set, place),
                serif = line.Name,
                priority = 50,
                op_date = $"{day:yyyy-MM-dd} 00:00:00",
                ed_date = $"{day.AddDays(6):yyyy-MM-dd} 23:59:59",
            }
            : throw set.Get("said").Error($"A date reads 2020-07-13, and none lies before {Opening:yyyy-MM-dd}.");

    private static int IdOf(Thing set, int place) => set.Number * 100 + place;

    /// <summary>The year of the game in which a line came out, from 1.</summary>
    private static int YearOf(MVoiceObject voice) =>
        DateTime.Parse(voice.op_date!, CultureInfo.InvariantCulture) is var day
        && day >= Opening.AddYears(day.Year - Opening.Year)
            ? day.Year - Opening.Year + 1
            : day.Year - Opening.Year;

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
