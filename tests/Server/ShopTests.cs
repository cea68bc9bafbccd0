using System.Security.Cryptography;
using System.Text;

namespace K7.Server.Tests;

using Allow = Api.Shop.Androidcheck;
using Callback = Api.Offerwall.Callback;
using Counters = Api.Offerwall.List.Response;
using Lp = Api.Shop.Lp;
using Register = Api.Offerwall.Register;
using SetCheck = Api.Shopset.Check;
using Sets = Api.Shopset.List.Response;
using Verify = Api.Shop.Androidverify;

public class ShopTests
{
    [Fact]
    public async Task AReceiptIsCreditedOnceAndForItsProductOnly()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        string token = (await client.Send<Allow.Response.Root>(new Allow.Request.Main { product_id = 1 })).body!.token!;
        Verify.Request.Main receipt = await Buy(client, token, "pack1");
        Assert.Equal(100, (await client.Send<Verify.Response.Root>(receipt)).body!.item_save_info!.u_status!.diamond_purchase);
        Verify.Response.Root again = await client.Send<Verify.Response.Root>(receipt);
        Assert.Equal((200, 100), (again.status_code, again.body!.item_save_info?.u_status?.diamond_purchase ?? 100));

        Verify.Request.Main forged = new() { purchase_data = receipt.purchase_data!.Replace("pack1", "set1"), signature = receipt.signature };
        Assert.Equal(479, (await client.Send<Verify.Response.Root>(forged)).status_code);
        string other = (await client.Send<Allow.Response.Root>(new Allow.Request.Main { product_id = 1 })).body!.token!;
        Assert.Equal(479, (await client.Send<Verify.Response.Root>(await Buy(client, other, "set1"))).status_code);
    }

    [Fact]
    public async Task ASetCanBeBoughtAsOftenAsItsLimitSays()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        Assert.Equal((1, 1), await Offered());
        string payload = (await client.Send<SetCheck.Response.Root>(new SetCheck.Request.Main { box_id = 1 })).body!.shop_unique!;
        Verify.Response.Root bought = await client.Send<Verify.Response.Root>(await Buy(client, payload, "set1"));
        Assert.Equal(1500, bought.body!.item_save_info!.u_status!.coin);
        Assert.Equal((0, 0), await Offered());
        Assert.Equal(484, (await client.Send<SetCheck.Response.Root>(new SetCheck.Request.Main { box_id = 1 })).status_code);

        async Task<(int?, int)> Offered()
        {
            var set = (await client.Send<Sets.Root>()).body!.products!.Single();
            return (set.left, set.enable);
        }
    }

    [Fact]
    public async Task AVideoPaysOnceForEachAnnouncedView()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        byte[] key = File.ReadAllBytes(Path.Combine(fixture.DataFolder, "video.key"));
        var place = new Register.Request.Main { vendor = "Applovin", placement = "Direct_Video_Play", place = "1", story_id = "" };
        for (int view = 1; view <= 2; view++)
        {
            string pseudo = (await client.Send<Register.Response.Root>(place)).body!.pseudo!;
            var proof = new Callback.Request.Main { token = Prove(key, pseudo) };
            Callback.Response.Main paid = (await client.Send<Callback.Response.Root>(proof)).body!;
            Assert.Equal((500 + view, 2 - view), (paid.item_save_info!.u_status!.diamond_free, paid.offerwall_leave!.Single().leave));
            Assert.Equal(400, (await client.Send<Callback.Response.Root>(proof)).status_code);
        }
        Assert.Equal(400, (await client.Send<Register.Response.Root>(place)).status_code);
        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        Assert.Equal(2, (await client.Send<Counters.Root>()).body!.offerwall_leave!.Single().leave);
    }

    [Fact]
    public async Task StaminaIsRefilledWhenThereIsRoomAndGrowsByItself()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register();
        var drink = new Lp.Request.Main { consume_type = 1, id = 4, count = 1 };
        Assert.Equal(473, (await client.Send<Lp.Response.Root>(drink)).status_code);
        await client.Send<Api.Lesson.Start.Response.Root>(new Api.Lesson.Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 });
        Assert.Equal(400, (await client.Send<Lp.Response.Root>(new Lp.Request.Main { consume_type = 1, id = 4, count = -1 })).status_code);
        // Five points were spent. Two grow back in seven minutes, and the next is two minutes away.
        fixture.Switches.ClockAhead = TimeSpan.FromMinutes(7);
        UStatusObject status = (await client.Send<Api.Info.Basic.Response.Root>()).body!.user!.u_status!;
        Assert.Equal(18, status.lp);
        Assert.InRange(status.lp_next_recovery_time, 110, 120);
        Assert.Equal(28, (await client.Send<Lp.Response.Root>(drink)).body!.item_save_info!.u_status!.lp);
    }

    private static async Task<Verify.Request.Main> Buy(Client client, string payload, string product)
    {
        Dictionary<string, string> receipt = await client.StandIn("store", ("payload", payload), ("product", product));
        return new() { purchase_data = receipt["json"], signature = receipt["signature"] };
    }

    private static string Prove(byte[] key, string pseudo)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        string text = Convert.ToBase64String(aes.EncryptEcb(Encoding.UTF8.GetBytes($"{pseudo}_1/2/2026 3:04 PM"), PaddingMode.PKCS7));
        return text.Replace("+", "%2b").Replace("/", "%2f").Replace("=", "%3d");
    }
}
