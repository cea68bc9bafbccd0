namespace K7.Api.Master;

/// <summary>An entry of the troupe's blog on the home screen.</summary>
public sealed class MBlogObject
{
    public int blog_id;
    public int blog_type; // AppSceneMypage.BlogType: EventNotice 1, EventReflection 2, MainStory 3, Free 4
    public int chara_id; // who writes it
    public int? option_id1; // for types 2 and 3: the act or event story
    public int? option_id2; // for types 2 and 3: the episode
    public string? ed_date;
}
