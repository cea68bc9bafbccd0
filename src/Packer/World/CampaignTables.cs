namespace K7.Packer.World;

/// <summary>Campaigns: for some slots of the calendar, something brings more.</summary>
internal static class CampaignTables
{
    /// <summary>What can be raised: the screens that tell of it, its type there, and the category of their texts.</summary>
    private static readonly (string Name, int Target, int Type, string Texts)[] Kinds =
    [
        ("great-practice", 1, 1, "Member"),
        ("skill-practice", 1, 2, "Member"),
        ("job-coins", 3, 1, "ArbeitUnitSel"),
        ("job-items", 3, 2, "ArbeitUnitSel"),
        ("act-coins", 2, 6, "Acting"),
        ("first-purchase", 5, 1, "Cmn"),
    ];

    public static void Fill(WorldDraft world) => world.Master.m_campaign = [.. world.Source.All("campaign").Select(campaign =>
    {
        var raises = campaign.Get("raises");
        var kind = Kinds[WorldDraft.OneOf(raises, raises.Word(0), [.. Kinds.Select(known => known.Name)]) - 1];
        return new MCampaignObject
        {
            campaign_id = campaign.Number,
            campaign_target = kind.Target,
            campaign_type = kind.Type,
            campaign_effect = raises.Word(1),
            campaign_name_id = world.Texts.Add("Cmn", campaign.Number, campaign.Get("name").Text, campaign),
            campaign_detail_name_id = world.Texts.Add(kind.Texts, campaign.Number, campaign.Get("about").Text, campaign),
        };
    })];

    /// <summary>Writers count the slots from 1, the server from 0.</summary>
    public static Dictionary<int, int[]> Slots(WorldDraft world) => world.Source.All("campaign")
        .Where(campaign => campaign.Find("slots") is not null)
        .ToDictionary(
            campaign => campaign.Number, campaign => campaign.Get("slots").Numbers.Select(slot => (int)slot - 1).ToArray());
}
