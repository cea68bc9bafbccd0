namespace K7.Api.Info.Event;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/info/event, which gives the master data of the events.</summary>
    public sealed class Main
    {
        public int event_revision; // the client sends it back with every request
        public Master.MasterObject? master;
    }

    public static class Master
    {
        /// <summary>The event tables. One that is null leaves the client's table as it was.</summary>
        public sealed class MasterObject
        {
            public MEventCardStarObject[]? m_event_card_star;
            public MEventCardLevelObject[]? m_event_card_level;
            public MEventCardSpecialtrainingObject[]? m_event_card_specialtraining;
            public MEventPointRewardObject[]? m_event_point_reward;
            public MEventPointLoopRewardObject[]? m_event_point_loop_reward;
            public MEventRankingRewardObject[]? m_event_ranking_reward;
            public MEventDudiduvObject[]? m_event_dudiduv;
            public MEventDudiduvSheetObject[]? m_event_dudiduv_sheet;
            public MEventCheerPlaceObject[]? m_event_cheer_place;
            public MEventSdTalkObject[]? m_event_sd_talk;
            public MEventOutingSpotObject[]? m_event_outing_spot;
            public MEventAnniv2ndStageObject[]? m_event_anniv2nd_stage;
        }
    }
}
