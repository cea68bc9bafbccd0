namespace K7.Engine.Movies;

/// <summary>A picture of a film as an encoded image file, and how large it is in units.</summary>
public sealed record MoviePicture(float Width, float Height, byte[] File);
