/*
 * Chains the login boards through callbacks. OnAwake builds what today calls for and wires it up,
 * so it has to run before PlayAnime, which starts the day board, else the total, else goes
 * straight to afterDayBoard. From there either the special board starts or the scene leaves for
 * the top page, and afterSpecial repeats that choice until no special bonus is left.
 * m_currentState decides which board a tap goes to, and CurrentSpecialArrayNum marks how far the
 * special bonuses have come.
 */
using K7.Engine.Input;
using static K7.Game.AppSceneLoginBonus;

namespace K7.Game;

/// <summary>Runs the day's boards one after another, and hands every tap to the one that is shown.</summary>
public sealed class LoginBonusTapArea : Component
{
    [Authored] private BoxCollider m_collider = null!;

    private TouchScreen m_touchScreen = null!;
    private LoginBonusRookie? m_rookie;
    private LoginBonusNormal? m_normal;
    private LoginBonusTotal? m_total;
    private LoginBonusSpecial? m_special;
    private SceneObject? m_bg01;
    private SceneObject? m_bg02;
    private State m_currentState = State.None;

    public LoginBonusTapArea() => IsResting = true;

    public enum State
    {
        Rookie,
        Normal,
        Special,
        None,
    }

    /// <summary>
    /// At most one of the two exists, since OnAwake builds them in branches that exclude each
    /// other; null when neither was built.
    /// </summary>
    private LoginBonusBoard? DayBoard => (LoginBonusBoard?)m_rookie ?? m_normal;

    /// <summary>
    /// Builds all boards, hidden. One that lacks its people or its row is left out; the reward is given anyway.
    /// </summary>
    public void OnAwake()
    {
        m_touchScreen = LoginBonusTotal.CreatePrompt();

        // A rookie row shuts out the normal board even when rookieCardID is 0, and then there is
        // no day board.
        if (Response.u_loginbonus_rookie?.login_count is not null)
        {
            if (AppSceneLoginBonus.Instance!.rookieCardID != 0)
                (m_bg01, m_rookie) = (CreateBackground(PathBg01), CreateHidden<LoginBonusRookie>(PathRookie));
        }
        else if (AppSceneLoginBonus.Instance!.normalCardID_L != 0)
        {
            (m_bg02, m_normal) = (CreateBackground(PathBg02), CreateHidden<LoginBonusNormal>(PathNormal));
        }
        if (DayBoard is { } board)
        {
            (board.OnCallBack, board.Leaving, board.NextSceneCallBack) = (onBoardShown, hidePrompt, afterDayBoard);
            board.Init();
        }

        if (Response.u_loginbonus_just?.login_count is { } days && SysMaster.GetJustNearestMoreThan(days) is not null)
        {
            m_total = CreateHidden<LoginBonusTotal>(PathDialog);
            m_total.Init();
        }

        if (FindSpecial())
        {
            // The special board stands on the rookie's background, and startSpecial relies on it
            // being there. Without a rookie board it is made here, hidden until then.
            if (m_bg01 is null)
                (m_bg01 = CreateBackground(PathBg01)).SetActive(false);
            m_special = CreateHidden<LoginBonusSpecial>(PathSpecial);
            (m_special.Leaving, m_special.NextSceneCallBack) = (hidePrompt, afterSpecial);
            m_special.Init(showPrompt);
        }
        m_collider.Object.OnSilentTap(onTap);
    }

    public void PlayAnime()
    {
        if (DayBoard is { } board)
        {
            m_currentState = m_rookie is null ? State.Normal : State.Rookie;
            board.Object.SetActive(true);
            board.In();
        }
        else if (m_total is not null)
        {
            // The state stays None here, so onTap does nothing and only the total's own collider
            // closes it.
            startTotal(afterDayBoard);
        }
        else
        {
            afterDayBoard();
        }
    }

    /// <summary>
    /// Without a total, finish isn't called, so callers check m_total first.
    /// </summary>
    public void startTotal(Action? finish) => m_total?.In(finish);

    private static SceneObject CreateBackground(string path) => AppUIManager.CreateInstance(path, App.UI.D3D, TagName);

    private static T CreateHidden<T>(string path) where T : Component
    {
        var board = AppUIManager.CreateInstance(path, App.UI.Main, TagName);
        board.SetActive(false);
        return board.GetComponent<T>()!;
    }

    /// <summary>Goes on to the first special bonus that has a row for today, and tells whether there is one.</summary>
    private static bool FindSpecial()
    {
        // Stops on the entry it found: if entry 0 has no row and entry 1 has, the index stays at
        // 1, and calling again finds 1 again. A null list counts as empty.
        for (; CurrentSpecialArrayNum < (Response.u_loginbonus_limited?.Length ?? 0); CurrentSpecialArrayNum++)
            if (LoginBonusSpecial.Today is not null)
                return true;
        return false;
    }

    private static void leave()
    {
        StaticMenu.Instance?.BgOn();
        AppSceneManager.Next(AppScreen.ScreenType.Mypage_Top);
    }

    private void onTap()
    {
        if (m_currentState == State.Special)
            m_special!.Tap();
        else if (m_currentState != State.None)
            DayBoard!.Tap();
    }

    private void showPrompt() => m_touchScreen.In();

    private void hidePrompt() => m_touchScreen.Out();

    private void onBoardShown()
    {
        // With a total, the prompt waits until that has closed, and only then is the normal board
        // refreshed.
        if (m_total is null)
        {
            showPrompt();
            return;
        }
        startTotal(() =>
        {
            showPrompt();
            m_normal?.Refresh();
        });
    }

    private void afterDayBoard()
    {
        m_touchScreen.Off();
        m_bg01?.SetActive(false);
        m_bg02?.SetActive(false);
        DayBoard?.Object.SetActive(false);
        if (m_special is null)
            leave();
        else
            startSpecial();
    }

    private void startSpecial()
    {
        m_bg01!.SetActive(true);
        m_special!.Object.SetActive(true);
        m_currentState = State.Special;
        m_special.In();
    }

    private void afterSpecial()
    {
        // Has to move on before FindSpecial, which would otherwise find the finished bonus again
        // and never reach leave.
        CurrentSpecialArrayNum++;
        m_touchScreen.Off();
        if (!FindSpecial())
        {
            leave();
            return;
        }
        // The same board object is filled again for the next bonus.
        m_special!.Init(showPrompt);
        startSpecial();
    }
}
