namespace TovarLib;

/// <summary>
/// How the framework speaks to the developer. What the whole game speaks in is the other one, <see cref="K7.Game.Sys"/>.
/// </summary>
public static class Sys
{
    public static void Log(object message) => K7.Engine.Diagnostics.Log.Info($"{message}");

    public static void Log(object message, SceneObject context) => Log($"{message} ({context.Path})");

    public static void LogWarning(object message) => K7.Engine.Diagnostics.Log.Warning($"{message}");

    public static void LogWarning(object message, SceneObject context) => LogWarning($"{message} ({context.Path})");

    public static void LogError(object message) => LogWarning(message);

    public static void LogError(object message, SceneObject context) => LogWarning(message, context);

    public static void Assert(bool exp, string message)
    {
        if (!exp)
            LogError(message);
    }
}
