using System.Diagnostics;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using K7.Api;
using K7.Api.Shared;
using K7.Api.User;
using K7.Engine.Scene;
using K7.Engine.Tests;

namespace K7.Game.Tests.comm;

public sealed class RequestTests : ServedGame
{
    private static readonly ItemSaveInfoObject Tired = new() { u_status = new UStatusObject { lp = 3, sp = 1, coin = 70 } };

    [Fact]
    public void A_request_brings_the_record_there_and_the_player_up_to_date()
    {
        Server.Answer(enApiType.LessonStart, new Api.Lesson.Start.Response.Root { body = new() { item_save_info = Tired } });
        SysRequestLesson.Start(1, 100, 2, null, status =>
        {
            Hear(status);
            Heard.Add($"{AppUser.Lp} LP, {Store.LessonStart!.body!.item_save_info!.u_status!.coin} coins, {AppUser.Date:HH:mm}");
        });
        Assert.True(AppConnecting.IsOn);
        Hears("caller 200", "3 LP, 70 coins, 09:00");

        Assert.False(AppConnecting.IsOn);
        Assert.Equal(70, Store.userData.u_status!.coin);
        var sent = Assert.IsType<Api.Lesson.Start.Request.Main>(Assert.Single(Server.Calls).Record);
        Assert.Equal((1, 100, 2, null), (sent.program_id, sent.lesson_id, sent.use_deck_no, sent.item_id));
    }

    [Theory]
    [InlineData("https://stage.example/", "http://127.0.0.1:8077/assets/", "https://stage.example/assets/")]
    [InlineData("https://stage.example/troupe/", "http://127.0.0.1:8077/assets/", "https://stage.example/troupe/assets/")]
    [InlineData("http://localhost:9000/", "http://127.0.0.1:8077/assets/", "http://localhost:9000/assets/")]
    [InlineData("http://127.0.0.1:8077/", "https://stage.example/assets/", "https://stage.example/assets/")]
    public void What_lies_beside_the_server_is_asked_for_where_the_server_is(string server, string named, string asked)
    {
        var engine = ApiCommManager.Instance!;
        engine.ServerUrl = new Uri(server);
        var reply = new Api.Info.Config.Response.Root { status_code = 200, body = new() { base_url_resource = named } };
        engine.ParseRespBodyAsMsgPack(enApiType.InfoConfig, ApiOperations.Get(enApiType.InfoConfig).Reply.Pack(reply));
        Assert.Equal(asked, Store.configData!.base_url_resource);
    }

    [Fact]
    public void The_headers_say_who_asks_and_in_what_order()
    {
        Server.Answer(enApiType.InfoBasic, new Api.Info.Basic.Response.Root
        {
            body = new() { master = new() { basic_revision = 12 }, user = new UserObject { player_id = 4711 } },
        });
        Server.Answer(enApiType.InfoConfig, new Api.Info.Config.Response.Root { body = new() });
        SysRequestInfo.Config(Hear);
        SysRequestInfo.Basic(Hear);
        SysRequestMypage.Mypage(Hear);
        Hears("caller 200", "caller 200", "caller 200");

        // The server's clock steps back; the requests still come in order.
        Server.Answer(enApiType.MypageMypage, date: "2020-01-31 08:00:00");
        SysRequestMypage.Mypage(Hear);
        Hears("caller 200");
        SysRequestMypage.Mypage(Hear);
        Hears("caller 200");

        Assert.Equal(["0", "0", "4711", "4711", "4711"], Sent("X-Player-Id"));
        Assert.Equal(["1", "1", "12", "12", "12"], Sent("X-Revision-Basic"));
        Assert.Equal(["identity", "gzip", "identity", "identity", "identity"], Sent("Accept-Encoding"));
        Assert.All(Sent("X-Modify-Hours"), Assert.Empty);
        var ids = Sent("X-Request-Id").ConvertAll(id => long.Parse(id, CultureInfo.InvariantCulture));
        var opening = (long)(new DateTime(2020, 1, 31, 9, 0, 0) - DateTime.UnixEpoch).TotalMilliseconds;
        Assert.Equal(0, ids[0]);
        Assert.InRange(ids[1], opening, opening + 10_000);
        Assert.Equal(ids.Order().Distinct(), ids);
        var uuid = Assert.Single(Sent("X-Uuid").Distinct());
        Assert.Equal(ids.ConvertAll(id => RequestNonce.Of(uuid, id).ToString(CultureInfo.InvariantCulture)), Sent("X-Cnonce"));

        Start();
        SysRequestInfo.Config(Hear);
        Hears("caller 200");
        Assert.Equal(uuid, Sent("X-Uuid")[^1]);
    }

    /// <summary>How a request can end on its way, by what the server does with it.</summary>
    [Theory]
    [InlineData("HTTP 204", "retry 900")]
    [InlineData("HTTP 304", "retry 900")]
    [InlineData("HTTP 302", "top 901")]
    [InlineData("HTTP 500", "top 901")]
    [InlineData("be away", "top 902")]
    [InlineData("be slow", "retry 906")]
    [InlineData("be slower than the client's limit", "retry 905")]
    public void A_failure_on_the_way_ends_in_its_dialog(string deed, string expected)
    {
        var engine = ApiCommManager.Instance!;
        if (deed.StartsWith("be slow"))
            engine.Watchdog = TimeSpan.FromMilliseconds(expected.EndsWith("906") ? 50 : 5000);
        engine.ProcessingLimit = TimeSpan.FromMilliseconds(expected.EndsWith("905") ? 50 : 5000);
        if (deed == "be away")
            engine.ServerUrl = new Uri("http://127.0.0.1:1/");
        Server.Once = response =>
        {
            if (!deed.StartsWith("HTTP"))
                return Task.Delay(Timeout.Infinite, response.HttpContext.RequestAborted);
            response.StatusCode = int.Parse(deed[5..], CultureInfo.InvariantCulture);
            return Task.CompletedTask;
        };
        SysRequestMypage.Mypage(Hear);
        Hears(expected);
        Assert.False(AppConnecting.IsOn);

        engine.ServerUrl = Server.Url;
        engine.Watchdog = engine.ProcessingLimit = TimeSpan.FromSeconds(5);
        Server.Once = null;
        if (expected.StartsWith("retry"))
            PressRetry!();
        else
            SysRequestMypage.Mypage(Hear);
        Hears("caller 200");
    }

    [Fact]
    public void A_proxy_is_asked_for_other_machines_and_never_for_this_one()
    {
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        var before = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new WebProxy($"http://{silent.LocalEndpoint}/");
        try
        {
            SysRequestMypage.Mypage(Hear);
            Hears("caller 200");
            Assert.False(silent.Pending());

            _ = Http.Client.GetAsync("http://elsewhere.invalid/");
            Assert.True(SpinWait.SpinUntil(silent.Pending, TimeSpan.FromSeconds(20)));
        }
        finally
        {
            HttpClient.DefaultProxy = before;
        }
    }

    [Fact]
    public void A_retry_is_the_same_request_byte_for_byte()
    {
        SysRequestMypage.Mypage(Hear);
        Hears("caller 200");
        for (var i = 0; i < 2; i++)
        {
            Server.Once = response =>
            {
                response.StatusCode = 204;
                return Task.CompletedTask;
            };
            if (i == 0)
                SysRequestScout.Play(7, 2, Hear);
            else
                PressRetry!();
            Hears("retry 900");
        }
        Assert.False(AppConnecting.IsOn);
        PressRetry!();
        Assert.True(AppConnecting.IsOn);
        Hears("caller 200");

        var tries = Server.Calls.FindAll(call => call.Type == enApiType.ScoutPlay);
        Assert.Equal(3, tries.Count);
        Assert.Single(tries.Select(call => Convert.ToHexString(call.Body) + call.Headers).Distinct());
    }

    /// <summary>Who hears of which status of a reply.</summary>
    [Theory]
    [InlineData("top", 0, 403, 404, 430, 431, 432, 438, 439, 480, 481, 500, 504, 530, 901, 902, 907, 991)]
    [InlineData("caller", 400, 409, 433, 459, 461, 465, 470, 476, 479, 482, 485, 990, 1234)]
    [InlineData("retry", 900, 903, 904, 905, 906, 999)]
    public void Each_status_goes_to_whom_it_concerns(string whom, params int[] statuses)
    {
        foreach (var status in statuses)
        {
            Server.Answer(enApiType.MypageEventmypage, status: status, date: "2021-02-03 04:05:06");
            SysRequestEventTop.Event(1, Hear, fatal => Heard.Add($"error {(int)fatal}"));
            switch (whom)
            {
                case "top":
                    Hears($"error {status}", $"top {status}");
                    break;
                case "retry":
                    Hears($"retry {status}");
                    Server.Answer(enApiType.MypageEventmypage);
                    PressRetry!();
                    Hears("caller 200");
                    break;
                default:
                    Hears($"{whom} {status}");
                    break;
            }
            Assert.False(AppConnecting.IsOn);
        }
    }

    /// <summary>Replies that are none. Nothing that the client knows may change, and it must go on speaking.</summary>
    [Theory]
    [InlineData("cut")]
    [InlineData("cut off on the way")]
    [InlineData("empty")]
    [InlineData("nil")]
    [InlineData("text for a number")]
    [InlineData("nested without end")]
    [InlineData("no gzip")]
    [InlineData("more than memory")]
    [InlineData("success without master data")]
    public void A_reply_that_is_none_changes_nothing(string kind)
    {
        var basic = new Api.Info.Basic.Response.Root
        {
            body = new()
            {
                master = new() { m_item = [new() { item_id = 1 }] },
                user = new UserObject { player_id = 1, player_name = "Ann" },
            },
        };
        Server.Answer(enApiType.InfoBasic, basic);
        SysRequestInfo.Basic(Hear);
        Hears("caller 200");
        var (user, items) = (Store.userData, Store.masterData.m_item);

        basic.body.user!.player_name = "Eve";
        var whole = ApiOperations.Get(enApiType.InfoBasic).Reply.Pack(basic);
        Server.Once = async response =>
        {
            var bytes = kind switch
            {
                "cut" => whole[..^20],
                "nil" => [0xc0],
                "text for a number" => [0x81, 0xab, .. "status_code"u8, 0xa3, .. "200"u8],
                "nested without end" => [0x81, 0xa4, .. "body"u8, .. Enumerable.Repeat((byte)0x91, 1_000_000)],
                "success without master data" => ApiOperations.Get(enApiType.InfoBasic).Reply.Pack(
                    new Api.Info.Basic.Response.Root { status_code = 200, body = new() { user = basic.body.user } }),
                "more than memory" => FakeServer.Compress(new byte[100 << 20]),
                _ => [],
            };
            if (kind is "no gzip" or "more than memory")
                response.Headers.ContentEncoding = "gzip";
            if (kind == "no gzip")
                bytes = whole;
            if (kind == "cut off on the way")
            {
                response.ContentLength = whole.Length;
                await response.Body.WriteAsync(whole.AsMemory(0, whole.Length / 2));
                await response.Body.FlushAsync();
                // An aborted connection takes along what the client hasn't read yet, and its beginning has to arrive.
                await Task.Delay(200);
                response.HttpContext.Abort();
                return;
            }
            await FakeServer.Send(response, bytes);
        };
        SysRequestInfo.Basic(Hear);
        Hears(kind == "cut off on the way" ? "top 902" : "top 991");
        Assert.Same(user, Store.userData);
        Assert.Same(items, Store.masterData.m_item);

        SysRequestInfo.Basic(Hear);
        Hears("caller 200");
        Assert.Equal("Eve", Store.userData.player_name);
    }

    [Fact]
    public void A_failure_drops_what_waited_behind_it_but_not_what_its_caller_asks_next()
    {
        Server.Answer(enApiType.PlayerUpdate, status: 476);
        SysRequestMenuProfile.ProfileUserName("rude", status =>
        {
            Hear(status);
            SysRequestVoice.Read([1], Hear);
        });
        SysRequestMusic.Read([1], Hear);
        SysRequestMypage.Mypage(Hear);
        Hears("caller 476", "caller 200");
        Assert.False(AppConnecting.IsOn);
        Assert.Equal([enApiType.PlayerUpdate, enApiType.VoiceRead], Server.Calls.Select(call => call.Type));
    }

    [Fact]
    public void A_crash_report_that_fails_bothers_nobody()
    {
        Server.Once = response =>
        {
            response.StatusCode = 204;
            return Task.CompletedTask;
        };
        SysRequestReport.Crashreport(
            status =>
            {
                Hear(status);
                SysRequestMypage.Mypage(Hear);
            },
            "it broke");
        Hears("caller 900", "caller 200");
    }

    [Fact]
    public void Videos_are_not_claimed_as_missions_and_a_show_needs_no_cast()
    {
        SysRequestChallenge.Receive(AppSceneChallenge.ChallengeType.Videos, 1, Hear);
        SysRequestChallenge.Receive(AppSceneChallenge.ChallengeType.Weekly, 1, Hear);
        SysRequestTheater.Start(1, 1, null, Hear);
        Hears("caller 200", "caller 200");
        Assert.NotNull(Store.TaskWeekly);
        Assert.False(AppConnecting.IsOn);
    }

    [Fact]
    public void An_unknown_player_is_forgotten()
    {
        Server.Answer(enApiType.InfoBasic, new Api.Info.Basic.Response.Root
        {
            body = new() { master = new(), user = new UserObject { player_id = 9, player_name = "Ann" } },
        });
        SysRequestInfo.Basic(Hear);
        SysRequestFriend.Search(3, Hear);
        Hears("caller 200", "caller 200");
        AppSaveDataManager.SetInt(SysOption.localKeyJukebox1, 5);

        Server.Answer(enApiType.InfoBasic, status: 433);
        SysRequestInfo.Basic(Hear);
        Hears("caller 433");
        Assert.True(AppUser.IsRequiredPlayerInfo);
        Assert.Null(Store.userData.player_name);
        Assert.Equal(0, AppSaveDataManager.GetInt(SysOption.localKeyJukebox1, -1));

        Server.Answer(enApiType.InfoBasic, new Api.Info.Basic.Response.Root
        {
            body = new() { master = new(), user = new UserObject { player_id = 10 } },
        });
        SysRequestInfo.Basic(Hear);
        Hears("caller 200");
        Assert.Equal("0", Server.Calls[^1].Headers["X-Player-Id"]);
        Assert.Null(Store.FriendSearch); // the answer was for somebody else
    }

    [Fact]
    public void The_developers_walk_registers_an_unknown_player_on_its_way_home()
    {
        var basic = ApiOperations.Get(enApiType.InfoBasic).Reply;
        Server.Answer(enApiType.InfoBasic, new Api.Info.Basic.Response.Root { body = new() { master = new() } });
        Server.Answer(enApiType.InfoLow, new Api.Info.Low.Response.Root { body = new() });
        Server.Once = response =>
            FakeServer.Send(response, basic.Pack(new Api.Info.Basic.Response.Root { status_code = 433 }));
        Managers.AddComponent<CommTest>();
        var limit = Stopwatch.StartNew();
        while (Store.MypageMypage is null && limit.Elapsed < TimeSpan.FromSeconds(10))
        {
            World.Current.Frame(0.1);
            Thread.Sleep(1);
        }
        Assert.Equal(
            [enApiType.InfoBasic, enApiType.PlayerRegister, enApiType.InfoBasic, enApiType.InfoLow, enApiType.TutorialProgress,
                enApiType.MypageMypage],
            Server.Calls.Select(call => call.Type));
    }

    [Fact]
    public void Frames_without_a_request_allocate_nothing()
    {
        SysRequestMypage.Mypage(Hear);
        Hears("caller 200");
        Assert.Equal(0, Steady.Allocations(() =>
        {
            for (var frame = 0; frame < 100; frame++)
            {
                World.Current.Frame(1 / 60.0);
                _ = AppUser.Lp + AppUser.Lp_remainingTime + AppUser.Date.Second;
            }
        }));
    }

    private List<string> Sent(string header) => Server.Calls.ConvertAll(call => call.Headers[header]!);
}
