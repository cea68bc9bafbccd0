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
}

/// <summary>The pictures of a card that the game shows, with their sizes in units.</summary>
public enum CardPicture
{
    /// <summary>Square, head and shoulders, for lists: 120 by 120.</summary>
    Icon,

    /// <summary>The whole card with scene, frame and marks, 240 by 336.</summary>
    Small,

    /// <summary>The same to look at closely, 440 by 616.</summary>
    Large,

    /// <summary>A broad one, 300 by 150, with the member at the left.</summary>
    Wide,

    /// <summary>A narrow one for the places of a unit, 150 by 330.</summary>
    Tall,
}
