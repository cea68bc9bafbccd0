/*
 * Gives the training camp its look, with a top screen of its own where the other kinds here share
 * Mypage_EventTop.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>Acts and lessons in which a card trains that may join at the end.</summary>
internal sealed class CampEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTopCamp;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.GrowEvent;

    public override EventBackground Background => EventBackground.Play;

    public override EventActs Acts => EventActs.Camp;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopCamp(row);

    /// <summary>
    /// Camp points are named both in the third text and in the title, so the two must change
    /// together.
    /// </summary>
    public override RankingWords Ranking(MEventObject row) =>
        RankingWords.Usual(row) with
        {
            Third = RankingWords.Collect(SysString.GetCommon(CommonId.CampPt)),
            Title = SysString.GetCommon(CommonId.CampPt),
        };
}
