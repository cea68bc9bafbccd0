namespace K7.Packer.Art;

/// <summary>One member of a group picture: where the middle of the head is, in units, and how large the figure is.</summary>
public readonly record struct GroupMember(MemberLook Member, float X, float Y, float Scale, bool Mirrored = false);
