/*
 * Checks which link skills SysUser.GetLinkSkillParamator finds for a set of cards: by character,
 * group, opening time and event. The constructor loads the small troupe and a master row for each
 * link skill id in use; the tests then hand over skill data of their own. The static import
 * supplies the names Event and Normal in the last test.
 */
using static K7.Game.SysUser.LinkSkillType;

namespace K7.Game.Tests.data;

public sealed class LinkSkillTests : DataTest
{
    public LinkSkillTests()
    {
        SmallTroupe.Begin();
        Master.m_skill_link = [.. Enumerable.Range(1, 9).Select(id => new Api.Master.MSkillLinkObject { skill_link_id = id })];
    }

    /// <summary>Cards 10 and 21 are of character 1, from parts 1 and 2 of the story; card 30 is of character 2.</summary>
    [Theory]
    [InlineData("1 2", "10 30", true)]
    [InlineData("1 2", "10 21", false)]
    [InlineData("1 1", "10 30", false)]
    [InlineData("1 1", "10 21", true)]
    [InlineData("1:2 2", "10 30", false)]
    [InlineData("1:2 2", "21 30", true)]
    [InlineData("1 2", "10 999", false)]
    public void A_link_skill_needs_a_card_for_each_character(string wanted, string cards, bool isActive)
    {
        // "1:2 2" asks for character 1 with a card of section 2, and for character 2. Without a
        // colon the section stays 0, which accepts either part. Asking for "1 1" takes two cards
        // of character 1.
        var targets = wanted.Split(' ').Select(target => target.Split(':')).ToArray();
        var skill = new SkillLinkData
        {
            mSkillLinkID = 1,
            mTartget1 = int.Parse(targets[0][0]),
            mTartget2 = int.Parse(targets[1][0]),
            mTartget1Section = targets[0] is [_, var section] ? int.Parse(section) : 0,
        };
        Assert.Equal(isActive, Skills([.. cards.Split(' ').Select(int.Parse)], [skill]).Count == 1);
    }

    [Fact]
    public void Of_a_group_the_later_skill_counts_when_it_is_stronger_in_anything()
    {
        // In group 1 skill 3 replaces skill 1 for its comedy of 1.5, though it is weaker in the
        // rest. In group 2 skill 4 is nowhere stronger, so skill 2 stays.
        SkillLinkData[] skills = [Skill(1, 1, 1, 2, 3), Skill(2, 2, 1, 1, 1), Skill(3, 1, 1.5, 0.5, 0.5), Skill(4, 2, 1, 1, 0.5)];
        Assert.Equal([2, 3], Skills([10], [.. skills]).Select(skill => skill.skillLinkId));

        static SkillLinkData Skill(int id, int group, double comedy, double action, double serious) => new()
        {
            mSkillLinkID = id,
            mSkillLinkGroupID = group,
            mTartget1 = 1,
            mComedy = comedy,
            mAction = action,
            mSerious = serious,
        };
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("2024-05-09 12:00:00", 1)]
    [InlineData("2024-05-09 12:00:01", 0)]
    public void A_link_skill_opens_by_the_server_s_clock(string opens, int count)
    {
        // The clock stands at noon: a skill opens in that very second, and one without a date is
        // open.
        SmallTroupe.Answer("2024-05-09 12:00:00");
        Assert.Equal(count, Skills([10], [new() { mSkillLinkID = 1, mTartget1 = 1, mOpDateTime = opens }]).Count);
    }

    [Fact]
    public void An_event_s_skills_go_by_groups_and_come_first()
    {
        Master.m_skill_link_special =
        [
            new() { skill_link_special_id = 5, program_id = 8 }, new() { skill_link_special_id = 6, program_id = 9 },
        ];
        Master.m_event = [new() { event_id = 1, event_type = 6, program_id = 8 }];
        // Targets here are bloom groups, not characters: 2 and 3 are met by cards 21 and 30. Skill
        // 7 also finds its card but has no row in m_skill_link_special, so it is left out.
        List<SkillEventData> events =
        [
            new() { mSkillEventID = 5, mTartget1 = 2, mTartget2 = 3 }, new() { mSkillEventID = 6, mTartget1 = 3 },
            new() { mSkillEventID = 7, mTartget1 = 3 },
        ];
        List<SkillLinkData> links = [new() { mSkillLinkID = 1, mTartget1 = 1 }];
        var skills = SysUser.GetLinkSkillParamator(1, links, events);
        // The third number is the type of the event that runs the skill's program. Program 9 has
        // no event, which gives 0.
        Assert.Equal(
            [(Event, 5, 6), (Event, 6, 0), (Normal, 1, 0)],
            skills.Select(skill => (skill.linkSkillType, skill.skillLinkId, skill.eventType)));
        // Naming program 8 drops skill 6, which belongs to program 9, but keeps the normal skill.
        Assert.Equal([5, 1], SysUser.GetLinkSkillParamator([21, 30], links, events, 8).Select(skill => skill.skillLinkId));
    }

    private static List<SysUser.SkillParamator> Skills(List<int> cards, List<SkillLinkData> skills) =>
        SysUser.GetLinkSkillParamator(cards, skills, null, null);
}
