/*
 * Describes a returning season event, with open-air acts like the etude one but its own help and
 * page. HasOtherActs is false, so no additional notice precedes the choice.
 */
namespace K7.Game;

/// <summary>A season's event that comes back.</summary>
internal sealed class RevivalSeasonEvent : RevivalEvent
{
    public override EventKind FirstRun => EventKind.Season;

    public override string Name => SysString.GetCommon(FixedStringAppStringCmn.ID.Season2);

    public override bool HasOtherActs => false;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.RevivalEvent_EventTop_Season;

    public override EventActs Acts => EventActs.OpenAir;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopRevivalSeason(row);
}
