namespace K7.Game;

/// <summary>The doodles that turn up on the pages of the notebook, each from a date on.</summary>
[Authored]
public sealed class LessonGraffitiDataScriptableObject
{
    public const string Path = "ScriptableObject/Lesson/LessonGraffiti.asset";

    public List<LessonGraffitiClass>? argDataList;

    public void Add(LessonGraffitiClass entry) => argDataList?.Add(entry);

    public void Clear() => argDataList = [];

    [Authored]
    public sealed class LessonGraffitiClass
    {
        public int resourceID;
        public string startTime = "";
    }
}
