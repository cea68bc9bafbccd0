/*
 * Sets up the parts of the page and hands them to the base class, which plays their entrance and
 * exit together. The member's part gets the voice sheet, and the change button gets that part's
 * method for swapping members.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of the anniversary, on which the members take turns.</summary>
public sealed class EventTopAnniv2ndMain : EventTopPage
{
    [Part("Ctrl_Main")] private EventTopAnniv2ndCtrlMain m_ctrlMain = null!;
    [Part("Ctrl_EvImg")] private EventTopAnniv2ndCtrlChara m_ctrlEvImg = null!;
    [Part("Ctrl_ChangeBtn")] private EventTopAnniv2ndCtrlChangeBtn m_ctrlChangeBtn = null!;
    [Part("Ctrl_BtnSet")] private EventTopAnniv2ndCtrlBtnSet m_ctrlBtnSet = null!;
    [Part("Ctrl_Info")] private EventTopAnniv2ndCtrlInfo m_ctrlInfo = null!;

    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial, SysSound.CueSheetInfo cueSheetInfo)
    {
        SetTitleBar(mEvent, Ev_Title11, Ev_Title01_FlowText02, Ev_Title01_FlowText04);
        m_ctrlMain.Init(mEvent, subTutorial);
        m_ctrlEvImg.Init(mEvent, cueSheetInfo);
        m_ctrlChangeBtn.Init(m_ctrlEvImg.ChangeChr);
        m_ctrlBtnSet.Init(mEvent);
        m_ctrlInfo.Init(mEvent);
        // Comes last, as it gathers the parts' animators and holds touches back until the entrance
        // has played. A part missing from this call would not move with the others.
        Keep(subTutorial, m_ctrlMain, m_ctrlEvImg, m_ctrlChangeBtn, m_ctrlBtnSet, m_ctrlInfo);
    }
}
