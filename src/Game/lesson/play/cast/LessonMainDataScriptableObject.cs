/*
 * Holds the lines for each figure as one entry, with a start word, thirteen slide-in messages and
 * an end word, so that a lesson can look them up from a single asset.
 */
namespace K7.Game;

/// <summary>What everybody says in a lesson.</summary>
[Authored]
public sealed class LessonMainDataScriptableObject
{
    public const string Path = "ScriptableObject/Lesson/LessonMain.asset";

    public List<LessonMainChrMessage>? argDataList;

    /// <summary>
    /// An entry is dropped without a word while argDataList is null, so Clear, which puts a fresh
    /// list there, has to come first if nothing has filled it.
    /// </summary>
    public void Add(LessonMainChrMessage entry) => argDataList?.Add(entry);

    public void Clear() => argDataList = [];

    [Authored]
    public sealed class LessonMainChrMessage
    {
        public string chrName = "";
        public int chrID;
        public string LessonStartWord = "";
        public string SlideInMessage01 = "", SlideInMessage02 = "", SlideInMessage03 = "", SlideInMessage04 = "";
        public string SlideInMessage05 = "", SlideInMessage06 = "", SlideInMessage07 = "", SlideInMessage08 = "";
        public string SlideInMessage09 = "", SlideInMessage10 = "", SlideInMessage11 = "", SlideInMessage12 = "";
        public string SlideInMessage13 = "";
        public string LessonEndWord = "";

        /// <summary>
        /// Builds a new array at each call. Message 01 lies at index 0 and message 13 at index 12.
        /// </summary>
        public string[] SlideInMessages() =>
        [
            SlideInMessage01, SlideInMessage02, SlideInMessage03, SlideInMessage04, SlideInMessage05, SlideInMessage06,
            SlideInMessage07, SlideInMessage08, SlideInMessage09, SlideInMessage10, SlideInMessage11, SlideInMessage12,
            SlideInMessage13,
        ];
    }
}
