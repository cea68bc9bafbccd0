namespace K7.Game;

/// <summary>A piece in the jukebox: its sleeve and name, how far it has played, and its two buttons.</summary>
public sealed class MenuJukeboxItemMain : Component
{
    private const string m_btnAudioPlay = "Mn_BtnAudio_0";
    private const string m_btnAudioPause = "Mn_BtnAudio_1";

    [Authored] private CommonButton m_btnAudio = null!;
    [Authored] private CommonButton m_btnInfo = null!;
    [Authored] private Label m_time = null!;
    [Authored] private Sprite m_progress = null!;
    [Authored] private CommonLabelObject m_mark = null!;
    [Authored] private SceneObject m_newMark = null!;
    [Authored] private Picture m_imgJacket = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelText = null!;
    private int m_cueLength;
    private long m_shownSecond;

    public int MusicId { get; private set; }

    /// <param name="setTime">Lets the row take over the time if its piece is on.</param>
    public void OnAwake(
        MenuJukeboxDataManager.Music music, Action<int, MenuJukeboxItemMain> play, Action<int, MenuJukeboxItemMain> setTime)
    {
        (MusicId, m_cueLength, m_shownSecond) = (music.music_id, music.Row.music_seconds, -1);
        m_labelName.Text = SysString.GetD_Music(music.Row.music_name_id);
        m_labelText.Text = SysString.GetD_MusicSummary(music.Row.music_summary_id);
        m_imgJacket.Texture = AppSceneMenuJukebox.GetJacketTextue(MusicId);
        SetLabelTime(0);
        SetBtnSprite(MenuJukeboxList.BtnType.Play);
        m_newMark.SetActive(music.new_flag == 1);
        SetMark(MenuJukeboxDataManager.Instance!.PlaceOf(MusicId));
        m_btnInfo.SetDelegate(_ => MenuJukeboxDialogManager.Instance!.InDialogMusicInfo(MusicId, music.Row.music_detail_id));
        m_btnAudio.SetDelegate(_ => play(MusicId, this));
        setTime(MusicId, this);
    }

    /// <summary>Told every frame, it makes a new text only for a new second.</summary>
    public void SetLabelTime(long milliseconds)
    {
        var second = Math.Max(0, milliseconds / 1000);
        if (second == m_shownSecond)
            return;
        m_shownSecond = second;
        m_time.Text = $"{second / 60 % 60:00}:{second % 60:00}/{m_cueLength / 60 % 60:00}:{m_cueLength % 60:00}";
        m_progress.FillAmount = (float)second / Math.Max(1, m_cueLength);
    }

    public void SetBtnSprite(MenuJukeboxList.BtnType type) =>
        m_btnAudio.SetSprite(type == MenuJukeboxList.BtnType.Pause ? m_btnAudioPause : m_btnAudioPlay);

    /// <param name="place">From 0, or -1 for none.</param>
    public void SetMark(int place)
    {
        m_mark.SetActive(place >= 0);
        m_mark.SetLabel(place + 1);
    }
}
