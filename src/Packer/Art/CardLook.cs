namespace K7.Packer.Art;

/// <summary>
/// What a card shows: its member in a costume and a mood, where, and how precious it is. Rarity runs from 1 (N) to 4 (SSR);
/// the attribute is "comedy", "action" or "serious"; the place, time and season are names of <see cref="SceneArt"/>.
/// </summary>
public sealed record CardLook(MemberLook Member, int Rarity, string Attribute)
{
    public string Place { get; init; } = "stage";
    public string Time { get; init; } = "day";
    public string Season { get; init; } = "spring";

    /// <summary>How the member is posed here, when that is no way to stand in other pictures.</summary>
    public string Pose { get; init; } = "";

    /// <summary>Who else is there, from back to front.</summary>
    public Appearance[] Company { get; init; } = [];

    /// <summary>A light of scenes/lights.txt in place of the one that the place and the hour have.</summary>
    public string Lit { get; init; } = "";

    /// <summary>The shadow that the member throws, a row of cards/shadows.txt; without one the light is soft.</summary>
    public string Casts { get; init; } = "";

    /// <summary>What is close to the eye, drawings of cards/near.svg.</summary>
    public string[] Near { get; init; } = [];

    /// <summary>What flies through the air, a drawing of cards/air.svg; by itself what the season brings.</summary>
    public string Air { get; init; } = "";

    /// <summary>From where one looks, as words of cards/views.txt, or "mirrored".</summary>
    public string[] Seen { get; init; } = [];

    /// <summary>The member as the card shows them.</summary>
    internal Appearance Own => new(Pose.Length > 0 ? Member with { Pose = Pose } : Member, Seen);
}
