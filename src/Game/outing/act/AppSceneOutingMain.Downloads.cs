/*
 * Fetches what an act needs before its stage is built. DownloadResource takes the table for all
 * outings, then the map's own, and after them the start masks, shared prefabs, card pictures and
 * sounds. FetchTable fills m_commonList and m_spotList, from which the stage creates its objects,
 * and passes timeline files to TakeTimelineFile, which keeps them in m_timelineData and requests
 * the files they name. Fetch reports only success, so whatever fails to come leaves its field as
 * it was.
 */
using System.Collections;
using Kind = K7.Game.OutingDownloadType;

namespace K7.Game;

// What an act needs. Two tables name its sets and timelines: one for all outings, and one for its map.
public sealed partial class AppSceneOutingMain
{
    private const string StartMaskPath = "ScriptableObject/OutingMain/StartMask/Startmask.asset";
    private const string TouchScreenPath = "Prefab/UI/Dialog/TouchScreen.prefab";

    private readonly OutingMainTimeline.InnerOutingMainTimeline m_timelineData = new();
    /// <summary>
    /// The first table sets both to the same list object, and the map's table then gives m_spotList
    /// one of its own. The stage compares the two by reference, so assign them without copying.
    /// </summary>
    private List<OutingDownloadTypeListScriptableData> m_commonList = [], m_spotList = [];
    private OutingStartMaskScriptableObject? m_startMasks;

    /// <summary>
    /// Spot 1 gives SpotA and spot 4 the third after it; any other number gives None.
    /// </summary>
    private OutingSpotType spot => SpotId is >= 1 and <= 4 ? OutingSpotType.SpotA + (SpotId - 1) : OutingSpotType.None;

    /// <summary>
    /// AddSounds adds these same four sheets by name, so a sheet dropped here would be added
    /// without having been fetched here.
    /// </summary>
    private static SysSound.CueSheetInfo[] SharedSheets =>
        [SysSound.GetDigestSe(), SysSound.GeResultSe(), SysSound.GetOutingSe(), SysSound.GetBasicBgm()];

    /// <summary>It comes up by itself after another act, and plays a turn of its own at whatever spot that was.</summary>
    private bool IsSudden =>
        SysMaster.GetProgramOutingObject(DigestInfo.BasicInfo.programId, DigestInfo.BasicInfo.id)
            is { outing_type: (int)Sys.OutingType.VeryHard };

    public static void download(string path, Action<string>? action = null) => Instance!.Run(Fetch(path, action));

    /// <summary>
    /// Unlike the overload for one path, this looks at no result: finish runs as soon as the call
    /// to Download returns.
    /// </summary>
    public static void download(IEnumerable<string> paths, Action? finish = null)
    {
        SysDownload.Download(paths, TagName);
        finish?.Invoke();
    }

    public override IEnumerator DownloadResource()
    {
        // The common table must come first. Asked for Common, it sets both lists, and would
        // overwrite the spot's if it came second.
        yield return FetchTable(0, OutingSpotType.Common);
        yield return FetchTable(m_outingMapId, spot);
        yield return Fetch(StartMaskPath, path => m_startMasks = Load<OutingStartMaskScriptableObject>(path));
        download(
        [
            AppSceneDigestMain.SkillLinkAssetPath, AppSceneDigestMain.SkillEventAssetPath, AppSceneDigestMain.SkillStarAssetPath,
            OutingCtrlBalloon.TalkPath, OutingCtrlBalloon.MotionsPath, .. SysPath.Prefab.UI.OutingMain.Paths, TouchScreenPath,
            PlayableDirectorHelperManager.PATH_DirectorPrefab + ".prefab", SysPath.Card.Prefab.Icon,
        ]);
        foreach (var picture in new Func<int, string>[] { SysPath.GetCardIcon, SysPath.GetCard20, SysPath.GetSdChr })
            download(m_cast.Select(member => picture(member.cardId)));
        foreach (var sheet in SharedSheets)
            download([sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath]);
        Spoils.Download(TagName);
        Aftermath.Download(GuestInfo, DigestInfo.EventInfo.eventReward);
    }

    private static T? Load<T>(string path) where T : class => AppResourceManager.Load<T>(path, TagName);

    /// <summary>The act has been paid for, so it goes on without a file that doesn't come.</summary>
    private static IEnumerator Fetch(string path, Action<string>? arrived)
    {
        var request = AppResourceManager.Download(path, TagName);
        yield return request;
        // A null request fails this test too. Callers notice a failure only by the variable that
        // their callback didn't set.
        if (request?.errorType == AppResource.ErrorType.None)
            arrived?.Invoke(path);
    }

    private IEnumerator FetchTable(int mapId, OutingSpotType spotType)
    {
        OutingDownloadScriptableObject? table = null;
        yield return Fetch(
            $"ScriptableObject/OutingMain/Master/Outing_{mapId:000}.asset",
            path => table = Load<OutingDownloadScriptableObject>(path));
        // Without the table both lists stay as they are, and none of its files are asked for.
        if (table is null)
            yield break;
        foreach (var entry in table.spotList)
        {
            if (entry.spotType == OutingSpotType.Common)
                m_commonList = entry.downloadTypeDataList;
            if (entry.spotType == spotType)
                m_spotList = entry.downloadTypeDataList;
        }
        // This has to follow the loop, which would otherwise put the ordinary spot's list back
        // over the sudden turn.
        if (IsSudden && table.spotList.Find(entry => entry.spotType == OutingSpotType.Sudden) is { } turn)
            (m_spotList, m_timelineData.isSudden) = (turn.downloadTypeDataList, true);
        // Union passes a list that is in both only once, as after the first table. Common lists go
        // before the spot's, so a spot's timeline file is taken later and replaces a common one of
        // its kind.
        foreach (var list in m_commonList.Union(m_spotList))
        {
            download(list.dataList.Select(file => file.resourcePath));
            // The test leans on the order of the enum: TimelineEmoIconFile and all kinds after it
            // count as timeline files. They are waited for one by one, because their contents name
            // more files to fetch.
            if (list.type >= Kind.TimelineEmoIconFile)
                foreach (var file in list.dataList)
                    yield return Fetch(file.resourcePath, path => TakeTimelineFile(list.type, path));
        }
    }

    private void TakeTimelineFile(Kind kind, string path)
    {
        // A second file of the same kind replaces the first. The message data is just kept; the
        // others also lead to further downloads, the voices by the ids of the characters.
        switch (kind)
        {
            case Kind.TimelineEmoIconFile:
                m_timelineData.emoIconFile = Load<TimelineEmoIconScriptableObject>(path);
                download(TimelineFiles.OfIcons(path, TagName));
                break;
            case Kind.TimelineVoiceFile:
                m_timelineData.voiceFile = Load<TimelineVoiceScriptableObject>(path);
                download(TimelineFiles.OfVoices(path, CharaIds, TagName));
                break;
            case Kind.TimelineSoundFile:
                m_timelineData.soundFile = Load<TimelineSoundScriptableObject>(path);
                download(TimelineFiles.OfSounds(path, TagName));
                break;
            case Kind.TimelineMessageInfoFile:
                m_timelineData.messageInfoFile = Load<TimelineMessageInfoScriptableObject>(path);
                download(TimelineFiles.OfBalloons(path, TagName));
                break;
            case Kind.TimelineMessageDataFile:
                m_timelineData.messageDataFile = Load<TimelineMessageDataScriptableObject>(path);
                break;
        }
    }
}
