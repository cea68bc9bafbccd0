namespace K7.Packer.Art;

/// <summary>
/// How a member looks on one card: a row of data. Names are those of the parts in content/art/members; colours are
/// "#rrggbb". The cloth colours are the outfit's main, second, accent and leg colours.
/// </summary>
public sealed record MemberLook
{
    /// <summary>Whose look it is, for those who speak of pictures.</summary>
    public string Name { get; init; } = "";

    public string Hair { get; init; } = "soft";
    public string HairColour { get; init; } = "#7a5140";
    public string Eyes { get; init; } = "round";
    public string EyeColour { get; init; } = "#8a5a34";
    public string Face { get; init; } = "slim";
    public string Skin { get; init; } = "#ffe1cc";
    public string Outfit { get; init; } = "blazer";
    public string[] Cloth { get; init; } = ["#8f2f45", "#fff7ea", "#e9b44c", "#4a2736"];

    /// <summary>What is worn on the face and the head, from the skin outwards.</summary>
    public string[] Accessories { get; init; } = [];

    /// <summary>What lies in the hand, in a pose that holds something; by itself each such pose has a thing of its own.</summary>
    public string Holds { get; init; } = "";
    public string Mood { get; init; } = "smile";
    public string Pose { get; init; } = "stand";
    public string Build { get; init; } = "slim";
}
