using static K7.Game.DigestUnitSelUtil;

namespace K7.Game;

/// <summary>Above the list of guests: which of the event's acts is on, and the button that calls it off.</summary>
public sealed class DigestUnitSelCtrlStopBtn : CommonAnimatorObject
{
    [Part("Btn_Stop")] private CommonButton m_buttonStop = null!;
    [Part("Label_Current")] private CommonLabelObject m_labelCurrentEventInfo = null!;

    public void OnAwake(DigestUnitSelCtrlBtnSet.BranchVariable branchVariable)
    {
        var act = Act.BasicInfo;
        m_buttonStop.SetLabel(Text(branchVariable.m_buttonRetire));
        m_buttonStop.SetDelegate(_ => branchVariable.AskToRetire());
        m_labelCurrentEventInfo.SetLabel(SysString.Format(
            Text(act.idLabelCurrent), SysString.GetDigestBossName(Act.EventInfo.bossType, act.eventType), act.labelLv));
    }
}
