using System.Globalization;

namespace K7.Game;

/// <summary>
/// The standard cue sheets, whose sounds the program knows by name: for each one where it lies, and its cues in the order of its
/// enum. All other sheets are found through <see cref="SysSound"/>.
/// </summary>
public static class AppSound
{
    // BasicSe ---------------------------------------------------------------------------------------------------------

    public const string BasicSeCueSheetName = "Sound001_001_001";
    public const string BasicSeCueSheetPath = "Sound001/" + BasicSeCueSheetName;
    public const string BasicSeCueSheetDownloadAcbPath = "Sound/" + BasicSeCueSheetPath + ".acb";
    public const string BasicSeCueSheetDownloadAwbPath = "Sound/" + BasicSeCueSheetPath + ".awb";

    public static readonly string[] BasicSeCueName = ["1", "2", "3", "4"];

    public enum BasicSeCue { Click, Ok, Close, Tab }

    public static string GetCueNameBasicSe(BasicSeCue cue) => BasicSeCueName[(int)cue];

    // BasicResult -----------------------------------------------------------------------------------------------------

    public const string BasicResultCueSheetName = "Sound001_001_002";
    public const string BasicResultCueSheetPath = "Sound001/" + BasicResultCueSheetName;
    public const string BasicResultCueSheetDownloadAcbPath = "Sound/" + BasicResultCueSheetPath + ".acb";
    public const string BasicResultCueSheetDownloadAwbPath = "Sound/" + BasicResultCueSheetPath + ".awb";

    public static readonly string[] BasicResultCueName = ["1"];

    public enum BasicResultCue { Result }

    public static string GetCueNameBasicResult(BasicResultCue cue) => BasicResultCueName[(int)cue];

    // VoiceVolume -----------------------------------------------------------------------------------------------------

    public const string VoiceVolumeCueSheetName = "Sound001_001_006";
    public const string VoiceVolumeCueSheetPath = "Sound001/" + VoiceVolumeCueSheetName;
    public const string VoiceVolumeCueSheetDownloadAcbPath = "Sound/" + VoiceVolumeCueSheetPath + ".acb";
    public const string VoiceVolumeCueSheetDownloadAwbPath = "Sound/" + VoiceVolumeCueSheetPath + ".awb";

    public static readonly string[] VoiceVolumeCueName = ["1", "2", "3"];

    public enum VoiceVolumeCue { Voice1, Voice2, Voice3 }

    public static string GetCueNameVoiceVolume(VoiceVolumeCue cue) => VoiceVolumeCueName[(int)cue];

    // BasicBgm --------------------------------------------------------------------------------------------------------

    public const string BasicBgmCueSheetName = "Sound003_001_001";
    public const string BasicBgmCueSheetPath = "Sound003/" + BasicBgmCueSheetName;
    public const string BasicBgmCueSheetDownloadAcbPath = "Sound/" + BasicBgmCueSheetPath + ".acb";
    public const string BasicBgmCueSheetDownloadAwbPath = "Sound/" + BasicBgmCueSheetPath + ".awb";

    public static readonly string[] BasicBgmCueName = Numbered("", 11, "0");

    public enum BasicBgmCue { Bgm1, Bgm2, Bgm3, Bgm4, Bgm5, Bgm6, Bgm7, Bgm8, Bgm9, Bgm10, Bgm11 }

    public static string GetCueNameBasicBgm(BasicBgmCue cue) => BasicBgmCueName[(int)cue];

    // ArbeitSe --------------------------------------------------------------------------------------------------------

    public const string ArbeitSeCueSheetName = "Sound012_001_001";
    public const string ArbeitSeCueSheetPath = "Sound012/" + ArbeitSeCueSheetName;
    public const string ArbeitSeCueSheetDownloadAcbPath = "Sound/" + ArbeitSeCueSheetPath + ".acb";
    public const string ArbeitSeCueSheetDownloadAwbPath = "Sound/" + ArbeitSeCueSheetPath + ".awb";

    public static readonly string[] ArbeitSeCueName = Numbered("se_d", 9);

    public enum ArbeitSeCue { CountDown, Start, End, Hard, Coin, Box, Warp, Info, Walking }

    public static string GetCueNameArbeitSe(ArbeitSeCue cue) => ArbeitSeCueName[(int)cue];

    // ArbeitBgm -------------------------------------------------------------------------------------------------------

    public const string ArbeitBgmCueSheetName = "Sound012_001_002";
    public const string ArbeitBgmCueSheetPath = "Sound012/" + ArbeitBgmCueSheetName;
    public const string ArbeitBgmCueSheetDownloadAcbPath = "Sound/" + ArbeitBgmCueSheetPath + ".acb";
    public const string ArbeitBgmCueSheetDownloadAwbPath = "Sound/" + ArbeitBgmCueSheetPath + ".awb";

    public static readonly string[] ArbeitBgmCueName = ["jgl_d01", "bgm_d01"];

    public enum ArbeitBgmCue { Music1, Bgm1 }

    public static string GetCueNameArbeitBgm(ArbeitBgmCue cue) => ArbeitBgmCueName[(int)cue];

    // LoginSe ---------------------------------------------------------------------------------------------------------

    public const string LoginSeCueSheetName = "Sound012_004_001";
    public const string LoginSeCueSheetPath = "Sound012/" + LoginSeCueSheetName;
    public const string LoginSeCueSheetDownloadAcbPath = "Sound/" + LoginSeCueSheetPath + ".acb";
    public const string LoginSeCueSheetDownloadAwbPath = "Sound/" + LoginSeCueSheetPath + ".awb";

    public static readonly string[] LoginSeCueName =
        [.. Numbered("se_LoginR", 3), .. Numbered("se_LoginN", 3), .. Numbered("se_LoginS", 3)];

    public enum LoginSeCue { SlideIn, PresentGet, Tomorrow, Fricative, Hanko, Footsteps, Pyoyo, StringChange, Cracker }

    public static string GetCueNameLoginSe(LoginSeCue cue) => LoginSeCueName[(int)cue];

    // RankUpSe --------------------------------------------------------------------------------------------------------

    public const string RankUpSeCueSheetName = "Sound012_005_001";
    public const string RankUpSeCueSheetPath = "Sound012/" + RankUpSeCueSheetName;
    public const string RankUpSeCueSheetDownloadAcbPath = "Sound/" + RankUpSeCueSheetPath + ".acb";
    public const string RankUpSeCueSheetDownloadAwbPath = "Sound/" + RankUpSeCueSheetPath + ".awb";

    public static readonly string[] RankUpSeCueName = Numbered("se_RankUp", 3);

    public enum RankUpSeCue { SlideArrow, NumericDisplay, Cracker }

    public static string GetCueNameRankUpSe(RankUpSeCue cue) => RankUpSeCueName[(int)cue];

    // DigestSe --------------------------------------------------------------------------------------------------------

    public const string DigestSeCueSheetName = "Sound012_007_001";
    public const string DigestSeCueSheetPath = "Sound012/" + DigestSeCueSheetName;
    public const string DigestSeCueSheetDownloadAcbPath = "Sound/" + DigestSeCueSheetPath + ".acb";
    public const string DigestSeCueSheetDownloadAwbPath = "Sound/" + DigestSeCueSheetPath + ".awb";

    public static readonly string[] DigestSeCueName = Numbered("se_Digest", 9);

    public enum DigestSeCue
    {
        Success, Failure, OneTreasureBox, TwoTreasureBox, OneTreasureBoxGet, TwoTreasureBoxGet, GaugeRise,
        LinkSkillIn, FivePeople,
    }

    public static string GetCueNameDigestSe(DigestSeCue cue) => DigestSeCueName[(int)cue];

    // CardSe ----------------------------------------------------------------------------------------------------------

    public const string CardSeCueSheetName = "Sound012_008_001";
    public const string CardSeCueSheetPath = "Sound012/" + CardSeCueSheetName;
    public const string CardSeCueSheetDownloadAcbPath = "Sound/" + CardSeCueSheetPath + ".acb";
    public const string CardSeCueSheetDownloadAwbPath = "Sound/" + CardSeCueSheetPath + ".awb";

    public static readonly string[] CardSeCueName = Numbered("se_card", 15);

    public enum CardSeCue
    {
        StringCutIn, Footsteps, CardGet, StringDisplayTraining, GlitterEffect, DownAngle, FlowersBloom, PetalsDance,
        ToGlow, FlowerBlossomsFly, CharacterGlows, CardEmerges, CombiningDisappearing, EffectAppearanceFromBelow,
        StringDisplaySpecialTraining,
    }

    public static string GetCueNameCardSe(CardSeCue cue) => CardSeCueName[(int)cue];

    // ScoutSe ---------------------------------------------------------------------------------------------------------

    public const string ScoutSeCueSheetName = "Sound012_009_001";
    public const string ScoutSeCueSheetPath = "Sound012/" + ScoutSeCueSheetName;
    public const string ScoutSeCueSheetDownloadAcbPath = "Sound/" + ScoutSeCueSheetPath + ".acb";
    public const string ScoutSeCueSheetDownloadAwbPath = "Sound/" + ScoutSeCueSheetPath + ".awb";

    public static readonly string[] ScoutSeCueName = Numbered("se_sc", 17);

    public enum ScoutSeCue
    {
        Num1, Num2, Num3, Num4, Num5, Num6, Num7, Num8, Num9, Num10, Num11, Num12, Num13, Num14, Num15, Num16, Num17,
    }

    public static string GetCueNameScoutSe(ScoutSeCue cue) => ScoutSeCueName[(int)cue];

    // StorySe ---------------------------------------------------------------------------------------------------------

    public const string StorySeCueSheetName = "Sound012_010_001";
    public const string StorySeCueSheetPath = "Sound012/" + StorySeCueSheetName;
    public const string StorySeCueSheetDownloadAcbPath = "Sound/" + StorySeCueSheetPath + ".acb";
    public const string StorySeCueSheetDownloadAwbPath = "Sound/" + StorySeCueSheetPath + ".awb";

    public static readonly string[] StorySeCueName = Numbered("se_story", 2);

    public enum StorySeCue { ToBeContinued, StoryClear }

    public static string GetCueNameStorySe(StorySeCue cue) => StorySeCueName[(int)cue];

    private static string[] Numbered(string name, int count, string digits = "00") =>
        [.. Enumerable.Range(1, count).Select(number => name + number.ToString(digits, CultureInfo.InvariantCulture))];
}
