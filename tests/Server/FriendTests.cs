using K7.Api;
using K7.Api.Shared;
using K7.Api.User;
using K7.Server.Players;
using K7.Server.Store;
using Agree = K7.Api.Friend.Agree;
using Cancel = K7.Api.Friend.Cancel;
using Deny = K7.Api.Friend.Deny;
using Lists = K7.Api.Info.Friend;
using Mypage = K7.Api.Mypage.Mypage.Response.Main;
using Request = K7.Api.Friend.Request;

namespace K7.Server.Tests;

/// <summary>Real players on one server.</summary>
public sealed class FriendTests
{
    [Fact]
    public async Task TwoPlayersFindEachOtherAndWhatOneGivesReachesTheOtherAfterARestart()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register("Ann"), bob = await fixture.Register("Bob");
        // A newer server was here, whose tables know more.
        await (await fixture.Server.Context).Store.SaveAsync(new Save(null, 0,
            [.. from table in (string[])["tie", "visit"] select new Statement($"ALTER TABLE {table} ADD COLUMN newer TEXT")]));
        var search = new Api.Friend.Search.Request.Main { public_id = (await UserOf(bob)).public_id };
        var found = (await ann.Do<Api.Friend.Search.Response.Main>(search)).guest_list!.Single();
        Assert.Equal(("Bob", 3), (found.player_name, found.deck_performance!.Length));
        Assert.Equal(467, await bob.Status(search));

        Assert.Equal(200, await Ask(ann, bob.PlayerId));
        Assert.Equal(200, await Accept(bob, ann.PlayerId));
        await ann.Do<Api.Friend.Good.Response.Main>(new Api.Friend.Good.Request.Main { target_player_id_list = [bob.PlayerId] });

        await fixture.Server.DisposeAsync();
        await using var next = fixture.Start(fixture.DataFolder);
        ann.Address = bob.Address = next.Address;
        Assert.Equal(1, (await UserOf(ann)).u_mypage_announce!.friend_flag);
        var home = await bob.Do<Mypage>();
        Assert.Equal((1, 10u), (home.friend_flower_count, home.total_friend_point));
        home = await bob.Do<Mypage>();
        Assert.Equal((0, 0u), (home.friend_flower_count, home.total_friend_point));

        // Each has a flower a day of their own, and no neighbour's flowers are made up for a real friend.
        Assert.Equal(
            (1, 0), ((await FriendsOf(ann)).Single().flower_active_flag, (await FriendsOf(bob)).Single().flower_active_flag));
        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        await UserOf(bob);
        Assert.Equal(0, (await bob.Do<Mypage>()).friend_flower_count);

        Assert.Equal(200, await ann.Status(new Api.Friend.Delete.Request.Main { target_player_id = bob.PlayerId }));
        Assert.Empty(await FriendsOf(bob));
    }

    [Fact]
    public async Task RequestsThatCrossMakeOneFriendshipAndAcceptancesOverfillNoList()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), bob = await fixture.Register();
        Assert.Equal([200, 200], (IEnumerable<int>)await Task.WhenAll(Ask(ann, bob.PlayerId), Ask(bob, ann.PlayerId)));
        Assert.Single(await FriendsOf(ann));

        // She has room for two more.
        var others = await Task.WhenAll(Enumerable.Range(0, 6).Select(_ => fixture.Register()));
        foreach (var other in others)
            await Ask(ann, other.PlayerId);
        var answers = await Task.WhenAll(others.Select(other => Accept(other, ann.PlayerId)));
        Assert.Equal([200, 200, 466, 466, 466, 466], answers.Order());
        Assert.Equal(3, (await FriendsOf(ann)).Length);
        Array.ForEach(others, other => other.Dispose());
    }

    [Fact]
    public async Task NobodyHasMoreThan99OpenRequestsEitherWay()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), bob = await fixture.Register(), cy = await fixture.Register();
        var store = (await fixture.Server.Context).Store;
        await store.SaveAsync(new Save(null, 0,
        [
            .. Enumerable.Range(1, 98).SelectMany(i => (Statement[])
                [Open(ann.PlayerId, (uint)(900_000_000 + i)), Open((uint)(900_000_000 + i), cy.PlayerId)]),
        ]));

        Assert.Equal(200, await Ask(ann, bob.PlayerId));
        Assert.Equal(465, await Ask(ann, cy.PlayerId));
        // A neighbour's request is his 99th.
        await ListsOf(cy);
        Assert.Equal(466, await Ask(bob, cy.PlayerId));
        // Asking back opens nothing.
        Assert.Equal(200, await Ask(bob, ann.PlayerId));

        static Statement Open(uint asker, uint asked) =>
            new("INSERT INTO tie VALUES ($1, $2, 0, '2026-01-02 03:04:05', 0, 0, 0, 1, '')", asker, asked);
    }

    [Fact]
    public async Task AnAnswerThatComesTooLateSaysWhatHappened()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), bob = await fixture.Register();
        var takeBack = new Cancel.Request.Main { target_player_id_list = [bob.PlayerId] };

        await Ask(ann, bob.PlayerId);
        await ann.Status(takeBack);
        Assert.Equal(467, await Accept(bob, ann.PlayerId));

        await Ask(ann, bob.PlayerId);
        await bob.Status(new Deny.Request.Main { target_player_id_list = [ann.PlayerId] });
        Assert.Empty((await ann.Do<Cancel.Response.Main>(takeBack)).friend_request_list!);

        await Ask(ann, bob.PlayerId);
        await Accept(bob, ann.PlayerId);
        Assert.Equal(468, await ann.Status(takeBack));
    }

    [Fact]
    public async Task OnlyRequestsThatWereOnTheListCountAsSeen()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), bob = await fixture.Register();
        var marker = (await ListsOf(bob)).friend_accept_list_date;
        fixture.Switches.ClockAhead = TimeSpan.FromSeconds(5);
        await Ask(ann, bob.PlayerId);
        await bob.Status(new Api.Friend.Acceptlistread.Request.Main { friend_accept_list_date = marker });

        Assert.Equal(ann.PlayerId, (await ListsOf(bob)).friend_accept_list!.Single(row => row.new_flag == 1).player_id);
        Assert.Equal(1, (await UserOf(bob)).u_mypage_announce!.friend_accept_flag);
    }

    [Fact]
    public async Task ARealGuestIsSuggestedFirstAndHearsOfTheirActs()
    {
        await using var director = await Director.OnDay(1);
        using var guest = new Client(director.Client.Address);
        await guest.Status(new Api.Player.Register.Request.Main { player_name = "Bob", heroine_name = "Robin" });
        await UserOf(guest);
        await guest.Do<Mypage>();

        await director.Do<Api.Performance.Start.Response.Main>(await director.Entry(director.OnShow(1)!));
        var home = await guest.Do<Mypage>();
        Assert.Equal((1, 5u), (home.friend_support_count, home.total_friend_point));
    }

    [Fact]
    public async Task ATroupeThatWasLeftBehindIsSuggestedToNobody()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), bob = await fixture.Register(), cy = await fixture.Register();
        await Task.WhenAll(bob.Do<Mypage>(), cy.Do<Mypage>());
        Assert.Equal([bob.PlayerId, cy.PlayerId], await Suggested());
        // Cy's device takes Bob's troupe over.
        var other = await UserOf(bob);
        Assert.Equal(200, await cy.Status(
            new Api.Transfer.Register.Request.Main { public_id = other.public_id, transfer_code = other.transfer_code }));
        Assert.Equal([bob.PlayerId], await Suggested());

        async Task<IEnumerable<uint>> Suggested() => (await ListsOf(ann)).guest_list!
            .Select(guest => guest.player_id).Where(id => id >= PlayerStore.FirstPlayerId).Order();
    }

    [Fact]
    public async Task EverybodyWhoIsSuggestedCanSayYes()
    {
        await using var fixture = new ServerFixture();
        using var ann = await fixture.Register();
        while ((await ListsOf(ann)).guest_list is [_, ..] guests)
            foreach (var guest in guests)
                Assert.Equal(200, await Ask(ann, guest.player_id));
    }

    /// <summary>A window tells of it each time.</summary>
    [Fact]
    public void RoomForMoreFriendsComesFiveAtATime()
    {
        int[] room = [.. Director.World.Master.m_player_rank!.Select(row => row.friend_max).Distinct()];
        Assert.All(room.Zip(room[1..]), step => Assert.True(step.Second >= step.First + 5));
    }

    [Fact]
    public async Task ANeighbourWhoWasDeclinedDoesNotAskAgain()
    {
        await using var fixture = new ServerFixture();
        using var ann = await fixture.Register();
        var known = new List<uint>();
        for (var day = 0; day < 12; day++)
        {
            fixture.Switches.ClockAhead = TimeSpan.FromDays(day);
            await UserOf(ann);
            uint[] asking = [.. (await ListsOf(ann)).friend_accept_list!.Select(row => row.player_id)];
            known.AddRange(asking);
            await ann.Status(new Deny.Request.Main { target_player_id_list = asking });
        }
        Assert.Equal(8, known.Count);
        Assert.Distinct(known);
    }

    [Fact]
    public async Task HomeForgetsARequestThatWasTakenBack()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), bob = await fixture.Register();
        var known = await ListsOf(bob);
        await bob.Status(new Api.Friend.Acceptlistread.Request.Main { friend_accept_list_date = known.friend_accept_list_date });
        await Ask(ann, bob.PlayerId);
        Assert.Equal(1, (await UserOf(bob)).u_mypage_announce!.friend_accept_flag);
        await ann.Status(new Cancel.Request.Main { target_player_id_list = [bob.PlayerId] });
        Assert.Equal(0, (await UserOf(bob)).u_mypage_announce!.friend_accept_flag);
    }

    [Fact]
    public async Task WhoeverAsksOrSaysYesWasThereToDoSo()
    {
        await using var fixture = new ServerFixture();
        using var ann = await fixture.Register();
        var lists = await ListsOf(ann);
        uint asked = lists.guest_list![0].player_id, asking = lists.friend_accept_list!.Single().player_id;
        await Ask(ann, asked);
        fixture.Switches.ClockAhead = TimeSpan.FromMinutes(6);
        var asker = In((await ListsOf(ann)).friend_accept_list, asking);
        await Accept(ann, asking);

        var friends = await FriendsOf(ann);
        Assert.Equal(In(friends, asked).friend_in_date, In(friends, asked).last_access_date);
        // That the player says yes brings nobody back.
        Assert.Equal(asker.last_access_date, In(friends, asking).last_access_date);
        Assert.NotEqual(In(friends, asking).friend_in_date, asker.last_access_date);

        static FriendListObject In(FriendListObject[]? list, uint id) => list!.Single(row => row.player_id == id);
    }

    [Fact]
    public async Task TiesThatAnOlderServerKeptAreTakenOver()
    {
        await using var fixture = new ServerFixture();
        using var ann = await fixture.Register();
        uint asking = (await ListsOf(ann)).friend_accept_list!.Single().player_id, friend = asking % 8 + 1;
        await fixture.Prepare(ann, player => player.Hidden.friends =
            [new() { player_id = friend, kind = (int)FriendKind.Friend, date = "2026-01-02 03:04:05" }]);

        Assert.Equal("2026-01-02 03:04:05", (await FriendsOf(ann)).Single().friend_in_date);
        Assert.Equal(friend, (await FriendsOf(ann)).Single().player_id);
    }

    [Fact]
    public async Task PartingAndMakingFriendsAgainBringsNoSecondFlower()
    {
        await using var fixture = new ServerFixture();
        using Client ann = await fixture.Register(), bob = await fixture.Register();
        await Ask(ann, bob.PlayerId);
        await Accept(bob, ann.PlayerId);
        Assert.Equal(1, await Flowers());
        await ann.Status(new Api.Friend.Delete.Request.Main { target_player_id = bob.PlayerId });
        Assert.Empty(await FriendsOf(bob));
        // Now he asks.
        await Ask(bob, ann.PlayerId);
        await Accept(ann, bob.PlayerId);
        Assert.Equal(0, await Flowers());
        fixture.Switches.ClockAhead = TimeSpan.FromDays(1);
        await UserOf(ann);
        Assert.Equal(1, await Flowers());

        async Task<int> Flowers() => (await ann.Do<Api.Friend.Good.Response.Main>(
            new Api.Friend.Good.Request.Main { target_player_id_list = [bob.PlayerId] })).friend_flower!.item_event_info!.Length;
    }

    private static Task<int> Ask(Client client, uint other) =>
        client.Status(new Request.Request.Main { target_player_id = other });

    private static Task<int> Accept(Client client, uint other) =>
        client.Status(new Agree.Request.Main { target_player_id_list = [other] });

    private static Task<Lists.Response.Main> ListsOf(Client client) =>
        client.Do<Lists.Response.Main>(new Lists.Request.Main { all_flag = 1 });

    private static async Task<FriendListObject[]> FriendsOf(Client client) => (await ListsOf(client)).friend_list!;

    private static async Task<UserObject> UserOf(Client client) => (await client.Do<Api.Info.Basic.Response.Main>()).user!;
}
