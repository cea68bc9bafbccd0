namespace K7.Packer.Art;

/// <summary>A place with people in it, from back to front, each with the middle of the head and the size.</summary>
public sealed record GroupPicture(string Place, string Time, string Season, IReadOnlyList<GroupMember> Members);
