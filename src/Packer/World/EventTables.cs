/*
 * Fills the five event tables of the master from the written events. One pass over the events
 * collects rows for the event itself, its boosted cards, its rewards for points, its repeating
 * rewards and its rewards for rank. The rows are tied together by the event's number, and the
 * lists go into the master after the loop.
 */
using System.Globalization;

namespace K7.Packer.World;

/// <summary>Events with their boosts and rewards.</summary>
internal static class EventTables
{
    public static void Fill(WorldDraft world)
    {
        var (events, boosts, points) = (new List<MEventObject>(), new List<MEventBoostCardObject>(),
            new List<MEventPointRewardObject>());
        var (loops, ranks) = (new List<MEventPointLoopRewardObject>(), new List<MEventRankingRewardObject>());
        foreach (var season in world.Source.All("event"))
        {
            // This line carries two things: its number is the interval of points, its name the
            // goods given each time, with commas between.
            var (id, every) = (season.Number, season.Get("every"));
            // The event's number also serves as the number of its boosts and its resources, so the
            // boost rows below must use the same id.
            events.Add(new MEventObject
            {
                event_id = id,
                event_type = WorldDraft.OneOf(season, season.Get("kind").Text, "normal", "season"),
                event_name_id = world.Texts.Add("D_Event", id, season.Get("name").Text, season),
                program_id = world.Source.Find(season, "program", season.Get("program").Text).Number,
                event_story_id = world.Source.Find(season, "tale", season.Get("story").Text).Number,
                event_boost_id = id,
                event_ed_date = season.Get("until").Text,
                ed_date = season.Get("closes").Text,
                event_resource_no = id,
                loop_interval_point = every.Number,
                event_point_name_id = world.Texts.Add("D_EventPointName", id, season.Get("points").Text, season),
            });
            foreach (var boost in season.All("boost"))
            {
                // A boost reads: two words for the card, the factor, the bonus points. The factor
                // is stored as written; it is parsed only to reject what is no number and to
                // choose the type, so "1.3" gives type 1 and "1.25" type 2.
                var (card, coefficient) = ($"{boost.Word(0)} {boost.Word(1)}", boost.Word(2));
                if (!double.TryParse(coefficient, CultureInfo.InvariantCulture, out var factor))
                    throw boost.Error($"\"{coefficient}\" is no factor.");
                // It helps a card in each of its stages.
                boosts.AddRange(Enumerable.Range(0, 3).Select(stage => new MEventBoostCardObject
                {
                    event_boost_id = id,
                    card_id = world.CardId(boost, card, stage),
                    parameter_coefficient = coefficient,
                    bonus_event_point = boost.NumberAt(3),
                    boost_type = factor >= 1.3 ? 1 : 2,
                }));
            }
            // Rewards are numbered from 1 within each event, in the order written. The line's
            // number is the points needed, its name the goods.
            points.AddRange(season.All("reward").Select((reward, i) => new MEventPointRewardObject
            {
                event_id = id,
                event_point_reward_id = i + 1,
                min_event_point = reward.Number,
                reward = world.Goods(reward, reward.Name),
            }));
            // Each good gets a row of its own: "a, b" gives rewards 1 and 2.
            loops.AddRange(every.Name.Split(',', StringSplitOptions.TrimEntries)
                .Select((good, i) => new MEventPointLoopRewardObject
                {
                    event_id = id,
                    event_point_loop_reward_id = i + 1,
                    reward = world.Goods(every, good),
                }));
            // Here the line's number is the last rank that still gets the reward.
            ranks.AddRange(season.All("best").Select((best, i) => new MEventRankingRewardObject
            {
                event_id = id,
                event_ranking_reward_id = i + 1,
                max_event_ranking = best.Number,
                reward = world.Goods(best, best.Name),
            }));
        }
        world.Master.m_event = [.. events.OrderBy(row => row.event_id)];
        world.Master.m_event_boost_card = [.. boosts];
        world.Master.m_event_point_reward = [.. points];
        world.Master.m_event_point_loop_reward = [.. loops];
        world.Master.m_event_ranking_reward = [.. ranks];
    }
}
