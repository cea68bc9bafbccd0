using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>
/// A spectator in one state: from behind, as one sits in the stalls, or from the front as a small figure, in the street or at a
/// window.
/// </summary>
/// <param name="Name">Where one sees them so, and what they do: "stalls-laugh".</param>
/// <param name="Way">A pose in the stalls; elsewhere a moment of a small figure's act, as "Cheer:0.35".</param>
public sealed record SpectatorPicture(string Name, string Way, MemberLook Look);
