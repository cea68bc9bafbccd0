using SceneType = K7.Game.AppSceneType.SceneType;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The screens that the way back leads through within an area, the current one last.</summary>
public sealed class BackStack
{
    /// <summary>Scenes at which every way back begins anew.</summary>
    private static readonly SceneType[] Beginnings =
    [
        SceneType.Title, SceneType.Mypage, SceneType.DownloadShortTop, SceneType.DownloadShortWait, SceneType.DownloadLong,
        SceneType.LoginBonus, SceneType.Movie, SceneType.Present,
    ];

    private readonly List<ScreenInfo> _places = [];

    /// <summary>
    /// Forgets the way when the player leaves the area, but for a look at the voices that tapes were exchanged for.
    /// </summary>
    public void ChangeScene(ScreenType left, ScreenType entered)
    {
        var isVisit = (AppScreen.GetScene(left), AppScreen.GetScene(entered))
            is (SceneType.EventAnnivTapeExchange, SceneType.MenuVoice) or (SceneType.MenuVoice, SceneType.EventAnnivTapeExchange);
        if (Array.IndexOf(Beginnings, AppScreen.GetScene(entered)) >= 0
            || AppScreen.GetArea(left) != AppScreen.GetArea(entered) && !isVisit)
            Clear();
    }

    /// <param name="current">The screen that sets itself up; mostly the one that is added.</param>
    public void Add(ScreenType screen, int enum_id, ScreenType current)
    {
        // Whoever comes to a place again has left all that came after it.
        var known = _places.FindIndex(place => SceneOf(place) == AppScreen.GetScene(screen));
        if (known >= 0)
            _places.RemoveRange(known, _places.Count - known);
        if (_places is [.., var newest] && AreSiblings(SceneOf(newest), AppScreen.GetScene(current)))
            RemoveLast();
        _places.Add(new ScreenInfo(screen, enum_id));
    }

    public void RemoveLast()
    {
        if (_places.Count > 0)
            _places.RemoveAt(_places.Count - 1);
    }

    public void Clear() => _places.Clear();

    /// <summary>
    /// Steps back to the place before the current one, which adds itself again; nothing when the way leads home.
    /// </summary>
    public ScreenInfo? GoBack(ScreenType current)
    {
        if (_places is not [.., var before, _])
            return null;
        RemoveLast();
        RemoveLast();
        return SceneOf(before) == AppScreen.GetScene(current) ? null : before;
    }

    private static SceneType SceneOf(ScreenInfo place) => AppScreen.GetScene(place.screenType);

    private static bool AreSiblings(SceneType one, SceneType other)
    {
        foreach (var group in AppSceneType.SameHierarchySceneList)
            if (group.Contains(one) && group.Contains(other))
                return true;
        return false;
    }

    /// <summary>A place to come back to.</summary>
    /// <param name="enum_id">What the screen needs to find its page again.</param>
    public sealed record ScreenInfo(ScreenType screenType, int enum_id);
}
