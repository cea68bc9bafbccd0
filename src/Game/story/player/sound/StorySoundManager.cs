namespace K7.Game;

/// <summary>
/// Plays the voices, sounds and music that rows name by their labels, and tells commands whether they still play.
/// </summary>
public sealed class StorySoundManager : StoryManager
{
    /// <summary>Set while Back shows a line again: it stays silent.</summary>
    public bool soundSkipFlag;

    private readonly List<string> m_cueSheetNames = [];

    /// <summary>The folders of voices, which have one for each kind of story below them.</summary>
    public static bool IsVoiceType(string type) => type is "Sound004" or "Sound006";

    public void Init(StoryEngine engine)
    {
    }

    public void AddCueSheet(Dictionary<string, StorySoundData> soundDatas)
    {
        foreach (var row in soundDatas.Values)
        {
            var parts = row.mCueSheet.Split('_');
            var isVoice = IsVoiceType(parts[0]);
            // Voices from an earlier reading may still lie on the device when the player wants none.
            if (isVoice && (parts.Length < 2 || Hub.Scene.isStorySoundDL != 1)
                || AppCueSheetManager.getCueSheet(row.mCueSheet) is not null)
                continue;
            m_cueSheetNames.Add(row.mCueSheet);
            AppCueSheetManager.addCueSheetList(row.mCueSheet, false,
                $"{row.mType}/{(isVoice ? parts[1] + "/" : "")}{row.mCueSheet}", null);
        }
    }

    public void removeCueSheet()
    {
        m_cueSheetNames.ForEach(AppCueSheetManager.removeCueSheet);
        m_cueSheetNames.Clear();
    }

    public List<StorySoundPlayer> SoundPlay(StoryScenarioData row, string soundType, bool isHistory = false) =>
        play(row, soundType, 0, isHistory);

    public List<StorySoundPlayer> SoundSeekPlay(StoryScenarioData row, string soundType, float startSeconds, bool isHistory) =>
        play(row, soundType, startSeconds, isHistory);

    /// <param name="isHistory">For what Back starts again, which alone is heard then.</param>
    public List<StorySoundPlayer> play(StoryScenarioData row, string soundType, float startSeconds, bool isHistory)
    {
        if (soundSkipFlag && !isHistory)
            return [];
        var labels = (soundType == StorySetting.kSoundVoice ? row.mVoice : row.mArg1).Split(',');
        if (row.mCommand == StorySetting.IdInste)
            labels = [labels[AppRandom.Shared.Next(labels.Length)]];
        var players = new List<StorySoundPlayer>();
        foreach (var label in labels)
        {
            if (Find(label) is not var (sheet, cue) || cue == "")
                continue;
            var key = StorySoundPlayer.GetKey(sheet.cueSheetName, cue);
            if (!Hub.currentCueList.TryGetValue(key, out var player))
                Hub.currentCueList[key] = player = new StorySoundPlayer(sheet, cue, soundType, row, OnComplete);
            player.SoundPlay(soundType, startSeconds);
            players.Add(player);
        }
        return players;
    }

    public void SoundOff(StoryScenarioData row) => Stop(row.mArg1);

    public void SoundAllOff(StoryScenarioData row) => Find(row.mArg1)?.Sheet.stop();

    public void voiceOff(string labels) => Array.ForEach(labels.Split(','), Stop);

    public void voiceAllOff()
    {
        foreach (var player in Hub.currentCueList.Values.Where(player => player.soundType == StorySetting.kSoundVoice).ToArray())
            player.soundForceStop();
    }

    public sbyte IsWaitSoundCommand(string waitType) =>
        WaitWhile(waitType == StorySetting.kSoundWait && IsPlaying(null, null, waitType));

    public sbyte IsWaitSoundOffCommand(string label) =>
        WaitWhile(Hub.dataLoader.soundDatas.TryGetValue(label, out var row) && IsPlaying(row.mCueSheet, row.mCueName, null));

    public sbyte IsWaitSoundAllOffCommand(string label) =>
        WaitWhile(Hub.dataLoader.soundDatas.TryGetValue(label, out var row) && IsPlaying(row.mCueSheet, null, null));

    public void OnComplete(StorySoundPlayer player)
    {
        if (IsAlive && Hub.currentCueList.GetValueOrDefault(player.GetKey()) == player)
            Hub.currentCueList.Remove(player.GetKey());
    }

    // A story that is left in its middle, for the title, takes its music along.
    protected override void Destroyed() => removeCueSheet();

    private (AppCueSheet Sheet, string Cue)? Find(string label) =>
        Hub.dataLoader.soundDatas.TryGetValue(label, out var row) && AppCueSheetManager.getCueSheet(row.mCueSheet) is { } sheet
            ? (sheet, row.mCueName)
            : null;

    private void Stop(string label)
    {
        if (Find(label) is not var (sheet, cue) || cue == "")
            return;
        sheet.stop(cue, false);
        Hub.currentCueList.GetValueOrDefault(StorySoundPlayer.GetKey(sheet.cueSheetName, cue))?.IsStopping = true;
    }

    /// <summary>Whether anything plays that has what is given.</summary>
    private bool IsPlaying(string? sheet, string? cue, string? waitType)
    {
        foreach (var player in Hub.currentCueList.Values)
            if (player.isPlaying && (sheet ?? player.cueSheetName) == player.cueSheetName
                && (cue ?? player.cueName) == player.cueName && (waitType ?? player.waitType) == player.waitType)
                return true;
        return false;
    }
}
