/*
 * Queues the downloads of what an act shows and plays, and keeps the rows of its record.
 * DownloadResource first queues what can be named from the cast and the event. It then waits in
 * turn for the act's record and the tables of effects, voices and feeling icons, whose callbacks
 * queue the further files they name. TakeRows puts the record's rows into dictionaries, from which
 * Init later takes textures and sounds, so Init has to come after this.
 */
using System.Collections;
using System.Globalization;

namespace K7.Game;

// What an act needs. Its own record and the tables of sounds name further files, so they are waited for.
public sealed partial class AppSceneDigestMain
{
    private const string LightRoomPath = "Prefab/3D/ShowMain/RenderTex/UIRoot_RenderTex.prefab";
    private const string TouchScreenPath = "Prefab/UI/Dialog/TouchScreen.prefab";

    public readonly Dictionary<string, DigestBasicData> digestBasicDataList = [];
    public readonly Dictionary<string, DigestMaterialData> digestMaterialDataList = [];
    /// <summary>
    /// Ordered, because Init hands the values on to DigestSoundSchedule in the sequence in which
    /// the record lists them.
    /// </summary>
    public readonly OrderedDictionary<string, DigestSoundData> digestSoundDataList = [];
    private string[] m_effectSheets = [];

    /// <summary>
    /// Null until TakeRows has run, and it stays so when the record doesn't come.
    /// </summary>
    public DigestDataSet? digestDataSet { get; private set; }

    /// <summary>A revival is staged as its first run was.</summary>
    private string DataPath =>
        SysMaster.GetProgramObject(programId)?.program_type == (int)Sys.ProgramType.EventRevival
        && SysMaster.GetEventRevivalObject(SysUser.Instance.u_event_revival_select?.event_id ?? 0) is { } revival
            ? $"ScriptableObject/Digest/{revival.original_program_id:000}_{performanceId % 10:000}.asset"
            : $"ScriptableObject/Digest/{programId:000}_{performanceId:000}.asset";

    public static string FigurePath(int slot) => $"Prefab/3D/ShowMain/SdChr/SdChr{slot:00}.prefab";

    /// <summary>A row of the act's record; an empty one when it has none of that name.</summary>
    public DigestBasicData Row(string column) => digestBasicDataList.GetValueOrDefault(column) ?? new();

    public override IEnumerator DownloadResource()
    {
        // SequencePaths names 22 files, 7 main ones and 3 manners for each of 5 slots, although
        // CreateSequences will make only one manner per slot.
        Download([.. SysPath.Prefab.UI.DigestMain.Paths, .. SysPath.Prefab._3D.DigestMain.Paths, .. SequencePaths]);
        Download([LightRoomPath, TouchScreenPath, .. Enumerable.Range(1, UnitSize).Select(FigurePath)]);
        foreach (var picture in new Func<int, string>[] { SysPath.GetCardIcon, SysPath.GetCard20, SysPath.GetSdChr })
            Download(m_cast.Select(member => picture(member.cardId)));
        if (!clearFlag)
            Download(m_cast.Where(member => Celebrant.IsOfTroupe(member.charId)).Select(member => SysPath.GetCardSorry(member.cardId)));
        // A cue sheet is split into two files, and both are queued.
        foreach (var sheet in new[] { SysSound.GetDigestSe(), SysSound.GeResultSe() })
            Download([sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath]);
        // LinkSkillPanel loads the first two by these same paths, so they have to be here before a
        // panel is filled.
        Download([SkillLinkAssetPath, SkillEventAssetPath, SkillStarAssetPath]);
        Spoils.Download(TagName);
        Aftermath.Download(GuestInfo, Info.EventInfo.eventReward);
        if (Info.EventInfo.item_icon_id is { } item)
            Download([SysPath.GetEventItem(item)]);
        if (IsEventCamp)
            Download([SysPath.GetCardIcon(Info.Digest.CampInfo.beforeCardObject.card_id)]);

        // Performance 12 of program 7 reads 007_012.asset. As a revival of program 5 it reads
        // 005_002.asset, since only the last digit of the performance is kept.
        yield return Fetch<DigestDataSet>(DataPath, TakeRows);
        yield return Fetch<FluxSoundScriptableObject>(assetMasterSe, effects =>
        {
            // Cues can share a sheet, so the names are reduced to one each, without their folders.
            m_effectSheets = [.. effects.Records.Select(cue => Path.GetFileName(cue.cueSheet)).Distinct()];
            Download(effects.Records.SelectMany(cue => TimelineFiles.OfSheet("Sound/" + cue.cueSheet, cue.streaming)));
        });
        // Pairs records and characters by position and stops at the shorter list. The character's
        // number is then formatted into the sheet's name, so the order of CharaIds matters.
        yield return Fetch<FluxVoiceScriptableObject>(assetMasterVoice, voices =>
            Download(voices.Records.Zip(CharaIds).SelectMany(line => TimelineFiles.OfSheet(
                "Sound/" + string.Format(CultureInfo.InvariantCulture, line.First.cueSheet, line.Second),
                line.First.streaming))));
        yield return Fetch<FluxEmoIconScriptableObject>(FeelingsPath, icons =>
            Download(icons.Records.Select(row => row.filePath)));
    }

    private static void Download(IEnumerable<string> paths) => SysDownload.Download(paths, TagName);

    /// <summary>The act has been paid for, so it goes on without a record that doesn't come.</summary>
    private static IEnumerator Fetch<T>(string path, Action<T> read) where T : class => DownloadWait.Read(path, TagName, read);

    private void TakeRows(DigestDataSet record)
    {
        digestDataSet = record;
        // Assigning by key, here and below, lets a later row replace an earlier one of the same
        // key; Add would throw.
        record.digestBasicDataList.ForEach(row => digestBasicDataList[row.mColumn] = row);
        record.digestMaterialDataList.ForEach(row => digestMaterialDataList[row.mColumn] = row);
        record.digestSoundDataList.ForEach(row => digestSoundDataList[row.mSeq] = row);
        // Rows without a path stay in the dictionary but have nothing to download.
        Download(record.digestMaterialDataList.Select(row => row.mPath).Where(path => path != ""));
        Download(record.digestSoundDataList.SelectMany(row =>
            TimelineFiles.OfSheet($"Sound/{row.mType}/{row.mCueSheet}", row.mStreaming)));
    }
}
