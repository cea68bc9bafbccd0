using K7.Api;
using K7.Engine.Scene;
using K7.Play;
using Pelora.Common;

namespace K7.Game.Tests.title;

/// <summary>What the title tells the server of the device, and the services that stand behind it.</summary>
public sealed class ServiceTests : TitledGame
{
    [Fact]
    public void The_advertising_id_counts_as_told_only_once_the_server_has_it()
    {
        (Switches.Operation, Switches.Status) = ("api/player/advert", enStatusCode.BadRequest);
        Driver.Tap("Screen");
        Driver.WaitUntil(() => DialogNetworkError.IsActive, "the error");
        Assert.Equal("", AppSaveDataManager.GetString("adid", ""));

        Switches.Status = null;
        Driver.Tap("Top");
        Driver.WaitForScreen(AppScreen.ScreenType.DownloadShort_Top);
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        pushManager.Instance!.OnTokenReceived("knock");
        Driver.GoHome();
        Assert.Equal(Attribution.AdvertisingId, AppSaveDataManager.GetString("adid", ""));
        Assert.NotNull(SysRequest.Store.PlayerToken);
    }

    [Fact]
    public void Who_logs_out_is_a_stranger()
    {
        var before = ApiCommManager.Instance!.Uuid;
        World.Current.Root.GetComponentInChildren<TitleMain>()!.OnLoginOut();
        Driver.Tap("Yes");
        Driver.WaitForScreen(AppScreen.ScreenType.DownloadShort_Top);
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.NotEqual(before, ApiCommManager.Instance.Uuid);
        Assert.True(AppUser.IsRequiredPlayerInfo);
    }

    [Fact]
    public void Without_a_video_the_screen_comes_back_and_loading_is_tried_ever_more_rarely()
    {
        var (service, failures, paid) = (VideoService.Instance!, 0, 0);
        service.HasVideos = false;
        service.LoadFailed += (_, _) => failures++;
        ApplovinMaxController.LoadRewardedAd(ApplovinMaxController.AdUnitId);
        Driver.Play(20);
        Assert.Equal(4, failures); // at once, and after 2, 4 and 8 more seconds

        ApplovinShowController.ShowApplovin(() => paid++, "1", "");
        Driver.Play(2);
        Assert.Equal((0, false), (paid, AppConnecting.IsOn));
    }

    [Fact]
    public void While_the_system_looks_for_a_browser_the_game_says_that_it_waits()
    {
        var answer = new TaskCompletionSource<bool>();
        PluginManager.Outside = _ => answer.Task;
        PluginManager.OpenUrl("https://example.org");
        Driver.Play(1);
        Assert.True(AppLoading.IsOn);
        answer.SetResult(false);
        Driver.WaitFor(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Outside_Page));
        Assert.False(AppLoading.IsOn);

        // One that only answers when it is closed holds up nobody.
        PluginManager.Outside = _ => new TaskCompletionSource<bool>().Task;
        PluginManager.OpenUrl("https://example.org");
        Driver.Play(10);
        Assert.False(AppLoading.IsOn);
    }

    [Fact]
    public void Full_stamina_is_told_once_by_the_favourite_unless_the_option_is_off()
    {
        var told = new List<string>();
        UTNotificationsManager.Desktop = (_, text) =>
        {
            told.Add(text);
            return true;
        };
        SysUser.Instance.u_deck_favorite![0].card_no_1 =
            SysUser.Instance.u_card!.First(card => SysMaster.GetCardObject(card.card_id)!.chara_id == 2).card_no;
        UTNotificationsManager.LocalPushReservation(0, UTNotificationsManager.LpId);
        // Whoever spends more meanwhile is told later.
        UTNotificationsManager.LocalPushReservation(0, UTNotificationsManager.SpId);
        UTNotificationsManager.LocalPushReservation(600, UTNotificationsManager.SpId);
        Driver.Play(1);
        Assert.Equal([SysString.GetD_Push((int)FixedStringAppStringD_Push.ID.Pu_Text04 + 1)], told);

        // Whoever looks at the game needs none.
        PluginManager.IsWatched = () => true;
        UTNotificationsManager.LocalPushReservation(0, UTNotificationsManager.LpId);
        Driver.Play(1);
        PluginManager.IsWatched = () => false;
        Driver.Play(1);
        Assert.Single(told);

        // Where the desktop takes none, it stands in the window.
        UTNotificationsManager.Desktop = (_, _) => false;
        UTNotificationsManager.LocalPushReservation(0, UTNotificationsManager.SpId);
        Driver.WaitFor(SysString.GetD_Push((int)FixedStringAppStringD_Push.ID.Pu_Text31 + 1));

        AppSaveDataManager.SetInt(SysOption.localKeyPush, 0);
        UTNotificationsManager.LocalPushReservation(0, UTNotificationsManager.SpId);
        Driver.Play(1);
        Assert.Single(told);
    }
}
