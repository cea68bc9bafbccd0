namespace K7.Game;

/// <summary>For lines that are spoken in a role: who is played, in which program, and in the costume of which card.</summary>
[Authored]
public sealed class MenuVoiceDataSet
{
    public const string m_kPathAsset = "ScriptableObject/Menu/Voice/MenuVoiceDataSet";

    private List<VoiceAdditionalInfo> m_voiceInfos = [];

    public List<VoiceAdditionalInfo> voiceInfos => m_voiceInfos;

    public static AppResourceManager.Request Download(string tagName) => AppResourceManager.Download(m_kPathAsset, tagName);

    public static MenuVoiceDataSet? Load(string? tagName) => AppResourceManager.Load<MenuVoiceDataSet>(m_kPathAsset, tagName);

    public VoiceAdditionalInfo? SearchAdditionalInfo(int voiceId) => m_voiceInfos.Find(info => info.voiceId == voiceId);

    public void Add(VoiceAdditionalInfo info) => m_voiceInfos.Add(info);

    public void Clear() => m_voiceInfos = [];

    [Authored]
    public sealed class VoiceAdditionalInfo
    {
        public int voiceId { get; init; }

        /// <summary>0 for none.</summary>
        public int cardId { get; init; }

        public string roleName { get; init; } = "";

        public string programName { get; init; } = "";
    }
}
