/*
 * Keeps the full bloom messages as a plain list in one asset, which Download and Load reach by the
 * same path and tag.
 */
namespace K7.Game;

/// <summary>What each actor says in full bloom.</summary>
[Authored]
public sealed class StagingEvolutionUltimateDataScriptableObject : DataSet
{
    public const string m_kPathAsset = "ScriptableObject/Staging/StagingEvolutionUltimate.asset";

    public List<MessageData> m_messageList = [];

    public static AppResourceManager.Request? Download(string tagName) => AppResourceManager.Download(m_kPathAsset, tagName);

    public static StagingEvolutionUltimateDataScriptableObject? Load(string tagName) =>
        AppResourceManager.Load<StagingEvolutionUltimateDataScriptableObject>(m_kPathAsset, tagName);

    /// <summary>
    /// The first entry for a character wins, and an unknown one gives an empty text.
    /// </summary>
    public string SearchMessageText(int charaId) => m_messageList.Find(message => message.charaId == charaId)?.text ?? "";

    /// <summary>
    /// Doubles are not checked: a second text for the same character is never found, so Clear
    /// before filling the list anew.
    /// </summary>
    public void Add(int charaId, string text) => m_messageList.Add(new() { charaId = charaId, text = text });

    public void Clear() => m_messageList.Clear();

    [Authored]
    public sealed class MessageData
    {
        public int charaId;
        public string text = "";
    }
}
