namespace K7.Packer.Art;

/// <summary>A picture that hides an eye or the mouth of somebody on it.</summary>
/// <param name="What">"left eye", "right eye" or "mouth", as one sees them on a picture that isn't mirrored.</param>
/// <param name="By">Whoever or whatever lies over it.</param>
/// <param name="Share">How much of it one can't see; 1 is all.</param>
public readonly record struct HiddenFace(string Who, string What, string By, float Share)
{
    public override string ToString() => $"{Who}'s {What}: {Share:0%} behind {By}";
}
