using Kind = K7.Game.Sys.Filter.kBackStageStoryType;

namespace K7.Game;

/// <summary>
/// The rows of the page of crossings and camp: for each of the two a heading, its stories, and a row for when there are none.
/// </summary>
public sealed class StoryData
{
    public enum EnumLinkItemType
    {
        Title,
        Item,
        Blank,
    }

    /// <summary>The page sorts them where they are.</summary>
    public List<OtherStories> OtherStoriesData { get; private set; } = [];

    public void Init()
    {
        var (master, user) = (SysMaster.Instance, SysUser.Instance);
        OtherStoriesData =
        [
            new(Kind.Cross, EnumLinkItemType.Title),
            .. from row in master.m_story_cross_backstage ?? []
               let own = user.u_story_cross_backstage?.FirstOrDefault(own => own.cross_backstage_id == row.cross_backstage_id)
               select new OtherStories(Kind.Cross, EnumLinkItemType.Item, row.cross_backstage_id, row.cross_backstage_name_id,
                   SysRequest.StringToDate(row.op_date), row.cross_card_id1, row.cross_card_id2)
               {
                   openFlag = own is { cross_card1_get_flag: 1 } or { cross_card2_get_flag: 1 },
                   readFlag = own?.read_flag == 1,
               },
            new(Kind.Cross, EnumLinkItemType.Blank),
            new(Kind.Camp, EnumLinkItemType.Title),
            .. from row in master.m_story_camp_backstage ?? []
               let own = user.u_story_camp_backstage?.FirstOrDefault(own => own.camp_backstage_id == row.camp_backstage_id)
               select new OtherStories(Kind.Camp, EnumLinkItemType.Item, row.camp_backstage_id, row.camp_backstage_name_id,
                   SysRequest.StringToDate(row.op_date), row.card_id, sampleFlag: row.sample_flag == 1)
               {
                   openFlag = own is not null,
                   readFlag = own?.read_flag == 1,
               },
        ];
        if (master.m_story_camp_backstage is not null)
            OtherStoriesData.Add(new(Kind.Camp, EnumLinkItemType.Blank));
    }

    /// <param name="sampleFlag">Whether its beginning can be read while it is locked.</param>
    public sealed record OtherStories(
        Kind storyType, EnumLinkItemType linkItemType, int storyId = 0, int nameId = 0, DateTime opDate = default,
        int cardId1 = 0, int? cardId2 = null, bool sampleFlag = false) : AppSceneStory.Episode
    {
        public string Name => SysString.GetD_StoryCross(nameId);
    }
}
