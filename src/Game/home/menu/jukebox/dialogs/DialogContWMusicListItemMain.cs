/*
 * Dresses one cell of the picker's list for a given piece. The list calls OnAwake when it fills a
 * cell, so both the chosen and the free look are set explicitly, and the select frame starts
 * switched off.
 */
using TovarLib;

namespace K7.Game;

/// <summary>A sleeve to choose. One that is in a place already is dimmed, and carries the number.</summary>
public sealed class DialogContWMusicListItemMain : Component
{
    [Authored] private SceneObject m_selectFrame = null!;
    [Authored] private SceneObject m_set = null!;
    [Authored] private CommonLabelObject m_mark = null!;
    [Authored] private Picture m_imgJacket = null!;
    [Authored] private Label m_name = null!;

    public void OnAwake(int musicId, Action tap)
    {
        var data = MenuJukeboxDataManager.Instance!;
        var place = data.PlaceOf(musicId);
        m_imgJacket.Texture = AppSceneMenuJukebox.GetJacketTextue(musicId);
        // PlaceOf is negative for a piece in no place. Place 0 is a real one, so it gets color
        // index 1 and the number 1.
        m_imgJacket.GetComponent<WidgetColorContainer>()!.ApplyColorIndex = place < 0 ? 0 : 1;
        m_name.Text = SysString.GetD_Music(data.MusicList[musicId].Row.music_name_id);
        m_set.SetActive(place >= 0);
        m_mark.SetActive(place >= 0);
        m_mark.SetLabel(place + 1);
        SetSelectFrame(false);
        Object.OnTap(tap);
    }

    public void SetSelectFrame(bool on) => m_selectFrame.SetActive(on);
}
