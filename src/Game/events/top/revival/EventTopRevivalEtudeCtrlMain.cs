using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The main panel of an event of etudes that is played again, with ordinary acts.</summary>
public sealed class EventTopRevivalEtudeCtrlMain : EventTopRevivalBoard
{
    public override string PointName(MEventObject mEvent) => SysString.GetCommon(CommonId.TipPt);
}
