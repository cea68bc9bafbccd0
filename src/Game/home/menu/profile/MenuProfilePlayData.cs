/*
 * Turns the counts in SysUser, the latest story episode and the player's first day into the labels
 * of the statistics page. Begin does the filling, while EnableSetting only switches the object on
 * or off.
 */
namespace K7.Game;

/// <summary>The profile's second page: what the player has done so far. It is filled when it first shows.</summary>
public sealed class MenuProfilePlayData : Component
{
    [Authored] private Label lessonNum = null!, digestNum = null!, showNum = null!;
    [Authored] private Label unlockNum = null!, entryNum = null!, completeNum = null!;
    [Authored] private Label storyNum = null!, storyName = null!, dateNum = null!, playNum = null!;

    public void EnableSetting(bool playData) => Object.SetActive(playData);

    protected override void Begin()
    {
        var user = SysUser.Instance;
        // Without a status the counts come from a new one with its default values.
        var status = user.u_status ?? new();
        lessonNum.Fill(status.play_lesson_count);
        digestNum.Fill(status.play_performance_count);
        showNum.Fill(status.play_theater_count);
        unlockNum.Fill(user.u_workspot?.Length ?? 0);
        entryNum.Fill(status.play_work_count);
        completeNum.Fill(user.u_workspot_chara?.Length ?? 0);

        var lines = LatestEpisode().Split('\n');
        // "A\nB\nName" puts "A  B" in storyNum and "Name" in storyName. Without an episode the
        // text is "", which splits into one empty line, so both labels end up empty.
        storyNum.Write(string.Join("  ", lines.Take(2)));
        if (lines is [_, _, var name, ..])
            storyName.Fill(name);
        else
            storyName.Write("");

        var begun = SysRequest.StringToDate(user.in_date);
        dateNum.Write(Comm.Utils.ToLocalDateString(begun));
        // Days drops the unfinished day, and the first one counts as 1: a difference of 23 hours
        // gives 0 + 1 = 1, one of 24 hours gives 2.
        playNum.Fill((AppUser.Date - begun).Days + 1);
    }

    /// <summary>Its chapter, its number and its name, a line each.</summary>
    private static string LatestEpisode() => SysUser.Instance.u_story_episode is [.., var latest]
        && SysMaster.Instance.m_story_episode?.FirstOrDefault(
            row => (row.act_id, row.episode_id) == (latest.act_id, latest.episode_id))
            is { } episode
        ? TovarLib.FixedStringManager.Instance?.GetString(FixedStringAppCategory.ID.D_StoryMain, episode.episode_name_id) ?? ""
        : "";
}
