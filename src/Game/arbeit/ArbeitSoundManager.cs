/*
 * Registers and plays the effects, music and voices of the town, each through a cue sheet looked
 * up by name at the moment of playing. DownloadPaths comes first, since it builds the Voice that
 * fits the given characters. Regist then adds the sheets over several steps, and Remove takes them
 * away again. SE and Voice exist from the start and are merely silent without their sheets, while
 * BGM is null until Regist takes its first step.
 */
using System.Collections;
using K7.Engine.Audio;

namespace K7.Game;

/// <summary>All that is heard in the town, by name. A sheet that is missing stays silent.</summary>
public sealed class ArbeitSoundManager : MonoSingleton<ArbeitSoundManager>
{
    public SEData SE { get; } = new();

    /// <summary>Nothing until the sheets are registered.</summary>
    public BGMData BGM { get; private set; } = null!;

    /// <summary>
    /// Starts with no characters, so its play calls do nothing until DownloadPaths has replaced it.
    /// </summary>
    public VoiceManager Voice { get; private set; } = new([]);

    /// <summary>It also settles whose voices are heard.</summary>
    public string[] DownloadPaths(int[] charaIds)
    {
        // Regist and Remove act on whichever manager stands here, so this has to be settled before
        // Regist runs.
        Voice = new VoiceManager(charaIds);
        return [.. SEData.DownloadPaths, .. BGMData.DownloadPaths, .. Voice.DownloadPaths()];
    }

    /// <summary>
    /// Nothing happens until the iterator is stepped: the first step sets BGM and adds the effects,
    /// the second adds the music, the third the voices.
    /// </summary>
    public IEnumerator Regist()
    {
        BGM = new BGMData();
        SE.Regist();
        yield return null;
        AppCueSheetManager.addCueSheetList(BGMData.ArbeitSheet);
        yield return null;
        Voice.Regist();
    }

    /// <summary>
    /// Declared new and not override, so a call through the base type doesn't reach it. It leaves
    /// Voice empty: registering again without DownloadPaths would add no voices.
    /// </summary>
    public new void Remove()
    {
        SE.Remove();
        AppCueSheetManager.removeCueSheet(BGMData.ArbeitSheet.cueSheetName);
        Voice.Clear();
    }

    /// <summary>
    /// Looked up on each call and not kept, so a sheet that has been removed isn't held here.
    /// Callers need the null check for a sheet that isn't there.
    /// </summary>
    private static AppCueSheet? Cues(SysSound.CueSheetInfo sheet) => AppCueSheetManager.getCueSheet(sheet.cueSheetName);

    private static string[] Files(SysSound.CueSheetInfo sheet) => [sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath];

    public sealed class SEData
    {
        public static readonly SysSound.CueSheetInfo ArbeitSheet = SysSound.getCueSheetInfo(12, 1, 1);
        public static readonly SysSound.CueSheetInfo ResultSheet = SysSound.GeResultSe();
        /// <summary>
        /// Static fields are set in the order they are written, so this must stay below the two
        /// sheets it reads.
        /// </summary>
        public static readonly string[] DownloadPaths = [.. Files(ArbeitSheet), .. Files(ResultSheet)];

        public string CueSheet => ArbeitSheet.cueSheetName;

        public string CueSheetPath => ArbeitSheet.cueSheetPath;

        public void Regist()
        {
            AppCueSheetManager.addCueSheetList(ArbeitSheet);
            AppCueSheetManager.addCueSheetList(ResultSheet);
        }

        public void Remove()
        {
            AppCueSheetManager.removeCueSheet(ArbeitSheet.cueSheetName);
            AppCueSheetManager.removeCueSheet(ResultSheet.cueSheetName);
        }

        /// <summary>
        /// The number is handed to playSe as the priority: 50 for start and end, 40 for the
        /// countdown, 10 or -10 for what happens in between.
        /// </summary>
        public void PlayCountDown() => Play("se_d01", 40);

        public void PlayGameStart() => Play("se_d02", 50);

        public void PlayGameEnd() => Play("se_d03", 50);

        public void PlayPopHeart() => Play("se_d04", -10);

        public void PlayGetCoin() => Play("se_d05", 10);

        public void PlayGetItem() => Play("se_d06", 10);

        public void PlayWarp() => Play("se_d07", 10);

        public void PlayDispSpot() => Play("se_d08", 10);

        public void PlayWalk() => Play("se_d09", -10);

        /// <summary>
        /// Comes from the result sheet, so it can't go through Play, which knows only ArbeitSheet.
        /// </summary>
        public void PlayCoin() => Cues(ResultSheet)?.playSe("1", 0, null);

        public void stop(SysSound.CueSheetInfo sheet, string cue) => Cues(sheet)?.stop(cue, false);

        private static void Play(string cue, int priority) => Cues(ArbeitSheet)?.playSe(cue, priority, null);
    }

    /// <summary>The town's music is played on the basic sheet itself, so that it goes on between the two screens.</summary>
    public sealed class BGMData
    {
        public static readonly SysSound.CueSheetInfo ArbeitSheet = SysSound.getCueSheetInfo(12, 1, 2);
        /// <summary>
        /// Must stay below ArbeitSheet, which has to be set before its files are read.
        /// </summary>
        public static readonly string[] DownloadPaths = Files(ArbeitSheet);

        /// <summary>
        /// Shares the constant of the unit selection scene, so both screens mean the same cue when
        /// they play, stop or ask for it.
        /// </summary>
        private const string Town = AppSceneArbeitUnitSel.CueNameBGM;
        private const string Game = "bgm_d01";
        private const string Result = "jgl_d01";

        private static AppCueSheet? Basic => Cues(SysSound.GetBasicBgm());

        public void PlayBGM() => Basic?.playBgm(Town, 50, null);

        public void StopBGM() => Basic?.stop(Town, false);

        /// <summary>
        /// Without the sheet the state is null, which isn't Playing, so the answer is false.
        /// </summary>
        public bool IsPlayBGM() => Basic?.getCueState(Town) == PlaybackState.Playing;

        public void PlayGameBGM() => Cues(ArbeitSheet)?.playBgm(Game, 100, null);

        public void StopGameBGM() => Cues(ArbeitSheet)?.stop(Game, false);

        /// <summary>
        /// Touches only the game's cue; the town's and the result's music have no pause here.
        /// </summary>
        public void PauseGameBGM() => Cues(ArbeitSheet)?.pause(Game);

        public void ResumeGameBGM() => Cues(ArbeitSheet)?.resume(Game);

        public void PlayResult() => Cues(ArbeitSheet)?.playBgm(Result, 100, null);

        public void StopResult() => Cues(ArbeitSheet)?.stop(Result, false);
    }

    /// <summary>The left worker greets and says goodbye; both call out the last seconds.</summary>
    public sealed class VoiceManager(int[] charaIds)
    {
        /// <summary>
        /// Keeps the order of charaIds, so the first entry is the left worker that PlayStart and
        /// PlayEnd use. An empty list makes both do nothing.
        /// </summary>
        private readonly List<VoiceData> m_voiceList = [.. charaIds.Select(charaId => new VoiceData(charaId))];

        public IEnumerable<string> DownloadPaths() => m_voiceList.SelectMany(voice => voice.DownloadPaths());

        public void Regist() => m_voiceList.ForEach(static voice => AppCueSheetManager.addCueSheetList(voice.Sheet));

        public void PlayStart() => m_voiceList.FirstOrDefault()?.PlayStart();

        public void PlayEnd() => m_voiceList.FirstOrDefault()?.PlayEnd();

        public void PlayCountDown() => m_voiceList.ForEach(static voice => voice.PlayTime());

        /// <summary>
        /// The sheets are removed while the list still names them; afterwards this manager is
        /// silent and a second Clear does nothing.
        /// </summary>
        public void Clear()
        {
            m_voiceList.ForEach(static voice => voice.Clear());
            m_voiceList.Clear();
        }
    }

    public sealed class VoiceData(int charaId)
    {
        public SysSound.CueSheetInfo Sheet { get; } = SysSound.GetInGameVoice(charaId);

        private SoundData soundStart => new(Sheet.cueSheetName, "arbeit01");

        private SoundData soundEnd => new(Sheet.cueSheetName, "arbeit02");

        private SoundData soundTime => new(Sheet.cueSheetName, "arbeit03");

        public string[] DownloadPaths() => [Sheet.cueSheetAwbDownloadPath, Sheet.cueSheetAcbDownloadPath];

        public void PlayStart() => soundStart.PlayVoice();

        public void PlayEnd() => soundEnd.PlayVoice();

        public void PlayTime() => soundTime.PlayVoice();

        /// <summary>All three lie on one sheet.</summary>
        public void Clear() => soundStart.Clear();

        public void Reset()
        {
        }
    }

    /// <summary>
    /// Holds only names and finds the sheet on each call, so a value made before the sheet is
    /// registered works once it is there.
    /// </summary>
    public readonly record struct SoundData(string cueSheetName, string cueName)
    {
        public void Play() => AppCueSheetManager.getCueSheet(cueSheetName)?.play(cueName, null);

        public void PlayVoice() => AppCueSheetManager.getCueSheet(cueSheetName)?.playVoice(cueName);

        public void Clear() => AppCueSheetManager.removeCueSheet(cueSheetName);

        public void Reset()
        {
        }
    }
}
