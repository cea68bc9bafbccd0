/*
 * Fills the main panel of a season's revival by passing each hook of its base to a sub-panel:
 * keepsakes, next reward or story. All three get their unit name from UnitOf, so they word amounts
 * alike.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The main panel of a season's event that is played again.</summary>
public sealed class EventTopRevivalSeasonCtrlMain : EventTopRevivalBoard
{
    [Part("Ctrl_Main")] private EventTopNormalCtrlNormalOrSeason m_ctrlNormalOrSeason = null!;
    [Part("Ctrl_Point")] private EventTopSeasonCtrlEvPoint m_ctrlKeepsakes = null!;
    [Part("Ctrl_Next")] private EventTopRevivalSeasonCtrlNextReward m_ctrlSeasonNextReward = null!;
    [Part("Btn_EvStory")] private EventTopRevivalSeasonCtrlEvStory m_ctrlSeasonEvStory = null!;

    public override string PointName(MEventObject mEvent) => SysString.GetEventPointName(mEvent.event_point_name_id);

    protected override void InitPoints(MEventObject mEvent)
    {
        m_ctrlNormalOrSeason.Init(Sys.kEventType.Season);
        // An event without an item icon passes 0.
        m_ctrlKeepsakes.Init(mEvent.event_id, UnitOf(mEvent), Sys.kEventType.Season, mEvent.item_icon_id ?? 0);
    }

    /// <summary>
    /// The next reward depends on both the revival and the event it repeats, so both numbers go
    /// along.
    /// </summary>
    protected override void InitNextReward(MEventObject mEvent, int originalEventId) =>
        m_ctrlSeasonNextReward.Init(mEvent.event_id, originalEventId, UnitOf(mEvent));

    protected override void InitStory(MEventObject mEvent) =>
        m_ctrlSeasonEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0, UnitOf(mEvent));

    /// <summary>
    /// An event without a unit name of its own uses the common UnitPt text.
    /// </summary>
    private static int UnitOf(MEventObject mEvent) => mEvent.unit_name_id ?? (int)CommonId.UnitPt;
}
