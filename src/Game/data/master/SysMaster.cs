namespace K7.Game;

/// <summary>
/// Questions to the game's tables: one row by its number, the rows that belong to something, and what follows from them.
/// Every call looks into the tables that the server sent last and hands out their own rows, which nobody changes. Rows by
/// their first number are found in logarithmic time, others by going through the table; neither allocates.
/// </summary>
public static partial class SysMaster
{
    /// <summary>Characters on cards that are fed to other cards; lists of characters leave them out.</summary>
    public static readonly IReadOnlyList<Sys.CharaType> CharaType_Material = [Sys.CharaType.ExpOthers, Sys.CharaType.SkillOthers];

    public static MasterObject Instance => SysRequest.Store.masterData;

    /// <summary>The rules of growth. The start-up has them before any screen asks.</summary>
    public static Api.Info.Low.Response.Main? InstanceLowData => SysRequest.Store.lowData;

    /// <summary>What the home screen's last reply said about login bonuses.</summary>
    private static Api.Mypage.Mypage.Response.Main? HomeReply => SysRequest.Store.MypageMypage?.body;
}
