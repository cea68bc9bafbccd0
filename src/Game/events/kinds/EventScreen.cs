namespace K7.Game;

/// <summary>What the screens below an event's top have in common.</summary>
public static class EventScreen
{
    /// <summary>A number among a screen's arguments; 0 when it is missing.</summary>
    public static int Argument(Dictionary<string, object?>? args, string name) => args?.GetValueOrDefault(name) as int? ?? 0;

    /// <summary>Back leads to the event's page, also for whoever has come from the menu, where only this screen was remembered.</summary>
    public static void AddBack(int eventId)
    {
        StaticMenu.Instance?.AddBack(eventId, AppScreen.ScreenType.Mypage_EventTop);
        StaticMenu.Instance?.AddBack(eventId);
    }
}
