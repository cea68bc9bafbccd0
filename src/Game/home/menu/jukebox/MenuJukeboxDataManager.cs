namespace K7.Game;

/// <summary>
/// The player's music as it was when the jukebox was opened, how it is listed, and the three places while they are edited.
/// </summary>
public sealed class MenuJukeboxDataManager : MonoSingleton<MenuJukeboxDataManager>
{
    /// <summary>Under which the places are saved.</summary>
    public static readonly string[] Keys = [SysOption.localKeyJukebox1, SysOption.localKeyJukebox2, SysOption.localKeyJukebox3];

    public OrderedDictionary<int, Music> MusicList { get; } = [];

    public List<int> NewMusicIdList { get; } = [];

    /// <summary>A piece for each place, or 0.</summary>
    public int[] FavoriteList { get; set; } = new int[Keys.Length];

    public MenuJukeboxMain.SortType SortType { get; set; }

    public MenuJukeboxMain.FilterType FilterBtn6Value { get; set; }

    /// <summary>Takes the places as they are saved.</summary>
    public void InitLocalData() => FavoriteList = Array.ConvertAll(Keys, key => AppSaveDataManager.GetInt(key));

    public void SetLocalData()
    {
        foreach (var (key, musicId) in Keys.Zip(FavoriteList))
            AppSaveDataManager.SetInt(key, musicId);
        AppSaveDataManager.Save();
        AppBgmManager.ResetJukeboxPlayNumter();
    }

    /// <summary>The first place that holds the piece, from 0; or -1.</summary>
    public int PlaceOf(int musicId) => Array.IndexOf(FavoriteList, musicId);

    protected override void onAwake()
    {
        foreach (var owned in SysUser.Instance.u_music ?? [])
        {
            if (SysMaster.GetMusicObject(owned.music_id) is { } row)
                MusicList[owned.music_id] = new Music(row, owned.new_flag);
            if (owned.new_flag == 1)
                NewMusicIdList.Add(owned.music_id);
        }
    }

    public sealed record Music(MMusicObject Row, int new_flag)
    {
        public int music_id => Row.music_id;

        public int music_type => Row.music_type;
    }
}
