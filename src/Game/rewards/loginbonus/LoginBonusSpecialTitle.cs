namespace K7.Game;

/// <summary>The name of a special bonus, and how long it runs.</summary>
public sealed class LoginBonusSpecialTitle : LoginBonusSpecialCard
{
    public void Init()
    {
        var today = LoginBonusSpecial.Today!;
        fill(LoginBonusSpecial.TitlePicture(today), time(today.op_date), time(today.ed_date));
    }

    /// <summary>It has stayed behind the gift, and now goes to where the board shows it.</summary>
    public void BecomeBoard() => m_animeMain.Move("Board");

    /// <summary>A time as the server writes it, in the player's own zone.</summary>
    private static string time(string? date) => Comm.Utils.ToLocalString(SysRequest.StringToDate(date), "yyyy-MM-dd HH:mm:ss");
}
