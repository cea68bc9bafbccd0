/*
 * Gives outings their look, with acts staged in a way that no other kind here uses.
 */
using static K7.Game.FixedStringAppStringEvent.ID;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>A trip to four spots, where others join in.</summary>
internal sealed class OutingEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.OutingEvent;

    public override EventBackground Background => EventBackground.Play;

    public override EventActs Acts => EventActs.Outing;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopOuting(row);

    /// <summary>
    /// Built from nothing rather than from RankingWords.Usual, so changes to the usual words do not
    /// show up here. The arguments go by position, and their order matters.
    /// </summary>
    public override RankingWords Ranking(MEventObject row) => new(
        EventWords.Text(Ev_Title02_FlowText02), EventWords.Text(Ev_Title01_FlowText08), EventWords.Text(Ev_Title01_FlowText09),
        RankingWords.UnitName(row), SysString.GetCommon(CommonId.OutingPt));
}
