using K7.Packer.Art;

namespace K7.Packer.World.Pictures;

/// <summary>Somebody of the town who comes to see the plays.</summary>
public sealed record Spectator(int Number, IReadOnlyList<SpectatorPicture> Pictures);
