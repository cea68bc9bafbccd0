using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Somebody who stands beside a list, comes and goes with it, and has a word to say. Usually that is the navigator.
/// </summary>
public class Guide : CommonAnimatorObject
{
    public const string PathNavigator = "Img/Chr20/Chr20_041_001.png";

    [Part] protected Picture? m_texture;
    private AppCueSheet? m_voice;
    private string m_cue = "";

    /// <summary>The navigator's picture and voice.</summary>
    public static void Download(string tag)
    {
        var voice = SysSound.GetNaviVoice();
        SysDownload.Download([PathNavigator, voice.cueSheetAcbDownloadPath, voice.cueSheetAwbDownloadPath], tag);
    }

    public void ShowPicture(string tag, string path = PathNavigator) =>
        m_texture?.Texture = AppResourceManager.Load<Texture>(path, tag);

    /// <summary>Nods, and says the line in place of the last one if the player wants to hear such lines.</summary>
    /// <param name="voice">The navigator's, unless another is given. The screen removes the sheet when it is left.</param>
    public void Speak(string cue, SysSound.CueSheetInfo? voice = null)
    {
        Hush();
        GameRun.Current.Figures.Nod(m_texture);
        if (!SysOption.IsOptionSystemVoice)
            return;
        m_voice = AppCueSheetManager.addCueSheetList(voice ?? SysSound.GetNaviVoice());
        m_voice?.playVoice(m_cue = cue);
    }

    public void Hush()
    {
        m_voice.OrNone()?.stop(m_cue, false);
        m_voice = null;
    }
}
