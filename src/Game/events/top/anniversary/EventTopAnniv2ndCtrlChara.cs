/*
 * Steps through the cards of the event's stages. Init must come first, since it loads the list
 * that ChangeChr walks.
 */
namespace K7.Game;

/// <summary>The member who is shown: any at first, and then the others in their order.</summary>
public sealed class EventTopAnniv2ndCtrlChara : EventTopCtrlChara
{
    private List<MEventAnniv2ndStageObject> m_stageObjList = [];
    private int m_currentSelectedNum;

    public void Init(MEventObject mEvent, SysSound.CueSheetInfo cueSheetInfo)
    {
        m_stageObjList = SysMaster.GetEventAnniv2ndStageObjectList(mEvent.event_id);
        if (m_stageObjList.Count == 0)
            return;
        m_currentSelectedNum = AppRandom.Shared.Next(m_stageObjList.Count);
        m_BtnVoice.Init(cueSheetInfo);
        Enter(m_stageObjList[m_currentSelectedNum].card_id);
    }

    public void ChangeChr(Action? finishDel)
    {
        // Without stages the callback still runs, so a caller waiting for the change can go on.
        if (m_stageObjList.Count == 0)
        {
            finishDel?.Invoke();
            return;
        }
        // Wraps round at the end: of three members, index 2 is followed by 0.
        m_currentSelectedNum = (m_currentSelectedNum + 1) % m_stageObjList.Count;
        ChangeTo(m_stageObjList[m_currentSelectedNum].card_id, finishDel);
    }
}
