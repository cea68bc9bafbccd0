/*
 * Fills the panel of a season's event from its master row, with one unit id passed to each part
 * that counts points. The season look, the shared board and the player's points come first and are
 * set for a closed event too. The next reward, the story and the acting follow only while the
 * event is open.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The main panel of a season's event, which counts in a unit of its own.</summary>
public sealed class EventTopSeasonCtrlMain : EventTopBoard
{
    [Part("Ctrl_Main")] private EventTopNormalCtrlNormalOrSeason m_ctrlNormalOrSeason = null!;
    [Part("Ctrl_Point")] private EventTopSeasonCtrlEvPoint m_ctrlKeepsakes = null!;
    [Part("Ctrl_Next")] private EventTopSeasonCtrlNextReward m_ctrlNextReward = null!;
    [Part("Btn_EvStory")] private EventTopSeasonCtrlEvStory m_ctrlEvStory = null!;
    [Part("Btn_EvActing")] private EventTopCtrlEvActing m_ctrlEvActing = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        // An event without a unit of its own falls back to the common point unit.
        var unitNameId = mEvent.unit_name_id ?? (int)CommonId.UnitPt;
        m_ctrlNormalOrSeason.Init(Sys.kEventType.Season);
        InitBoard(mEvent, subTutorial);
        m_ctrlKeepsakes.Init(mEvent.event_id, unitNameId, Sys.kEventType.Season, mEvent.item_icon_id ?? 0);
        if (!mEvent.IsOpen)
            return;
        m_ctrlNextReward.Init(mEvent.event_id, mEvent.loop_interval_point ?? 0, unitNameId);
        m_ctrlEvStory.Init(mEvent.event_id, mEvent.event_story_id ?? 0, unitNameId);
        m_ctrlEvActing.Init(mEvent.program_id ?? 0, mEvent.EndOfPlay);
    }
}
