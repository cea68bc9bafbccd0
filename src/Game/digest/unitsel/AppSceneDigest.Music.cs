/*
 * Finds, requests and starts the music of the cast screen. DownloadResource runs one of the two
 * Find coroutines, which read a data set and pass its names to TakeMusic; that stores them in
 * BasicInfo and requests the sound files. Init calls PlayMusic afterwards, which goes by those
 * stored names alone.
 */
using System.Collections;

namespace K7.Game;

// The music while the cast is chosen, which the act's data set names. Without one the screen has none of its own.
public sealed partial class AppSceneDigest
{
    /// <summary>A revival plays from the files of the program that it revives.</summary>
    private int AssetProgramId => data.BasicInfo.programType == (int)Sys.ProgramType.EventRevival
        ? SysMaster.GetEventRevivalObject(SysUser.Instance.u_event_revival_select?.event_id ?? 0)?.original_program_id ?? 0
        : data.BasicInfo.programId;

    /// <summary>
    /// If several rows have the key unitBgm, the files of each are requested, but the last row's
    /// names are the ones that stay and play.
    /// </summary>
    private IEnumerator FindEtudeMusic() => Read<EtudeDataSet>(SysString.Format(EtudeDataSet.PathAsset, AssetProgramId), set =>
    {
        foreach (var music in set.etudeBgmData?.Where(row => row.mKey == "unitBgm") ?? [])
        {
            TakeMusic(music.mType, music.mCueSheet, music.mStreaming);
            data.BasicInfo.cueName = music.mCueName;
        }
    });

    /// <summary>
    /// Program 12 with act id 123 reads 012_003.asset, as only the id's last digit counts.
    /// </summary>
    private IEnumerator FindDigestMusic() =>
        Read<DigestDataSet>($"ScriptableObject/Digest/{AssetProgramId:000}_{data.BasicInfo.id % 10:000}.asset", set =>
        {
            if (set.digestUnitBgmData is { mType.Length: > 0, mCueSheet.Length: > 0 } music)
                TakeMusic(music.mType, music.mCueSheet, music.mStreaming);
        });

    /// <summary>
    /// Without a request, after a failed one or with nothing to load, use is not called and
    /// BasicInfo keeps its names.
    /// </summary>
    private static IEnumerator Read<T>(string path, Action<T> use) where T : DataSet
    {
        if (download(path) is not { } request)
            yield break;
        yield return Wait.Until(() => request.IsDone);
        if (!request.IsError && AppResourceManager.Load<T>(path, TagName) is { } set)
            use(set);
    }

    private void TakeMusic(string folder, string sheet, bool isStreamed)
    {
        (data.BasicInfo.cueSheetType, data.BasicInfo.cueSheetName) = (folder, sheet);
        download($"Sound/{folder}/{sheet}.acb");
        if (isStreamed)
            download($"Sound/{folder}/{sheet}.awb");
    }

    private void PlayMusic()
    {
        var act = data.BasicInfo;
        if (act.cueSheetName == "")
            return;
        if (act.IsEventEtude())
            AppBgmManager.PlayStart(act.cueSheetName, act.cueName, $"{act.cueSheetType}/{act.cueSheetName}");
        else
            AppBgmManager.PlayStart(act.cueSheetName);
    }
}
