namespace K7.Game;

/// <summary>
/// Which cue sheet holds what. A sheet is numbered by its type, its category and its own number, and these make up its name and
/// where its files lie. Each call makes a new answer, so a screen asks once.
/// </summary>
public static class SysSound
{
    /// <summary>The types of sheets. Each has a folder of its own.</summary>
    private const int General = 1, Bgm = 3, Music = 7, Voice = 8, Stage = 10, StageMusic = 11, Feature = 12;
    private const int Anniversary = 9, AnniversaryVoice = 13;

    /// <summary>A sheet's name, and the files that have to be there before it can be registered.</summary>
    public sealed record CueSheetInfo(
        string cueSheetName, string cueSheetPath, string cueSheetAcbDownloadPath, string cueSheetAwbDownloadPath);

    public static CueSheetInfo getCueSheetInfo(int type, int category, int id)
    {
        var folder = $"Sound{type:000}";
        var name = $"{folder}_{category:000}_{id:000}";
        return new CueSheetInfo(name, $"{folder}/{name}", $"Sound/{folder}/{name}.acb", $"Sound/{folder}/{name}.awb");
    }

    // Everywhere --------------------------------------------------------------------------------------------------------

    /// <summary>The sounds under every finger, which are never given back.</summary>
    public static CueSheetInfo GetBasic() => getCueSheetInfo(General, 1, 1);

    /// <summary>What results sound like, of lessons, acts and growing cards.</summary>
    public static CueSheetInfo GeResultSe() => getCueSheetInfo(General, 1, 2);

    public static CueSheetInfo GetBasicBgm() => getCueSheetInfo(Bgm, 1, 1);

    public static CueSheetInfo GetMusic(int musicId) => getCueSheetInfo(Music, 1, musicId);

    // Voices of the screens ---------------------------------------------------------------------------------------------

    public static CueSheetInfo GetTitleVoice(int cue_id) => getCueSheetInfo(General, 1, cue_id);

    public static CueSheetInfo GetVolumeVoice() => getCueSheetInfo(General, 1, 6);

    public static CueSheetInfo GetDownloadVoice() => getCueSheetInfo(General, 1, 7);

    public static CueSheetInfo GetStoryTitleVoice() => getCueSheetInfo(General, 1, 8);

    /// <summary>The guide among missions and items.</summary>
    public static CueSheetInfo GetNaviVoice() => getCueSheetInfo(General, 1, 9);

    public static CueSheetInfo GetTitleVoice_aprilFool() => getCueSheetInfo(General, 1, 10);

    // Voices of the characters ------------------------------------------------------------------------------------------

    public static CueSheetInfo GetPartVoice(int charaId) => getCueSheetInfo(Voice, 2, charaId);

    /// <summary>The tutorial's guide, who is never given back.</summary>
    public static CueSheetInfo GetPartVoiceZurod() => GetPartVoice((int)Sys.CharaID.Wick);

    public static CueSheetInfo GetCardVoice(int charaId) => getCueSheetInfo(Voice, 3, charaId);

    public static CueSheetInfo GetScoutVoice(int charaId) => getCueSheetInfo(Voice, 4, charaId);

    public static CueSheetInfo GetLoignVoice(int charaId) => getCueSheetInfo(Voice, 5, charaId);

    public static CueSheetInfo GetChallengeVoice(int charaId) => getCueSheetInfo(Voice, 7, charaId);

    /// <summary>What is said in lessons and acts.</summary>
    public static CueSheetInfo GetInGameVoice(int charaId) => getCueSheetInfo(Voice, 8, charaId);

    public static CueSheetInfo GetVoteEventTopVoice(Sys.VoteSection sec) => getCueSheetInfo(Voice, 9, (int)sec);

    public static CueSheetInfo GetEventVoteVoice(int charaId) => getCueSheetInfo(Voice, 10, charaId);

    /// <summary>
    /// What is said on the home screen: always the same, and besides what belongs to the days of a year of the game.
    /// </summary>
    public static CueSheetInfo GetMyPageVoice(int yearCount, int charaId, Sys.MypageVoiceType type_) =>
        getCueSheetInfo(Voice, type_ == Sys.MypageVoiceType.General ? 1 : yearCount * 100 + 1, charaId);

    /// <summary>The sheet that holds a line: its package tells whether it is an everyday one, its first day the year.</summary>
    public static CueSheetInfo GetMyPageVoice(MVoiceObject voice)
    {
        var year = Sys.GetYearCount(SysRequest.StringToDate(voice.op_date));
        var type = (Sys.MypageVoiceType?)SysMaster.GetVoicePackageObject(voice.voice_package_id)?.voice_type;
        return GetMyPageVoice(year, voice.chara_id, year >= 1 && type is { } known ? known : Sys.MypageVoiceType.General);
    }

    // The stage ---------------------------------------------------------------------------------------------------------

    public static CueSheetInfo GetPeformanceSe(int id) => getCueSheetInfo(Stage, 1, id);

    public static CueSheetInfo GetPeformanceBasicSe() => getCueSheetInfo(StageMusic, 5, 1);

    public static CueSheetInfo GetPeformanceBgm(int id) => getCueSheetInfo(StageMusic, 2, id);

    // Features ----------------------------------------------------------------------------------------------------------

    public static CueSheetInfo GetInGameSeArbeitSe() => getCueSheetInfo(Feature, 1, 1);

    public static CueSheetInfo GetInGameSeArbeitBgm() => getCueSheetInfo(Feature, 1, 2);

    public static CueSheetInfo GetInGameSeArbeitCommon() => getCueSheetInfo(Feature, 3, 1);

    public static CueSheetInfo GetLoginSe() => getCueSheetInfo(Feature, 4, 1);

    public static CueSheetInfo GetRankUpSe() => getCueSheetInfo(Feature, 5, 1);

    public static CueSheetInfo GetLessonSe() => getCueSheetInfo(Feature, 6, 1);

    /// <summary>Acts and outings.</summary>
    public static CueSheetInfo GetDigestSe() => getCueSheetInfo(Feature, 7, 1);

    /// <summary>Cards that grow.</summary>
    public static CueSheetInfo GetCardSe() => getCueSheetInfo(Feature, 8, 1);

    public static CueSheetInfo GetScoutSe() => getCueSheetInfo(Feature, 9, 1);

    public static CueSheetInfo GetStorySe() => getCueSheetInfo(Feature, 10, 1);

    public static CueSheetInfo GetChallengeRookieSe() => getCueSheetInfo(Feature, 12, 1);

    public static CueSheetInfo GetEtudeSe() => getCueSheetInfo(Feature, 13, 1);

    public static CueSheetInfo GetEtudeBGm() => getCueSheetInfo(Feature, 13, 2);

    /// <summary>The boxes of events.</summary>
    public static CueSheetInfo GetDudiduvSe() => getCueSheetInfo(Feature, 14, 1);

    public static CueSheetInfo GetEventVoteSe() => getCueSheetInfo(Feature, 15, 1);

    public static CueSheetInfo GetOutingSe() => getCueSheetInfo(Feature, 17, 1);

    public static CueSheetInfo GetOutingMainSe(int id) => getCueSheetInfo(Feature, 18, id);

    public static CueSheetInfo GetUltimateSe() => getCueSheetInfo(Feature, 19, 1);

    public static CueSheetInfo GetEvent2ndAnnivMainSe() => getCueSheetInfo(Anniversary, 1, 1);

    public static CueSheetInfo GetAnniv2ndEventTopVoice(int cueSheetNo) => getCueSheetInfo(AnniversaryVoice, 2, cueSheetNo);
}
