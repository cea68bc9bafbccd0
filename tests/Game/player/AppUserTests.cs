/*
 * Checks what AppUser derives from a server reply and a clock: the current date, the LP that come
 * back with time, and the notices planned for later; the choice of the title picture is checked
 * beside it. The class is itself the notification service and writes down what it is asked for.
 * The stamina test hands in a status through Receive, moves the hand clock and reads AppUser
 * again, so nothing has to wait.
 */
using K7.Api;
using K7.Api.Master;
using K7.Api.User;

namespace K7.Game.Tests.player;

public sealed class AppUserTests : SavedGame, ILocalNotifications, IDisposable
{
    private readonly HandClock _clock = new();
    private readonly List<string> _planned = [];

    public AppUserTests()
    {
        // The clock and the notifications are static and are set before AppUser is added, so that
        // it starts on the hand clock.
        AppUser.Clock = _clock;
        AppUser.Notifications = this;
        Restart();
        Managers.AddComponent<ApiCommManager>();
        Managers.AddComponent<AppUser>();
        SysRequest.Store.MergeMasterData(new MasterObject
        {
            m_player_rank = [new() { player_rank = 1, lp_max = 30 }, new() { player_rank = 2, lp_max = 40 }],
        });
    }

    [Fact]
    public void The_clock_goes_on_from_the_server_s_time_by_whole_seconds()
    {
        AppUser.Instance!.SaveServerTime("2020-01-31 10:00:00");
        _clock.Now += TimeSpan.FromSeconds(0.9);
        Assert.Equal(new DateTime(2020, 1, 31, 10, 0, 0), AppUser.Date);
        // 0.9 and 1.8 make 2.7 seconds, of which two are whole.
        _clock.Now += TimeSpan.FromSeconds(1.8);
        Assert.Equal(new DateTime(2020, 1, 31, 10, 0, 2), AppUser.Date);
        AppUser.Instance.SaveServerTime("2020-01-31 10:00:00"); // a second reply in the same second
        AppUser.Instance.SaveServerTime("no date");
        Assert.Equal(new DateTime(2020, 1, 31, 10, 0, 2), AppUser.Date);
    }

    /// <summary>LP after a reply that told 100 seconds to the next point, of 30 at most.</summary>
    [Theory]
    [InlineData(10, 0, 10, 100, 100 + 19 * 180)]
    [InlineData(10, 99, 10, 1, 1 + 19 * 180)]
    [InlineData(10, 100, 11, 180, 19 * 180)]
    [InlineData(10, 380, 12, 80, 80 + 17 * 180)]
    [InlineData(10, 1_000_020, 30, 160, 0)]
    [InlineData(35, 380, 35, 80, 0)]
    public void Stamina_comes_back_with_time(int lp, int seconds, int now, int next, int full)
    {
        Receive(new UStatusObject
        {
            player_rank = 1,
            lp = lp,
            lp_next_recovery_time = 100,
            sp = 4,
            sp_next_recovery_time = 1200,
        });
        // From 10 to 30 LP takes 100 seconds for the first point and 19 times 180 for the others:
        // 3520. With 35 there is nothing to wait for, so notice 1 is cancelled and not planned
        // again.
        Assert.Equal(lp < 30 ? ["-1", "1 in 3520 s", "-2", "2 in 1200 s"] : ["-1", "-2", "2 in 1200 s"], _planned);
        _clock.Now += TimeSpan.FromSeconds(seconds);
        // For 380 seconds: 100 give the first point, 180 the second, and 100 of the next 180 are
        // gone, so 80 remain and 17 more points follow.
        Assert.Equal((now, next, full), (AppUser.Lp, AppUser.Lp_remainingTime, AppUser.GetFullTimeLp));

        // A reply without a status is no reason to count anew.
        AppUser.Instance!.AfterRequest(enApiType.MypageMypage);
        Assert.Equal(now, AppUser.Lp);
    }

    [Fact]
    public void The_title_picture_follows_the_story_until_one_is_chosen()
    {
        SysRequest.Store.MergeMasterData(new MasterObject
        {
            m_option_background =
            [
                new() { get_type = 1, option_id1 = 12, prefab_id = 3 },
                new() { get_type = 2, option_id1 = 12, prefab_id = 4 },
            ],
        });
        SysRequest.Store.userData.clear_section_id = 12;
        Assert.Equal(4, SysOption.GetTitleScreenId());
        // No row names section 13, so the picture of section 12 stays.
        SysRequest.Store.userData.clear_section_id = 13;
        Assert.Equal(4, SysOption.GetTitleScreenId());
        SysOption.SetTitleScreenIdStoryEnd(13);
        Assert.Equal(1, SysOption.GetTitleScreenId());
    }

    /// <summary>
    /// Naming IDisposable again on the class makes disposal through the interface come here; the
    /// statics would otherwise outlive the test.
    /// </summary>
    public new void Dispose()
    {
        AppUser.Clock = TimeProvider.System;
        AppUser.Notifications = null;
        base.Dispose();
    }

    void ILocalNotifications.LocalPushReservation(int seconds, int notificationId) =>
        _planned.Add($"{notificationId} in {seconds} s");

    void ILocalNotifications.LocalPushCancel(int notificationId) => _planned.Add($"-{notificationId}");

    private static void Receive(UStatusObject status)
    {
        SysRequest.Store.MergeUserData(new Api.Shared.ItemSaveInfoObject { u_status = status });
        AppUser.Instance!.AfterRequest(enApiType.MypageMypage);
    }

    private sealed class HandClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2020, 1, 31, 1, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
