namespace K7.Packer.Art;

/// <summary>
/// Somebody else on a card, and from where one sees them: words of cards/views.txt, "shadow" for one who is only a dark shape, and
/// "before" for one who is nearer than the card's own member.
/// </summary>
public sealed record CardCompany(MemberLook Member, string[] Seen);
