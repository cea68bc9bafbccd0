/*
 * Decides whether the latest blog entry can be opened and fetches what its page needs.
 * GetBlogOpenType judges the entry on first use and keeps the answer in m_blogOpenType.
 * DownloadBlog asks for the templates, the icon and the entry's asset; mypageBlogAssetLoad then
 * loads that asset and asks for the photos, whose numbers are known only from its rows. It is made
 * to be called repeatedly until it returns false.
 */
namespace K7.Game;

/// <summary>The troupe's blog. Only its latest entry is on show, and how things stand with it is settled once a visit.</summary>
public sealed partial class AppSceneMypage
{
    /// <summary>In the save store: the latest entry that was opened on this device.</summary>
    public const string MypageMain_SAVEDATA_BLODID = "MypageMain_SAVEDATA_BLODID";

    public const string BLOG_ASSET_PATH = "ScriptableObject/Mypage/Blog/MypageBlog_{0:000}";
    public const string BLOG_PREFAB_PATH = "Prefab/UI/Dialog/Blog";
    public const string BLOG_ITEM_TITLE_PATH = "Prefab/UI/Dialog/Blog_Item_Title";
    public const string BLOG_ITEM_TEXT_PATH = "Prefab/UI/Dialog/Blog_Item_Text";
    public const string BLOG_ITEM_IMG_PATH = "Prefab/UI/Dialog/Blog_Item_Img";
    public const string BLOG_ZOOM_PATH = "Prefab/UI/Dialog/Blog_Zoom";
    public const string BLOG_IMG_PATH = "Img/BlogImg/BlogImg_{0:000}.png";
    public const string BLOG_ICON_PATH = "Img/BlogIcon/BlogIcon_{0:000}.png";

    private BlogOpenType m_blogOpenType;

    public enum BlogOpenType
    {
        /// <summary>Not looked at yet.</summary>
        None,
        NewOpen,
        ReadedOpen,

        /// <summary>It would give away an episode that the player hasn't read.</summary>
        ReadMainStory,
        ClearMissionRookie,
        Close,
    }

    public enum BlogType
    {
        EventNotice = 1,
        EventReflection,
        MainStory,
        Free,
    }

    public static MBlogObject? LatestBlog => SysMaster.Instance.m_blog is [.., var latest] ? latest : null;

    public MypageBlogDataScriptableObject? blogScriptableObject { get; private set; }

    /// <summary>The episode that the entry waits for, as "chapters before it_episode".</summary>
    public string readBlogMainStoryActEpisodeId { get; private set; } = "";

    /// <summary>
    /// JudgeBlog doesn't return None, so it runs once per scene instance. An entry opened in the
    /// meantime therefore still reports NewOpen.
    /// </summary>
    public BlogOpenType GetBlogOpenType() => m_blogOpenType != BlogOpenType.None ? m_blogOpenType : m_blogOpenType = JudgeBlog();

    /// <summary>Loads the entry and asks for its photos. True while anything is still being fetched.</summary>
    public bool mypageBlogAssetLoad()
    {
        // Every state but Close loads the entry, even one that waits for an episode. The null
        // check keeps repeated calls from loading it and asking for its photos again.
        if (GetBlogOpenType() != BlogOpenType.Close && blogScriptableObject is null && LatestBlog is { } blog)
        {
            blogScriptableObject =
                AppResourceManager.Load<MypageBlogDataScriptableObject>(PathOf(blog), TagName);
            mypageBlogImgDownload();
        }
        return AppResourceManager.IsDownload;
    }

    public void mypageBlogImgDownload()
    {
        // Skips the title row and stops at the first hidden one. With a title, photos 4 and 5, and
        // then a hidden row with photo 6, it fetches 4 and 5. MypageBlog.blogSetting stops at the
        // same row, so change both together.
        foreach (var row in blogScriptableObject?.argDataList?.Skip(1).TakeWhile(row => !row.hide) ?? [])
            SysDownload.Download(SysString.Format(BLOG_IMG_PATH, row.number), TagName);
    }

    private void DownloadBlog()
    {
        if (GetBlogOpenType() == BlogOpenType.Close || LatestBlog is not { } blog)
            return;
        SysDownload.Download(
            [
                BLOG_PREFAB_PATH, BLOG_ITEM_TITLE_PATH, BLOG_ITEM_TEXT_PATH, BLOG_ITEM_IMG_PATH, BLOG_ZOOM_PATH,
                PathOf(blog), SysString.Format(BLOG_ICON_PATH, blog.chara_id),
            ],
            TagName);
    }

    private static string PathOf(MBlogObject blog) => SysString.Format(BLOG_ASSET_PATH, blog.blog_id);

    private BlogOpenType JudgeBlog()
    {
        // No entry at all, or one past its end date, is closed; at the end moment itself it is
        // still open.
        if (LatestBlog is not { } blog || AppUser.Date > SysRequest.StringToDate(blog.ed_date))
            return BlogOpenType.Close;
        // With 11 saved, entry 12 is new and entry 11 has been read.
        var isNew = blog.blog_id > AppSaveDataManager.GetInt(MypageMain_SAVEDATA_BLODID);
        var (user, story, episode) = (SysUser.Instance, blog.option_id1, blog.option_id2);
        switch ((BlogType)blog.blog_type)
        {
            case BlogType.MainStory when isNew:
                // Chapter 3, episode 5 gives "2_5". It is filled in whether or not the episode has
                // been read.
                readBlogMainStoryActEpisodeId = $"{story - 1}_{episode}";
                // The episode must be in the player's list with its read flag at 1; a missing list
                // counts as unread. Entries already opened skip this check.
                if (user.u_story_episode?.Any(row => (row.act_id, row.episode_id, row.read_flag) == (story, episode, 1)) != true)
                    return BlogOpenType.ReadMainStory;
                break;
            case BlogType.EventReflection:
                // Having the event episode is enough here, read or not; without it the entry is
                // closed rather than announced.
                if (user.u_story_event_episode?.Any(row => (row.event_story_id, row.event_story_episode_id) == (story, episode))
                    != true)
                    return BlogOpenType.Close;
                break;
        }
        return isNew ? BlogOpenType.NewOpen : BlogOpenType.ReadedOpen;
    }
}
