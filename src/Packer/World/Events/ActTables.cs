/*
 * Sorts the written acts into three master tables by the form that their event gives them, and
 * builds a row of the matching type for each. Fill does the sorting; Performance, Etude and Outing
 * make the rows, and all three take the title's number from Name.
 */
namespace K7.Packer.World;

/// <summary>Acts. The event of their program decides whether they are performances, etudes or outings.</summary>
internal static class ActTables
{
    private const int Encore = 4, Closing = 5; // kinds

    public static void Fill(WorldDraft world)
    {
        // Acts without an event, or whose event names neither etudes nor outings, count as
        // performances. A lookup gives an empty group for a form that doesn't occur, so its table
        // is empty and not null.
        var acts = WrittenAct.All(world.Source)
            .ToLookup(act => act.Event?.Play?.Acts is ActForm.Etude or ActForm.Outing ? act.Event.Play.Acts : ActForm.Passing);
        world.Master.m_program_performance = [.. acts[ActForm.Passing].Select(act => Performance(world, act))];
        world.Master.m_program_etude = [.. acts[ActForm.Etude].Select(act => Etude(world, act))];
        world.Master.m_program_outing = [.. acts[ActForm.Outing].Select(act => Outing(world, act))];
    }

    /// <summary>
    /// Kind 0 has type 1 and boss type 0, the encore 3 and 100. The others share type 2 and differ
    /// by boss: kind 1 gives 10, kind 5 gives 14.
    /// </summary>
    private static MProgramPerformanceObject Performance(WorldDraft world, WrittenAct act) => new()
    {
        program_id = act.Program.Number,
        performance_id = act.Id,
        performance_name_id = Name(world, act),
        performance_type = act.Kind switch { 0 => 1, Encore => 3, _ => 2 },
        boss_type = act.Kind switch { 0 => 0, Encore => 100, _ => 9 + act.Kind },
        team_type = ProgramTables.TeamOf(act.Team),
        card_id = world.CardId(act.Lines, act.Lines.Get("face").Text),
        satisfy_point = act.Points,
        max_performance_level = act.Levels,
        add_performance_level = act.MoreLevels,
        level_coefficient = act.Growth,
    };

    /// <summary>
    /// Act 3 of program 12 has its two texts under 1231 and 1232. This keeps programs apart as long
    /// as act ids stay below ten.
    /// </summary>
    private static MProgramEtudeObject Etude(WorldDraft world, WrittenAct act)
    {
        var (lines, row) = (act.Lines, (act.Program.Number * 10 + act.Id) * 10);
        // The first rival is the boss and must be there; the rest may be none.
        var rivals = Array.ConvertAll(lines.Get("against").Words, rival => $"{world.MemberId(lines, rival):000}_001");
        return new()
        {
            program_id = act.Program.Number,
            etude_id = act.Id,
            etude_name_id = Name(world, act),
            etude_type = act.Kind,
            boss_resource_string = rivals[0],
            sdchara_resource_list = rivals[1..],
            max_etude_level = act.Levels,
            appearance_serif_id = world.Texts.Add("D_RivalText", row + 1, lines.Get("appears").Text, lines),
            defeat_serif_id = world.Texts.Add("D_RivalText", row + 2, lines.Get("wins").Text, lines),
        };
    }

    /// <summary>
    /// Only the closing act changes its number, to 99; other kinds are passed on as they are.
    /// </summary>
    private static MProgramOutingObject Outing(WorldDraft world, WrittenAct act) => new()
    {
        program_id = act.Program.Number,
        outing_id = act.Id,
        outing_name_id = Name(world, act),
        outing_type = act.Kind == Closing ? 99 : act.Kind,
        team_type = ProgramTables.TeamOf(act.Team),
        card_id = world.CardId(act.Lines, act.Lines.Get("face").Text),
        max_outing_level = act.Levels,
        add_outing_level = act.MoreLevels,
    };

    /// <summary>
    /// Act 3 of program 12 gets 12003, which leaves room for ids up to 999 in each program.
    /// </summary>
    private static int Name(WorldDraft world, WrittenAct act) =>
        world.Texts.Add("D_Performance", act.Program.Number * 1000 + act.Id, act.Lines.Name, act.Lines);
}
