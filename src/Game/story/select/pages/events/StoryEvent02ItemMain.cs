/*
 * Shows one episode of an event and decides what a press does. Init has to run first, since the
 * rest reads m_episodeInfo, and the list calls it again when it gives the row another episode. An
 * open episode starts its scene; a locked one goes to inDialogWithStoryClosed, which gives a
 * reason or asks for bookmarks. Agreeing leads to requestOpen, whose answer arrives in onRequestOk
 * or onRequestFalse.
 */
using static K7.Game.StorySelectDialogManager;
using EventStoryEpisodeInfo = K7.Game.AppSceneStory.EventStoryEpisodeInfo;

namespace K7.Game;

/// <summary>An episode of an event's story. A press plays it, offers it for bookmarks, or says why it stays shut.</summary>
public sealed class StoryEvent02ItemMain : CommonButton
{
    /// <summary>The seasons' colours stand first as open, then as locked.</summary>
    private const int m_kCountClassColor = 4;

    [Part("Label_StoryNum")] private Label m_labelNum = null!;
    [Part("Label_Title")] private Label m_labelTitle = null!;
    [Part] private CommonSpriteObject m_baseColor = null!;
    private EventStoryEpisodeInfo m_episodeInfo = null!;

    /// <summary>
    /// Built anew at each use, so it works on the user's current episode data.
    /// </summary>
    private EventStoryOrder Order => new(SysMaster.Instance, SysUser.Instance.u_story_event_episode, m_episodeInfo.eventId);

    public void Init(EventStoryEpisodeInfo episode)
    {
        m_episodeInfo = episode;
        var name = SysString.GetD_StoryEvent(episode.eventEpisodeNameId);
        m_labelNum.Write(StorySelectUtil.Line(name, 0));
        m_labelTitle.Write(StorySelectUtil.Line(name, 1));
        GetComponent<StoryLook>()!.Show(episode);
        SetGreyedOut(!episode.openFlag);
        m_baseColor.SetActive(episode.tabType is >= 1 and <= m_kCountClassColor);
        // Tab 2 gives colour 1 when open and 5 when locked. An episode without a tab would give -1
        // or 3, but its colour object is hidden above.
        m_baseColor.SetColor((episode.tabType ?? 0) - 1 + (episode.openFlag ? 0 : m_kCountClassColor));
        SetDelegate(onPressItem);
    }

    public void onPressItem(State state)
    {
        if (state == State.GreyedOut)
            inDialogWithStoryClosed();
        else
            nextSceneToStoryInGame();
    }

    public void requestOpen() =>
        StorySelectUtil.RequestEventStoryOpen(m_episodeInfo.eventStoryId, m_episodeInfo.eventEpisodeId, onRequestOk,
            onRequestFalse);

    /// <summary>
    /// The list update is handed to the closing of the confirmation dialog as its callback.
    /// </summary>
    public void onRequestOk() => OutConfirmUseItem(AppSceneStory.Instance!.StorySelectMain.UpdateListEvent02);

    public void onRequestFalse() => InErrorNoItem(OutConfirmUseItem);

    /// <summary>Whether it is this episode's turn to be opened. A plain list shows no other.</summary>
    public bool isLastEpisodeOpenForAnniv(EventStoryEpisodeInfo episode) =>
        episode.tabType is null || Order.IsInTurn(episode.eventStoryId, episode.eventEpisodeId);

    public bool isEpilogue(EventStoryEpisodeInfo episode) => Order.IsEpilogue(episode.eventEpisodeId);

    public bool existAllEpisodeOpenInTab() => Order.IsAnySeasonOpen;

    public bool isAllMonologueOpen() => Order.IsPrologueOpen;

    public bool isAllEpisodeOpen(Sys.kEventStoryTabType tab) => Order.IsAllOpen((int)tab);

    private void nextSceneToStoryInGame() =>
        AppSceneStory.Instance!.NextScene(AppSceneStory.StoryType.Event, m_episodeInfo.eventStoryId,
            m_episodeInfo.eventEpisodeId, null);

    private void inDialogWithStoryClosed()
    {
        var episode = m_episodeInfo;
        if (AppSceneStory.Instance!.GetEventStoryInfo(episode.eventStoryId) is not { } story)
            return;
        // The order of the checks sets which reason is given. While bookmarks cannot open the
        // story, an event whose event_ed_flag is not 1 can still open it by play; a flag of 1, or
        // no event found, counts as ended. Bookmarks are offered only after the checks for a
        // revival and for the episode's turn.
        if (!story.bookmarkOpenFlag && SysMaster.GetEventObjectPassEventId(episode.eventId) is { event_ed_flag: not 1 })
            InCanOpenByEventPlay(episode.eventId);
        else if (!story.bookmarkOpenFlag)
            InEndEvent();
        else if (Order.IsRevivedBy(SysUser.Instance.u_event_revival_select))
            InCanOpenByEventPlay(SysUser.Instance.u_event_revival_select!.event_id);
        else if (!isLastEpisodeOpenForAnniv(episode))
            InNeedOpenLastEpisode();
        else
            InConfirmUseItem(episode.bookmarkItemId, episode.bookmarkConsumeNum, requestOpen);
    }
}
