using System.Globalization;

namespace K7.Game;

/// <summary>
/// Where the links of banners and pages lead. They come from outside, so each is checked before the screen starts to go out;
/// one that leads nowhere is ignored.
/// </summary>
public sealed partial class AppSceneMypage
{
    public const string LinkEvent = "event", LinkRevival = "eventRevival";

    /// <param name="sceneNextDelegate">Plays the exit of the screen that is left, and then runs what it is handed.</param>
    /// <returns>Whether the link leads anywhere.</returns>
    public static bool ParamSceneNext(ulong screenId, string? type, Action<Action> sceneNextDelegate, string? param)
    {
        var number = NumberIn(param);
        var way = (type, number) switch
        {
            _ when param is null => WayToScreen(screenId),
            (LinkEvent or LinkRevival, _) when screenId == AppScreen.ScreenId_Mypage_RevivalEventSelect => WayToScreen(screenId),
            (LinkEvent or LinkRevival, { } eventId) => WayToEvent(eventId),
            ("scout", { } scoutId) => WayToScreen(screenId, new KeyValuePair<string, object?>("scout_id", scoutId)),
            ("member", >= 1 and <= 6) => WayToScreen(screenId),
            _ => null,
        };
        return Follow(way, sceneNextDelegate);
    }

    internal static bool Follow(Action? way, Action<Action> sceneNextDelegate)
    {
        if (way is null)
            App.LogWarning("A link leads nowhere.");
        else
            sceneNextDelegate(way);
        return way is not null;
    }

    internal static int? NumberIn(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var read) ? read : null;

    internal static Action? WayToEvent(int eventId) =>
        SysMaster.GetEventObjectPassEventId(eventId) is null ? null : () => AppSceneEventTop.SceneNext(eventId);

    /// <summary>Events need their id, and what has no header is the middle of something: neither can simply be entered.</summary>
    internal static Action? WayToScreen(ulong screenId, params KeyValuePair<string, object?>[] args)
    {
        var screen = AppScreen.GetScreen(screenId);
        var scene = AppScreen.GetScene(screen);
        var isHere = scene == AppSceneType.SceneType.Mypage && Instance is not null;
        if (!AppSceneType.HasClass(scene) || AppSceneType.IsEventScene(scene) || isHere
            || AppScreen.GetHeader(screen) == AppScreen.HeaderType.None)
            return null;
        return () => AppSceneManager.Next(screen, args);
    }
}
