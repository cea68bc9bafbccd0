namespace K7.Api.Master;

/// <summary>A title the player can earn.</summary>
public sealed class MTitleObject
{
    public int title_id; // key
    public int title_name_id; // text (D_Title)
    public int title_type; // title list tab, Sys.TitleType: Main 1, Event 2
    public int get_explanation_id; // text (D_TitleText)
    public ItemEventInfoRootObject? reward;
}
