namespace K7.Api.Master;

/// <summary>A campaign that changes costs or gains for a time.</summary>
public sealed class MCampaignObject
{
    public int campaign_id;
    public int campaign_target; // screen family the campaign applies to, Sys.CampaignTarget
    public int? campaign_name_id; // text (Cmn) of the campaign's name, listed on the footer; null: none
    public int? campaign_detail_name_id; // text; null: none
    public int? campaign_type; // kind of campaign within its target
    public int? option_id; // unused
    public string? campaign_effect; // size of the effect as display text, inserted into the screens' campaign texts
}
