using Day = K7.Api.Mypage.Mypage.Response.MLoginbonusLimited.MLoginbonusLimitedObject;

namespace K7.Game;

/// <summary>A bonus for a limited time: its title, today's gift, then its board. One of these serves all of a day's.</summary>
public sealed class LoginBonusSpecial : Component
{
    [Authored] private LoginBonusSpecialTitle m_title = null!;
    [Authored] private LoginBonusSpecialPresent m_present = null!;
    [Authored] private LoginBonusSpecialMain m_main = null!;

    private State m_currentState;

    public LoginBonusSpecial() => IsResting = true;

    public enum State
    {
        Title,
        Present,
        Main,
    }

    /// <summary>The days of the bonus whose turn it is.</summary>
    public static List<Day> Days => SysMaster.GetLoginbonusLimitedObject(Entry.loginbonus_limited_id) ?? [];

    public static Day? Today => Days.FindLast(day => day.login_limited_count == Entry.login_count);

    /// <summary>Runs when a tap sends the board away.</summary>
    public Action? Leaving { get; set; }

    public Action? NextSceneCallBack { get; set; }

    private static Api.Mypage.Mypage.Response.ULoginbonusLimited.ULoginbonusLimitedObject Entry =>
        AppSceneLoginBonus.Response.u_loginbonus_limited![AppSceneLoginBonus.CurrentSpecialArrayNum];

    public static string TitlePicture(Day day) => $"Img/LoginBns01/LoginBns01_{day.loginbonus_limited_resource_no:000}.png";

    public static string BoardPicture(Day day) => $"Img/LoginBns02/LoginBns02_{day.loginbonus_limited_resource_no:000}.png";

    /// <param name="finish">Runs when the board stands.</param>
    public void Init(Action? finish)
    {
        m_title.Init();
        m_present.Init();
        m_main.Init(finish);
    }

    public void In()
    {
        m_currentState = State.Title;
        m_title.In(() =>
        {
            m_currentState = State.Present;
            m_present.In(() =>
            {
                m_currentState = State.Main;
                (m_main.Leaving, m_main.NextSceneCallBack) = (Leaving, NextSceneCallBack);
                m_title.BecomeBoard();
                m_main.In();
            });
        });
    }

    public void Tap()
    {
        if (m_currentState == State.Main)
            m_main.Tap();
        else
            (m_currentState == State.Title ? m_title : (LoginBonusSpecialCard)m_present).Tap();
    }
}
