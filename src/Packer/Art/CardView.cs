namespace K7.Packer.Art;

/// <summary>
/// From where a card shows somebody: how much larger, how far from the usual place (in parts of the card), how turned, from how
/// far below, and how the wind blows.
/// </summary>
internal readonly record struct CardView(
    float Size, float Right, float Down, float Turn, FigureView Figure, bool Mirrored = false, bool Shadow = false,
    bool Before = false, bool HalfHidden = false)
{
    /// <summary>The rows are in content/art/cards/views.txt.</summary>
    public static Dictionary<string, CardView> Read(string text) => Rows.Read(text, row =>
        new CardView(Rows.Number(row[1]), Rows.Number(row[2]), Rows.Number(row[3]), Rows.Number(row[4]),
            new(Rows.Number(row[5]), Rows.Number(row[6]))));

    public static CardView Sum(Dictionary<string, CardView> rows, IEnumerable<string> words) =>
        words.Aggregate(new CardView(1, 0, 0, 0, default), (sum, word) => word switch
        {
            "mirrored" => sum with { Mirrored = true },
            "shadow" => sum with { Shadow = true },
            "before" => sum with { Before = true },
            "half-hidden" => sum with { HalfHidden = true },
            _ => sum.With(rows.Called(word, "view")),
        });

    private CardView With(CardView more) => this with
    {
        Size = Size * more.Size,
        Right = Right + more.Right,
        Down = Down + more.Down,
        Turn = Turn + more.Turn,
        Figure = new(Figure.Below + more.Figure.Below, Figure.Wind + more.Figure.Wind),
    };
}
