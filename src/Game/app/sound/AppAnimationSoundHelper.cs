/*
 * Turns a cue chosen from a sheet's enum into a sheet name, a path and a cue name, and hands them
 * to AppAnimationSoundManager.PlaySe. That looks the sheet up by name, adds it from the path only
 * when it isn't known yet, and plays through AppCueSheet.playSe. The helpers keep no state and get
 * no playback back, and without a manager or a sheet the call is silent.
 */
namespace K7.Game;

// Each of these plays the cues of one standard sheet when a motion tells it to. The sheet is loaded when it is first needed.

public sealed class AppAnimationSoundHelperArbeitBgm : Component
{
    /// <summary>
    /// Plays music as an effect: at the player's effect volume and priority 0, not 50, and without
    /// replacing what AppBgmManager plays.
    /// </summary>
    public void PlaySeArbeitBgm(AppSound.ArbeitBgmCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.ArbeitBgmCueSheetName, AppSound.ArbeitBgmCueSheetPath, AppSound.GetCueNameArbeitBgm(enum_));
}

public sealed class AppAnimationSoundHelperArbeitSe : Component
{
    public void PlaySeArbeitSe(AppSound.ArbeitSeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.ArbeitSeCueSheetName, AppSound.ArbeitSeCueSheetPath, AppSound.GetCueNameArbeitSe(enum_));
}

public sealed class AppAnimationSoundHelperBasicBgm : Component
{
    public void PlaySeBasicBgm(AppSound.BasicBgmCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.BasicBgmCueSheetName, AppSound.BasicBgmCueSheetPath, AppSound.GetCueNameBasicBgm(enum_));
}

public sealed class AppAnimationSoundHelperBasicResult : Component
{
    public void PlaySeBasicResult(AppSound.BasicResultCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.BasicResultCueSheetName, AppSound.BasicResultCueSheetPath, AppSound.GetCueNameBasicResult(enum_));
}

public sealed class AppAnimationSoundHelperBasicSe : Component
{
    /// <summary>
    /// AppBasicCueSheet and the click helpers use this sheet too. If it is already known when first
    /// asked for here, the manager doesn't list it, and RemoveCueSheet leaves it loaded.
    /// </summary>
    public void PlaySeBasicSe(AppSound.BasicSeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.BasicSeCueSheetName, AppSound.BasicSeCueSheetPath, AppSound.GetCueNameBasicSe(enum_));
}

public sealed class AppAnimationSoundHelperCardSe : Component
{
    public void PlaySeCardSe(AppSound.CardSeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.CardSeCueSheetName, AppSound.CardSeCueSheetPath, AppSound.GetCueNameCardSe(enum_));
}

public sealed class AppAnimationSoundHelperDigestSe : Component
{
    public void PlaySeDigestSe(AppSound.DigestSeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.DigestSeCueSheetName, AppSound.DigestSeCueSheetPath, AppSound.GetCueNameDigestSe(enum_));
}

public sealed class AppAnimationSoundHelperLoginSe : Component
{
    public void PlaySeLoginSe(AppSound.LoginSeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.LoginSeCueSheetName, AppSound.LoginSeCueSheetPath, AppSound.GetCueNameLoginSe(enum_));
}

public sealed class AppAnimationSoundHelperRankUpSe : Component
{
    /// <summary>
    /// Playing a cue again overwrites its entry in the sheet, so a later stop by name reaches only
    /// the newest playback.
    /// </summary>
    public void PlaySeRankUpSe(AppSound.RankUpSeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.RankUpSeCueSheetName, AppSound.RankUpSeCueSheetPath, AppSound.GetCueNameRankUpSe(enum_));
}

public sealed class AppAnimationSoundHelperScoutSe : Component
{
    public void PlaySeScoutSe(AppSound.ScoutSeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.ScoutSeCueSheetName, AppSound.ScoutSeCueSheetPath, AppSound.GetCueNameScoutSe(enum_));
}

public sealed class AppAnimationSoundHelperStorySe : Component
{
    public void PlaySeStorySe(AppSound.StorySeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.StorySeCueSheetName, AppSound.StorySeCueSheetPath, AppSound.GetCueNameStorySe(enum_));
}

public sealed class AppAnimationSoundHelperVoiceVolume : Component
{
    /// <summary>
    /// Goes through playSe, not playVoice: the effect volume applies, the priority is 0 instead of
    /// 100, and Figures.Hear isn't called, so no lips move.
    /// </summary>
    public void PlaySeVoiceVolume(AppSound.VoiceVolumeCue enum_) => AppAnimationSoundManager.PlaySe(
        AppSound.VoiceVolumeCueSheetName, AppSound.VoiceVolumeCueSheetPath, AppSound.GetCueNameVoiceVolume(enum_));
}
