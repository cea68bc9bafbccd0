using SkiaSharp;

namespace K7.Packer.Art;

/// <summary>A place with people in it, from back to front, each with the middle of the head and the size.</summary>
public sealed record GroupPicture(string Place, string Time, string Season, IReadOnlyList<GroupMember> Members)
{
    /// <summary>
    /// The part of the picture that is free for faces, if not all of it is. Where it is too small for them, everybody is.
    /// </summary>
    public SKRect? Room { get; init; }

    /// <summary>Whether everybody comes to the middle of the room, and nearer, as far as it allows.</summary>
    public bool FillsRoom { get; init; }

    /// <summary>Whether one sees what everybody's hands do.</summary>
    public bool ShowsHands { get; init; }
}
