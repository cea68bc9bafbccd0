/*
 * Compiles short motion texts and compares what comes out with a line of plain text. Compile hands
 * the text to MotionCompiler under a fixed name and style, and Describe writes each motion back as
 * a string, so that a row of Becomes holds input and result side by side. ToldWithItsLine expects
 * the compiler to throw instead, and checks both line and message.
 */
using System.Globalization;
using K7.Engine.Animation;
using K7.Packer.Motions;
using K7.Packer.Text;

namespace K7.Packer.Tests.Motions;

/// <summary>What a person writes in a file of motions, and the keys that come of it.</summary>
public class MotionTextTests
{
    /// <summary>
    /// Values without a time share the span between their timed neighbours evenly. In Spin, 0 90
    /// -90 stand before 0.5:5 and so fall at 0, 0.167 and 0.333 s, while 360 takes the end at 2 s.
    /// </summary>
    [Theory]
    [InlineData("Off\n  alpha 0", "Off 0s: alpha 0s=0")]
    [InlineData("In $in\n  alpha 0 1\n  y linear -20 0", "In 0.2s: alpha 0s=0 0.2s=1; y 0s=-20 Linear 0.2s=0 Linear")]
    [InlineData("Spin 2 loop then Off\n  Ctrl/Star angle 0 90 -90 0.5:5 360",
        "Spin 2s loop then Off: Ctrl/Star.angle 0s=0 InOut 0.167s=90 InOut 0.333s=-90 InOut 0.5s=5 InOut 2s=360 InOut")]
    [InlineData("A 1\n  Sprite.fillAmount 0 back 0.5:1 in 0\n  tell 0.5 playEvent 3\n  tell 0.2 OnEnd",
        "A 1s: Sprite.fillAmount 0s=0 0.5s=1 Back 1s=0 In; 0.2s OnEnd 0; 0.5s playEvent 3")]
    [InlineData("rest\n  Arm angle 5\n  x 0\nWave 1\n  Arm angle 0 90\nStep\n  x 4",
        "Wave 1s: Arm.angle 0s=0 1s=90; x 0s=0 | Step 0s: x 0s=4; Arm.angle 0s=5")]
    public void Becomes(string text, string motions) =>
        Assert.Equal(motions, string.Join(" | ", Compile(text).Motions.Select(Describe)));

    [Theory]
    [InlineData("", 1, "The file has no motions.")]
    [InlineData("In 0.2\nIn 0.3", 2, "The motion \"In\" is there already.")]
    [InlineData("In 0.2\n  alhpa 0 1", 2, "\"alhpa\" is nothing that moves. Did you mean \"alpha\"?")]
    [InlineData("In 0.2\n  alpha", 2, "Where does \"alpha\" go? Write its values behind it.")]
    [InlineData("In 0.2\n  alpha 0 0.3:1", 2, "The value 1 comes at 0.3 s, which is out of turn.")]
    [InlineData("In quick", 1, "\"quick\" is no number.")]
    public void ToldWithItsLine(string text, int line, string fault)
    {
        var error = Assert.Throws<ContentException>(() => Compile(text));

        Assert.Equal((line, fault), (error.Line, error.Fault));
    }

    private static MotionSet Compile(string text)
    {
        // The rows can use $in because of this: "In $in" comes out 0.2 s long.
        var style = new Scope { ["in"] = K7.Engine.Templates.TemplateValue.Of(0.2) };
        return new MotionCompiler(style).Compile("motion/test.motion", text);
    }

    /// <summary>Eases are named where they are not the usual one.</summary>
    private static string Describe(Motion motion)
    {
        // Nothing is sorted here, so the order is the compiler's own: OnEnd at 0.2 s comes before
        // playEvent at 0.5 s though it is written after it.
        var parts = motion.Tracks.Select(track =>
            $"{track.Path}{(track.Path == "" ? "" : ".")}{track.Property} " +
            string.Join(' ', track.Keys.Select(key =>
                $"{Text(key.Time)}s={Text(key.Value)}{(key.Ease == Ease.Out ? "" : $" {key.Ease}")}")))
            .Concat(motion.Events.Select(e => $"{Text(e.Time)}s {e.Name} {e.Value}"));
        return $"{motion.Name} {Text(motion.Length)}s{(motion.Loops ? " loop" : "")}" +
            $"{(motion.Next == "" ? "" : $" then {motion.Next}")}: {string.Join("; ", parts)}";
    }

    /// <summary>
    /// A third of 0.5 s has to read 0.167 under any culture of the machine.
    /// </summary>
    private static string Text(float number) => Math.Round(number, 3).ToString(CultureInfo.InvariantCulture);
}
