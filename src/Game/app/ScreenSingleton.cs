namespace K7.Game;

/// <summary>A singleton of which a screen has its own, from when somebody there first needs it until the screen goes.</summary>
public abstract class ScreenSingleton<T> : MonoSingleton<T> where T : ScreenSingleton<T>, new()
{
    /// <summary>The tag of all that it loads and makes.</summary>
    protected string? m_tagName;

    /// <summary>The screen's own; the first to ask gives it its tag.</summary>
    public static T Of(string? tagName)
    {
        if (Instance is { } own)
            return own;
        var host = AppSceneManager.CurrentGameObject ?? AppUIManager.CreateInstance(App.UI.Front, tagName);
        own = host.AddComponent<T>();
        own.m_tagName = tagName;
        return own;
    }
}
