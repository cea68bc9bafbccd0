namespace K7.Game;

/// <summary>What the screens below an event's top have in common.</summary>
public static class EventScreen
{
    /// <summary>A number among a screen's arguments; 0 when it is missing.</summary>
    public static int Argument(Dictionary<string, object?>? args, string name) => args?.GetValueOrDefault(name) as int? ?? 0;
}
