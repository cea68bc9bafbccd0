namespace K7.Game;

/// <summary>A piece of a page that takes lines of its own. Texts carry colour codes.</summary>
public sealed record PageBlock(PageBlock.Kinds Kind, string Text = "")
{
    public enum Kinds
    {
        Text,
        Heading,
        Subheading,
        SmallPrint,
        Item,
        Picture,
        Rule,
    }

    public PageLink[] Links { get; init; } = [];

    public Uri? Picture { get; init; }
}
