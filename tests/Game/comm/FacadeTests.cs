using K7.Api;
using K7.Api.Shared;
using K7.Api.User;

namespace K7.Game.Tests.comm;

public sealed class FacadeTests : ServedGame
{
    [Fact]
    public void Decks_are_sent_as_the_player_left_them()
    {
        Store.userData.u_deck_lesson = [Lesson(1, 11, "A"), Lesson(2, 12, "B"), Lesson(3, 13, "C")];
        Store.userData.u_deck_favorite = [new UDeckFavoriteObject { deck_no = 1, card_no_1 = 5 }];
        SysRequestUnit.DeckLesson([3, 1, 9], Hear);
        SysRequestUnit.DeckFavorite([1], Hear);
        Hears("caller 200", "caller 200");
        var lessons = Sent<Api.Deck.Lesson.Request.Main>(0).deck_lesson!;
        Assert.Equal([(3, 13L), (1, 11L)], lessons.Select(row => (row.deck_no, row.card_no_1!.Value)));
        var favorite = Assert.Single(Sent<Api.Deck.Favorite.Request.Main>(1).deck_favorite!);
        Assert.Equal((5, 0, null), (favorite.card_no_1, favorite.card_no_2, favorite.card_no_6));
    }

    [Fact]
    public void A_new_deck_name_leaves_cards_where_the_player_put_them()
    {
        Store.userData.u_deck_lesson = [Lesson(1, 11, "A"), Lesson(2, 99, "B")];
        Server.Answer(enApiType.DeckNamechange, new Api.Deck.Namechange.Response.Root
        {
            body = new() { u_deck_lesson = [Lesson(1, 11, "new"), Lesson(2, 12, "B"), Lesson(3, 13, "C")] },
        });
        SysRequestMember.DeckNameChange(1, 1, "new", Hear);
        Hears("caller 200");
        Assert.Equal(
            [("new", 11L), ("B", 99L), ("C", 13L)],
            Store.userData.u_deck_lesson.Select(deck => (deck.deck_name!, deck.card_no_1!.Value)));
    }

    [Fact]
    public void A_refill_notes_how_things_stood_before_it()
    {
        var dialogs = Managers.AddComponent<UIDialogRecoverManager>();
        var status = new UStatusObject { sp = 2, sp_next_recovery_time = 600, diamond_free = 30, diamond_purchase = 5 };
        Store.userData.u_status = status;
        AppUser.Instance!.updateSp();
        SysRequestRecover.Sp(new() { count = 1 }, Hear);
        Hears("caller 200");
        Assert.Equal((2, 35), (dialogs.TempSpValue, dialogs.TempDiamondValue));
    }

    [Fact]
    public void Some_tutorial_steps_stay_on_the_device()
    {
        Store.userData.scene_tutorial_id = 6;
        SysRequestTutorial.SetMainTutorialID(13, Hear);
        SysRequestTutorial.SetSub(TutorialSubDef.ScreenType.Main_Tutorial_MyPage, Hear);
        Assert.Equal(2, Heard.Count);
        Assert.Equal(13, Store.userData.main_tutorial_id);
        Hears("caller 200", "caller 200");

        SysRequestTutorial.SetMainTutorialID(12, Hear);
        SysRequestTutorial.SetSub(TutorialSubDef.ScreenType.Anniv2ndEvent, Hear);
        Hears("caller 200", "caller 200");
        var (main, help) = (Sent<Api.Tutorial.Progress.Request.Main>(0), Sent<Api.Tutorial.Progress.Request.Main>(1));
        Assert.Equal((12, null), (main.main_tutorial_id, main.scene_tutorial_id));
        Assert.Equal((null, 6 + (1L << 34)), (help.main_tutorial_id, help.scene_tutorial_id));
    }

    [Theory]
    [InlineData(200, "ok")]
    [InlineData(465, "my list is full")]
    [InlineData(468, "already friends")]
    [InlineData(409, "top 409")]
    public void A_friend_request_has_a_callback_for_each_outcome(int status, string expected)
    {
        var reply = new Api.Friend.Request.Response.Root { body = new() { friend_list_date = "mark" } };
        Server.Answer(enApiType.FriendRequest, reply, status);
        SysRequestFriend.Request(
            7,
            () => Heard.Add("ok"),
            () => Heard.Add("my list is full"),
            null,
            null,
            () => Heard.Add("already friends"),
            null);
        Hears(expected);
        Assert.Equal(status == 200 ? "mark" : null, AppUser.DateFriendList);
    }

    [Fact]
    public void A_greeting_tells_the_friend_points_it_earned()
    {
        Server.Answer(enApiType.FriendGood, new Api.Friend.Good.Response.Root
        {
            body = new()
            {
                remove_flag = 1,
                friend_flower = new() { item_event_info = [Item(3, 10), Item(2, 100), Item(3, 5)] },
            },
        });
        SysRequestFriend.Good(7, (status, points, isRemoved) => Heard.Add($"{status} {points} {isRemoved}"));
        Hears("OK 15 True");
        Server.Answer(enApiType.FriendGood, status: 473);
        SysRequestFriend.Good([7, 8], (status, points, isRemoved) => Heard.Add($"{status} {points} {isRemoved}"));
        Hears("UpperLimit  False");
    }

    private static UDeckLessonObject Lesson(int number, long card, string name) =>
        new() { deck_no = number, card_no_1 = card, deck_name = name };

    private static ItemEventInfoObject Item(int type, int count) => new() { type = type, num = count };

    private T Sent<T>(int place) => Assert.IsType<T>(Server.Calls[place].Record);
}
