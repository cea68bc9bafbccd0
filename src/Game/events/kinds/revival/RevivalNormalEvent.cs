/*
 * Describes a returning normal event, with theater acts and its own top page. HasOtherActs is
 * false, so choosing it skips the notice that etude events show first.
 */
namespace K7.Game;

/// <summary>A normal event that comes back.</summary>
internal sealed class RevivalNormalEvent : RevivalEvent
{
    public override EventKind FirstRun => EventKind.Normal;

    public override string Name => SysString.GetCommon(FixedStringAppStringCmn.ID.Digest);

    public override bool HasOtherActs => false;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.RevivalEvent_EventTop;

    public override EventActs Acts => EventActs.Theater;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopRevivalNormal(row);
}
