namespace K7.Packer.World;

/// <summary>Missions of all kinds.</summary>
internal static class MissionTables
{
    private const int All = 255;

    public static void Fill(WorldDraft world)
    {
        var (master, source) = (world.Master, world.Source);
        master.m_task_daily = [.. source.All("daily").Select(task => new MTaskDailyObject
        {
            task_daily_id = task.Number, task_type = TypeOf(task, "lesson", "act", "job"), max_clear_count = CountOf(task),
            task_explanation_id = Text(world, task, 1), transition_link = world.ScreenOf(task),
            reward = world.GoodsOf(task, "gives"),
        })];
        master.m_task_weekly = [.. source.All("weekly").Select(task => new MTaskWeeklyObject
        {
            task_weekly_id = task.Number, task_type = TypeOf(task, "login", "lesson", "act", "job"),
            max_clear_count = CountOf(task),
            task_explanation_id = Text(world, task, 2), transition_link = world.ScreenOf(task),
            reward = world.GoodsOf(task, "gives"),
        })];
        master.m_task_rookie = [.. source.All("rookie").Select(task => new MTaskRookieObject
        {
            task_rookie_id = task.Number, task_rookie_type = task.Number, max_clear_count = CountOf(task),
            task_rookie_explanation_id = world.Texts.Add("D_RookieText", task.Number, task.Get("text").Text, task),
            transition_link = world.ScreenOf(task), reward = world.GoodsOf(task, "gives"),
        })];

        // One "limited" tells of the term, the others are its missions.
        var limited = source.InOrder("limited").ToArray();
        var term = limited.Single(task => task.Text == "");
        var (face, season) = (world.KeyOf(term, term.Get("face").Text), source.Find(term, "event", term.Get("event").Text));
        master.m_task_limited_term = new()
        {
            event_id = season.Number,
            pre_filename = face.Member,
            post_filename = face.Before,
            task_serif_id = world.Texts.Add("Challenge", 1, term.Get("says").Text, term),
        };
        master.m_task_limited = [.. limited.Where(task => task.Text != "").OrderBy(task => task.Number)
            .Select(task => new MTaskLimitedObject
        {
            task_limited_id = task.Number, task_type = TypeOf(task, "login", "lesson", "act", "job", "flower"),
            max_clear_count = CountOf(task),
            task_explanation_id = Text(world, task, 3), transition_link = world.ScreenOf(task),
            reward = world.GoodsOf(task, "gives"),
        })];
    }

    private static int TypeOf(Thing task, params string[] kinds) =>
        task.Get("does").Word(0) is not "all" and var kind ? WorldDraft.OneOf(task, kind, kinds) : All;

    private static int CountOf(Thing task) => task.Get("does").NumberAt(1);

    private static int Text(WorldDraft world, Thing task, int kind) =>
        world.Texts.Add("D_Challenge", kind * 1000 + task.Number, task.Get("text").Text, task);
}
