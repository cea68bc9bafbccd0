using System.Collections;
using System.Globalization;

namespace K7.Game;

/// <summary>Loads the cue sheets that a staging's table names, and takes away again those that were not there before.</summary>
public abstract class CueManager<TTable> : Component where TTable : CueTable
{
    private readonly List<string> m_removeTargetCueSheet = [];
    protected TTable? m_data;

    public virtual void Dispose()
    {
        m_data = null;
        m_removeTargetCueSheet.ForEach(AppCueSheetManager.removeCueSheet);
        m_removeTargetCueSheet.Clear();
    }

    /// <summary>Entries gather for as long as the same table is given.</summary>
    protected void register<T>(IRecordList<T>? asset, TTable table, Action<T> add)
    {
        for (var steps = register(asset, table, 0, add); steps.MoveNext();)
        {
        }
    }

    /// <summary>Rests for a frame after the first entry, after every so many more, and at the end.</summary>
    protected IEnumerator register<T>(IRecordList<T>? asset, TTable table, int rest, Action<T> add)
    {
        if (asset is null)
            yield break;
        m_data = table;
        foreach (var (i, entry) in asset.Records.Index())
        {
            add(entry);
            if (rest == 0 ? i == 0 : i % rest == 0)
                yield return null;
        }
        yield return null;
    }

    protected void addVoice(int[] charaIds, VoiceRecord entry)
    {
        if (entry.charaNumber < 1 || entry.charaNumber > charaIds.Length)
            TovarLib.Sys.LogError($"charaNumber {entry.charaNumber} not found please check voice data");
        else
            addSound(entry, string.Format(CultureInfo.InvariantCulture, entry.cueSheet, charaIds[entry.charaNumber - 1]));
    }

    protected void addSound(SoundRecord entry, string path)
    {
        var sheetName = Path.GetFileNameWithoutExtension(path);
        m_data?.AddCueData(new SoundRecord
        {
            id = entry.id,
            playType = entry.playType,
            cueSheet = sheetName,
            cueName = entry.cueName,
        });
        if (AppCueSheetManager.getCueSheet(sheetName) is null)
            m_removeTargetCueSheet.Add(sheetName);
        AppCueSheetManager.addCueSheetList(sheetName, false, path, null);
    }
}
