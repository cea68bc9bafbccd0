/*
 * Describes the ordinary event, and is also what EventLook.Of falls back on for a missing row or
 * an unknown kind, so it has to cope with rows of other kinds.
 */
namespace K7.Game;

/// <summary>A new play, whose acts and shows bring points.</summary>
internal sealed class NormalEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.Event_Top;

    public override EventBackground Background => EventBackground.Play;

    public override EventActs Acts => EventActs.Theater;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopNormal(row);

    public override RankingWords Ranking(MEventObject row) => RankingWords.Usual(row);
}
