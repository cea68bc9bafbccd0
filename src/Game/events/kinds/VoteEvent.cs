/*
 * Gives votes their look: they have a background of their own, but share the staging of their acts
 * with the anniversary.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The audience chooses its darling, and acts bring votes.</summary>
internal sealed class VoteEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.YellEvent_01;

    public override EventBackground Background => EventBackground.Vote;

    public override EventActs Acts => EventActs.Gifts;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopVote(row);

    /// <summary>
    /// Only the third text names the event's points; unlike in a camp, the title stays as usual.
    /// </summary>
    public override RankingWords Ranking(MEventObject row) =>
        RankingWords.Usual(row) with { Third = RankingWords.Collect(SysString.GetCommon(CommonId.EventPt)) };
}
