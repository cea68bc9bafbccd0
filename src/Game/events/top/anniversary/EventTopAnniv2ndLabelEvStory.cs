/*
 * Picks one text from the event's state, the episodes the player owns, the points and the
 * bookmarks, with the first matching case winning.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Says what opens more of the story soonest: points, or a bookmark.</summary>
public sealed class EventTopAnniv2ndLabelEvStory : CommonLabelObject
{
    private const int Bookmark = 57;

    public void Init(int eventId, int storyId, bool isOpen)
    {
        var hasAll = SysMaster.GetStoryEventEpisodeObjectListByEventId(eventId).TrueForAll(NextEpisode.IsOwned);
        var hasBookmarks = SysUser.GetItemNum(Bookmark) > 0;
        // After the end the label stays up just while the player holds a bookmark and still lacks
        // an episode.
        SetActive(isOpen || (!hasAll && hasBookmarks));
        // NextReward.Of gives Missing 0 when no bookmark lies ahead, so Good is tested as well, or
        // that 0 would beat the episode. With a bookmark 300 points away and an episode 500 away
        // the text names 300; on a tie the episode wins.
        if (!isOpen)
            SetLabel(EventWords.Text(Ev_InfoSet29));
        else if (hasAll)
            SetLabel(EventWords.Text(Ev_Badge02));
        else if (NextEpisode.Of(eventId, storyId) is { } episode)
            SetLabel(NextReward.Of(eventId, IsBookmark) is { Good: not null, Missing: var missing } && missing < episode.Missing
                ? EventWords.Text(Ev_InfoSet25, SysString.CreateSeparatedString(missing))
                : NextEpisode.Hint(episode));
        else if (hasBookmarks)
            SetLabel(EventWords.Text(Ev_InfoSet24));
    }

    private static bool IsBookmark(MEventPointRewardObject row) =>
        row.reward?.item_event_info is [{ type: (int)Sys.ItemType.OthersItem, option_id: Bookmark }, ..];
}
