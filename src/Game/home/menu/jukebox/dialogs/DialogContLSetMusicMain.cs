/*
 * Shows the pieces in the shared FavoriteList, with the list index picking the jacket and the
 * label, and writes the player's choices straight into that list. OnAwake wires the buttons once,
 * and SetJacket redraws all places after a change. The dialog around it ends the edit: OK calls
 * SetLocalData, Cancel calls InitLocalData.
 */
namespace K7.Game;

/// <summary>The three places, each with the sleeve of its piece. A tap on one opens the choice.</summary>
public sealed class DialogContLSetMusicMain : Component
{
    [Authored] private Picture[] m_imgJackets = [];
    [Authored] private Label[] m_names = [];
    [Authored] private CommonButton m_btnReset = null!;

    private static MenuJukeboxDataManager Data => MenuJukeboxDataManager.Instance!;

    public void OnAwake()
    {
        m_btnReset.SetDelegate(_ =>
        {
            // Clear sets the entries to 0 and keeps the length, so SetJacket still visits each
            // place.
            Array.Clear(Data.FavoriteList);
            SetJacket();
        });
        foreach (var (place, jacket) in m_imgJackets.Index())
            jacket.Object.Parent!.OnTap(() => Choose(place));
    }

    public void SetJacket()
    {
        foreach (var (place, musicId) in Data.FavoriteList.Index())
        {
            m_imgJackets[place].Texture = AppSceneMenuJukebox.GetJacketTextue(musicId);
            m_names[place].Text = SysMaster.GetMusicObject(musicId) is { } music
                ? SysString.GetD_Music(music.music_name_id)
                : "-";
        }
    }

    private void Choose(int place)
    {
        MenuJukeboxSoundManager.Instance!.NormalStop();
        MenuJukeboxDialogManager.Instance!.InDialogMusicListScroll(musicId =>
        {
            Data.FavoriteList[place] = musicId;
            SetJacket();
        });
    }
}
