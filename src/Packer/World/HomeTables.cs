namespace K7.Packer.World;

/// <summary>What the home screen and the title offer: banners, the blog, title screens; and the moods of etudes.</summary>
internal static class HomeTables
{
    private const int NextScene = 1, OpenUrl = 2, InfoView = 3, ParamScene = 4; // what a tapped banner does
    private const int Always = 1, FromRank = 2, UpToRank = 3;
    private const int EventNotice = 1, EventReflection = 2, MainStory = 3, Free = 4; // what a blog entry is about
    private const int BlogRounds = 100; // five years

    public static void Fill(WorldDraft world)
    {
        world.Master.m_mypage_banner = [.. world.Source.All("banner").Select(banner => Banner(world, banner, 1))
            .Concat(world.Source.All("small").Select(banner => Banner(world, banner, 2))).OrderBy(banner => banner.banner_id)];
        world.Master.m_blog = [.. BlogEntries(world).Select(entry => Blog(world, entry.Id, entry.Blog))];
        world.Master.m_option_background = [.. world.Source.All("screen").Select(screen => new MOptionBackgroundObject
        {
            option_background_id = screen.Number, prefab_id = screen.Number,
            queue_sheet_name = screen.Find("says")?.Word(0) ?? "",
            voice_name = string.Join(',', screen.Find("says")?.Words[1..] ?? []),
            get_type = screen.Find("after") is null ? 1 : 2, option_id1 = screen.Find("after")?.Number,
        })];
        world.Master.m_emergency_flag = new();
        world.Master.m_etude_emotion = [.. world.Source.All("mood").Select(mood => new MEtudeEmotionObject
        {
            etude_emotion_id = mood.Number, attr_type = WorldDraft.ActingOf(mood, mood.Word(1)),
            emotion_name_id = (uint)world.Texts.Add("D_Emotion", mood.Number, mood.Name[(mood.Word(1).Length + 1)..].Trim(),
                mood),
        })];
    }

    /// <summary>
    /// After its last entry the blog begins again. Clients take a higher number for a newer entry, and look it up by that number.
    /// </summary>
    public static IEnumerable<(int Id, Thing Blog)> BlogEntries(WorldDraft world) =>
        from round in Enumerable.Range(0, BlogRounds)
        from blog in world.Source.All("blog")
        select (round * 1000 + blog.Number, blog);

    /// <summary>A small banner that shows a page still names its place: that tells the set to which it belongs.</summary>
    private static MMypageBannerObject Banner(WorldDraft world, Thing banner, int place)
    {
        var (page, outside) = (banner.Find("page"), banner.Find("browser"));
        var (from, until) = (banner.Find("from"), banner.Find("until"));
        var screen = world.ScreenOf(banner);
        if (screen is null && (page ?? outside) is null)
            throw banner.Error("A banner leads \"at\" a place, to a \"page\" or into the \"browser\".");
        // "at event NAME" leads to the page of that event.
        var season = banner.Find("at")?.Words is ["event", var name] ? world.Source.Find(banner, "event", name) : null;
        return new()
        {
            banner_id = banner.Number,
            display_type = place,
            transition_type =
                page is not null ? InfoView : outside is not null ? OpenUrl : season is null ? NextScene : ParamScene,
            transition_link = season is null ? screen : null,
            url = (page ?? outside) is { } address ? $"pages/{address.Text}"
                : season is null ? "" : $"screen_id={screen}&type=event&param={season.Number}",
            banner_url = $"home/{banner.Number:000}.png",
            show_type = from is not null ? FromRank : until is not null ? UpToRank : Always,
            option_id = (from ?? until)?.Number ?? 0,
        };
    }

    private static MBlogObject Blog(WorldDraft world, int id, Thing blog)
    {
        var (after, recalls) = (blog.Find("after"), blog.Find("recalls"));
        return new()
        {
            blog_id = id,
            blog_type = after is not null ? MainStory : recalls is not null ? EventReflection
                : blog.Find("announces") is not null ? EventNotice : Free,
            chara_id = world.MemberId(blog, blog.Name),
            option_id1 = (after ?? recalls)?.Number,
            option_id2 = (after ?? recalls)?.NumberAt(1),
            ed_date = WorldDraft.Never,
        };
    }
}
