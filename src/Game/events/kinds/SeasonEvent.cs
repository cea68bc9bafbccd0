/*
 * Gives seasonal events their look, with acts in the open air and rankings that speak of a number
 * collected.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Acts in the open air, which are paid in keepsakes.</summary>
internal sealed class SeasonEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.EventCamp_Top;

    public override EventBackground Background => EventBackground.Play;

    public override EventActs Acts => EventActs.OpenAir;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopSeason(row);

    /// <summary>
    /// The name of what is collected comes from the row, so it can differ from one event to the
    /// next, while the title is a fixed text.
    /// </summary>
    public override RankingWords Ranking(MEventObject row) =>
        RankingWords.Usual(row, EventWords.Text(Ev_GetNum)) with
        {
            Third = RankingWords.Collect(SysString.GetEventPointName(row.event_point_name_id)),
            Title = EventWords.Text(Ev_GetNum),
        };
}
