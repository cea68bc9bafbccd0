/*
 * Checks how DataStore folds server replies into the player's data, the friend lists and the
 * master tables. Most tests hand a reply to the helper Accept, which stamps a status code and
 * finds the matching operation; deltas and master tables are also merged directly. What a missing
 * or empty field means differs between these kinds of data, and the expected values pin that down.
 * The store keeps its state between calls, so the order of the steps inside a test matters.
 */
using K7.Api;
using K7.Api.Master;
using K7.Api.Shared;
using K7.Api.User;

namespace K7.Game.Tests.comm;

public sealed class DataStoreTests
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so every case starts with an empty store.
    /// </summary>
    private readonly DataStore _store = new();

    /// <summary>
    /// What is left of a player with titles 5 and 6, code "old", name "Ann", story part 3 and tutorial 7 with help 1.
    /// </summary>
    public static TheoryData<Reply, string> PartialRecords => new()
    {
        { new Api.Title.Equipment.Response.Root { body = new() { user = new() { title_id = 1 } } }, "1+, old, Ann, 3, 7:1" },
        { new Api.Player.Update.Response.Root { body = new() { user = new() { player_name = "" } } }, "5+6, old, , 3, 7:1" },
        { new Api.Player.Update.Response.Root { body = new() { user = new() { birthday = "1" } } }, "5+6, old, Ann, 3, 7:1" },
        { new Api.Transfer.Change.Response.Root { body = new() { user = new() } }, "5+6, , Ann, 3, 7:1" },
        {
            new Api.Tutorial.Progress.Response.Root { body = new() { user = new() { main_tutorial_id = 8 } } },
            "5+6, old, Ann, 3, 8:0"
        },
        { new Api.Story.Main.Response.Root { body = new() { user = new() } }, "5+6, old, Ann, 3, 7:1" },
        { new Api.Story.Main.Response.Root { body = new() { user = new() { clear_section_id = 4 } } }, "5+6, old, Ann, 4, 7:1" },
        { new Api.Title.Equipment.Response.Root { body = new() }, "5+6, old, Ann, 3, 7:1" },
        { new Api.Title.Equipment.Response.Root(), "5+6, old, Ann, 3, 7:1" },
    };

    /// <summary>
    /// Each member of a delta replaces the player's whole member of that name, also by an empty array, and no other.
    /// </summary>
    [Fact]
    public void A_delta_replaces_what_it_carries()
    {
        // The store is not reset between rounds, so each one also shows that members merged
        // earlier survive.
        foreach (var member in typeof(ItemSaveInfoObject).GetFields())
        {
            var type = member.FieldType;
            // An empty array is a value here and must replace what is there; null is what means
            // "not carried".
            var value = type.IsArray ? Array.CreateInstance(type.GetElementType()!, 0) : Activator.CreateInstance(type)!;
            var delta = new ItemSaveInfoObject();
            member.SetValue(delta, value);
            var expected = Members();
            // If UserObject had no field of this name, this would add a key that Members() lacks
            // and the comparison would fail. So each member of a delta needs a namesake in the
            // player's data.
            expected[member.Name] = value;
            _store.MergeUserData(delta);
            // A delta whose members are all null must change nothing, and must not raise the
            // counter checked below.
            _store.MergeUserData(new ItemSaveInfoObject());
            Assert.Equal(expected, Members());
        }
        // One round of the loop carried u_status, and that one alone counts.
        Assert.Equal(1, _store.CountOfUpdatedUStatus);

        Dictionary<string, object?> Members() =>
            typeof(UserObject).GetFields().ToDictionary(field => field.Name, field => field.GetValue(_store.userData));
    }

    /// <summary>
    /// A missing field is treated by the kind of reply. Title equipment replaces both titles, so a
    /// missing second one is cleared; a transfer change clears a missing code; tutorial progress
    /// sets the help back to 0. A player update leaves a missing name but takes an empty one, and a
    /// story reply without a section keeps 3. Without a user or a body nothing changes.
    /// </summary>
    [Theory]
    [MemberData(nameof(PartialRecords), DisableDiscoveryEnumeration = true)]
    public void A_partial_player_record_has_rules_of_its_own(Reply reply, string left)
    {
        var player = new UserObject
        {
            title_id = 5,
            title_id2 = 6,
            transfer_code = "old",
            player_name = "Ann",
            clear_section_id = 3,
            main_tutorial_id = 7,
            scene_tutorial_id = 1,
        };
        _store.SetUserData(player);
        Accept(reply);
        // Reads the object that was handed to SetUserData, so the merge has to write into that
        // very record and not into a replacement.
        Assert.Equal(
            left,
            $"{player.title_id}+{player.title_id2}, {player.transfer_code}, {player.player_name}, {player.clear_section_id}, " +
            $"{player.main_tutorial_id}:{player.scene_tutorial_id}");
    }

    /// <summary>The arrays that no delta holds come with the replies that are about them.</summary>
    [Fact]
    public void Every_success_merges_and_no_refusal_does()
    {
        var deck = new UDeckPerformanceObject[1];
        var coins = new ItemSaveInfoObject { u_status = new UStatusObject() };
        // The refusal goes first: after a success the data would already be there, and a wrongly
        // merged refusal would go unseen. Both replies have status 200, so injustice_flag alone
        // stops the merge.
        foreach (var refused in (int[])[1, 0])
        {
            Accept(new Api.Performance.Start.Response.Root
            {
                body = new() { injustice_flag = refused, u_deck_performance = deck, item_save_info = coins },
            });
            Assert.Equal(refused == 0 ? deck : null, _store.userData.u_deck_performance);
            Assert.Equal(refused == 0 ? coins.u_status : null, _store.userData.u_status);
        }
        // Whatever an operation answers, there is a merge for it.
        foreach (var operation in ApiOperations.All)
        {
            var reply = (Reply)Activator.CreateInstance(operation.Reply.RecordType)!;
            // Replies without a body field go in as they are; the others get an empty body, so
            // each merge must cope with missing contents.
            if (operation.Reply.RecordType.GetField("body") is { } body)
                body.SetValue(reply, Activator.CreateInstance(body.FieldType));
            Accept(reply);
        }
    }

    [Fact]
    public void A_friend_list_that_a_reply_lacks_is_emptied()
    {
        FriendListObject[] ann = [new()], bob = [new()], eve = [new()];
        // Fetched once and read after every step, so the store must update this bundle in place.
        var friends = _store.friendBundleData;
        var all = new Api.Info.Friend.Response.Root
        {
            body = new() { friend_list = ann, friend_request_list = bob, friend_accept_list = eve, guest_list = ann },
        };
        // Without all_flag just the guest list is taken from the reply, though it carries all
        // four.
        Accept(all, new Api.Info.Friend.Request.Main());
        Assert.Equal((null, null, null, ann), Lists());
        Accept(all, new Api.Info.Friend.Request.Main { all_flag = 1 });
        Assert.Equal((ann, bob, eve, ann), Lists());
        // When friend_list_date is present, even empty, the friend list is replaced and the
        // requests stay. Without it, as in the next reply, the friend list stays and the missing
        // request list is emptied.
        Accept(new Api.Friend.Request.Response.Root { body = new() { friend_list_date = "", friend_list = eve } });
        Assert.Equal((eve, bob, eve, ann), Lists());
        Accept(new Api.Friend.Request.Response.Root { body = new() });
        Assert.Equal((eve, null, eve, ann), Lists());
        // An agreement replaces three lists at once: the two that it lacks become null, and the
        // guests stay.
        Accept(new Api.Friend.Agree.Response.Root { body = new() { friend_list = ann } });
        Assert.Equal((ann, null, null, ann), Lists());

        (FriendListObject[]?, FriendListObject[]?, FriendListObject[]?, FriendListObject[]?) Lists() =>
            (friends.friendList, friends.friendRequestList, friends.friendAcceptList, friends.guestList);
    }

    [Fact]
    public void Of_a_master_table_that_comes_twice_the_later_one_counts()
    {
        MCharaObject[] basic = [new()], low = [new()];
        MVoiceObject[] voices = [new()];
        _store.MergeMasterData(new MasterObject { basic_revision = 3, low_revision_flag = 1, m_chara = basic, m_card = [] });
        _store.MergeMasterData(new Api.Info.Low.Response.Master.MasterObject { m_chara = low, m_voice = voices });
        // An empty table that comes later doesn't wipe a filled one: the voices stay. This differs
        // from a player's delta, where an empty array replaces.
        _store.MergeMasterData(new MasterObject { m_voice = [] });
        var master = _store.masterData;
        // The revision and the flag of the first object are not taken over, so both stay 0.
        Assert.Equal((0, 0, low, voices), (master.basic_revision, master.low_revision_flag, master.m_chara, master.m_voice));
        Assert.NotNull(master.m_card);
    }

    [Theory]
    [InlineData(530, "2020-01-31 10:00:00", "back at noon", "False, back at noon, 2020-01-31 10:00:00")]
    [InlineData(530, "", "", "False, soon, 2020-01-31 09:00:00")]
    [InlineData(432, "2020-01-31 10:00:00", "news", "True, soon, 2020-01-31 10:00:00")]
    [InlineData(999, "2020-01-31 10:00:00", "news", "False, soon, 2020-01-31 09:00:00")]
    public void Each_reply_brings_the_time_and_some_a_message(int status, string date, string message, string expected)
    {
        // Sets the state to fall back on: "soon" at 09:00. In the cases, 530 brings time and
        // message, but empty strings keep the old ones; 432 brings the time and sets
        // ExistNewVerApp; 999 changes nothing.
        Accept(
            new Api.Mypage.Mypage.Response.Root { execute_date = "2020-01-31 09:00:00", dialog_message = "soon" }, status: 530);
        Accept(new Api.Mypage.Mypage.Response.Root { execute_date = date, dialog_message = message }, status: status);
        Assert.Equal(expected, $"{_store.ExistNewVerApp}, {_store.LatestDialogMessage}, {_store.LatestExecuteDate}");
    }

    private void Accept(Reply reply, object? request = null, int status = 200)
    {
        reply.status_code = status;
        // Single throws unless exactly one operation has this reply type, so reply types must stay
        // unique among the operations used here.
        _store.Accept(ApiOperations.All.Single(operation => operation.Reply.RecordType == reply.GetType()).Type, reply, request);
    }
}
