/*
 * Provokes failures of requests in the running game and follows the player's way out through the
 * dialogs that appear.
 */
using K7.Api;
using K7.Play;

namespace K7.Game.Tests.ui;

/// <summary>The dialogs of requests that fail, in the whole game.</summary>
public sealed class ErrorDialogTests(ShownGame game) : ShownTest(game)
{
    [Fact]
    public void The_way_to_the_title_ends_a_request_that_waits_for_its_retry()
    {
        var comm = ApiCommManager.Instance!;
        var patience = comm.Watchdog;
        // With no patience at all the request counts as stuck at once, which brings up "Retry"
        // without a real wait.
        comm.Watchdog = TimeSpan.Zero;
        SysRequestMypage.Mypage(null);
        Player.WaitFor("Retry");
        // Put back before going on, since the loading on the way to the title uses the same
        // manager.
        comm.Watchdog = patience;
        DialogNetworkError.OpenTop(enStatusCode.InternalServerError);
        Player.Tap("Top");
        Player.WaitForScreen(AppScreen.ScreenType.DownloadShort_Top);
        Player.WaitForScreen(AppScreen.ScreenType.Title_Top);
    }

    [Fact]
    public void A_video_that_fails_has_a_dialog_of_its_own()
    {
        Gallery.Clear();
        var isClosed = false;
        SysRequest.ShowDialogErrorOfferwallCallback(() => isClosed = true);
        Player.WaitFor("Watch Videos");
        // The general network dialog must stay away while this one is open.
        Assert.False(DialogNetworkError.IsActive);
        Player.Tap("Close");
        Player.Rest();
        Assert.True(isClosed);
    }
}
