using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>What the pictures of one variation of a member show.</summary>
public sealed record CardFace(int Member, int Variation, CardLook Look)
{
    /// <summary>All that the pictures depend on, to tell whether they are still right.</summary>
    public string Recipe =>
        $"{Look} {string.Join(' ', [.. Look.Seen, .. Look.Near])} {Looks.Describe(Look.Member)}" +
        string.Concat(Look.Company.Select(Looks.Describe));
}
