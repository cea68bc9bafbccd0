namespace K7.Packer.Art;

/// <summary>One member of a group picture.</summary>
public readonly record struct GroupMember(MemberLook Member, StandingPlace Place, FigureView View = default, bool IsShadow = false)
{
    /// <summary>Whether something is meant to lie before the face.</summary>
    public bool IsHalfHidden { get; init; }
}
