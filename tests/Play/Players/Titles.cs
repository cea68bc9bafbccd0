using K7.Server;

namespace K7.Play.Players;

/// <summary>Preparations for the way from the title to the home screen.</summary>
internal static class Titles
{
    /// <summary>As if the day's login bonus had been seen, without what it gives.</summary>
    public static void Greeted(Call call) => call.Hidden.login_day = call.Today;

    /// <summary>Inside the tutorial, at this step.</summary>
    public static void Step(Call call, int step) => (call.User.main_tutorial_id, call.User.main_tutorial_clear_flag) = (step, 0);
}
