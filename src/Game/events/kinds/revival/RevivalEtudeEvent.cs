/*
 * Describes a returning etude event: its name, help, open-air acts and top page. Because
 * HasOtherActs is true, RevivalEventSelectItem asks an additional question before the usual ones.
 */
namespace K7.Game;

/// <summary>An event of etudes that comes back, with ordinary acts.</summary>
internal sealed class RevivalEtudeEvent : RevivalEvent
{
    public override EventKind FirstRun => EventKind.Etude;

    public override string Name => SysString.GetCommon(FixedStringAppStringCmn.ID.Etude2);

    public override bool HasOtherActs => true;

    public override TutorialSubDef.ScreenType Help => TutorialSubDef.ScreenType.RevivalEvent_EventTop_Etude;

    public override EventActs Acts => EventActs.OpenAir;

    public override SubSceneEventTopBase Page(MEventObject row) => new SubSceneEventTopRevivalEtude(row);
}
