namespace K7.Packer.Art;

/// <summary>The pictures of a card that the game shows, with their sizes in units.</summary>
public enum CardPicture
{
    /// <summary>Square, head and shoulders, for lists: 120 by 120.</summary>
    Icon,

    /// <summary>The whole card with scene, frame and marks, 240 by 336.</summary>
    Small,

    /// <summary>The same to look at closely, 440 by 616.</summary>
    Large,

    /// <summary>As tall as the screen, 360 by 640 and without marks, for the favourites side by side.</summary>
    LineUp,

    /// <summary>A narrow one for the places of a unit, 150 by 330.</summary>
    Tall,
}
