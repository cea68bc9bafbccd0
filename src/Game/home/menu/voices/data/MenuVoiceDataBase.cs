using System.Collections;

namespace K7.Game;

/// <summary>
/// Base of the gallery's data. The gallery has the lines of those sets that the exchange offers, and no others.
/// </summary>
public abstract class MenuVoiceDataBase(string tagName)
{
    private const int VoiceTab = 3;

    private static readonly PerGame<List<MVoiceObject>> m_voiceTarget = new(() => []);
    private readonly DownloadManager m_download = new();

    public string TagName { get; } = tagName;

    public static UVoiceObject[] GetUVoice() => SysUser.Instance.u_voice ?? [];

    public static MVoiceObject[] GetMVoice() => SysMaster.Instance.m_voice ?? [];

    public static MVoicePackageObject[] GetMVoicePackage() => SysMaster.Instance.m_voice_package ?? [];

    public static List<MVoiceObject> GetMVoiceTarget() =>
        m_voiceTarget.Value.Count > 0 ? m_voiceTarget.Value : m_voiceTarget.Value = createVoiceTarget();

    public static int GetTeamType(int charaId) => SysMaster.GetCharaObject(charaId)?.team_type ?? 0;

    /// <summary>The next visit reads the tables again.</summary>
    public void Remove()
    {
        remove();
        m_voiceTarget.Value = [];
    }

    protected virtual void remove()
    {
    }

    protected void download(string path, Action<string>? finish = null) =>
        m_download.Add(AppResourceManager.Download(path, TagName, finish));

    protected void download(string[] paths) => m_download.Add(paths, TagName);

    /// <summary>
    /// Waits for all that was asked for. It goes on after a failure, too: the screen makes do without the file.
    /// </summary>
    protected IEnumerator downloads(Action? finish, Action? error = null) => m_download.Start(() =>
    {
        if (m_download.IsError)
            error?.Invoke();
        m_download.Clear();
        finish?.Invoke();
    });

    private static List<MVoiceObject> createVoiceTarget() =>
        [.. getOpenPackage().Distinct().SelectMany(package => SysMaster.GetVoiceObjectList(package) ?? [])];

    private static IEnumerable<int> getOpenPackage() =>
        from offer in SysMaster.Instance.m_exchange ?? []
        where offer.exchange_category == VoiceTab
        from good in offer.to?.item_event_info ?? []
        where good is { type: (int)Sys.ItemType.VoiceSet, option_id: not null }
        select good.option_id!.Value;

    public sealed class DownloadManager : DownloadWait
    {
        public bool IsError => HasFailed;
    }
}
