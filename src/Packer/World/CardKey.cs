namespace K7.Packer.World;

/// <summary>
/// A member's card, of which there are three: as it comes, in bloom, and in full bloom. All numbers follow from the member's and
/// the card's, so nothing changes when others are added.
/// </summary>
public readonly record struct CardKey(int Member, int Card)
{
    public int Group => Member * 100 + Card;

    /// <summary>The two pictures: one for the first two stages, one for the last.</summary>
    public int Before => Card * 2 - 1;

    public int After => Card * 2;

    public int Id(int stage = 0) => Group * 10 + stage;
}
