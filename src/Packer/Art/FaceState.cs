namespace K7.Packer.Art;

/// <summary>What the eyes and the mouth do at the moment, beside the mood: for blinking and talking.</summary>
[Flags]
public enum FaceState
{
    Rest = 0,
    EyesClosed = 1,
    MouthOpen = 2,
}
