/*
 * Describes how etude events look: they have their own page, help and way of staging acts, but the
 * play's background and the usual ranking words without any change.
 */
namespace K7.Game;

/// <summary>Etudes against a rival troupe, whose tips are drawn for prizes.</summary>
internal sealed class EtudeEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.EventEtude_Top;

    public override EventBackground Background => EventBackground.Play;

    public override EventActs Acts => EventActs.Etude;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopEtude(row);

    public override RankingWords Ranking(MEventObject row) => RankingWords.Usual(row);
}
