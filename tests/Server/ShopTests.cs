using System.Security.Cryptography;
using System.Text;

namespace K7.Server.Tests;

using Allow = Api.Shop.Androidcheck;
using Basic = Api.Info.Basic.Response;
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
        using var client = await fixture.Register();
        var token = (await client.Do<Allow.Response.Main>(new Allow.Request.Main { product_id = 1 })).token!;
        var receipt = await Buy(client, token, "pack1");
        // The world's pack1 has a num of 100, which is the amount credited.
        Assert.Equal(100, (await client.Do<Verify.Response.Main>(receipt)).item_save_info!.u_status!.diamond_purchase);
        // A repeated receipt is answered like the first but adds nothing, so the total below is
        // still 100.
        await client.Do<Verify.Response.Main>(receipt);
        Assert.Equal(100, (await client.Do<Basic.Main>()).user!.u_status!.diamond_purchase);

        // Only the data is changed here. The signature is still that of the pack1 receipt, so the
        // two no longer match.
        var data = receipt.purchase_data!.Replace("pack1", "set1");
        var forged = new Verify.Request.Main { purchase_data = data, signature = receipt.signature };
        Assert.Equal(479, await client.Status(forged));
        // This receipt is properly signed, but its token was given out for product 1 and the
        // receipt names set1.
        var other = (await client.Do<Allow.Response.Main>(new Allow.Request.Main { product_id = 1 })).token!;
        Assert.Equal(479, await client.Status(await Buy(client, other, "set1")));
    }

    [Fact]
    public async Task ASetCanBeBoughtAsOftenAsItsLimitSays()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        Assert.Equal((1, 1), await Offered());
        var payload = (await client.Do<SetCheck.Response.Main>(new SetCheck.Request.Main { box_id = 1 })).shop_unique!;
        await client.Do<Verify.Response.Main>(await Buy(client, payload, "set1"));
        // The set's coins arrive as a present in the box and not in the player's status.
        Assert.Equal(500, await CoinsInTheBox(client));
        Assert.Equal((0, 0), await Offered());
        // Once the limit of one is used up, the check itself is refused, before any money is
        // spent.
        Assert.Equal(484, await client.Status(new SetCheck.Request.Main { box_id = 1 }));

        async Task<(int?, int)> Offered()
        {
            var set = (await client.Do<Sets.Main>()).products!.Single();
            return (set.left, set.enable);
        }
    }

    [Fact]
    public async Task ASetsLimitHoldsInAnyOrderAndEveryPaymentBringsItsWorth()
    {
        await using var fixture = new ServerFixture();
        using Client client = await fixture.Register(), other = await fixture.Register("Bob");
        var payloads = new List<string>();
        // All thirty checks succeed because a check alone doesn't use up the limit. Only a payment
        // does.
        for (var i = 0; i < 30; i++)
            payloads.Add((await client.Do<SetCheck.Response.Main>(new SetCheck.Request.Main { box_id = 1 })).shop_unique!);
        // The oldest check is even paid twice.
        var receipts =
            await Task.WhenAll(((int[])[29, 0, 0]).Select(check => Buy(client, payloads[check], "set1")));
        // A receipt counts only for the player whose check gave its payload, so Bob can't redeem
        // Ann's.
        Assert.Equal(479, await other.Status(receipts[0]));
        // Three different receipts are each sent twice. The first, from check 29, takes the one
        // set the limit allows and brings 500 coins. The two for check 0 come too late for the set
        // and bring 300 diamonds each. The second round adds nothing.
        foreach (var receipt in receipts.Concat(receipts))
            await client.Do<Verify.Response.Main>(receipt);
        var status = (await client.Do<Basic.Main>()).user!.u_status!;
        Assert.Equal((500, 2 * 300), (await CoinsInTheBox(client), status.diamond_purchase));
    }

    [Fact]
    public async Task AVideoPaysOnceForEachAnnouncedView()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        var key = File.ReadAllBytes(Path.Combine(fixture.DataFolder, "video.key"));
        var place = new Register.Request.Main { place = "1", story_id = "" };
        for (var view = 1; view <= 2; view++)
        {
            var pseudo = (await client.Do<Register.Response.Main>(place)).pseudo!;
            var proof = new Callback.Request.Main { token = Prove(key, pseudo) };
            var paid = await client.Do<Callback.Response.Main>(proof);
            // A new player has 500 free diamonds and two views. The first view leaves 501 and 1,
            // the second 502 and 0.
            Assert.Equal((500 + view, 2 - view),
                (paid.item_save_info!.u_status!.diamond_free, paid.offerwall_leave!.Single().leave));
            // A proof is used up by its first callback.
            Assert.Equal(400, await client.Status(proof));
        }
        // With no views left, the announcement is refused already.
        Assert.Equal(400, await client.Status(place));
        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        await client.Do<Api.Info.Basic.Response.Main>();
        Assert.Equal(2, (await client.Do<Counters.Main>()).offerwall_leave!.Single().leave);
    }

    /// <summary>
    /// The server's times are nine hours ahead of UTC, so 16:59:59 is 07:59:59 UTC and 23:59:59 of
    /// the day before in Los Angeles. The other rows stand on both sides of the clock changes: in
    /// March 01:59:59 is followed by 03:00:00, and in November by 01:00:00 once more.
    /// </summary>
    [Theory]
    [InlineData("2027-01-04 16:59:59", "2027-01-03 23:59:59")]
    [InlineData("2027-03-14 18:59:59", "2027-03-14 01:59:59")]
    [InlineData("2027-03-14 19:00:00", "2027-03-14 03:00:00")]
    [InlineData("2027-11-07 17:59:59", "2027-11-07 01:59:59")]
    [InlineData("2027-11-07 18:00:00", "2027-11-07 01:00:00")]
    public void VideosGoByTheTimeOfLosAngeles(string serverTime, string there)
    {
        var now = ServerClock.Parse(serverTime)!.Value;
        Assert.Equal(there, ServerClock.Text(Renewals.Pacific(now)));
    }

    [Fact]
    public async Task StaminaIsRefilledWhenThereIsRoomAndGrowsByItself()
    {
        await using var fixture = new ServerFixture();
        using var client = await fixture.Register();
        // Item 4 is the drink, of which a new player has two. Its effect_value of 10 makes a tenth
        // of the maximum of 21, rounded down to 2, so it lifts 18 to 20 at the end.
        var drink = new Lp.Request.Main { consume_type = 1, id = 4, count = 1 };
        // A new player's stamina is full, so the drink is refused.
        Assert.Equal(473, await client.Status(drink));
        await client.Do<Api.Lesson.Start.Response.Main>(
            new Api.Lesson.Start.Request.Main { program_id = 1, lesson_id = 1, use_deck_no = 1 });
        // There is room for a drink by now, so it is the negative count that is refused.
        Assert.Equal(400, await client.Status(new Lp.Request.Main { consume_type = 1, id = 4, count = -1 }));
        // Five points were spent. Two grow back in seven minutes, and the next is two minutes away.
        fixture.Switches.ClockAhead = TimeSpan.FromMinutes(7);
        var status = (await client.Do<Basic.Main>()).user!.u_status!;
        // The lesson took 21 down to 16. A point grows back every three minutes, so seven minutes
        // bring two and leave one minute towards the next.
        Assert.Equal(18, status.lp);
        // The range leaves ten seconds for the test's own running time.
        Assert.InRange(status.lp_next_recovery_time, 110, 120);
        // The drink brings a tenth of the maximum.
        Assert.Equal(20, (await client.Do<Lp.Response.Main>(drink)).item_save_info!.u_status!.lp);
    }

    private static async Task<int> CoinsInTheBox(Client client) => (await client.Do<Api.Box.List.Response.Main>()).u_box!
        .Where(present => present.type == (int)ItemType.Coin).Sum(present => present.num);

    /// <summary>
    /// The signature belongs to this exact JSON text, so the text is passed on as it came and not
    /// parsed and written again.
    /// </summary>
    private static async Task<Verify.Request.Main> Buy(Client client, string payload, string product)
    {
        var receipt = await client.StandIn("store", ("payload", payload), ("product", product));
        return new() { purchase_data = receipt["json"], signature = receipt["signature"] };
    }

    /// <summary>
    /// The proof is the announced name, an underscore and a time, encrypted with the server's video
    /// key and written as Base64. The time is the same in each proof, so it is the name that tells
    /// views apart.
    /// </summary>
    private static string Prove(byte[] key, string pseudo)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var text = Convert.ToBase64String(
            aes.EncryptEcb(Encoding.UTF8.GetBytes($"{pseudo}_1/2/2026 3:04 PM"), PaddingMode.PKCS7));
        // These three Base64 characters have a meaning of their own in a URL, so they are sent as
        // percent codes.
        return text.Replace("+", "%2b").Replace("/", "%2f").Replace("=", "%3d");
    }
}
