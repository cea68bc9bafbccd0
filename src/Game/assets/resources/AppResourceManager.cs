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
