/*
 * Holds the world's rows, texts and sheets against each other and against what screens, pictures
 * and the server make of them. Most tests only look at World, which is read once from the real
 * content and shared, so they must not change it. Tests that need other content call Copy first,
 * change the files in their own temporary folder with Append or Slip, and read that folder anew.
 * TextIds walks through the rows by reflection and collects the numbers of the texts they name.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using K7.Api.Master;
using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Text;
using K7.Packer.World;
using K7.Server.World;

namespace K7.Packer.Tests;

/// <summary>The world as it is written in content/world.</summary>
public sealed partial class WorldContentTests : IDisposable
{
    /// <summary>
    /// Must stand above World: static fields are set from top to bottom, and World reads this path.
    /// </summary>
    private static readonly string Content = Path.GetFullPath(Path.Combine(Here(), "../../../../content"));
    /// <summary>
    /// If the content cannot be read, this throws while the class is being initialised, and all
    /// tests here fail with the same error.
    /// </summary>
    private static readonly WorldContent World = WorldContent.Read(Content);

    /// <summary>
    /// Made for each test and each case, and left empty unless Copy is called.
    /// </summary>
    private readonly string _copy = Directory.CreateTempSubdirectory("k7-world-").FullName;

    public void Dispose() => Directory.Delete(_copy, recursive: true);

    [Fact]
    public void The_server_has_no_complaint() => Assert.Empty(WorldChecker.Check(new GameWorld(World.Master, World.Rules)));

    [Fact]
    public void Neighbors_bring_the_one_who_stands_for_them() => Assert.All(World.Rules.neighbours!,
        neighbor => Assert.Contains(neighbor.favorite_cards![0], neighbor.performance_cards!));

    [Fact]
    public void An_etudes_panels_promise_what_the_server_pays()
    {
        var rules = World.Rules.etudes;
        // One entry for each rule, in the order of over_acts: the first rule has one factor, on
        // panel Bonus05, the third has three.
        string[][] panels = [["05"], ["03", "06"], ["02", "05", "07"]];
        Assert.Equal(panels.Select(marks => marks.Select(Factor)), rules.over_acts!.Select(rule => rule.factors!));
        Assert.Equal(Factor("Max"), rules.full_gauge);
        // Both sides become "first second points". A hand with one group has no second= in the
        // template, and its empty match is padded to "0", as ElementAtOrDefault gives 0 for the
        // rule. So first=3 pays="+1,200" and a hand of group 3 with 1200 points both read "3 0
        // 1200".
        Assert.Equal(
            rules.hands!.Select(hand => $"{hand.groups![0]} {hand.groups.ElementAtOrDefault(1)} {hand.points}"),
            Regex.Matches(Template("Chance"), @"first=(\d)(?: second=(\d))? pays=""\+([\d,]+)").Select(line =>
                $"{line.Groups[1]} {line.Groups[2].Value.PadLeft(1, '0')} {line.Groups[3].Value.Replace(",", "")}"));

        // Takes what stands between the first × and the next quote, so "×1.5" gives 1.5. Factors
        // are compared as text: 1.50 would not match 1.5.
        static string Factor(string panel) => Template("Bonus" + panel).Split('×')[1].Split('"')[0];

        // Read from the real content, so renaming one of these templates fails the test with a
        // missing file.
        static string Template(string name) => File.ReadAllText($"{Content}/Prefab/UI/EtudeMain/EtudeMain_{name}.prefab");
    }

    [Fact]
    public void Every_text_that_a_row_names_is_there()
    {
        var texts = World.Texts.Categories.SelectMany(category => category.Entries).Select(entry => entry.Id).ToHashSet();
        // A 0 stands for no text and is passed over. The place in each pair is there for the
        // message, which then names the row's type and field.
        Assert.DoesNotContain(TextIds(World.Master), row => row.Id != 0 && !texts.Contains(row.Id));
    }

    [Fact]
    public void Texts_have_the_lines_that_the_game_takes_apart()
    {
        (string Category, int Lines)[] shapes = [("D_Profile", 8), ("D_StoryMain", 3), ("D_MusicDetail", 13)];
        // The count must match exactly, so an empty line at the end of a text is one too many.
        foreach (var (name, lines) in shapes)
            Assert.All(World.Texts.Categories.First(category => category.Name == name).Entries,
                entry => Assert.Equal(lines, entry.Text.Split('\n').Length));
        // A show writes a part's title whole; an act takes its second line.
        var ofShows = World.Master.m_program_theater!.SelectMany(show => show.cast_detail_ids!)
            .Select(part => part.cast_detail_title).ToHashSet();
        Assert.All(World.Texts.Categories.First(category => category.Name == "D_CastTitle").Entries,
            entry => Assert.Equal(ofShows.Contains(entry.Id) ? 1 : 2, entry.Text.Split('\n').Length));
        // Only templates write a line's end so. In a text it would be read by the player.
        Assert.DoesNotContain(World.Texts.Categories.SelectMany(category => category.Entries),
            entry => entry.Text.Contains(@"\n"));
        // What has a place for something is always filled.
        foreach (var text in World.Texts.Categories.SelectMany(category => category.Entries).Select(entry => entry.Text)
            .Where(text => text.Contains('{')))
            Assert.NotEqual(text, string.Format(text, 1, 2, 3, 4, 5, 6, 7, 8, 9));
    }

    [Fact]
    public void Skills_do_something_at_every_level()
    {
        // The columns are taken by position, so a new column before the third would silently
        // change what is compared.
        var levels = World.Sheets["ScriptableObject/Skill/SkillStar.asset"][1].Value.Items
            .Select(row => (Rarity: row.Fields[0].Value.Number, Level: row.Fields[1].Value.Number,
                Factor: row.Fields[2].Value.Number)).ToArray();
        foreach (var card in World.Master.m_card!.Where(card => card.skill_star_id is not null))
        {
            // Sorted by level first, so that the comparison below shows whether strength ever
            // falls as the level rises. Equal neighbours pass, as in 1.2, 1.2, 1.3; a step back
            // does not.
            var factors = levels.Where(row => row.Rarity == card.rarity).OrderBy(row => row.Level)
                .Select(row => row.Factor).ToArray();
            Assert.Equal(10, factors.Length);
            Assert.Equal(factors.Order(), factors);
            Assert.True(factors[0] > 1);
        }
    }

    [Fact]
    public void Skills_tell_their_strength_in_the_words_that_are_there_for_it()
    {
        var texts = World.Texts.Categories.SelectMany(category => category.Entries).ToLookup(entry => $"{entry.Id}");
        // Single demands exactly one text for each number, so an unknown number or one used twice
        // throws here.
        var told = World.Sheets.Where(sheet => sheet.Key.Contains("/Skill/")).SelectMany(sheet => sheet.Value)
            .SelectMany(table => table.Value.Items).SelectMany(row => row.Fields).Where(field => field.Name == "mStringId")
            .Select(field => texts[field.Value.Text].Single().Text).ToHashSet();
        var words = Regex.Matches(File.ReadAllText($"{Content}/world/growth.txt"), @"(?m)^strength \d+ +(.+)$");
        // An empty set is a subset of any other, so without this the next line would pass if no
        // skill were found.
        Assert.NotEmpty(told);
        Assert.Subset(words.Select(line => line.Groups[1].Value).ToHashSet(), told);
    }

    [Fact]
    public void Every_card_can_be_drawn()
    {
        var cards = new CardArt(new ArtFolder(Path.Combine(Content, "art")));
        var shown = World.Looks.Cards.Select(face => (face.Member, face.Variation)).ToHashSet();
        Assert.All(World.Master.m_card!, card => Assert.Contains((card.chara_id, card.variation_no), shown));
        // The pictures are not looked at; a look that cannot be painted throws and so fails the
        // test. They are painted small, at a tenth, to save time. One CardArt serves all threads.
        Parallel.ForEach(World.Looks.Cards, face => cards.Paint(face.Look, CardPicture.Small, 0.1f));
    }

    /// <summary>
    /// Adds a card, a member with everything a member needs, and a title, then checks that what was
    /// there before kept its numbers. Players' saved numbers would otherwise point to something
    /// else.
    /// </summary>
    [Fact]
    public void What_is_added_changes_no_number()
    {
        Copy();
        Append("members/bram.txt", """
              card 3 new
                title  A New Card
                rarity R
                kind   action
                scene  street day spring stand smile
                bloom  street day spring stand smile
                words  Another one.
                joins  Hello again.
                lead   New Lead
                adlib  New Ad-lib
            """);
        // Read after the card was added above, so the newcomer's copy of bram has that card as
        // well.
        Append("people.txt", File.ReadAllText(Path.Combine(_copy, "world/members/bram.txt")).Replace("member 5 bram",
            "member 6 newcomer"));
        // Split before the newcomer is added, so the list holds just the old workers. The first
        // piece is what stands before the first "worker" line, hence the Skip(1) below.
        var workers = File.ReadAllText(Path.Combine(_copy, "world/job-talks.txt")).Split("\nworker ");
        // Takes over bram's talks and cuts off the name that the split left at the front.
        Append("job-talks.txt", "worker newcomer" + workers.First(worker => worker.StartsWith("bram\n"))["bram".Length..]);
        // One line for each old worker, as the newcomer needs words for every one of them and none
        // for itself.
        Append("pairs.txt", "pairs newcomer" + string.Concat(workers.Skip(1).Select(worker => $"\n  {worker.Split('\n')[0]} Well.")));
        Append("trainings.txt", "trainee newcomer\n  first One.\n  second Two.\n  third Three.\n  feast Yum.\n  farewell Bye.");
        Append("titles.txt", "title 30 new\n  name New\n  how  By being new.");
        var after = WorldContent.Read(_copy);

        // Shows that the additions were read at all. Without them both comparisons below would
        // hold by themselves.
        Assert.True(after.Master.m_card!.Length > World.Master.m_card!.Length);
        Assert.Superset(Cards(World), Cards(after));
        Assert.Superset(Texts(World), Texts(after));

        // The numbers are compared together, so a card that keeps its card_id but gets another
        // name or variation is missing from the new set.
        static HashSet<(int, int, int, int?)> Cards(WorldContent world) =>
            [.. world.Master.m_card!.Select(card => (card.card_id, card.card_name_id, card.variation_no, card.skill_star_id))];

        static HashSet<(int, string)> Texts(WorldContent world) =>
            [.. world.Texts.Categories.SelectMany(category => category.Entries).Select(entry => (entry.Id, entry.Text))];
    }

    /// <summary>
    /// Each case gives a file, words that stand in it, what replaces them, and a part of the
    /// expected complaint. The cases quote the real content, so rewording one of these lines there
    /// means changing its case here too.
    /// </summary>
    [Theory]
    [InlineData("members/bram.txt", "birthday May 30", "brithday May 30", "birthday")]
    [InlineData("members/bram.txt", "hobby ", "hobby x\n  hoby ", "hoby")]
    [InlineData("titles.txt", "music on-your-toes", "music on-your-knees", "on-your-knees")]
    [InlineData("programs/spring.txt", "face   juniper 2", "face   juniper 9", "juniper 9")]
    [InlineData("titles.txt", "title 3 regular", "title 2 regular", "number 2")]
    [InlineData("members/bram.txt", "(smile) I couldn't sleep", "(smirk) I couldn't sleep", "smirk")]
    [InlineData("trainings.txt", "second   (proud) Fwip", "first    (proud) Fwip", "second")]
    [InlineData("jobs.txt", "14.5 bolt  5", "16.5 bolt  5", "bolt")]
    [InlineData("items.txt", "gives 50% LP", "gives 50 LP", "% LP")]
    public void A_slip_is_told_with_its_place(string file, string right, string wrong, string complaint) =>
        Slip(file, right, wrong, () => WorldContent.Read(_copy), complaint);

    /// <summary>
    /// All the names must be in one complaint, as a new job lacks several things at once. The blank
    /// in " Place5" sets it apart from Btn_Place5, which would otherwise satisfy it.
    /// </summary>
    [Theory]
    [InlineData("items.txt", "item 64 ", "item 65 ", "Item01_065")]
    [InlineData("jobs.txt", "job 4 ", "job 5 ", "Town_Place05", "Map01_Area05", "Btn_Place5", " Place5")]
    public void What_no_screen_could_show_is_told_with_its_place(string file, string right, string wrong, params string[] missing)
    {
        var content = new ContentFolder(Content);
        // The unchanged world must pass first, so that the exception below can only come from the
        // slip.
        DisplayCheck.Run(World.Source, content, ContentJobs.ReadKits(content));
        // Only the world comes from the copy; kits and pictures are those of the real content.
        Slip(file, right, wrong, () => DisplayCheck.Run(
            WorldSource.Read(Path.Combine(_copy, "world")), content, ContentJobs.ReadKits(content)), missing);
    }

    /// <summary>
    /// Makes one mistake in a copy, runs the check and expects the fault in that very file. If the
    /// right words are no longer there, Replace changes nothing, the check passes and Throws fails,
    /// so an outdated case is noticed.
    /// </summary>
    private void Slip(string file, string right, string wrong, Action check, params string[] complaints)
    {
        Copy();
        // GetFullPath evens out the slashes in names such as members/bram.txt, since the path is
        // compared as text with the one in the error.
        var path = Path.GetFullPath(Path.Combine(_copy, "world", file));
        File.WriteAllText(path, File.ReadAllText(path).Replace(right, wrong));
        var error = Assert.Throws<ContentException>(check);
        Assert.Equal(path, error.File);
        Assert.All(complaints, complaint => Assert.Contains(complaint, error.Fault));
    }

    private void Copy()
    {
        // Only text files from these four folders are taken, which is enough for WorldContent.Read
        // and leaves the pictures out. File.Copy does not overwrite, so a test may call Copy once
        // only.
        foreach (var file in Directory.GetFiles(Content, "*.txt", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Content, file)))
            if (file.Split(Path.DirectorySeparatorChar)[0] is "world" or "texts" or "sound" or "art")
            {
                Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(_copy, file))!);
                File.Copy(Path.Combine(Content, file), Path.Combine(_copy, file));
            }
    }

    /// <summary>
    /// The line break in front keeps the addition off the last line of a file that does not end in
    /// one.
    /// </summary>
    private void Append(string file, string text) => File.AppendAllText(Path.Combine(_copy, "world", file), $"\n{text}\n");

    /// <summary>All fields that name texts, in all rows below.</summary>
    private static IEnumerable<(string Place, int Id)> TextIds(object record) => record.GetType().GetFields()
        .SelectMany(field => field.GetValue(record) switch
    {
        null or string or IDictionary => [],
        IEnumerable rows => rows.Cast<object>().Where(row => row.GetType().IsClass).SelectMany(TextIds),
        var value when value.GetType().IsClass => TextIds(value),
        var value => TextField().IsMatch(field.Name) ? [($"{record.GetType().Name}.{field.Name}", Convert.ToInt32(value))]
            : Enumerable.Empty<(string, int)>(),
    });

    /// <summary>
    /// Decides by a field's name whether its number is a text's: card_name_id fits, card_id does
    /// not. The second part is for fields that begin with cast_detail_, whatever their ending.
    /// TextIds asks this only for single values, as it goes into lists of rows and skips lists of
    /// plain numbers. A new text field with another ending must be added here, or its numbers go
    /// unchecked.
    /// </summary>
    [GeneratedRegex(
        "(name|explanation|text|serif|summary|detail|body|flavor|unit|illust_title|synopsis_title)_id$|^cast_detail_")]
    private static partial Regex TextField();

    /// <summary>
    /// The compiler fills in the path of the calling file, so Content depends on where this source
    /// stood when it was built.
    /// </summary>
    private static string Here([CallerFilePath] string path = "") => path;
}
