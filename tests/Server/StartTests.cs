/*
 * Follows a client through its first requests: the config, the demand to register, the new
 * player's record, and the addresses and versions a server goes by. The tests of shared and public
 * servers start a second server beside the fixture's. They change a copy of its settings and use a
 * folder ending in "-shared", because one data folder serves only one server at a time.
 */
namespace K7.Server.Tests;

using Basic = Api.Info.Basic.Response;
using Config = Api.Info.Config.Response;
using Register = Api.Player.Register;

public class StartTests
{
    [Fact]
    public async Task ANewPlayerGetsFromTheFirstRequestToARecordThatClientsCanUse()
    {
        await using var fixture = new ServerFixture();
        using var client = fixture.Connect();
        var config = await client.Do<Config.Main>();
        Assert.StartsWith(fixture.Server.Address.ToString(), config.base_url_resource);
        // The config is open to strangers, but the record is not: without a registration the
        // answer asks for one.
        Assert.Equal((int)enStatusCode.RequiredPlayerInfo, (await client.Send<Basic.Root>()).status_code);

        var names = new Register.Request.Main { player_name = "Ann", heroine_name = "Robin", oauth_id = "", oauth_type = "" };
        Assert.Equal(200, await client.Status(names));
        var basic = await client.Do<Basic.Main>();
        var user = basic.user!;
        Assert.Equal("Ann", user.player_name);
        Assert.Equal(5, user.u_deck_lesson!.Length);
        Assert.Equal(6, user.u_deck_performance!.Length);
        Assert.All([user.u_deck_favorite![0].card_no_1, user.u_deck_favorite[0].card_no_5], no => Assert.True(no > 0));
        // At rank 1 the maximum of lp is 20 + 1, and the 500 diamonds are the new player's gift.
        Assert.Equal((21, 5, 500), (user.u_status!.lp, user.u_status.sp, user.u_status.diamond_free));
        Assert.Equal(15 + 2, basic.master!.m_card!.Length);
        Assert.Equal(1, basic.master.low_revision_flag);
    }
    [Fact]
    public async Task OnASharedServerOnlyAGameOfItsOwnBuildCanPlay()
    {
        await using var fixture = new ServerFixture();
        var build = Path.Combine(Directory.CreateDirectory(Path.Combine(fixture.ContentFolder, "server")).FullName, "build");
        // The build has to be on disk before the shared server starts, as the server holds to what
        // it found then.
        File.WriteAllText(build, "48213");
        var settings = fixture.SettingsFor(fixture.DataFolder + "-shared");
        await using var shared = GameServer.Start(settings with { IsShared = true });
        using Client guest = new(shared.Address), alone = fixture.Connect();
        // Neither client is registered, so 433 means that the version was let through. 1.0.8213 is
        // there because its digits are the end of 48213, so comparing only the ends of the texts
        // would wrongly accept it. The fixture's own server isn't shared and lets each version
        // through.
        foreach (var (version, status) in new[] { ("1.0.48213", 433), ("1.0.8213", 432), ("1.0.0", 432) })
        {
            guest.Headers["X-App-Version"] = alone.Headers["X-App-Version"] = version;
            // The page that tells of new versions is named all the same.
            Assert.NotEmpty((await guest.Do<Config.Main>()).url_store!);
            Assert.Equal((status, 433),
                ((await guest.Send<Basic.Root>()).status_code, (await alone.Send<Basic.Root>()).status_code));
        }

        // An update has come while the server runs: it has to start anew itself.
        File.WriteAllText(build, "7");
        // The running server no longer matches the build on disk, so it turns away its former
        // version and the new one alike.
        foreach (var version in (string[])["1.0.48213", "1.0.7"])
        {
            guest.Headers["X-App-Version"] = version;
            Assert.Equal(432, (await guest.Send<Basic.Root>()).status_code);
        }
    }

    /// <summary>
    /// Either a foreign Host or an X-Forwarded-For header marks a request as coming from afar.
    /// Without them the client is given the address it connected to, even though a public one is
    /// set.
    /// </summary>
    [Theory]
    [InlineData("", "", false)]
    [InlineData("Host", "stage.example", true)]
    [InlineData("X-Forwarded-For", "192.0.2.1", true)]
    public async Task OnlyWhoComesThroughATunnelIsSentThroughIt(string header, string value, bool isFar)
    {
        await using var fixture = new ServerFixture();
        var settings = fixture.SettingsFor(fixture.DataFolder + "-shared");
        await using var shared = GameServer.Start(settings with { PublicAddress = new("https://stage.example/") });
        using var client = new Client(shared.Address);
        if (header != "")
            client.Headers[header] = value;
        var config = await client.Do<Config.Main>();
        // Both addresses end with a slash, since the paths below are joined to them without one.
        var address = isFar ? "https://stage.example/" : $"{shared.Address}";
        Assert.Equal(($"{address}assets/", $"{address}pages/news"), (config.base_url_resource, config.url_news_all));
    }
}
