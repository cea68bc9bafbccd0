/*
 * Ties together the parts of the jukebox's screen: sort buttons, list, guide, balloon and info.
 * OnAwake wires them and registers the way out, and OnStart brings them in. On leaving, the new
 * pieces are reported first, and OnOut then closes the parts and carries on.
 */
namespace K7.Game;

/// <summary>The jukebox's screen. Whatever was new counts as seen when it is left.</summary>
public sealed class MenuJukeboxMain : Component
{
    private const string GreetingCue = "6";

    [Authored] private MenuJukeboxSortBtn m_sortBtn = null!;
    [Authored] private MenuJukeboxList m_list = null!;
    [Authored] private MenuJukeboxChr m_chr = null!;
    [Authored] private MenuJukeboxBalloon m_balloon = null!;
    [Authored] private MenuJukeboxInfo m_info = null!;

    public enum SortType
    {
        Up,
        Dw,
    }

    /// <summary>
    /// The numbers matter: MenuJukeboxList compares them with music_type, so Vocal must stay 1 and
    /// Bgm 2.
    /// </summary>
    public enum FilterType
    {
        All,
        Vocal,
        Bgm,
    }

    public void OnAwake()
    {
        m_sortBtn.OnAwake(m_list.SetMusicItem);
        m_list.OnAwake();
        m_chr.ShowPicture(AppSceneMenuJukebox.TagName);
        // The list is rebuilt after the places are registered, so that the rows show their new
        // marks.
        m_info.OnAwake(m_list.SetMusicItem);
        StaticMenu.Instance?.AddBack(0);
        MenuScreen.SetLeaving(next =>
        {
            // Input is held first, since the report comes before the closing animations.
            AppUICollider.UntilNextScreen(this);
            addDelegate(() => OnOut(next));
        });
    }

    /// <param name="entered">Runs when the screen stands, and is handed the guide's greeting.</param>
    public void OnStart(Action<Action> entered)
    {
        m_sortBtn.In();
        m_list.In();
        m_balloon.In();
        m_info.In();
        // The greeting is passed on as an action, not spoken here, so that a tutorial can come
        // before it.
        m_chr.In(() => entered(() => m_chr.Speak(GreetingCue)));
    }

    public void OnOut(Action onEnd)
    {
        m_sortBtn.Out();
        m_balloon.Out();
        m_info.Out();
        m_chr.Out();
        // Only the list's animation reports its end; the other parts close alongside it.
        m_list.Out(onEnd);
    }

    private static void addDelegate(Action next) =>
        MenuScreen.ReportSeen(MenuJukeboxDataManager.Instance!.NewMusicIdList, SysRequestMusic.Read, next);
}
