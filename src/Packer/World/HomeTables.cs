namespace K7.Packer.World;

/// <summary>What the home screen and the title offer: banners, the blog, title screens; and the moods of etudes.</summary>
internal static class HomeTables
{
    private const int NextScene = 1, ParamScene = 4; // what a tapped banner does
    private const int Always = 1, UpToRank = 3;

    public static void Fill(WorldDraft world)
    {
        world.Master.m_mypage_banner = [.. world.Source.All("banner").Select(banner => Banner(world, banner, 1))
            .Concat(world.Source.All("small").Select(banner => Banner(world, banner, 2))).OrderBy(banner => banner.banner_id)];
        world.Master.m_blog = [.. world.Source.All("blog").Select(blog => new MBlogObject
        {
            blog_id = blog.Number, blog_type = 4, chara_id = world.MemberId(blog, blog.Name), ed_date = WorldDraft.Never,
        })];
        world.Master.m_option_background = [.. world.Source.All("screen").Select(screen => new MOptionBackgroundObject
        {
            option_background_id = screen.Number, prefab_id = screen.Number,
            queue_sheet_name = screen.Find("says")?.Word(0) ?? "", voice_name = string.Join(',', screen.Find("says")?.Words[1..] ?? []),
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

    private static MMypageBannerObject Banner(WorldDraft world, Thing banner, int place)
    {
        var (screen, until) = (world.ScreenOf(banner), banner.Find("until"));
        // "at event NAME" leads to the page of that event.
        var season = banner.Get("at").Words is ["event", var name] ? world.Source.Find(banner, "event", name) : null;
        return new()
        {
            banner_id = banner.Number,
            display_type = place,
            transition_type = season is null ? NextScene : ParamScene,
            transition_link = season is null ? screen : null,
            url = season is null ? "" : $"screen_id={screen}&type=event&param={season.Number}",
            banner_url = $"home/{banner.Number:000}.png",
            show_type = until is null ? Always : UpToRank,
            option_id = until?.Number ?? 0,
        };
    }
}
