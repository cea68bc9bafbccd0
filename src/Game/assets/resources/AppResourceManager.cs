namespace K7.Game;

/// <summary>
/// The one entry for loading assets by path, each under the tag whose release frees it. What the program carries itself is
/// addressed without extension and held by no tag.
/// </summary>
public sealed partial class AppResourceManager : MonoSingleton<AppResourceManager>
{
    private const int LocalRequestUpdateCount = 1;

    private readonly List<LocalRequestRequest> m_localRequestRequests = [];
    private readonly List<LocalAsyncRequestBase> m_localAsyncRequests = [];

    /// <summary>An asset that ships with the program, or nothing.</summary>
    public static T? LoadBuiltIn<T>(string path) where T : class => GameRun.Current.BuiltIn.Load(typeof(T), path) as T;

    /// <summary>The asset at the path, held by the tag until its release; or nothing.</summary>
    public static T? Load<T>(string path, string? tagName) where T : class
    {
        if (tagName is null)
            App.LogFatal($"AppResourceManager load tagName null / AppSceneManager.CurrentScreen = {AppSceneManager.CurrentScreen} / path:{path}");
        return loadLocal<T>(path);
    }

    /// <summary>Loads beside the frames. The callback receives the asset or nothing.</summary>
    public static Request LoadAsync<T>(Action<T?>? del, string path, string? tagName) where T : class
    {
        if (tagName is null)
            App.LogFatal("AppResourceManager loadAsync tagName null");
        var load = new LocalAsyncRequest<T>(del, path);
        Instance!.m_localAsyncRequests.Add(load);
        return load.Handle;
    }

    /// <summary>Loads when its turn comes, one a frame. The callback receives the asset or nothing.</summary>
    public static Request LoadRequest<T>(Action<T?>? del, string path, string? tagName) where T : class
    {
        if (tagName is null)
            App.LogFatal("AppResourceManager loadRequest tagName null");
        var load = new LocalRequestRequest(tagName, () => del?.Invoke(loadLocal<T>(path)));
        Instance!.m_localRequestRequests.Add(load);
        return load.Handle;
    }

    /// <summary>What the program carries. Until the catalogue is there, a first-run copy under "Asset" comes first.</summary>
    private static T? loadLocal<T>(string path) where T : class
    {
        var builtIn = GameRun.Current.BuiltIn;
        if (IsLocalOnly && builtIn.Has(typeof(T), $"Asset/{path}") && builtIn.Load(typeof(T), $"Asset/{path}") is T first)
            return first;
        return builtIn.Load(typeof(T), path) as T;
    }

    protected override void Tick()
    {
        for (var i = 0; i < LocalRequestUpdateCount && m_localRequestRequests.Count > 0; i++)
        {
            var first = m_localRequestRequests[0];
            m_localRequestRequests.RemoveAt(0);
            first.Finish();
        }
        updateLocalAsync();
    }

    /// <summary>Finishes the loads that were under way. The callbacks may start new ones, which wait for the next frame.</summary>
    private void updateLocalAsync()
    {
        for (var count = m_localAsyncRequests.Count; count > 0; count--)
        {
            var first = m_localAsyncRequests[0];
            m_localAsyncRequests.RemoveAt(0);
            first.Finish();
        }
    }
}
