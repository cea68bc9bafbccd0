namespace K7.Game;

/// <summary>A screen's sounds or voices by their ids.</summary>
public abstract class CueTable
{
    protected readonly Dictionary<int, SoundRecord> m_basicDataDic = [];

    /// <summary>Of two entries with one id the first stays.</summary>
    public void AddCueData(SoundRecord entry) => m_basicDataDic.TryAdd(entry.id, entry);

    protected T? copyOf<T>(int id) where T : PlayData, new()
    {
        if (!m_basicDataDic.TryGetValue(id, out var entry))
            return null;
        return new T
        {
            cueSheet = entry.cueSheet,
            cueName = entry.cueName,
            playType = entry.playType,
        };
    }
}
