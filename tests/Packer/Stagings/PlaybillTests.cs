/*
 * Takes a show and an outing that are in order, spoils one thing in each row, and checks the
 * message that follows. FaultOf sets up a Production with the few files in Files, adds the spoiled
 * text and returns the fault that Pack throws. The unspoiled texts are never packed here, so a row
 * shows only that its own fault is the one told.
 */
using K7.Packer.Stagings;
using K7.Packer.Templates;
using K7.Packer.Text;
using K7.Packer.Voices;

namespace K7.Packer.Tests.Stagings;

/// <summary>A show that would take a ticket and then not play is refused when it is packed.</summary>
public class PlaybillTests
{
    private const string Show = """
        show 7 music=Sound007_001_001 order=2,1,3,4,5,6
          Link_Obj Prefab/Cup
          TimelineDirectorAll Play
        for i=1..6
          figure Player$i slot=$i
        timeline Play
          clock
          for i=1..6
            Player$i stands at 0,0
        """;

    private const string Outing = """
        outing 0
          Common
            UIPanel_3D Prefab/Cup
            UIPanel_Footer Prefab/Cup
            for i=1..6
              Link_SdChr Prefab/Cup
              SpotAll_Result Prefab/Cup
        """;

    /// <summary>
    /// Only the names count for the sheet and the prefab, whose contents are empty. Any other path
    /// gives null, which is how Prefab/Mug comes to be missing.
    /// </summary>
    private static readonly Dictionary<string, string> Files = new()
    {
        ["motion/small-act.motion"] = "Act_001_Wait_001 2 loop",
        ["motion/small-face.motion"] = "Face_Base",
        ["motion/small-angle.motion"] = "Angle_Base",
        ["sound/Sound007/Sound007_001_001.txt"] = "",
        ["Prefab/Cup.prefab"] = "",
    };

    /// <summary>
    /// Replace changes every place that matches, so the spaces in "  for i=1..6" matter: they hit
    /// the loop inside the timeline and not the one that makes the figures. Six figures then exist,
    /// and the sixth has no place.
    /// </summary>
    [Theory]
    [InlineData("order=2,1", "order=2,2", "The order names each of the 6 parts once.")]
    [InlineData("Prefab/Cup", "Prefab/Mug", "There is no Prefab/Mug.prefab.")]
    [InlineData("All Play", "All Encore", "There is no Encore.asset.")]
    [InlineData("  clock", "  wait 1", "Exactly one of a show's timelines has a \"clock\".")]
    [InlineData("  for i=1..6", "  for i=1..5", "The figure of slot 6 never comes on stage.")]
    [InlineData("Sound007_001_001", "Sound003_001_001", "\"Sound003_001_001\" is no sheet of the jukebox.")]
    public void A_slip_is_told(string right, string wrong, string fault) =>
        Assert.Equal(fault, FaultOf(Show.Replace(right, wrong)));

    [Theory]
    [InlineData("outing 0", "outing 1", "This table has the entries SpotA, SpotB, SpotC, SpotD, Sudden.")]
    [InlineData("1..6", "1..7", "There are 6 figures for the spot, and 6 for the results.")]
    [InlineData("UIPanel_3D", "Link_Spot",
        "UIPanel_3D comes before its links, and UIPanel_Footer before the figures of the results.")]
    public void So_is_one_in_an_outing(string right, string wrong, string fault) =>
        Assert.Equal(fault, FaultOf(Outing.Replace(right, wrong)));

    private static string FaultOf(string staging)
    {
        var voices = new VoiceBook("voices.txt", "", new Dictionary<int, string>());
        var production = new Production(new Kits(), null, Files.GetValueOrDefault, voices, []);
        production.Add("show.staging", staging);
        // Only Pack may throw here. A ContentException from Add would escape and fail the test, so
        // these faults must be found once the whole text is known.
        return Assert.Throws<ContentException>(production.Pack).Fault;
    }
}
