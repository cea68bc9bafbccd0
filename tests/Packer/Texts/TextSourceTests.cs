/*
 * Checks how texts are read from their files, and how they are stored. Most tests write a tiny
 * category with Write into a temporary folder and read it back with TextSource; one goes through
 * the real texts of the repository instead. Stored texts are sent through ScrambledText and back
 * without touching the folder.
 */
using System.Runtime.CompilerServices;
using K7.Engine.Assets;
using K7.Packer.Text;
using K7.Packer.Texts;

namespace K7.Packer.Tests;

public sealed class TextSourceTests : IDisposable
{
    /// <summary>
    /// Here yields the path of this source file, so the first ".." only drops the file's name and
    /// the other three climb to the root. Moving the file to another depth breaks this.
    /// </summary>
    private static readonly string Repository = Path.GetFullPath(Path.Combine(Here(), "../../../.."));

    /// <summary>
    /// xUnit makes a new instance for each test and each case, so none sees another's files.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("k7-texts-").FullName;

    [Fact]
    public void The_game_can_fill_every_text()
    {
        // Ten nulls fill {0} to {9} with nothing. A {10} or a brace without its partner makes
        // Format throw.
        var values = new object[10];
        foreach (var category in TextSource.Read(Path.Combine(Repository, "content/texts")).Categories)
            foreach (var entry in category.Entries.Where(entry => entry.Text.AsSpan().ContainsAny('{', '}')))
                Assert.Null(Record.Exception(() => string.Format(entry.Text, values)));
    }

    [Fact]
    public void Texts_keep_their_lines_and_blanks()
    {
        // Indentation goes, an empty line inside a block stays, and backticks save a blank at the
        // start.
        Write("""
            # a note
            One 1 Hello, {0}!

            Many 2
                First line.

                Last line.
            Unit 3 ` ×{0}`
            None 4
            """);
        Assert.Equal(["Hello, {0}!", "First line.\n\nLast line.", " ×{0}", ""],
            TextSource.Read(_folder).Categories[0].Entries.Select(e => e.Text));
    }

    [Theory]
    [InlineData("Yes", "Cmn.txt(1): error: A text is")]
    [InlineData("Yes 1 Yes\nNo 1 No", "Cmn.txt(2): error: Cmn.No and Cmn.Yes both")]
    [InlineData("Yes 1 Yes\n\nYes 2 Yes", "Cmn.txt(3): error: Cmn.Yes is there twice")]
    public void A_mistake_is_told_with_its_place(string file, string message)
    {
        Write(file);
        Assert.Contains(message, Assert.Throws<ContentException>(() => TextSource.Read(_folder)).Message);
    }

    [Fact]
    public void Stored_texts_come_back_and_damaged_ones_are_empty()
    {
        foreach (var text in (string[])["", "a", "Curtain up!", "幕が上がる\n«Étoile» 🎭", new string('x', 5000)])
            Assert.Equal(text, ScrambledText.Decode(ScrambledText.Encode(text)));
        // Damaged input must give an empty text and no exception, even if just its first character
        // is lost.
        foreach (var damaged in (string[])["not stored by us", "\u3042\u3042\u3042\u3042",
            ScrambledText.Encode("Curtain up!")[1..]])
            Assert.Equal("", ScrambledText.Decode(damaged));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private void Write(string texts)
    {
        // One category alone, so Categories[0] is Cmn, with its texts in Cmn.txt.
        File.WriteAllText(Path.Combine(_folder, "categories.txt"), "  2 Cmn  What many share.");
        File.WriteAllText(Path.Combine(_folder, "Cmn.txt"), texts);
    }

    private static string Here([CallerFilePath] string file = "") => file;
}
