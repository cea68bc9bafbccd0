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
    /// Forgets the way when the player leaves the area. Only the menu is a place where one looks something up, and goes back.
    /// </summary>
    public void ChangeScene(ScreenType left, ScreenType entered)
    {
        var (area, isBeginning) = (AppScreen.GetArea(entered), Begins(entered));
        if (!isBeginning && AppScreen.GetArea(left) == area)
            return;
        var before = _places.FindLast(place => !place.HasNoPages && AppScreen.GetArea(place.screenType) == AppScreen.GetArea(left))
            ?? new(left, 0);
        Clear();
        if (area == AppScreen.AreaType.Menu && !isBeginning && !Begins(left))
            _places.Add(before);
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

    private static bool Begins(ScreenType screen) => Array.IndexOf(Beginnings, AppScreen.GetScene(screen)) >= 0;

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
    public sealed record ScreenInfo(ScreenType screenType, int enum_id)
    {
        /// <summary>Whether the screen can simply be opened anew.</summary>
        public bool HasNoPages => enum_id <= 1;
    }
}
