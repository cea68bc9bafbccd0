/*
 * Measures the sound of spoken lines, since samples cannot be compared with a written expectation.
 * Listen has the shared Book say a line, sends the result through its byte form and plays it with
 * a Mouth; Level and PitchAt then turn the samples into numbers. The tests mostly compare such
 * numbers between two lines or speakers, or hold them within bounds.
 */
using K7.Engine.Audio;
using K7.Packer.Art;
using K7.Packer.Packing;
using K7.Packer.Voices;

namespace K7.Packer.Tests.Voices;

/// <summary>Lines are spoken, and their samples measured.</summary>
public sealed class VoiceTests
{
    private static readonly VoiceBook Book = VoiceBook.Read(
        new ContentFolder(Path.Combine(ArtFolder.Find().Root, "..")), new Dictionary<int, string> { [23] = "hugo" });

    /// <summary>
    /// Colour tags and a written \n are not spoken, and the 12 in "Row 12" counts as two. A line
    /// without any word still has one syllable.
    /// </summary>
    [Theory]
    [InlineData("Good morning, Director!", 6)]
    [InlineData("The little stage wanted oiled roses.", 9)]
    [InlineData("It's [ff0000]yours[-],\\nyou know", 4)]
    [InlineData("Row 12", 3)]
    [InlineData("...", 1)]
    [InlineData("", 1)]
    public void There_is_a_syllable_for_each_syllable(string text, int syllables) =>
        Assert.Equal(syllables, Book.Say("theo", text).Syllables.Length);

    [Fact]
    public void The_marks_can_be_heard()
    {
        var (told, asked, called) =
            (Listen("theo", "We are all on."), Listen("theo", "We are all on?"), Listen("theo", "We are all on!"));
        // Both are measured equally far from the end, where a question rises.
        Assert.InRange(PitchAt(asked, asked.Length - 9000) / PitchAt(told, told.Length - 9000), 1.4, 2);
        Assert.True(called.Length < told.Length && Level(called) > Level(told)
            && PitchAt(called, 3000) > 1.1 * PitchAt(told, 3000));

        Assert.False(HasRest(told));
        Assert.True(HasRest(Listen("theo", "We are, all on.")));

        // The last 6000 samples are left off, so that the fading end is not taken for a rest.
        static bool HasRest(float[] sound) => sound[..^6000].Chunk(2400).Any(stretch => Level(stretch) < 0.002);
    }

    [Fact]
    public void Everybody_has_a_voice_of_their_own_that_is_as_loud_as_the_others_and_takes_as_long_as_reading()
    {
        const string tenWords = "Is the curtain up? Then let us begin the play!";
        var heard = Book.Speakers.Append("A Passer-by").Select(speaker => Listen(speaker, tenWords)).ToArray();
        Assert.All(heard, sound =>
        {
            Assert.InRange(Level(sound), 0.07, 0.14);
            Assert.InRange(sound.Max(Math.Abs), 0, 0.7);
            Assert.InRange(sound.Length / (double)Mixer.Rate, 1.8, 3.6);
            // A sound that began or ended away from zero would click.
            Assert.InRange(Math.Abs(sound[0]) + Math.Abs(sound[^1]), 0, 0.002);
        });
        // Two speakers with the same voice would give exactly the same level, and so one distinct
        // value fewer.
        Assert.Equal(heard.Length, heard.DistinctBy(Level).Count());
        Assert.Equal(Listen("Hugo", tenWords), Listen("23", tenWords));
    }

    private static float[] Listen(string speaker, string text)
    {
        var murmur = Murmur.FromBytes(Book.Say(speaker, text).ToBytes())!;
        var stereo = new float[murmur.Frames * 2];
        Assert.Equal(stereo.Length, new Mouth(murmur).Read(stereo));
        // Left and right alternate, so the even places are one channel.
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    /// <summary>
    /// The root of the mean square, so loud and soft stretches weigh by their energy.
    /// </summary>
    private static double Level(float[] sound) => Math.Sqrt(sound.Average(sample => sample * sample));

    /// <summary>In Hz, between 95 and 200: by the shift at which the sound is most like itself.</summary>
    private static double PitchAt(float[] sound, int at) => (double)Mixer.Rate
        / Enumerable.Range(240, 265).MinBy(shift => Enumerable.Range(at, 600).Sum(i => Math.Abs(sound[i] - sound[i + shift])));
}
