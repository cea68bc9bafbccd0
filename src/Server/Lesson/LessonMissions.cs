using System.Globalization;
using K7.Server.Players;

namespace K7.Server.Lesson;

/// <summary>The three missions of a lesson.</summary>
internal static class LessonMissions
{
    private const int ActorsHigh = 1, MultipleGroup = 2, SelectCharacter = 3, ClearCount = 4; // mission types

    /// <summary>Whether a run achieves the lesson's mission with this number.</summary>
    /// <param name="clears">How often the lesson is cleared, this run included.</param>
    public static bool IsAchieved(Call call, LessonRun run, uint clears, int missionId)
    {
        var mission = Array.Find(call.Master.m_program_lesson_mission ?? [],
            row => row.program_id == run.program_id && row.lesson_id == run.lesson_id && row.mission_id == missionId);
        int[] options = [.. (mission?.mission_option ?? "").Trim('[', ']').Split(',', StringSplitOptions.RemoveEmptyEntries)
            .Select(text => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0)];
        MCharaObject[] cast = [.. from cardNo in run.cards ?? []
                                  let card = Array.Find(call.User.u_card ?? [], row => row.card_no == cardNo)
                                  where card is not null
                                  select call.World.Chara(call.World.Card(card.card_id)!.chara_id)];
        return mission?.mission_type switch
        {
            ActorsHigh => run.actorshigh_flag == 1,
            // How many of each troupe, from spring to winter. Ensemble members count for their season.
            MultipleGroup =>
                options.Select((count, place) => cast.Count(chara => chara.team_type % 5 == place + 1) >= count).All(met => met),
            SelectCharacter => cast.Any(chara => options.Contains(chara.chara_id)),
            ClearCount => clears >= options.FirstOrDefault(),
            _ => false,
        };
    }
}
