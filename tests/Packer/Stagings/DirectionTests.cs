/*
 * Puts a few stage directions into a fixed scene, packs it, and reads the packed bytes back to see
 * when things happen. Pack joins Heading and directions, runs them through a Production, and
 * unwraps the container down to the fields of its first component. Field then finds its way
 * through those nested values by name. The tests of slips use the same Pack and expect it to
 * throw.
 */
using K7.Engine.Assets;
using K7.Engine.Templates;
using K7.Packer.Stagings;
using K7.Packer.Templates;
using K7.Packer.Text;
using K7.Packer.Voices;

namespace K7.Packer.Tests.Stagings;

/// <summary>What a person writes as stage directions, and when it comes to happen.</summary>
public class DirectionTests
{
    private const string Heading = """
        table lines Lines
        figure Ada
        figure Ben
        thing Cup
        piece mutters text
          $who says $text for 1
        sequence Scene
          Ada stands at 0,0

        """;

    /// <summary>
    /// Takes the place of the content folder. A path that isn't listed gives null, as for the
    /// missing Sound012 sheet.
    /// </summary>
    private static readonly Dictionary<string, string> Files = new()
    {
        ["motion/small-act.motion"] =
            "Act_001_Wait_001 2 loop\nAct_002_Walk_001 1 loop\nAct_003_Bow_001 1.5\nAct_004_Talk_001 1 loop",
        ["motion/small-face.motion"] = "Face_Base\nFace_Talk",
        ["motion/small-angle.motion"] = "Angle_Base\nAngle_Reverse",
    };

    /// <summary>
    /// Frames come 30 to the second. In the second row the wait ends at 30, Ada bows for 1.5 s
    /// until 75, Ben starts 0.5 s into the bow at 45, and the last line runs from 75 to 105.
    /// </summary>
    [Theory]
    [InlineData("Ada mutters \"a\"|Ben mutters \"b\"", "0 30 of 60")]
    [InlineData("wait 1|Ada bows|& 0.5 Ben mutters \"a\"|Ada mutters \"b\"", "45 75 of 105")]
    [InlineData("Ada walks to 300,0|Ada mutters \"a\"", "60 of 90")]
    [InlineData("Ada,Ben mutters \"a\" gap=0.2|Cup goes into Ada", "0 6 36 of 36")]
    [InlineData("together gap=0.1|  Ada bows|  Ben mutters \"a\"|Ben mutters \"b\"", "3 45 of 75")]
    [InlineData("for i=1..2|  at (2*$i)|  Ada mutters \"a\"", "60 120 of 150")]
    [InlineData("wait 0.5|&|  wait 1|  Ada mutters \"a\"|Ben mutters \"b\"", "15 30 of 60")]
    public void Events_begin_at(string directions, string frames)
    {
        var sequence = Pack(directions);
        // Starts are gathered from all timelines of the first container and sorted, so the
        // expected text says nothing of which timeline an event is on.
        var starts = Field(Field(sequence, "containers").Items[0], "timelines").Items
            .SelectMany(timeline => Field(timeline, "events").Items).Select(e => Field(e, "start").Number).Order();
        Assert.Equal(frames, $"{string.Join(' ', starts)} of {Field(sequence, "length")}");
    }

    [Theory]
    [InlineData("Aba bows", "Nobody here is called \"Aba\". Did you mean \"Ada\"?")]
    [InlineData("Ada bowz", "Ada doesn't know what \"bowz\" is. Did you mean \"bows\"?")]
    [InlineData("Ada says \"a\" sise=3", "\"says\" has no use for \"sise\". Did you mean \"size\"?")]
    [InlineData("Ada feels hart", "There is no feeling \"hart\". Did you mean \"heart\"?")]
    [InlineData("Ben walks to 9,0", "Where is Ben now? Begin with \"Ben stands at x,z\", or add \"from\".")]
    [InlineData("narrate \"a\"", "This needs a table. Above it, write: table narration PATH")]
    [InlineData("cue Pop Sound012_001 a", "There is no sheet content/sound/Sound012/Sound012_001.txt.")]
    [InlineData("Cup tweens scale from 1 to 2", "\"tweens\" in this way is for timelines only.")]
    public void A_slip_is_told_with_its_line(string direction, string fault)
    {
        var error = Assert.Throws<ContentException>(() => Pack(direction));
        Assert.Equal((9, fault), (error.Line, error.Fault));
    }

    private static TemplateValue Pack(string directions)
    {
        var voices = new VoiceBook("voices.txt", "", new Dictionary<int, string>());
        var production = new Production(new Kits(), null, Files.GetValueOrDefault, voices, []);
        // Each "|" starts a new line already indented by two spaces. Further spaces after it put
        // the line inside the one above, as under together.
        production.Add("scene.staging", Heading + "  " + directions.Replace("|", "\n  "));
        Assert.True(Container.TryOpen(production.Pack()[0].Bytes, out _, out var payload));
        return TemplateValue.Of([.. TemplateNode.FromBytes(payload).Components[0].Fields]);
    }

    /// <summary>
    /// Throws if the name is missing or there twice, so a changed layout fails the test at once.
    /// </summary>
    private static TemplateValue Field(TemplateValue block, string name) =>
        block.Fields.Single(field => field.Name == name).Value;
}
