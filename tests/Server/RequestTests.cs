using System.Net;
using System.Net.Sockets;

namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using Change = Api.Exchange.Change;
using Decks = Api.Deck.Lesson;
using Mypage = Api.Mypage.Mypage.Response;

/// <summary>What holds for every operation.</summary>
public class RequestTests
{
    private static readonly Change.Request.Main Buy = new() { exchange_id = 1, count = 1 };

    [Fact]
    public async Task ARepeatedRequestIsAnsweredAgainAndCarriedOutOnce()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var first = await client.Send<Change.Response.Root>(500, Buy);
        Assert.Equal(990, first.body!.item_save_info!.u_status!.coin);

        var again = await client.Send<Change.Response.Root>(500, Buy);
        Assert.Equal(990, again.body!.item_save_info!.u_status!.coin);
    }

    [Fact]
    public async Task WithinARunNoOldRequestIsCarriedOutAgain()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        await client.Send<Change.Response.Root>(500, Buy);
        await client.Send<Change.Response.Root>(600, Buy);
        // Not by way of something that may be asked again, and not under a used id with another body.
        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        Assert.Equal(200, (await client.Send<Basic.Root>(400)).status_code);
        Assert.Equal(480, (await client.Send<Change.Response.Root>(500, Buy)).status_code);
        var more = new Change.Request.Main { exchange_id = 1, count = 2 };
        Assert.Equal(480, (await client.Send<Change.Response.Root>(600, more)).status_code);

        await client.Send<Api.Info.Config.Response.Root>(0);
        Assert.Equal(970, (await client.Send<Change.Response.Root>(7, Buy)).body!.item_save_info!.u_status!.coin);
    }

    [Fact]
    public void EveryOperationHasItsAnswer() =>
        Assert.Empty(ApiOperations.All.Where(operation => Handlers.All().Find(operation) is null).Select(row => row.Path));

    [Fact]
    public async Task ANilAmongTheRowsOfAnyListIsABadRequest()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var lists =
            from operation in ApiOperations.All
            where operation.Request is not null
            from list in operation.Request!.RecordType.GetFields()
            where list.FieldType.GetElementType() is { IsClass: true }
            select (operation.Request!.RecordType, list);
        Assert.NotEmpty(lists);
        foreach ((var record, var list) in lists)
        {
            var request = Activator.CreateInstance(record)!;
            list.SetValue(request, Array.CreateInstanceFromArrayType(list.FieldType, 1));
            Assert.Equal((record, 400), (record, await client.Status(request)));
        }
    }

    [Theory]
    [InlineData("text/plain", "service=google")]
    [InlineData("multipart/form-data", "no boundary")]
    [InlineData("multipart/form-data; boundary=x", "--x\r\nand it breaks off")]
    [InlineData("application/x-www-form-urlencoded", "account=%00&payload=%00")]
    [InlineData("application/x-www-form-urlencoded; charset=utf-7", "account=a")]
    [InlineData("application/x-www-form-urlencoded", "nothing=that is asked for")]
    public async Task WhatIsNoProperFormIsABadRequest(string type, string body)
    {
        await using var fixture = new ServerFixture();
        using var client = fixture.Connect();
        foreach (var service in (string[])["sign-in", "store"])
        {
            var content = new StringContent(body, System.Net.Http.Headers.MediaTypeHeaderValue.Parse(type));
            using var answer = await client.Post($"stand-in/{service}", content, 1);
            Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
        }
    }

    [Fact]
    public async Task APowerCutAfterTheAnswerLosesNothing()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        await client.Send<Change.Response.Root>(500, Buy);
        // What lies on disk now is what a machine that lost its power here would find. The old server never gets to close it.
        var after = fixture.DataFolder + "-after";
        Directory.CreateDirectory(after);
        foreach (var file in Directory.GetFiles(fixture.DataFolder).Where(Path.HasExtension))
            File.Copy(file, Path.Combine(after, Path.GetFileName(file)));

        await using var next = fixture.Start(after);
        client.Address = next.Address;
        var again = await client.Send<Change.Response.Root>(500, Buy);
        Assert.Equal(990, again.body!.item_save_info!.u_status!.coin);
        Assert.Equal(990, (await client.Do<Basic.Main>()).user!.u_status!.coin);
    }

    [Fact]
    public async Task ARequestThatFailsChangesNothing()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var user = (await client.Do<Basic.Main>()).user!;
        var own = user.u_card![5].card_no;
        // The first deck of the request is fine, the second names a stranger's card.
        var decks = new Decks.Request.Main
        {
            deck_lesson = [new() { deck_no = 2, card_no_1 = own }, new() { deck_no = 3, card_no_1 = 4711 }],
        };
        Assert.Equal(400, await client.Status(decks));
        Assert.Equal(user.u_deck_lesson![1].card_no_1, (await client.Do<Basic.Main>()).user!.u_deck_lesson![1].card_no_1);
    }

    [Fact]
    public async Task WhatChangedDuringAReplyWithoutChangesGoesOutWithTheNextOnce()
    {
        await using var fixture = new ServerFixture(time: new StillClock());
        using var client = await fixture.Register();
        await client.Do<Api.Lesson.Start.Response.Main>(
            new Api.Lesson.Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 });
        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        await client.Do<Api.Info.Friend.Response.Main>(new Api.Info.Friend.Request.Main());
        var visit = new Api.Program.Select.Request.Main { program_id = 1 };
        Assert.Equal(21, (await client.Do<Api.Program.Select.Response.Main>(visit)).item_save_info!.u_status!.lp);
        Assert.Null((await client.Do<Api.Program.Select.Response.Main>(visit)).item_save_info?.u_status);
    }

    [Fact]
    public async Task FixedDiceTreatAllPlayersAlike()
    {
        await using var fixture = new ServerFixture();
        fixture.Switches.DiceSeed = 7;
        Assert.Equal(await Guests(), await Guests());

        async Task<uint[]> Guests()
        {
            using var client = await fixture.Register();
            var friends = await client.Do<Api.Info.Friend.Response.Main>(new Api.Info.Friend.Request.Main());
            return [.. friends.guest_list!.Select(guest => guest.player_id)];
        }
    }

    [Fact]
    public async Task OnlyTheDeviceItselfSpeaksForAPlayer()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register("Ann"), bob = await fixture.Register("Bob");
        bob.PlayerId = ann.PlayerId;
        Assert.Equal((int)enStatusCode.Forbidden, (await bob.Send<Mypage.Root>()).status_code);
        using var nobody = fixture.Connect();
        nobody.PlayerId = ann.PlayerId;
        Assert.Equal((int)enStatusCode.RequiredPlayerInfo, (await nobody.Send<Mypage.Root>()).status_code);
        nobody.Uuid = Guid.Empty.ToString();
        Assert.Equal((int)enStatusCode.Forbidden, (await nobody.Send<Mypage.Root>()).status_code);
    }

    [Fact]
    public async Task TheClockNeverStepsBackAndMovesStaminaAndDaysOn()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var home = await client.Do<Mypage.Main>();
        Assert.Equal(1, home.u_loginbonus_rookie!.login_count);
        Assert.Equal(1100, home.item_save_info!.u_status!.coin);
        home = await client.Do<Mypage.Main>();
        Assert.Null(home.u_loginbonus_rookie?.login_count);

        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        await client.Do<Basic.Main>();
        var next = await client.Send<Mypage.Root>();
        Assert.Equal(1, next.body!.u_loginbonus!.login_count);
        fixture.Switches.ClockAhead = TimeSpan.Zero;
        var later = await client.Send<Mypage.Root>();
        Assert.True(string.CompareOrdinal(later.execute_date, next.execute_date) >= 0);
        Assert.Null(later.body!.u_loginbonus?.login_count);
    }

    [Fact]
    public async Task LinesThatSayNothingKeepNobodyOut()
    {
        await using var fixture = new ServerFixture();
        var silent = new List<TcpClient>();
        for (var i = 0; i < 1100; i++)
            silent.Add(new TcpClient(fixture.Server.Address.Host, fixture.Server.Address.Port));
        var start = Environment.TickCount64;
        using var client = await fixture.Register();
        Assert.True(Environment.TickCount64 - start < 5000);
        silent.ForEach(line => line.Dispose());
    }

    [Fact]
    public async Task SwitchesMakeEveryKindOfTrouble()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        fixture.Switches.Operation = "api/mypage/mypage";
        fixture.Switches.Message = "Back at noon.";
        foreach (var status in (int[])[432, 433, 481, 530])
        {
            fixture.Switches.Status = (enStatusCode)status;
            var answer = await client.Send<Mypage.Root>();
            Assert.Equal((status, status == 530 ? "Back at noon." : null), (answer.status_code, answer.dialog_message));
            Assert.Equal(200, (await client.Send<Basic.Root>()).status_code);
        }
        fixture.Switches.Status = null;
        fixture.Switches.CutBodies = true;
        await Assert.ThrowsAnyAsync<Exception>(() => client.Send<Mypage.Root>());
        fixture.Switches.CutBodies = false;
        fixture.Switches.DropAnswers = true;
        await Assert.ThrowsAsync<HttpRequestException>(() => client.Send<Mypage.Root>());
        fixture.Switches.DropAnswers = false;
        fixture.Switches.Delay = TimeSpan.FromMilliseconds(300);
        var start = Environment.TickCount64;
        Assert.Equal(200, (await client.Send<Mypage.Root>()).status_code);
        Assert.True(Environment.TickCount64 - start >= 290);
    }

    [Fact]
    public async Task NothingSentToItBringsItDown()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var random = new Random(7);
        var samples = new Api.Samples.SampleRecords(7);
        long id = 1000;
        for (var round = 0; round < 15; round++)
        {
            foreach (var operation in ApiOperations.All)
            {
                var body = operation.Request?.Pack(samples.Make(operation.Request.RecordType)) ?? [];
                if (round % 3 == 1 && body.Length > 0)
                    body[random.Next(body.Length)] = (byte)random.Next(256);
                if (round % 3 == 2)
                    random.NextBytes(body = new byte[random.Next(200)]);
                using var answer = await client.Post(operation.Path, body, ++id);
                Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
                var reply = (Reply)operation.Reply.Unpack(await answer.Content.ReadAsByteArrayAsync())!;
                Assert.True(reply.status_code is not 500, $"{operation.Path}: {fixture.Log.LastOrDefault()}");
            }
        }
        using var large = await client.Post("api/report/crashreport", new byte[1_000_000], 5000);
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, large.StatusCode);
        Assert.Equal(200, (await client.Send<Basic.Root>()).status_code);
    }
}
