using K7.Api;
using K7.Api.Master;

namespace K7.Game.Tests.comm;

public sealed class MasterCacheTests : ServedGame
{
    private const string File = "System/SaveData/info_low.dat";

    public MasterCacheTests()
    {
        Server.Answer(enApiType.InfoBasic, new Api.Info.Basic.Response.Root { body = new() { master = new() } });
        Server.Answer(enApiType.InfoLow, new Api.Info.Low.Response.Root
        {
            body = new()
            {
                low_revision = 8,
                card = new() { param = new() { level_max = new() { [4] = 60 } } },
                master = new() { m_item = [new MItemObject { item_id = 59 }] },
            },
        });
        SysRequestInfo.Low(Hear);
        Hears("caller 200");
    }

    [Fact]
    public void What_the_server_has_not_changed_comes_from_the_disk()
    {
        Start();
        SysRequestInfo.Basic(Hear);
        SysRequestInfo.Low(Hear);
        Hears("caller 200", "caller 200");
        Assert.Equal([enApiType.InfoLow, enApiType.InfoBasic], Server.Calls.Select(call => call.Type));
        Assert.Equal("8", Server.Calls[^1].Headers["X-Revision-Low"]);
        Assert.Equal(59, Assert.Single(Store.masterData.m_item!).item_id);
        Assert.Equal(60, Store.lowData!.card!.param!.level_max![4]);
    }

    [Theory]
    [InlineData("the server has newer data")]
    [InlineData("the file is damaged")]
    [InlineData("the file is gone")]
    public void Otherwise_the_server_is_asked(string why)
    {
        if (why == "the server has newer data")
            Server.Answer(enApiType.InfoBasic, new Api.Info.Basic.Response.Root
            {
                body = new() { master = new() { low_revision_flag = 1 } },
            });
        if (why == "the file is damaged")
            System.IO.File.AppendAllText(FileOf(File), "!");
        if (why == "the file is gone")
            System.IO.File.Delete(FileOf(File));
        SysRequestInfo.Basic(Hear);
        SysRequestInfo.Low(Hear);
        Hears("caller 200", "caller 200");
        Assert.Equal([enApiType.InfoLow, enApiType.InfoBasic, enApiType.InfoLow], Server.Calls.Select(call => call.Type));

        SysRequestInfo.Low(Hear);
        Hears("caller 200");
        Assert.Equal(3, Server.Calls.Count);
    }
}
