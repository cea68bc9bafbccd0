namespace K7.Game;

/// <summary>The name of a special bonus, and how long it runs.</summary>
public sealed class LoginBonusSpecialTitle : LoginBonusSpecialCard
{
    public void Init()
    {
        var today = LoginBonusSpecial.Today!;
        fill(
            LoginBonusSpecial.TitlePicture(today), Comm.Utils.ToLocalDateTime(SysRequest.StringToDate(today.op_date)),
            Comm.Utils.ToLocalDateTime(SysRequest.StringToDate(today.ed_date)));
    }

    /// <summary>It has stayed behind the gift, and now goes to where the board shows it.</summary>
    public void BecomeBoard() => m_animeMain.Move("Board");
}
