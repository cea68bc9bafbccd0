using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>
/// The first episode of an event's story that is still to be opened: by the player's points, which a ribbon or an earlier run of
/// the event may have saved.
/// </summary>
/// <param name="Name">The first line of its name.</param>
internal sealed record NextEpisode(string Name, long Missing)
{
    public static NextEpisode? Of(int eventId, int storyId)
    {
        var points = SysUser.GetEventPoint(eventId);
        var next = SysMaster.GetStoryEventEpisodeObjectList(storyId)?.Find(row =>
            row.story_open_event_point > points && !IsOwned(row));
        return next is null
            ? null
            : new(
                SysString.GetD_StoryEvent(next.event_story_episode_name_id).Split('\n')[0], next.story_open_event_point - points);
    }

    public static bool IsOwned(MStoryEventEpisodeObject row) =>
        SysUser.GetStoryEventEpisodeObject(row.event_story_id, row.event_story_episode_id) is not null;

    /// <summary>How far it is to the episode, in points or in the event's own unit; or that there is none.</summary>
    public static string Hint(NextEpisode? next, int? unitNameId = null) => next is null
        ? EventWords.Text(Ev_Badge02)
        : EventWords.Text(
            unitNameId is null ? Ev_Badge01 : Ev_Badge01_01, next.Name, SysString.CreateSeparatedStringOrhyphen(next.Missing),
            SysString.GetEventUnitName(unitNameId, next.Missing));
}
