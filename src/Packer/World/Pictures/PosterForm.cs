namespace K7.Packer.World.Pictures;

/// <summary>The shapes in which a place with people in it is shown.</summary>
public enum PosterForm
{
    /// <summary>A broad strip with the title at the left: 512 by 228 units.</summary>
    Banner,

    /// <summary>The head of a web page, 800 by 176.</summary>
    Strip,

    /// <summary>The whole screen, 1136 by 640.</summary>
    Whole,

    /// <summary>The same, small enough for a list: 454 by 256.</summary>
    Small,

    /// <summary>For stories, 420 by 236.</summary>
    Panel,

    /// <summary>The bill of a play with its title, 300 by 424.</summary>
    Bill,

    /// <summary>For one person, 220 by 300.</summary>
    Portrait,

    /// <summary>The sleeve of a record, 260 by 260.</summary>
    Sleeve,
}
