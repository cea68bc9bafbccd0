using System.Collections;
using K7.Engine.Audio;

namespace K7.Game;

/// <summary>All that is heard in the town, by name. A sheet that is missing stays silent.</summary>
public sealed class ArbeitSoundManager : MonoSingleton<ArbeitSoundManager>
{
    public SEData SE { get; } = new();

    /// <summary>Nothing until the sheets are registered.</summary>
    public BGMData BGM { get; private set; } = null!;

    public VoiceManager Voice { get; private set; } = new([]);

    public static AppCueSheet? Add(SysSound.CueSheetInfo sheet) =>
        AppCueSheetManager.addCueSheetList(sheet.cueSheetName, false, sheet.cueSheetPath, null);

    /// <summary>It also settles whose voices are heard.</summary>
    public string[] DownloadPaths(int[] charaIds)
    {
        Voice = new VoiceManager(charaIds);
        SysSound.CueSheetInfo[] sheets = [SEData.ArbeitSheet, SEData.ResultSheet, BGMData.ArbeitSheet, .. Voice.Sheets];
        return [.. sheets.SelectMany(sheet => new[] { sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath })];
    }

    public IEnumerator Regist()
    {
        BGM = new BGMData();
        Add(SEData.ArbeitSheet);
        Add(SEData.ResultSheet);
        yield return null;
        Add(BGMData.ArbeitSheet);
        yield return null;
        foreach (var sheet in Voice.Sheets)
            Add(sheet);
    }

    public new void Remove()
    {
        foreach (var sheet in new[] { SEData.ArbeitSheet, SEData.ResultSheet, BGMData.ArbeitSheet })
            AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        Voice.Clear();
    }

    private static AppCueSheet? Cues(SysSound.CueSheetInfo sheet) => AppCueSheetManager.getCueSheet(sheet.cueSheetName);

    public sealed class SEData
    {
        public static readonly SysSound.CueSheetInfo ArbeitSheet = SysSound.getCueSheetInfo(12, 1, 1);
        public static readonly SysSound.CueSheetInfo ResultSheet = SysSound.GeResultSe();

        public void PlayCountDown() => Play("se_d01", 40);

        public void PlayGameStart() => Play("se_d02", 50);

        public void PlayGameEnd() => Play("se_d03", 50);

        public void PlayPopHeart() => Play("se_d04", -10);

        public void PlayGetCoin() => Play("se_d05", 10);

        public void PlayGetItem() => Play("se_d06", 10);

        public void PlayWarp() => Play("se_d07", 10);

        public void PlayDispSpot() => Play("se_d08", 10);

        public void PlayWalk() => Play("se_d09", -10);

        public void PlayCoin() => Cues(ResultSheet)?.playSe("1", 0, null);

        public void stop(SysSound.CueSheetInfo sheet, string cue) => Cues(sheet)?.stop(cue, false);

        private static void Play(string cue, int priority) => Cues(ArbeitSheet)?.playSe(cue, priority, null);
    }

    /// <summary>The town's music is played on the basic sheet itself, so that it goes on between the two screens.</summary>
    public sealed class BGMData
    {
        public static readonly SysSound.CueSheetInfo ArbeitSheet = SysSound.getCueSheetInfo(12, 1, 2);

        private const string Town = AppSceneArbeitUnitSel.CueNameBGM;
        private const string Game = "bgm_d01";
        private const string Result = "jgl_d01";

        private static AppCueSheet? Basic => Cues(SysSound.GetBasicBgm());

        public void PlayBGM() => Basic?.playBgm(Town, 50, null);

        public void StopBGM() => Basic?.stop(Town, false);

        public bool IsPlayBGM() => Basic?.getCueState(Town) == PlaybackState.Playing;

        public void PlayGameBGM() => Cues(ArbeitSheet)?.playBgm(Game, 100, null);

        public void StopGameBGM() => Cues(ArbeitSheet)?.stop(Game, false);

        public void PauseGameBGM() => Cues(ArbeitSheet)?.pause(Game);

        public void ResumeGameBGM() => Cues(ArbeitSheet)?.resume(Game);

        public void PlayResult() => Cues(ArbeitSheet)?.playBgm(Result, 100, null);

        public void StopResult() => Cues(ArbeitSheet)?.stop(Result, false);
    }

    /// <summary>The left worker greets and says goodbye; both call out the last seconds.</summary>
    public sealed class VoiceManager(int[] charaIds)
    {
        private readonly List<VoiceData> m_voiceList = [.. charaIds.Select(charaId => new VoiceData(charaId))];

        public IEnumerable<SysSound.CueSheetInfo> Sheets => m_voiceList.Select(voice => voice.Sheet);

        public void PlayStart() => m_voiceList.FirstOrDefault()?.PlayStart();

        public void PlayEnd() => m_voiceList.FirstOrDefault()?.PlayEnd();

        public void PlayCountDown() => m_voiceList.ForEach(static voice => voice.PlayTime());

        public void Clear()
        {
            m_voiceList.ForEach(static voice => voice.Clear());
            m_voiceList.Clear();
        }
    }

    public sealed class VoiceData(int charaId)
    {
        public SysSound.CueSheetInfo Sheet { get; } = SysSound.GetInGameVoice(charaId);

        public void PlayStart() => Cues(Sheet)?.playVoice("arbeit01");

        public void PlayEnd() => Cues(Sheet)?.playVoice("arbeit02");

        public void PlayTime() => Cues(Sheet)?.playVoice("arbeit03");

        public void Clear() => AppCueSheetManager.removeCueSheet(Sheet.cueSheetName);
    }
}
