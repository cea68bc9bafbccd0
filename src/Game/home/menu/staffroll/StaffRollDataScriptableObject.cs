namespace K7.Game;

/// <summary>What a roll of credits says, its music, and when its figures do what.</summary>
[Authored]
public sealed class StaffRollDataScriptableObject
{
    public List<StaffRollLabelData> labelList = [];
    public List<StaffRollBGMData> bgmList = [];
    public List<StaffRollAnimationData> animationList = [];
    public List<StaffRollPrefabData> prefabList = [];
    public List<StaffRollIntroData> introList = [];

    public void Add(StaffRollLabelData row) => labelList.Add(row);

    public void Add(StaffRollBGMData row) => bgmList.Add(row);

    public void Add(StaffRollAnimationData row) => animationList.Add(row);

    public void Add(StaffRollPrefabData row) => prefabList.Add(row);

    public void Add(StaffRollIntroData row) => introList.Add(row);

    public void Clear() => (labelList, bgmList, animationList, prefabList, introList) = ([], [], [], [], []);

    [Authored]
    public sealed class StaffRollLabelData
    {
        public string body = "";
    }

    [Authored]
    public sealed class StaffRollBGMData
    {
        /// <summary>Of the cue sheet, below the folder of sounds.</summary>
        public string path = "";

        public string cueName = "";

        /// <summary>The sheet has a stream file.</summary>
        public bool streaming;

        /// <summary>Seconds in which the title page rises.</summary>
        public float titleScrollTime = 1;

        /// <summary>Seconds from the start until the names begin to move.</summary>
        public float introTime;

        /// <summary>Seconds of music that are left when they have passed.</summary>
        public float aidleTime;

        /// <summary>The path may not lead out of that folder.</summary>
        public bool HasSafePath => path != "" && !path.Contains("..") && !Path.IsPathRooted(path);
    }

    /// <summary>A figure's template, and the object that it hangs on.</summary>
    [Authored]
    public sealed class StaffRollPrefabData
    {
        public int prefabNo;
        public string targetPath = "";
        public string resourcePath = "";
    }

    /// <summary>A motion for one of a figure's animators, which count from 1.</summary>
    [Authored]
    public abstract class Cue
    {
        public int prefabNo;
        public int animIdx;
        public string clipName = "";
    }

    [Authored]
    public sealed class StaffRollAnimationData : Cue
    {
        public float startPixel;
    }

    [Authored]
    public sealed class StaffRollIntroData : Cue
    {
        public float startTime;
    }
}
