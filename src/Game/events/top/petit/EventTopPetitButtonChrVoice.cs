using System.Globalization;

namespace K7.Game;

/// <summary>Plays a member's lines in turn, one for each press. A press during a line cuts it short for the next.</summary>
public sealed class EventTopPetitButtonChrVoice : CommonButton
{
    private const string cueSheetPath = "{0}/{1}";

    [Part("Ctrl_Audio")] private Animator m_audio = null!;
    private readonly Queue<VoiceData> m_stackedVoiceDataList = [];
    private List<VoiceData> m_voiceDataList = [];
    private int m_nextVoiceNum;

    /// <summary>The sheet of the line that is heard.</summary>
    private AppCueSheet? m_cueSheet;

    public void Init(List<VoiceData> voiceDataList)
    {
        m_voiceDataList = voiceDataList;
        SetDelegate(_ => Press());
    }

    private void Press()
    {
        m_stackedVoiceDataList.Enqueue(m_voiceDataList[m_nextVoiceNum]);
        m_nextVoiceNum = (m_nextVoiceNum + 1) % m_voiceDataList.Count;
        if (Alive(m_cueSheet))
        {
            m_cueSheet.stop();
            return;
        }
        m_audio.Play("On");
        Continue();
    }

    private void Continue()
    {
        if (!IsAlive)
            return;
        m_cueSheet = m_stackedVoiceDataList.TryDequeue(out var voice)
            ? AppCueSheetManager.addCueSheetList(
                voice.CueSheet, false, SysString.Format(cueSheetPath, voice.Type, voice.CueSheet), null)
            : null;
        if (m_cueSheet is null)
            m_audio.Play("Off");
        else
            m_cueSheet.playVoice(voice!.CueName.ToString(CultureInfo.InvariantCulture), Continue);
    }
}
