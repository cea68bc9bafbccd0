namespace K7.Engine.Assets;

/// <summary>What a container holds, and so which loader reads its payload.</summary>
public enum AssetKind : byte
{
    /// <summary>A tree of scene objects, ready to be instantiated (<see cref="Templates.TemplateNode"/>).</summary>
    Template = 1,

    /// <summary>One picture, as an encoded image file.</summary>
    Picture = 2,

    /// <summary>Many small pictures on one sheet, with their names and borders (<see cref="AtlasData"/>).</summary>
    Atlas = 3,

    /// <summary>
    /// A data record of the game (<see cref="Templates.TemplateField"/>), read into a type with authored fields.
    /// </summary>
    Data = 4,

    /// <summary>A typeface in its weights (<see cref="FontData"/>).</summary>
    Font = 5,

    /// <summary>The source of a shader pair.</summary>
    Shader = 6,

    /// <summary>The list of all assets on the asset server (<see cref="AppManifestData"/>).</summary>
    Manifest = 7,

    /// <summary>The named motions of an animated object (<see cref="Animation.MotionSet"/>).</summary>
    Motion = 8,
}
