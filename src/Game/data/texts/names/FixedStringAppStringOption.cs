// Made by the packer's verb "text-names" from content/texts.
namespace K7.Game;

/// <summary>The options.</summary>
public static class FixedStringAppStringOption
{
    public const int STRING_COUNT = 41;

    public enum ID
    {
        Op_SampleText = 2017,
        Op_Dialog_Title01 = 2115,
        Op_Dialog_Text01 = 2116,
        Op_Dialog_Title02 = 2117,
        Op_Dialog_Text02 = 2118,
        Op_Dialog_Title03 = 2119,
        Op_Dialog_Text03 = 2120,
        Op_Dialog_Title06 = 2130,
        Op_Dialog_Text06 = 2132,
        Op_Dialog_Title08 = 2135,
        Op_Dialog_Text08 = 2136,
        Op_Dialog_Title09 = 2137,
        Op_Dialog_Text09 = 2138,
        Op_Dialog_Title10 = 7067,
        Op_TabBtn01 = 20326,
        Op_TabBtn02 = 20327,
        Op_TabBtn03 = 20328,
        Op_Volume_Bgm = 20329,
        Op_Volume_Se = 20330,
        Op_Volume_Voice = 20331,
        Op_Performance = 20332,
        Op_Production = 20333,
        Op_ScreenRot = 20334,
        Op_TextSpeed = 20335,
        Op_Push = 20336,
        Op_SystemVoice = 20337,
        Op_VoiceDl = 20338,
        Op_LpSp = 20339,
        Op_CardLock = 20340,
        Op_TitleScreen = 20341,
        Op_Btn_High = 20342,
        Op_Btn_Low = 20343,
        Op_Btn_Slow = 20344,
        Op_Btn_Normal = 20345,
        Op_Btn_Fast = 20346,
        Op_Btn_Bundle = 20347,
        Op_Btn_Default = 20348,
        Op_Performance_Note = 21140,
        Op_Production_Note = 21141,
        Op_ScreenRot_Note = 21142,
        Op_Btn_Choose = 21143,
    }
}
