namespace K7.Game;

/// <summary>How one act is staged: its steps, what they show, what is heard, and the music while the cast is chosen.</summary>
[Authored]
public sealed class DigestDataSet : DataSet
{
    public List<DigestBasicData> digestBasicDataList = [];
    public List<DigestMaterialData> digestMaterialDataList = [];
    public List<DigestSoundData> digestSoundDataList = [];
    public DigestUnitBgmData digestUnitBgmData = new();

    public void Add(object row)
    {
        if (row is DigestUnitBgmData music)
            digestUnitBgmData = music;
        else
            _ = AddTo(digestBasicDataList, row) || AddTo(digestMaterialDataList, row) || AddTo(digestSoundDataList, row);
    }

    public void Clear()
    {
        digestBasicDataList = [];
        digestMaterialDataList = [];
        digestSoundDataList = [];
        digestUnitBgmData = new();
    }
}

/// <summary>A value of the staging.</summary>
[Authored]
public sealed class DigestBasicData
{
    public string mSeq = "";
    public string mColumn = "";
    public string mArg1 = "";
    public string mArg2 = "";
}

/// <summary>An asset that the staging shows.</summary>
[Authored]
public sealed class DigestMaterialData
{
    public string mSeq = "";
    public string mColumn = "";
    public string mType = "";
    public string mPath = "";
}

/// <summary>A cue and how it is played, in decimal numbers.</summary>
[Authored]
public sealed class DigestSoundData
{
    public string mSeq = "";
    public string mType = ""; // the folder of the sheet
    public string mCueSheet = "";
    public string mCueName = "";
    public string mSeekSecond = "";
    public string mStartSecond = "";
    public string mEndSecond = "";
    public string mVolume = "";
    public string mFadeInTime = "";
    public string mFadeOutTime = "";
    public bool mStreaming; // whether the sheet has a stream file
}

/// <summary>The music while the cast is chosen.</summary>
[Authored]
public sealed class DigestUnitBgmData
{
    public string mType = ""; // the folder of the sheet
    public string mCueSheet = "";
    public bool mStreaming; // whether the sheet has a stream file
}
