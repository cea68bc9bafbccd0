/*
 * Puts together the page of a small event: title bar, main panel, member, voice button and end
 * date. The sub-scene chooses the member beforehand and passes it to Init, which hands the same
 * one to the picture and to the voices so that they match. Later refreshes reach only the main
 * panel.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The page of a small event, in which all experience counts as points.</summary>
public sealed class EventTopPetitMain : EventTopPage
{
    [Part("Ctrl_Main")] private EventTopPetitCtrlMain m_ctrlMain = null!;
    [Part("Ctrl_Chr")] private EventTopPetitCtrlChr m_ctrlChr = null!;
    [Part("Ctrl_VoiceBtn")] private EventTopPetitCtrlVoiceBtn m_ctrlVoiceBtn = null!;
    [Part("Ctrl_Info")] private EventTopPetitCtrlInfo m_ctrlInfo = null!;

    /// <param name="charaData">Without it nobody stands there.</param>
    public void Init(MEventObject mEvent, EventTopSubTutorial subTutorial, EventTopPetitCharaData? charaData)
    {
        var name = Text(Ev_Title01_FlowText01, SysString.GetD_Event(mEvent.event_name_id));
        if (mEvent.IsOpen)
            SetTitleBar(Text(Ev_Title07), name, Text(Ev_Title07_FlowText02), Text(Ev_Title07_FlowText03));
        else
            SetTitleBar(Text(Ev_Title07), name, Text(Ev_Text11));
        m_ctrlMain.Init(mEvent, subTutorial, charaData);
        // With null the picture is hidden here, and the voice button below it too, as there are no
        // lines.
        m_ctrlChr.Init(charaData);
        m_ctrlVoiceBtn.Init(charaData);
        m_ctrlInfo.Init(mEvent);
        Keep(subTutorial, m_ctrlMain, m_ctrlChr, m_ctrlVoiceBtn, m_ctrlInfo);
    }

    /// <summary>
    /// Leaves the member and the voice button as they are, so a refresh doesn't change who is met.
    /// </summary>
    public void OnRefresh(MEventObject mEvent) => m_ctrlMain.Refresh(mEvent);
}
