namespace K7.Game;

/// <summary>Finds out whether an episode can be heard without another download.</summary>
public static class StoryVoices
{
    /// <param name="folder">"main" or "event".</param>
    public static bool AreDownloaded(string folder, int storyId, int episodeId)
    {
        var paths = AppSceneStoryMain.AssetPaths($"{folder}/{folder}_{storyId:000}_{episodeId:000}");
        var (master, basic) = (paths[0], paths[1]);
        return IsThere(basic) && IsThere(master) && Files(VoicesOf(basic), VoicesOf(master)).All(IsThere);
    }

    /// <summary>The files of an episode's voices. A voice that names no sheet has the master's of its label.</summary>
    public static IEnumerable<string> Files(IEnumerable<StorySoundData> episode, IReadOnlyList<StorySoundData> master) => (
        from voice in episode.DistinctBy(voice => voice.mLabel)
        let sheet = voice.mCueSheet != "" ? voice.mCueSheet : master.FirstOrDefault(row => row.mLabel == voice.mLabel)?.mCueSheet
        let parts = (sheet ?? "").Split('_')
        where parts.Length > 1
        from ending in voice.mStreaming ? new[] { "acb", "awb" } : ["acb"]
        select $"Sound/{parts[0]}/{parts[1]}/{sheet}.{ending}").Distinct();

    private static bool IsThere(string path) => AppResourceManager.IsDownloaded(path.ToLowerInvariant());

    private static List<StorySoundData> VoicesOf(string path) => AppResourceManager
        .Load<StoryBasicDataSet>(path, AppSceneStory.TagName)?.storySoundDataList
        .FindAll(row => StorySoundManager.IsVoiceType(row.mType)) ?? [];
}
