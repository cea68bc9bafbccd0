/*
 * Answers for the anniversary what EventLook asks of each kind; its acts are staged as Gifts, just
 * like those of a vote.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The theater's birthday, whose points go to members and their little stages.</summary>
internal sealed class AnniversaryEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.Anniv2ndEvent;

    public override EventBackground Background => EventBackground.Anniversary;

    public override EventActs Acts => EventActs.Gifts;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopAnniv2nd(row);

    /// <summary>
    /// Starts from the usual words and replaces two of them with fixed texts, so the title stays
    /// the usual one.
    /// </summary>
    public override RankingWords Ranking(MEventObject row) =>
        RankingWords.Usual(row) with
        {
            Second = EventWords.Text(Ev_Title02_FlowText02),
            Third = EventWords.Text(Ev_Title11_FlowText01),
        };
}
