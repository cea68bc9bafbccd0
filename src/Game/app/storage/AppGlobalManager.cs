namespace K7.Game;

/// <summary>What screens remember for the rest of the run, such as sort orders. It is never written to disk.</summary>
public sealed class AppGlobalManager : MonoSingleton<AppGlobalManager>
{
    private readonly AppValue m_value = new();

    public static void SetInt(string key, int value) => Instance?.m_value.SetInt(key, value);

    public static void SetFloat(string key, float value) => Instance?.m_value.SetFloat(key, value);

    public static void SetString(string key, string value) => Instance?.m_value.SetString(key, value);

    public static void SetObject(string key, object value) => Instance?.m_value.SetObject(key, value);

    public static int GetInt(string key, int def) => Instance?.m_value.GetInt(key, def) ?? def;

    public static float GetFloat(string key, float def) => Instance?.m_value.GetFloat(key, def) ?? def;

    public static string GetString(string key, string def) => Instance?.m_value.GetString(key, def) ?? def;

    public static object? GetObject(string key, object? def) => Instance is { } live ? live.m_value.GetObject(key, def) : def;

    public static void DeleteInt(string key) => Instance?.m_value.DeleteInt(key);

    public static void DeleteFloat(string key) => Instance?.m_value.DeleteFloat(key);

    public static void DeleteString(string key) => Instance?.m_value.DeleteString(key);

    public static void DeleteObject(string key) => Instance?.m_value.DeleteObject(key);

    public static bool IsInt(string key) => Instance is { } live && live.m_value.IsInt(key);

    public static bool IsFloat(string key) => Instance is { } live && live.m_value.IsFloat(key);

    public static bool IsString(string key) => Instance is { } live && live.m_value.IsString(key);

    public static bool IsObject(string key) => Instance is { } live && live.m_value.IsObject(key);
}
