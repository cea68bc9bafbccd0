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
        Assert.Equal((int)enStatusCode.RequiredPlayerInfo, (await client.Send<Basic.Root>()).status_code);

        var names = new Register.Request.Main { player_name = "Ann", heroine_name = "Robin", oauth_id = "", oauth_type = "" };
        Assert.Equal(200, await client.Status(names));
        var basic = await client.Do<Basic.Main>();
        var user = basic.user!;
        Assert.Equal("Ann", user.player_name);
        Assert.Equal(5, user.u_deck_lesson!.Length);
        Assert.Equal(6, user.u_deck_performance!.Length);
        Assert.All([user.u_deck_favorite![0].card_no_1, user.u_deck_favorite[0].card_no_5], no => Assert.True(no > 0));
        Assert.Equal((21, 5, 500), (user.u_status!.lp, user.u_status.sp, user.u_status.diamond_free));
        Assert.Equal(15 + 2, basic.master!.m_card!.Length);
        Assert.Equal(1, basic.master.low_revision_flag);
    }
}
