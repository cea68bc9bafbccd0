using TovarLib;

namespace K7.Game;

// These stand where the look-ups of the game's data will be: whoever brings a type of this name deletes its stand-in here.

public static class Sys
{
    public enum CharaType
    {
        Main = 1,
        Sub,
        Mob,
        ExpOthers,
        SkillOthers,
        SellOthers,
    }

    public enum ItemType
    {
        FreeDiamond = 1,
        Coin = 2,
        FriendPoint = 3,
        Card = 20,
        Music = 21,
        EventStory = 22,
        Title = 23,
        VotePoint = 24,
        VoiceSet = 25,
        TrainingCardTicket = 26,
        TrainingCard = 27,
        TrackPoint = 28,
        ConsumeItem = 100,
        TrainingItem = 101,
        OthersItem = 102,
    }

    public static string GetLastScene => "[LastScreen]" + string.Join("->", AppSceneManager.ScreenList ?? []);

    public static string? GetFixedString(Label label)
    {
        if (label.GetComponent<FixedStringTagForUILabel>() is not { } tag)
            return null;
        tag.Enabled = false;
        return tag.Text;
    }

    public static string? GetFixedString(Label label, params ReadOnlySpan<object?> args) =>
        GetFixedString(label) is { } text ? SysString.Format(text, args) : null;
}

public static class SysMaster
{
    public static MasterObject Instance => SysRequest.Store.masterData;

    public static MCardObject? GetCardObject(int card_id) => Instance.m_card?.FirstOrDefault(row => row.card_id == card_id);

    public static MCharaObject? GetCharaObject(int chara_id) => Instance.m_chara?.FirstOrDefault(row => row.chara_id == chara_id);

    public static List<MProgramLessonSpotObject> GetProgramLessonSpotObjectList(int program_id) =>
        [.. (Instance.m_program_lesson_spot ?? []).Where(row => row.program_id == program_id)];

    public static MProgramLessonSpotObject? GetProgramLessonSpotObject(int program_id, int lesson_id) =>
        Instance.m_program_lesson_spot?.FirstOrDefault(row => row.program_id == program_id && row.lesson_id == lesson_id);
}

public static class SysUser
{
    public static UserObject Instance => SysRequest.Store.userData;

    public static UCardAlbumObject? GetCardAlbumObject(int card_id) =>
        Instance.u_card_album?.FirstOrDefault(row => row.card_id == card_id);

    public static UEventTrainingCardObject? GetEventTrainingCardObject(int event_id) =>
        Instance.u_event_training_card?.FirstOrDefault(row => row.event_id == event_id);
}

public static class SysSound
{
    public static CueSheetInfo GetBasic() => getCueSheetInfo(1, 1, 1);

    public static CueSheetInfo GeResultSe() => getCueSheetInfo(1, 1, 2);

    public static CueSheetInfo GetDownloadVoice() => getCueSheetInfo(1, 1, 7);

    public static CueSheetInfo GetRankUpSe() => getCueSheetInfo(12, 5, 1);

    private static CueSheetInfo getCueSheetInfo(int type, int category, int id)
    {
        var path = $"Sound{type:000}/Sound{type:000}_{category:000}_{id:000}";
        return new CueSheetInfo(path[9..], path, $"Sound/{path}.acb", $"Sound/{path}.awb");
    }

    public sealed record CueSheetInfo(
        string cueSheetName, string cueSheetPath, string cueSheetAcbDownloadPath, string cueSheetAwbDownloadPath);
}

public sealed class CharacterDataSet
{
    public List<ushort> charaList { get; } = [.. Enumerable.Range(32, 95).Select(code => (ushort)code)];
}

public static partial class SysString
{
    public static char CheckInputString(char c, List<ushort> characterList) => characterList.BinarySearch(c) >= 0 ? c : '■';

    public static string CreateRoundupString(double target, int decimalPoint)
    {
        var factor = Math.Pow(10, Math.Max(0, decimalPoint));
        return SysString.Format($"{{0:F{Math.Max(0, decimalPoint)}}}", Math.Ceiling(target * factor) / factor);
    }
}
