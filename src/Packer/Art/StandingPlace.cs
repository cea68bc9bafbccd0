namespace K7.Packer.Art;

/// <summary>
/// Where a figure stands in a picture: the middle of the head in units, the size, and by how many degrees all is turned around
/// it.
/// </summary>
public readonly record struct StandingPlace(float X, float Y, float Scale, float Turn = 0, bool Mirrored = false);
