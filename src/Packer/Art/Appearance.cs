namespace K7.Packer.Art;

/// <summary>
/// Somebody on a picture, and from where one sees them: words of cards/views.txt, "shadow" for one who is only a dark shape,
/// "half-hidden" for one whose face isn't meant to be seen whole, and on a card "before" for one who is nearer than its own member.
/// </summary>
public sealed record Appearance(MemberLook Member, params string[] Seen);
