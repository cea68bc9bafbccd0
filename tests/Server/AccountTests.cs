using System.Diagnostics;
using System.Text;

namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using Bind = Api.Player.Bindoauth;
using Bound = Api.Player.Cfmunoauth.Response;
using Check = Api.Transfer.Check;
using Known = Api.Player.Check;
using NewCode = Api.Transfer.Change;
using Takeover = Api.Player.Updoauth;
using Transfer = Api.Transfer.Register;
using Update = Api.Player.Update;

/// <summary>Who a player belongs to, and what players say of themselves.</summary>
public class AccountTests
{
    [Fact]
    public async Task AHandoverCodeMovesThePlayerOnceAndForGood()
    {
        await using var fixture = new ServerFixture();
        using Client before = await fixture.Register("Ann"), after = fixture.Connect();
        var ann = (await before.Do<Basic.Main>()).user!;
        var code = (await before.Do<NewCode.Response.Main>(new NewCode.Request.Main())).user!.transfer_code!;
        Assert.NotEqual(ann.transfer_code, code);

        var old = new Check.Request.Main { public_id = ann.public_id, transfer_code = ann.transfer_code };
        Assert.Equal(400, await after.Status(old));
        var check = new Check.Request.Main { public_id = ann.public_id, transfer_code = code };
        Assert.Equal("Ann", (await after.Do<Check.Response.Main>(check)).transfer_data!.player_name);
        var transfer = new Transfer.Request.Main { public_id = ann.public_id, transfer_code = code };
        Assert.Equal(200, await after.Status(transfer));

        Assert.Equal(ann.player_id, (await after.Do<Basic.Main>()).user!.player_id);
        before.PlayerId = 0;
        Assert.Equal((int)enStatusCode.RequiredPlayerInfo, (await before.Send<Basic.Root>()).status_code);
        Assert.Equal(400, await before.Status(transfer));
        // The code opens the player's door, so it lies nowhere in the clear, old answers included.
        var secret = Encoding.ASCII.GetBytes(code);
        Assert.All(Directory.GetFiles(fixture.DataFolder).Where(Path.HasExtension),
            file => Assert.Equal(-1, ReadShared(file).AsSpan().IndexOf(secret)));

        // The server has them open for writing.
        static byte[] ReadShared(string file)
        {
            using var open = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            var bytes = new byte[open.Length];
            open.ReadExactly(bytes);
            return bytes;
        }
    }

    [Fact]
    public async Task GuessingTakesLongerAndLongerButWhoKnowsTheCodeIsLetInAtOnce()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), thief = fixture.Connect(), phone = fixture.Connect();
        var user = (await ann.Do<Basic.Main>()).user!;
        var times = new List<double>();
        for (var i = 0; i < 7; i++)
        {
            // Another device each time doesn't help.
            thief.Uuid = Guid.NewGuid().ToString();
            var start = Stopwatch.GetTimestamp();
            var guess = new Check.Request.Main { public_id = user.public_id, transfer_code = $"GUESS{i}" };
            Assert.Equal(400, await thief.Status(guess));
            times.Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        // A busy computer makes any of them longer, but none shorter.
        Assert.True(times[0] < 1 && times[5] > 0.9 && times[6] > 1.9, string.Join(' ', times));
        var right = new Check.Request.Main { public_id = user.public_id, transfer_code = user.transfer_code };
        var before = Stopwatch.GetTimestamp();
        Assert.Equal(200, await phone.Status(right));
        Assert.True(Stopwatch.GetElapsedTime(before).TotalSeconds < 1);
    }

    [Fact]
    public async Task OfSeveralWhoTakeAPlayerAtOnceOneHasIt()
    {
        await using var fixture = new ServerFixture();
        using var ann = await fixture.Register("Ann");
        var user = (await ann.Do<Basic.Main>()).user!;
        Client[] phones = [.. Enumerable.Range(0, 6).Select(_ => fixture.Connect())];
        var transfer = new Transfer.Request.Main { public_id = user.public_id, transfer_code = user.transfer_code };
        Assert.Equal([200, 400, 400, 400, 400, 400],
            (await Task.WhenAll(phones.Select(phone => phone.Status(transfer)))).Order());

        // The same account, new for all of them, and then bound by one of two players.
        var ids = await Task.WhenAll(phones.Select(phone => SignIn(phone, "a secret")));
        var players = await Task.WhenAll(Enumerable.Range(0, 5).Select(_ => fixture.Register()));
        ids = await Task.WhenAll(players.Select(player => SignIn(player, "a secret")));
        var bound = await Task.WhenAll(players.Zip(ids,
            (player, id) => player.Status(new Bind.Request.Main { oauth_type = "google", oauth_id = id })));
        Assert.Equal([200, 409, 409, 409, 409], bound.Order());
        Array.ForEach([.. phones, .. players], client => client.Dispose());
    }

    [Fact]
    public async Task ASignInCountsOnlyWithItsProof()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register("Ann"), phone = fixture.Connect();
        var id = await SignIn(ann, "a secret");
        Assert.Equal(200, await ann.Status(new Bind.Request.Main { oauth_type = "google", oauth_id = id }));
        Assert.Equal("ann@stage", (await ann.Do<Bound.Main>()).google_name);

        // The name alone proves nothing, nor does a proof that another device got.
        foreach (var stolen in (string[])["ann@stage", id])
            Assert.Equal(403, await phone.Status(new Known.Request.Main { oauth_type = "google", oauth_id = stolen }));
        await Assert.ThrowsAsync<HttpRequestException>(() => SignIn(phone, "no secret"));
        var own = await SignIn(phone, "a secret");
        Assert.Equal(1,
            (await phone.Do<Known.Response.Main>(new Known.Request.Main { oauth_type = "google", oauth_id = own })).is_existed);
        Assert.Equal(200, await phone.Status(new Takeover.Request.Main { oauth_type = "google", oauth_id = own }));
        Assert.Equal("Ann", (await phone.Do<Basic.Main>()).user!.player_name);
    }

    [Fact]
    public async Task GuessesAtAnAccountWaitForEachOtherAndItsOwnerForNone()
    {
        await using var fixture = new ServerFixture();
        using var ann = fixture.Connect();
        await Assert.ThrowsAsync<HttpRequestException>(() => SignIn(ann, "2 short"));
        await SignIn(ann, "a secret");

        // Each on a line of its own, from a device of its own
        Client[] thieves = [.. Enumerable.Range(0, 7).Select(_ => fixture.Connect())];
        var start = Stopwatch.GetTimestamp();
        var guesses = thieves.Select((thief, i) => SignIn(thief, $"secret {i}")).ToArray();
        await SignIn(ann, "a secret");
        Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < 2);
        Assert.Contains(guesses, guess => !guess.IsCompleted);
        foreach (var guess in guesses)
            await Assert.ThrowsAsync<HttpRequestException>(() => guess);
        // One by one they wait for 1/4, 1/2, 1 and 2 seconds. Side by side it would be 2 in all.
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 3.7, 30);
        Array.ForEach(thieves, thief => thief.Dispose());
    }

    [Fact]
    public async Task NamesAndTextsHaveToBeFitForOthers()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        (Update.Request.Main Wish, int Status)[] cases =
        [
            (new() { player_name = " Bea " }, 200), (new() { player_name = new string('x', 16) }, 400),
            (new() { player_name = "  " }, 400),
            (new() { heroine_name = new string('x', 11) }, 400), (new() { self_introduction = "What the DARN" }, 476),
            (new() { self_introduction = "" }, 200), (new() { player_name = "Darnell" }, 200),
            (new() { heroine_name = "\u200b\u3164" }, 400), (new() { heroine_name = "a\u202eb" }, 476), (new() { self_introduction = "[FF0000FF]red" }, 476),
            (new() { self_introduction = "a\nb" }, 476),
            (new() { birthday = "2001-4-7" }, 200), (new() { birthday = "2999-4-7" }, 400), (new() { birthday = "soon" }, 400),
        ];
        foreach ((var wish, var status) in cases)
            Assert.Equal(status, await client.Status(wish));
        var user = (await client.Do<Basic.Main>()).user!;
        Assert.Equal(("Darnell", "Robin", "2001-04-07"), (user.player_name, user.heroine_name, user.birthday));
    }

    private static async Task<string> SignIn(Client client, string password) =>
        (await client.StandIn("sign-in", ("service", "google"), ("account", "ann@stage"), ("password", password), ("again", password)))
            ["id"];
}
