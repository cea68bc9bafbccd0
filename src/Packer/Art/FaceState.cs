namespace K7.Packer.Art;

/// <summary>What the eyes and the mouth do at the moment, beside the mood: for blinking, talking and looking at somebody.</summary>
[Flags]
public enum FaceState
{
    Rest = 0,
    EyesClosed = 1,
    MouthOpen = 2,

    // As one sees it on the picture
    LooksLeft = 4,
    LooksRight = 8,
}
