using K7.Packer.Texts;

namespace K7.Packer.World;

/// <summary>
/// Gives the world's texts their numbers. A number is made of the category's and the row's, so it stays as long as the row does,
/// and none is that of a text in content/texts, which has at most five digits.
/// </summary>
public sealed class WorldTexts(TextSource source)
{
    private const int RowsPerCategory = 10_000_000;

    public int Add(string category, int row, string text, Thing asker)
    {
        if (text is ['@', .. var name])
            return Existing(category, name, asker);
        if (text == "")
            throw asker.Error("There is nothing to read.");
        var id = (CategoryOf(category).Id + 1) * RowsPerCategory + row;
        source.Add(category, new TextEntry($"{category}{row}", id, text));
        return id;
    }

    /// <summary>The same for a text that several rows share.</summary>
    public int AddOnce(string category, int row, string text, Thing asker) =>
        CategoryOf(category).Entries.Find(entry => entry.Name == $"{category}{row}")?.Id ?? Add(category, row, text, asker);

    /// <summary>A text under a number that code knows.</summary>
    public void AddKnown(string category, string name, int id, string text) =>
        source.Add(category, new TextEntry(name, id, text));

    /// <summary>The number of a text that stands in content/texts.</summary>
    public int Existing(string category, string name, Thing? asker = null)
    {
        if (CategoryOf(category).Entries.Find(entry => entry.Name == name) is { } text)
            return text.Id;
        var complaint = $"There is no text {category}.{name}.";
        throw asker is null ? new InvalidDataException(complaint) : asker.Error(complaint);
    }

    private TextCategory CategoryOf(string name) => source.Categories.First(category => category.Name == name);
}
