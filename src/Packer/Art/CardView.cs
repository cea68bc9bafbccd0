namespace K7.Packer.Art;

/// <summary>
/// How much larger a card shows its member, how far from the usual place (in parts of the card), and how turned.
/// </summary>
internal readonly record struct CardView(float Size, float Right, float Down, float Turn, bool Mirrored)
{
    /// <summary>The rows are in content/art/cards/views.txt.</summary>
    public static Dictionary<string, CardView> Read(string text) => Rows.Read(text, row =>
        new CardView(Rows.Number(row[1]), Rows.Number(row[2]), Rows.Number(row[3]), Rows.Number(row[4]), false));

    public static CardView Sum(Dictionary<string, CardView> rows, IEnumerable<string> words)
    {
        var sum = new CardView(1, 0, 0, 0, false);
        foreach (var word in words)
            if (word == "mirrored")
                sum = sum with { Mirrored = true };
            else
            {
                var row = rows.Called(word, "view");
                sum = new(sum.Size * row.Size, sum.Right + row.Right, sum.Down + row.Down, sum.Turn + row.Turn, sum.Mirrored);
            }
        return sum;
    }
}
