using K7.Api.Master;
using K7.Api.User;
using K7.Engine.Scene;
using K7.Game.Tests.assets;
using K7.Play;
using static K7.Game.BannerDownloadBase;

namespace K7.Game.Tests.home;

/// <summary>What the home screen decides, in the cases that a walk doesn't come by.</summary>
public sealed class HomeTests : StartedGame
{
    [Fact]
    public void No_link_stops_the_game_or_starts_an_exit_that_leads_nowhere()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Driver.GoHome();
        SysMaster.Instance.m_event = [new MEventObject { event_id = 101 }];
        (string Link, bool Leads)[] cases =
        [
            ("screen_id=41990&type=event&param=101", true),
            ("param=3&type=scout&screen_id=2058", true),
            ("screen_id=103430&type=eventRevival&param=x", true),
            ("screen_id=21513&type=member&param=6", true),
            ("screen_id=1037", true),
            ("screen_id=1037&type=anything", true),
            ("screen_id=41990", false),
            ("screen_id=41990&type=event&param=12", false),
            ("screen_id=41990&type=event&param=soon", false),
            ("screen_id=21513&type=member&param=7", false),
            ("screen_id=1037&param=1", false),
            ("screen_id=1141773", false),
            ("screen_id=77", false),
            ("screen_id=-1", false),
            ($"screen_id={AppScreen.ScreenId_Mypage_Top}", false),
            ($"screen_id={AppScreen.ScreenId_Story_Game}", false),
            ("", false),
        ];
        var banner = World.Current.Root.GetComponentInChildren<MypageMainBanner>()!;
        Assert.All(cases, row =>
        {
            var leads = false;
            banner.TapBannerSceneNext((int)TransitionType.ParamScene, null, row.Link, 1, _ => leads = true, 0, null, "");
            Assert.Equal(row.Leads, leads);
        });
    }

    [Theory]
    [InlineData("screen_id=41990&type=event&param=12", Search.Type, "event")]
    [InlineData("screen_id=41990&type=event&param=12", Search.Param, "12")]
    [InlineData("type=&param=3", Search.Type, "&param=3")]
    [InlineData("screen_id=41990", Search.Type, "screen_id=41990")]
    public void An_entry_ends_where_the_next_begins(string link, Search search, string entry) =>
        Assert.Equal(entry, TransitionSearch(link, search));

    [Fact]
    public void Greetings_keep_to_their_hours_and_other_lines_to_their_days()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        const int Theo = 2, Yours = 30, Own = 40, Greeting = 60;
        SysMaster.Instance.m_voice_package =
            [Package(Sys.MypageVoiceType.General), Package(Sys.MypageVoiceType.CharacterBirthday)];
        var own = Line(Own, null);
        (own.voice_package_id, own.op_date, own.ed_date) = (3, "2020-05-30 00:00:00", "2027-05-30 23:59:59");
        SysMaster.Instance.m_voice = [.. Enumerable.Range(1, 4).Select(time => Line(Greeting, time)), own, Line(Yours, null)];
        SysUser.Instance.birthday = "2000-02-29";
        (string Zone, string Served, int? Occasion, int Time)[] cases =
        [
            ("Asia/Tokyo", "2027-01-04 03:59:59", null, 4),
            ("Asia/Tokyo", "2027-01-04 04:00:00", null, 1),
            ("Asia/Tokyo", "2027-01-04 15:59:59", null, 2),
            ("Asia/Tokyo", "2027-02-28 22:00:00", null, 4),
            ("Asia/Tokyo", "2027-03-01 16:00:00", Yours, 3),
            ("Asia/Tokyo", "2028-02-29 10:00:00", Yours, 2),
            ("Asia/Tokyo", "2028-03-01 10:00:00", null, 2),
            ("Asia/Tokyo", "2027-05-30 09:59:59", Own, 1),
            ("Asia/Tokyo", "2028-05-30 09:59:59", null, 1),
            ("Europe/Berlin", "2027-01-04 21:00:00", null, 2),
            ("Europe/Berlin", "2027-05-30 06:59:59", null, 4),
            ("Europe/Berlin", "2027-05-30 07:00:00", Own, 4),
            ("America/New_York", "2027-03-01 23:00:00", Yours, 1),
            ("America/New_York", "2027-03-02 13:59:59", Yours, 4),
        ];
        Assert.All(cases, row =>
        {
            AppUser.Clock = new ZonedClock(row.Zone);
            AppUser.Instance!.SaveServerTime(row.Served);
            var due = new MypageVoiceManager().getMypageVoiceObjectList(Theo)!;
            Assert.Equal(row.Occasion, due[0].priority == Greeting ? null : due[0].priority);
            Assert.Equal([row.Time], due.Where(line => line.priority == Greeting).Select(line => line.time_period_type));
        });

        static MVoicePackageObject Package(Sys.MypageVoiceType type) =>
            new() { voice_package_id = (int)type, voice_type = (int)type };

        static MVoiceObject Line(int priority, int? time) => new()
        {
            chara_id = Theo,
            voice_package_id = 1,
            priority = priority,
            time_period_type = time,
            op_date = "2020-01-01 00:00:00",
            ed_date = "2099-01-01 00:00:00",
        };
    }

    [Fact]
    public void Missions_that_were_not_begun_count_as_open()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        SysMaster.Instance.m_task_daily = new MTaskDailyObject[10];
        SysUser.Instance.u_task_daily =
            [.. Enumerable.Range(0, 8).Select(i => new UTaskDailyObject { clear_flag = i < 3 ? 0 : 1 })];
        Assert.Equal(5, MypageMain.getTaskDailyCount());
    }
}
