namespace K7.Game;

/// <summary>An entry of the blog: its title in the first row, then paragraphs, each with the photo that follows it.</summary>
[Authored]
public sealed class MypageBlogDataScriptableObject
{
    public List<MypageMemberBlog>? argDataList;

    public void Add(MypageMemberBlog row) => argDataList?.Add(row);

    public void Clear() => argDataList = [];

    [Authored]
    public sealed class MypageMemberBlog
    {
        public string text = "";

        /// <summary>The photo.</summary>
        public int number;

        /// <summary>Whether the entry ends with this paragraph, before its photo.</summary>
        public bool hide;
    }
}
