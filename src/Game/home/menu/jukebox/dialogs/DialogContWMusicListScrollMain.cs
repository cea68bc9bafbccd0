/*
 * Fills the picker's scroll list from the keys of MusicList and remembers the piece last tapped. A
 * tap goes to the sound manager, which plays the piece and reports back through the callbacks
 * given in OnAwake; these switch the Decision button and the select frames. The dialog manager
 * reads CurrentMusicId once the dialog has closed.
 */
namespace K7.Game;

/// <summary>The sleeves of all the player's pieces. A tap chooses one, and lets a bit of it be heard.</summary>
public sealed class DialogContWMusicListScrollMain : Component
{
    public const string PathItem = "Prefab/UI/Menu/DialogContW_MusicList_Item";

    [Authored] private UIScrollViewCamera m_uIScrollViewCamera = null!;
    private int[] m_musicKeyList = [];

    /// <summary>The piece that was tapped last.</summary>
    public int CurrentMusicId { get; private set; }

    private static MenuJukeboxSoundManager Sound => MenuJukeboxSoundManager.Instance!;

    public void OnAwake(Action enableDecision, Action disableDecision)
    {
        Sound.OnAwakeRustPlay(enableDecision, item => item.SetSelectFrame(false), null, item =>
        {
            disableDecision();
            item.SetSelectFrame(false);
        });
        m_musicKeyList = [.. MenuJukeboxDataManager.Instance!.MusicList.Keys];
        m_uIScrollViewCamera.OnStart(PathItem, m_musicKeyList.Length, AppSceneMenuJukebox.TagName, Fill, null);
    }

    public void OnFilter() => m_uIScrollViewCamera.OnFilter(m_musicKeyList.Length, true);

    private void Fill(int index, SceneObject cell)
    {
        var (musicId, item) = (m_musicKeyList[index], cell.GetComponent<DialogContWMusicListItemMain>()!);
        cell.Name = $"music_{musicId}";
        item.OnAwake(musicId, () =>
        {
            // The assignment is evaluated before the call, so CurrentMusicId is already the new
            // piece while RustPlay runs.
            Sound.RustPlay(CurrentMusicId = musicId, item);
            item.SetSelectFrame(true);
        });
        // This has to follow item.OnAwake, which switches the frame off and would undo a frame set
        // here.
        Sound.SetSelectFrame(musicId, item);
    }
}
