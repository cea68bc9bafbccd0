using K7.Api;
using K7.Game;

namespace K7.Play;

/// <summary>Past the registration and the tutorial, for tests and scenes that are about something else.</summary>
public static class Shortcuts
{
    /// <summary>Sends a request and waits for its answer.</summary>
    public static void Ask(this Driver driver, Action<Action<enStatusCode>> request)
    {
        var isAnswered = false;
        request(_ => isAnswered = true);
        driver.WaitUntil(() => isAnswered, "the server");
    }

    /// <summary>Gives a device that has none a player, with the tables that the start-up reads for one.</summary>
    public static void Register(this Driver driver)
    {
        if (AppUser.IsRequiredPlayerInfo)
            driver.Ask(answered => SysRequestPlayer.Register("Director", "Robin", null, answered));
        driver.Ask(SysRequestInfo.Basic);
        driver.Ask(SysRequestInfo.Event);
        driver.Ask(SysRequestInfo.Low);
    }

    /// <summary>From the title to the home screen, as a player who is past the tutorial and has had the day's bonus.</summary>
    public static void GoHome(this Driver driver)
    {
        driver.Register();
        driver.Ask(answered => SysRequestTutorial.SetMainTutorialID((int)TutorialMainDef.ID.Mypage_Navi_2, answered));
        driver.Ask(answered => SysRequestTutorial.SetSub(TutorialSubDef.ScreenType.MyPage, answered));
        driver.Ask(SysRequestInfo.Basic);
        driver.Ask(SysRequestMypage.Mypage);
        driver.Rest();
        driver.Tap("Screen");
        driver.WaitForScreen(AppScreen.ScreenType.Mypage_Top, 60);
        // The notices, until the favourite speaks.
        const string Closing = "Close | Cancel";
        while (driver.WaitFor($"Label_Line | {Closing}").Name != "Label_Line")
        {
            driver.Tap(Closing);
            driver.Play(0.5);
        }
    }
}
