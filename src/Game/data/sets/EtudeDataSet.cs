namespace K7.Game;

/// <summary>The background and the music of a program's etudes.</summary>
[Authored]
public sealed class EtudeDataSet : DataSet
{
    public const string PathAsset = "ScriptableObject/EtudeBattle/{0:000}.asset";

    public List<EtudeBgData>? etudeBgData = [];
    public List<EtudeBgmData>? etudeBgmData = [];

    public void Clear() => (etudeBgData, etudeBgmData) = (null, null);
}

/// <summary>A picture; the one called "Bg" stands behind the stage.</summary>
[Authored]
public sealed class EtudeBgData
{
    public string mKey = "";
    public string mPath = "";
}

/// <summary>A piece of music: "unitBgm" while the cast is chosen, "inGameBgm" during the etude.</summary>
[Authored]
public sealed class EtudeBgmData
{
    public string mKey = "";
    public string mType = ""; // the folder of the sheet
    public string mCueSheet = "";
    public string mCueName = "";
    public bool mStreaming; // whether the sheet has a stream file
}
