/*
 * Looks up song words by id in a table that derived classes fill through add; an unknown id or an
 * absent table gives an empty text.
 */
namespace K7.Game;

/// <summary>Knows the words of songs. Nothing shows them.</summary>
public abstract class SongWordsManager : TableManager
{
    private Dictionary<int, SongWordsRecord>? m_wordsData;

    public string GetWords(int wordsId) => m_wordsData?.GetValueOrDefault(wordsId)?.words ?? "";

    public override void Dispose() => m_wordsData = null;

    protected void add(IRecordList<SongWordsRecord>? asset) => load(ref m_wordsData, asset, record => record.wordsId);
}
