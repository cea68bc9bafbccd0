/*
 * Sets the title bar, then the main panel, then the frame around it.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of a camp.</summary>
public sealed class EventTopCampMain : EventTopPosterPage<EventTopCampCtrlMain>
{
    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial)
    {
        SetTitleBar(mEvent, Ev_Title08, Ev_Title01_FlowText05, Ev_Title04_FlowText04);
        m_ctrlMain.Init(mEvent, subTutorial);
        // Goes last, since it ends in Keep, which takes the main panel's animator and holds
        // touches back.
        InitFrame(mEvent, subTutorial);
    }
}
