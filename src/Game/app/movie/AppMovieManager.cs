namespace K7.Game;

/// <summary>
/// Makes players for films and steps them. It lives on the screen that shows the films, and ends them when it goes.
/// </summary>
public sealed class AppMovieManager : MonoSingleton<AppMovieManager>
{
    private readonly List<AppMoviePlayer> m_playerList = [];

    /// <summary>
    /// Gives the object a player for the film of that name, whatever folder and ending the name has. Nothing when the object
    /// has no picture to show it on.
    /// </summary>
    public static AppMoviePlayer? CreatePlayer(string file_, SceneObject targetObject_) => Instance?.create(file_, targetObject_);

    public static void RemovePlayer(AppMoviePlayer player_)
    {
        if (Instance?.m_playerList.Remove(player_) == true)
            player_.onDestroy();
    }

    public static void RemovePlayerAll() => Instance?.onDestroy();

    protected override void onDestroy()
    {
        foreach (var player in m_playerList)
            player.onDestroy();
        m_playerList.Clear();
    }

    protected override void Tick()
    {
        foreach (var player in m_playerList)
            player.onUpdate();
    }

    private AppMoviePlayer? create(string file, SceneObject target)
    {
        var player = target.GetOrAddComponent<AppMoviePlayer>();
        RemovePlayer(player);
        player.onAwake();
        player.SetMoviePath($"{AppAssetManager.PathResource}movie/{Path.GetFileNameWithoutExtension(file)}.usm");
        if (!player.onStart())
        {
            player.Remove();
            return null;
        }
        m_playerList.Add(player);
        return player;
    }
}
