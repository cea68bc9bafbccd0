namespace K7.Game;

/// <summary>What is said while the player sets the volume of the voices, one of them at random.</summary>
[Authored]
public sealed class VolumeDataSet
{
    public List<string> cueNameList = [];

    /// <summary>Takes the names in place of the old ones.</summary>
    public void Add(List<string> list) => cueNameList = list;

    public void Clear() => cueNameList = [];
}
