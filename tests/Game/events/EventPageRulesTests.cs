using K7.Api.Master;
using K7.Game.Tests.data;

namespace K7.Game.Tests.events;

public sealed class EventPageRulesTests : DataTest
{
    private const int Event = 7;

    public EventPageRulesTests() => SmallTroupe.Begin();

    [Theory]
    [InlineData(9_000, 0)]
    [InlineData(10_000, 3)]
    [InlineData(10_001, 3)]
    [InlineData(13_000, 6)]
    [InlineData(14_500, 6)]
    public void Loop_rows_go_on_to_the_end_of_the_round(long points, int count)
    {
        Master.m_event = [new() { event_id = Event, loop_interval_point = 1000 }];
        // The row without goods is no part of the round.
        Master.m_event_point_loop_reward =
            [Loop(1), Loop(2), new() { event_id = Event, event_point_loop_reward_id = 9 }, Loop(3)];
        var loops = new UIDialogRewardListWindowPointScrollMainBase.LoopRewardItemList();
        loops.SetLoopRewardItem(Event);

        var rows = loops.AddLoopRewardItem([new() { min_event_point = 10_000 }], Event, points, null).Skip(1);

        Assert.Equal(
            Enumerable.Range(0, count).Select(i => (11_000 + i * 1000, i % 3 + 1)),
            rows.Select(row => (row.min_event_point, row.reward!.item_event_info![0].num)));

        static MEventPointLoopRewardObject Loop(int id) => new()
        {
            event_id = Event,
            event_point_loop_reward_id = id,
            reward = new() { item_event_info = [new() { num = id }] },
        };
    }

    [Theory]
    [InlineData("2024-05-08 12:00:00", 2, new[] { 10, 20 })]
    [InlineData("2024-05-10 12:00:00", 2, new[] { 20 })]
    [InlineData("2024-05-10 12:00:00", 1, new[] { 10 })]
    [InlineData("2024-05-11 12:00:00", 2, new[] { 10, 20 })]
    public void Near_the_end_of_a_vote_the_favourite_keeps_away_unless_alone(string now, int candidates, int[] cards)
    {
        Master.m_event = [new() { event_id = Event, event_type = 4, event_ed_date = "2024-05-10 15:00:00" }];
        Master.m_event_cheer_place =
        [
            .. Enumerable.Range(1, candidates)
                .Select(id => new MEventCheerPlaceObject { event_id = Event, chara_id = id, card_id1 = id * 10 }),
        ];
        Player.u_event_cheer_place = [new() { event_id = Event, chara_id = 1, cheer_point = 5, up_date = "2024-05-07 12:00:00" }];
        SmallTroupe.Today(now);
        Assert.Equal(cards, EventTopVoteMain.getCharaIdList(Event));
    }
}
