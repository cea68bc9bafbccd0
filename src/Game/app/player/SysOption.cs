namespace K7.Game;

/// <summary>
/// The player's options: their keys in the save store, their defaults, and what two of them do at once.
/// </summary>
public static class SysOption
{
    public const string localKeyVolumeBgm = "Option_Volume_Bgm";
    public const string localKeyVolumeSe = "Option_Volume_Se";
    public const string localKeyVolumeVoice = "Option_Volume_Voice";
    public const string localKeyPerformance = "Option_Performance";
    public const string localKeyProduction = "Option_Production";
    public const string localKeyScreenRot = "Option_ScreenRot";
    public const string localKeyTextSpeed = "Option_TextSpeed";
    public const string localKeyPush = "Option_Push";
    public const string localKeySystemVoice = "Option_SystemVoice";
    public const string localKeyVoiceDl = "Option_VoiceDl";
    public const string localKeyJukebox1 = "Option_Jukebox_1";
    public const string localKeyJukebox2 = "Option_Jukebox_2";
    public const string localKeyJukebox3 = "Option_Jukebox_3";
    public const string localKeyTitleScreen = "Option_TitleScreen";
    public const string localKeyLpSp = "Option_LpSp";

    public const float optionVolumeDefault = 0.5f;

    /// <summary>The automatic card lock that the dialog starts with. The server keeps this option.</summary>
    public const int optionCardLockDefault = 8;

    public const int optionTitleScreenInit = (int)TitleId.Initial;
    public const int optionTitleScreenDefault = (int)TitleId.Default;

    private const int StoryPicture = 2; // get_type of a title picture that a part of the story unlocks

    public enum TitleId
    {
        /// <summary>Not chosen yet.</summary>
        Initial = 0,
        Default = 1,
    }

    public enum FrameRate
    {
        Low = 30,
        High = 60,
    }

    public enum OptionTextSpeed
    {
        Slow = 5,
        Normal = 10,
        Fast = 15,
        Bulk = 100,
    }

    public enum BtnValue
    {
        Off,
        On,
    }

    public enum BtnPerformanceValue
    {
        Low,
        High,
    }

    public enum BtnScreenRotValue
    {
        Off,
        Left,
        Right,
    }

    public static bool IsOptionSystemVoice => GetOptionSystemVoice() == (int)BtnValue.On;

    public static float GetOptionVolumeBgm() => AppSaveDataManager.GetFloat(localKeyVolumeBgm, optionVolumeDefault);

    public static float GetOptionVolumeSe() => AppSaveDataManager.GetFloat(localKeyVolumeSe, optionVolumeDefault);

    public static float GetOptionVolumeVoice() => AppSaveDataManager.GetFloat(localKeyVolumeVoice, optionVolumeDefault);

    /// <summary>Whether to draw 60 frames a second instead of 30.</summary>
    public static int GetOptionPerformance() => AppSaveDataManager.GetInt(localKeyPerformance, (int)BtnPerformanceValue.Low);

    /// <summary>Whether backgrounds are shown in high quality.</summary>
    public static int GetOptionProduction() => AppSaveDataManager.GetInt(localKeyProduction, (int)BtnValue.On);

    public static int GetOptionScreenRot() => AppSaveDataManager.GetInt(localKeyScreenRot, (int)BtnScreenRotValue.Left);

    public static float GetOptionTextSpeed() => AppSaveDataManager.GetFloat(localKeyTextSpeed, (float)OptionTextSpeed.Normal);

    /// <summary>Whether local notifications are allowed.</summary>
    public static int GetOptionPush() => AppSaveDataManager.GetInt(localKeyPush, (int)BtnValue.On);

    public static int GetOptionSystemVoice() => AppSaveDataManager.GetInt(localKeySystemVoice, (int)BtnValue.On);

    /// <summary>Whether to ask for the download of a story's voices before it plays.</summary>
    public static int GetOptionVoiceDl() => AppSaveDataManager.GetInt(localKeyVoiceDl, (int)BtnValue.On);

    /// <summary>Whether a recovery of LP or SP shows its result.</summary>
    public static int GetOptionLpSp() => AppSaveDataManager.GetInt(localKeyLpSp, (int)BtnValue.Off);

    /// <summary>
    /// The title picture. While none was chosen, it follows the part of the story that the player finished last.
    /// </summary>
    public static int GetTitleScreenId()
    {
        var id = AppSaveDataManager.GetInt(localKeyTitleScreen, optionTitleScreenInit);
        return id != optionTitleScreenInit ? id : Choose(SysRequest.Store.userData.clear_section_id);
    }

    /// <summary>Shows the picture of a part of the story that just ended, whatever was chosen before.</summary>
    public static void SetTitleScreenIdStoryEnd(int sectionId) => Choose(sectionId);

    public static void SetFrameRate()
    {
        if (GetOptionPerformance() == (int)BtnPerformanceValue.High)
            SetFrameRateHigh();
        else
            SetFrameRateLow();
    }

    public static void SetFrameRateHigh() => SetFrameRate(FrameRate.High);

    public static void SetFrameRateLow() => SetFrameRate(FrameRate.Low);

    /// <summary>A window has no side to turn to; phones would follow the rotation option here.</summary>
    public static void SetLandscape()
    {
    }

    private static void SetFrameRate(FrameRate rate)
    {
        if (Stage.CurrentOrNone is { } stage)
            stage.Platform.TargetFrameRate = (int)rate;
    }

    private static int Choose(int sectionId)
    {
        var id = optionTitleScreenDefault;
        foreach (var row in SysRequest.Store.masterData.m_option_background ?? [])
        {
            if (row.get_type != StoryPicture || row.option_id1 != sectionId)
                continue;
            id = row.prefab_id;
            break;
        }
        AppSaveDataManager.SetInt(localKeyTitleScreen, id);
        AppSaveDataManager.Save();
        return id;
    }
}
