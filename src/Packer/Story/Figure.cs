using K7.Packer.Art;

namespace K7.Packer.Story;

/// <summary>A person in certain clothes and a certain pose: one body, over which the faces change.</summary>
/// <param name="Card">The card whose clothes are worn, and how; none for those of every day.</param>
public sealed record Figure(Person Who, MemberLook Clothes, string Card = "", string Pose = "stand", string Holds = "")
{
    public string Label => string.Join('_', new[] { Who.Key, Card, Pose, Holds }.Where(part => part != ""));

    public string BodyPath => $"Img/StoryChr/{Label}.png";

    public string SheetPath => $"Img/StoryChr/{Label}_faces";

    public string FacesPath => $"Prefab/3D/StoryFace/{Label}.prefab";

    public MemberLook Look => Clothes with { Pose = Pose, Holds = Holds, Mood = "neutral" };
}
