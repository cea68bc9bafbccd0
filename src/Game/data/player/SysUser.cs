namespace K7.Game;

/// <summary>
/// Questions to what the server said about the player: cards, items, progress, and what follows from them. Every call looks
/// into the record as the last reply left it; rows are the record's own. Nothing is allocated but lists and texts.
/// </summary>
public static partial class SysUser
{
    /// <summary>The player's record; an empty one while no player is known.</summary>
    public static UserObject Instance => SysRequest.Store.userData;

    public static UserObject User => Instance;

    public static MasterObject Master => SysMaster.Instance;

    public static bool TutorialClear => Instance.main_tutorial_clear_flag == 1;

    public static int GetMainTutorialID() => Instance.main_tutorial_id;

    /// <summary>The server's time at its latest reply.</summary>
    public static DateTime LatestExecuteDate => SysRequest.LastRequestDate();

    /// <summary>Days since the player joined, the first one included, as of the home screen's last reply.</summary>
    public static int GetTotalLoginCount()
    {
        var today = SysRequest.StringToDate(SysRequest.Store.MypageMypage?.execute_date);
        return today == DateTime.MinValue ? 0 : (today - SysRequest.StringToDate(Instance.in_date).Date).Days + 1;
    }

    /// <summary>Whether the player is younger than 20.</summary>
    public static bool IsMinor => AppUser.Date.Date < SysRequest.StringToDate(Instance.birthday).AddYears(20);

    /// <summary>How far a value is on its way, from 0 to 1; 0 when there is no way to go.</summary>
    private static float Fill(long value, long from, long to) => to == from ? 0 : (float)((value - from) / (double)(to - from));
}
