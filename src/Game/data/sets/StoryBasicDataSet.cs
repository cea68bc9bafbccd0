namespace K7.Game;

/// <summary>Everything that the scripts of a story name: people, pictures, sounds, places.</summary>
[Authored]
public sealed class StoryBasicDataSet : DataSet
{
    public List<StoryCharaData> storyCharaDataList = [];
    public List<StoryTextureData> storyTextureDataList = [];
    public List<StorySoundData> storySoundDataList = [];
    public List<StoryLayerData> storyLayerDataList = [];
    public List<StoryParamData> storyParamDataList = [];
    public List<StoryLocalizeData> storyLocalizeDataList = [];

    public void Add(object row) =>
        _ = AddTo(storyCharaDataList, row)
            || AddTo(storyTextureDataList, row)
            || AddTo(storySoundDataList, row)
            || AddTo(storyLayerDataList, row)
            || AddTo(storyParamDataList, row)
            || AddTo(storyLocalizeDataList, row);

    public void Clear()
    {
        storyCharaDataList = [];
        storyTextureDataList = [];
        storySoundDataList = [];
        storyLayerDataList = [];
        storyParamDataList = [];
        storyLocalizeDataList = [];
    }
}

/// <summary>Somebody who speaks or is seen.</summary>
[Authored]
public sealed record StoryCharaData
{
    public string mSeq = "";
    public string mLabel = ""; // what scripts call them
    public string mNameText = ""; // on the name plate
    public string mNameBoxColor = ""; // of the plate, as six hexadecimal digits
    public string mFileName = ""; // the body
    public string mFaceFileName = ""; // the template with the faces
}

/// <summary>A picture: a background, a still, a thing.</summary>
[Authored]
public sealed record StoryTextureData
{
    public string mSeq = "";
    public string mLabel = "";
    public string mType = "";
    public string mFileName = "";
    public string mFileType = "";
}

/// <summary>A cue of a sheet.</summary>
[Authored]
public sealed record StorySoundData
{
    public string mSeq = "";
    public string mLabel = "";
    public string mType = ""; // the folder of the sheet
    public string mCueSheet = "";
    public string mCueName = "";
    public bool mStreaming; // whether the sheet has a stream file
}

/// <summary>A place on the stage, in decimal numbers.</summary>
[Authored]
public sealed record StoryLayerData
{
    public string mSeq = "";
    public string mLabel = "";
    public string mX = "";
    public string mY = "";
    public string mZ = "";
}

/// <summary>A value for the author.</summary>
[Authored]
public sealed record StoryParamData
{
    public string mSeq = "";
    public string mLabel = "";
    public string mType = "";
    public string mValue = "";
    public string mFileType = "";
}

/// <summary>A text for the author in two languages.</summary>
[Authored]
public sealed record StoryLocalizeData
{
    public string mSeq = "";
    public string mKey = "";
    public string mJapanese = "";
    public string mEnglish = "";
}
