using K7.Server.Rules;

namespace K7.Server.Accounts;

/// <summary>What a new player begins with.</summary>
internal static class Beginning
{
    private const int LessonDecks = 5, PerformanceDecks = 6;
    private const int FirstTutorialStep = 2; // the prologue, which follows registration
    private const int LockSSR = 8; // the rarest cards are locked when they come

    public static void Make(Call call)
    {
        var start = call.Rules.new_player ?? new();
        var user = call.User;
        user.public_id = PublicId(user.player_id);
        user.in_date = ServerClock.Text(call.Now);
        var skip = call.Server.Settings.Switches.SkipTutorial;
        user.main_tutorial_id = skip ? Tutorial.End : FirstTutorialStep;
        user.main_tutorial_clear_flag = skip ? 1 : 0;
        user.transfer_code = Handover.NewCode();
        user.u_option = new UOptionObject { auto_card_lock_bit = LockSSR };
        user.u_continue = new UContinueObject();
        user.u_status = new UStatusObject { player_rank = 1, card_max = start.card_max, sp = Stamina.SpMax };
        user.u_status.lp = Stamina.LpMax(call);
        call.Hidden.status_time = call.Now.Ticks / TimeSpan.TicksPerSecond;

        foreach (var cardId in start.cards ?? [])
            Cards.Add(call, cardId, 1);
        MakeDecks(call);
        Goods.Give(call, start.gifts, "Welcome");
        Goods.Send(call, start.presents, "A welcome from Lantern Street");
        Titles.Earn(call, start.title_id);
        foreach (var title in user.u_title!)
            title.receipt_flag = 1;
        user.title_id = start.title_id;

        Stories.CatchUp(call);
        Programs.Open(call);
        Programs.OpenSpots(call);
        Calendar.CatchUp(call);
        // Nothing of this is news, but for the neighbour who has asked to be a friend.
        user.u_mypage_announce = new UMypageAnnounceObject { friend_accept_flag = Notices.Of(call).friend_accept_flag };
        Presents.Count(call);
    }

    // Screens count on full decks, and on a leader of their own attribute in the first three performance decks.
    private static void MakeDecks(Call call)
    {
        var user = call.User;
        (long No, MCardObject Kind)[] owned = [.. user.u_card!.Select(card => (card.card_no, Cards.Kind(call, card.card_id)))];
        var first = Led(attribute: 0);
        user.u_deck_lesson = [.. Enumerable.Range(1, LessonDecks).Select(no => new UDeckLessonObject
        {
            deck_no = no, deck_name = $"Unit {no}", main_deck_flag = no == 1 ? 1 : 0,
            card_no_1 = first[0], card_no_2 = first[1], card_no_3 = first[2], card_no_4 = first[3], card_no_5 = first[4],
        })];
        // The game keeps a show's cast in this row from one visit to the next, also before a first show has saved it.
        user.u_deck_theater = [new() { deck_no = 1, deck_name = "1" }];
        user.u_deck_performance =
        [
            .. from no in Enumerable.Range(1, PerformanceDecks)
               let cards = Led(no)
               select new UDeckPerformanceObject
               {
                   deck_no = no, deck_name = $"Unit {no}",
                   card_no_1 = cards[0], card_no_2 = cards[1], card_no_3 = cards[2], card_no_4 = cards[3], card_no_5 = cards[4],
               },
        ];
        user.u_deck_favorite =
        [
            new UDeckFavoriteObject
            {
                deck_no = 1, deck_name = "Favorites",
                card_no_1 = first[0], card_no_2 = first[1], card_no_3 = first[2], card_no_4 = first[3], card_no_5 = first[4],
            },
        ];
        var partner = owned.First(card => card.Kind.chara_id != owned[0].Kind.chara_id).No;
        user.u_deck_workspot =
            [new UDeckWorkspotObject { deck_no = 1, deck_name = "1", card_no_1 = first[0], card_no_2 = partner }];

        // The first card of the attribute leads, and the others stand as they came.
        long[] Led(int attribute) =>
            [.. owned.Where(card => card.Kind.attr_type == attribute).Take(1).Union(owned).Select(card => card.No)];
    }

    // Nine digits that no two players share and that don't tell how many there are.
    private static uint PublicId(uint playerId) => (uint)(100_000_000 + playerId * 433_494_437L % 900_000_000);
}
