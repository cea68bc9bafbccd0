using System.Globalization;
using K7.Engine.Audio;

namespace K7.Game;

/// <summary>Plays the gallery's lines, one at a time. Their sheets stay loaded until the gallery is left.</summary>
public sealed class MenuVoiceMainListVoice(MenuVoiceDataList data)
{
    private const int PlayVoiceDefault = -1;

    private readonly HashSet<string> m_sheetList = [];
    private int m_playVoiceId = PlayVoiceDefault;
    private Playback m_back;
    private Action<int>? m_finish;

    /// <param name="finish">Runs when the line ends or is stopped.</param>
    /// <returns>False when its sheet isn't on the device.</returns>
    public bool Play(int voiceId, Action<int>? finish)
    {
        Stop();
        if (data.VoiceList.GetValueOrDefault(voiceId) is not { sound: { } sound } item
            || AppCueSheetManager.addCueSheetList(sound) is not { } sheet)
            return false;
        m_sheetList.Add(sound.cueSheetName);
        (m_playVoiceId, m_finish) = (voiceId, finish);
        m_back = sheet.playVoiceFlux(item.mVoice.queue_name.ToString(CultureInfo.InvariantCulture), 1, () => stop(voiceId));
        return true;
    }

    public void Stop() => stop(m_playVoiceId);

    public void Remove()
    {
        foreach (var sheet in m_sheetList)
            AppCueSheetManager.removeCueSheet(sheet);
    }

    /// <summary>A line that was cut off tells of its end when the next one plays already; that changes nothing.</summary>
    private void stop(int voiceId)
    {
        if (voiceId == PlayVoiceDefault || voiceId != m_playVoiceId)
            return;
        m_playVoiceId = PlayVoiceDefault;
        m_back.Stop(atOnce: true);
        m_finish?.Invoke(voiceId);
    }
}
