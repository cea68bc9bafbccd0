/*
 * Describes the small event that has no acts of its own, hence EventActs.None, and that stands
 * before its own picture instead of the colours of a play.
 */
namespace K7.Game;

/// <summary>A small event beside the others, in which experience counts.</summary>
internal sealed class PetitEvent : EventLook
{
    public override AppScreen.ScreenType Screen => AppScreen.ScreenType.Mypage_EventTop;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.StoryCampaign;

    public override EventBackground Background => EventBackground.Own;

    public override EventActs Acts => EventActs.None;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopPetit(row);

    public override RankingWords Ranking(MEventObject row) => RankingWords.Usual(row);
}
