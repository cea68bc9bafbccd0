/*
 * Compiles little scripts against the stock of the real content folder and looks at the rows and
 * faces of the episode that results. Compile turns a one-line script into source lines and passes
 * them to ScriptCompiler together with Stock, which all tests share. Most tests cut a stretch out
 * of the rows with SkipWhile or TakeWhile and compare commands, figures or texts in order. The
 * figures, things and places named in the scripts must therefore exist in the content.
 */
using System.Runtime.CompilerServices;
using K7.Packer.Packing;
using K7.Packer.Story;
using K7.Packer.Text;
using K7.Packer.World;

namespace K7.Packer.Tests;

/// <summary>What the compiler of stories makes of a script, and what it refuses.</summary>
public sealed class ScriptTests
{
    private const string Opening = "scene stage/title Test/";

    private static readonly string Content = Path.GetFullPath(Path.Combine(Here(), "../../../../content"));
    /// <summary>
    /// Must stay below Content, as static fields are set in the order they are written.
    /// </summary>
    private static readonly StoryStock Stock = new(new ContentFolder(Content), WorldContent.Read(Content));

    [Theory]
    [InlineData("scene stage/> Too early./end", 3, "no window")]
    [InlineData(Opening + "> And then?", 4, "needs an end")]
    [InlineData(Opening + "end/> Too late.", 5, "Nothing leads here")]
    [InlineData(Opening + "goto nowhere", 4, "no mark \"nowhere\"")]
    [InlineData(Opening + "theo: Hello?/end", 4, "not on the stage")]
    [InlineData(Opening + "enter theo/theo (suprised): Oh./end", 5, "Did you mean \"surprised\"")]
    [InlineData(Opening + "fade out/> In the dark./end", 5, "fade in")]
    [InlineData(Opening + "choice/  - Stay/  - Knock/    enter theo/end", 6, "leave the stage alike")]
    [InlineData(Opening + "> [aside]/end", 4, "brackets")]
    [InlineData(Opening + "enter theo/chat left/  you: Hello?/end", 5, "cover the face")]
    public void A_slip_is_told_with_its_line(string script, int line, string told)
    {
        var slip = Assert.Throws<ContentException>(() => Compile(script));
        Assert.Equal(line, slip.Line);
        Assert.Contains(told, slip.Fault);
    }

    [Fact]
    public void Branches_meet_in_one_pose()
    {
        var rows = Compile(Opening + "enter theo/choice/  - Stay/  - Wave/    theo (greet)/theo: Well?/end").Rows;
        // Cuts out the second branch, from its mark to the jump that leaves it. Theo greets there,
        // but is put back to standing before the jump, since he stands in the other branch as
        // well.
        var wave = rows.SkipWhile(row => row.Command != "*Choice1_2").TakeWhile(row => row.Command != "Jump");
        Assert.Equal(["theo_greet", "theo_stand"], wave.Where(row => row.Command == "").Select(row => row.Arg1));
        Assert.Equal("theo_stand", rows.Single(row => row.Text == "Well?").Arg1);
    }

    [Fact]
    public void A_wink_is_over_when_somebody_else_speaks()
    {
        var rows = Compile(Opening + "enter theo/theo (wink): One./theo: Two./you: Three./> Four./end").Rows;
        // Nothing is filtered out, so the rows must follow each other exactly like this. The wink
        // lasts through Theo's second line and is taken back just before "Three."
        Assert.Equal(["Face", "One.", "Two.", "Face", "Three.", "Four."],
            rows.SkipWhile(row => row.Command != "Face").Select(row => row.Text != "" ? row.Text : row.Command).Take(6));
    }

    [Fact]
    public void Nobody_goes_on_laughing_at_what_is_grave()
    {
        var rows = Compile(Opening
            + "enter theo/enter juniper left/theo (laugh): One./juniper (sad): Two./juniper: Three./theo: Four./end").Rows;
        // Theo's laugh is switched off when Juniper turns sad, and comes back, again as 3, when he
        // speaks himself. Arg1 is cut at its first underscore to leave the name without the pose.
        // "FaceOff theo " ends in a space because Arg2 is empty.
        Assert.Equal(["Face theo 3", "One.", "Face juniper 5", "FaceOff theo ", "Two.", "Three.", "Face theo 3", "Four."],
            rows.SkipWhile(row => row.Command != "Face").Where(row => row.Text != "" || row.Command.StartsWith("Face"))
                .Select(row => row.Text != "" ? row.Text : $"{row.Command} {row.Arg1.Split('_')[0]} {row.Arg2}").Take(8));
    }

    [Fact]
    public void Who_hops_keeps_pose_and_thing_though_a_pose_is_called_so()
    {
        var rows = Compile(Opening + "enter theo (holding tickets)/theo (hop): Oh!/theo (pose hop)/end").Rows;
        // The hop is an Anime row that leaves the figure as it was, tickets and all. Only "pose
        // hop" leads to the figure theo_hop.
        Assert.Contains(rows, row => row is { Command: "Anime", Arg1: "theo_hold_tickets", Arg2: "Jump01" });
        Assert.Equal("theo_hold_tickets", rows.Single(row => row.Text == "Oh!").Arg1);
        Assert.Contains(rows, row => row.Arg1 == "theo_hop");
    }

    [Fact]
    public void What_a_scene_begins_with_is_there_before_it_can_be_seen()
    {
        var rows = Compile(Opening + "scene street/music busy/prop trunk/prop ladder 250,0/> A trunk./prop bucket/end").Rows;
        var shown = rows.Where(row => row.Command is "Obj" or "FadeOut").Select(row => $"{row.Command} {row.Arg1}".Split('_')[0]);
        // The trunk and the ladder, written before the first text, come ahead of the FadeOut row.
        // The bucket is written after that text and so follows it.
        Assert.Equal(["Obj trunk", "Obj ladder", "FadeOut ", "Obj bucket"], shown);
    }

    [Fact]
    public void Two_step_aside_for_what_is_shown_between_them_and_stay_there_in_another_pose()
    {
        var rows = Compile(Opening + "enter theo left, juniper right/show penny/theo (greet): A penny!/end").Rows;
        // Only moves ahead of the first Obj row count: both must have stepped aside before the
        // penny is shown. Split takes the value behind the first "=" in Arg3 and leaves the rest.
        Assert.Equal([("theo_stand", "-330"), ("juniper_stand", "315")], rows.TakeWhile(row => row.Command != "Obj")
            .Where(row => row.Arg2 == "MoveTo").Select(row => (row.Arg1, row.Arg3.Split('=', ' ')[1])));
        // The new pose is a new figure, and would lose the step aside if its row didn't name the
        // place again.
        Assert.Equal("beside-left", rows.First(row => row.Arg1 == "theo_greet").Arg3);
    }

    [Fact]
    public void People_wear_a_card_in_bud_or_in_bloom_or_what_a_part_wears_in_its_show()
    {
        var worn = Compile(Opening + "enter juniper (card 2 budding)/juniper (card 2)/juniper (costume 001_01)/> Look!/end")
            .Faces.Select(face => face.Figure);
        // The label alone would not prove that the clothes differ, so the first colour of the
        // cloth is compared too. Distinct is needed as a figure may have several faces.
        Assert.Equal(
            [("juniper_2_budding_stand", "#b8405a"), ("juniper_2_stand", "#f07a9c"), ("juniper_costume_001_01_stand", "#f2c14b")],
            worn.Select(figure => (figure.Label, figure.Look.Cloth[0])).Distinct().Order());
    }

    [Fact]
    public void What_somebody_wears_on_the_head_stays_there_until_the_clothes_change()
    {
        var rows = Compile(Opening + "enter noel (wearing scissors)/noel (greet): Hello./noel (everyday)/noel: Oh./end").Rows;
        Assert.Equal("noel_scissors_greet", rows.Single(row => row.Text == "Hello.").Arg1);
        // The change of clothes takes the scissors away but not the pose: he still greets.
        Assert.Equal("noel_greet", rows.Single(row => row.Text == "Oh.").Arg1);
    }

    /// <summary>
    /// The number comes from the key of the episode. A key that the list doesn't count as an
    /// episode leaves Arg6 empty, and the Title row is there all the same.
    /// </summary>
    [Theory]
    [InlineData("event_802_001", "1")]
    [InlineData("event_801_001", "")]
    [InlineData("event_801_003", "")]
    public void Only_what_the_list_calls_an_episode_has_its_number_on_the_card(string key, string number) =>
        Assert.Equal(number, Compile(Opening + "end", key).Rows.Single(row => row.Command == "Title").Arg6);

    /// <param name="script">With "/" between its lines.</param>
    private static Episode Compile(string script, string key = "test_a") =>
        ScriptCompiler.Compile(Stock, SourceLine.Read("test", $"episode {key}/{script}".Replace("/", "\n  "), isProse: true)[0]);

    /// <summary>
    /// Called without an argument, it gets the path of this source file from the compiler, and
    /// Content is found from there.
    /// </summary>
    private static string Here([CallerFilePath] string path = "") => path;
}
