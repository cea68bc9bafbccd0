/*
 * Lists the player's pieces in a scroll view and keeps the visible rows in step with the sound.
 * OnAwake gives the sound manager the actions that change a row's button and time, and the scroll
 * view the ones that fill and release a row. SetMusicItem rebuilds the list of ids whenever
 * filter, order or places change.
 */
namespace K7.Game;

/// <summary>The rows of the player's music.</summary>
public sealed class MenuJukeboxList : CommonAnimatorObject
{
    public const string PathItem = "Prefab/UI/Menu/Menu_Jukebox_Item";

    [Part] private UIScrollViewCamera m_crollViewCamera = null!;
    private List<int> m_menuJukeboxItemMainIdList = [];

    /// <summary>What a row's button would do.</summary>
    public enum BtnType
    {
        Pause = 1,
        Play,
    }

    private static MenuJukeboxDataManager Data => MenuJukeboxDataManager.Instance!;

    public void OnAwake()
    {
        var sound = MenuJukeboxSoundManager.Instance!;
        // The order of arguments is play, end, time, download, pause and row back in view. While a
        // piece plays its button offers a pause, hence OfferPause for play.
        sound.OnAwakeNormalPlay(OfferPause, Rewind, (item, time) => item.SetLabelTime(time), OfferPlay, OfferPlay, OfferPause);
        // It starts with 0 rows; SetMusicItem gives the true count. A row that goes out of view is
        // released from the sound, since it may be reused for another piece.
        m_crollViewCamera.OnStart(
            PathItem, 0, AppSceneMenuJukebox.TagName,
            (index, row) =>
                ItemOf(row).OnAwake(Data.MusicList[m_menuJukeboxItemMainIdList[index]], sound.NormalPlay, sound.SetTimeStart),
            (_, row) => sound.SetTimeStopOutsideCallBack(ItemOf(row).MusicId));
        SetMusicItem();
    }

    public void SetMusicItem()
    {
        // The filter's number is compared with music_type, so Vocal lets through type 1 and Bgm
        // type 2.
        m_menuJukeboxItemMainIdList =
        [
            .. from music in Data.MusicList.Values
               where Data.FilterBtn6Value == MenuJukeboxMain.FilterType.All || music.music_type == (int)Data.FilterBtn6Value
               select music.music_id,
        ];
        // Up keeps the order of MusicList; Dw turns 3, 7, 9 into 9, 7, 3.
        if (Data.SortType == MenuJukeboxMain.SortType.Dw)
            m_menuJukeboxItemMainIdList.Reverse();
        // Comes last, because the rows look up their piece by index in the new list.
        m_crollViewCamera.OnFilter(m_menuJukeboxItemMainIdList.Count, true);
    }

    private static MenuJukeboxItemMain ItemOf(SceneObject row) => row.GetComponent<MenuJukeboxItemMain>()!;

    private static void OfferPause(MenuJukeboxItemMain item) => item.SetBtnSprite(BtnType.Pause);

    private static void OfferPlay(MenuJukeboxItemMain item) => item.SetBtnSprite(BtnType.Play);

    private static void Rewind(MenuJukeboxItemMain item)
    {
        OfferPlay(item);
        item.SetLabelTime(0);
    }
}
