/*
 * Builds the small set of master and player data that the data tests start from and puts it into
 * the game's store the way replies would. Begin merges the master tables, sets the player, accepts
 * the card growth numbers and then sets the clock; Today and Answer move the clock later. Many
 * tests have results worked out from these numbers, so changing a value here means checking them
 * too.
 */
using K7.Api;
using K7.Api.Master;
using K7.Api.User;

namespace K7.Game.Tests.data;

using Low = Api.Info.Low.Response;

/// <summary>A small troupe and its director, as the server would send them. Every test may change what it needs.</summary>
internal static class SmallTroupe
{
    /// <summary>
    /// As an int, because rarity and the keys of the growth tables are plain numbers.
    /// </summary>
    private const int Sr = (int)Sys.Rarity.SR;

    /// <summary>Puts them into the game's store.</summary>
    public static void Begin()
    {
        SysRequest.Store.MergeMasterData(Troupe());
        SysRequest.Store.SetUserData(Director());
        // The growth numbers are not part of the master tables; they come with this reply, and
        // levels and parameters are computed from them.
        SysRequest.Store.Accept(enApiType.InfoLow, new Low.Root { status_code = 200, body = new() { card = Growth() } }, null);
        Today("2024-05-09 12:00:00");
    }

    /// <summary>
    /// Sets the clock directly, without a reply. It needs an AppUser instance to exist.
    /// </summary>
    public static void Today(string date) => AppUser.Instance!.SaveServerTime(date);

    /// <summary>The home screen's reply, which tells the time.</summary>
    public static void Answer(string date)
    {
        // Here the time comes from execute_date, by way of the store, so a test also covers how a
        // reply moves the clock.
        var reply = new Api.Mypage.Mypage.Response.Root { status_code = 200, execute_date = date, body = new() };
        SysRequest.Store.Accept(enApiType.MypageMypage, reply, null);
    }

    /// <summary>Two members with a card in two stages each, a third one, and a coach who is fed to others.</summary>
    private static MasterObject Troupe() => new()
    {
        m_chara =
        [
            new() { chara_id = 1, team_type = 1, chara_type = 1, chara_first_name_id = 1, chara_last_name_id = 1 },
            new() { chara_id = 2, team_type = 6, chara_type = 2, chara_first_name_id = 2 },
            new() { chara_id = 3, team_type = 2, chara_type = 1, chara_first_name_id = 3, chara_last_name_id = 3 },
            new() { chara_id = 9, team_type = 1, chara_type = 4 },
        ],
        m_card =
        [
            new()
            {
                // Its 300 to 200 splits the 50 points of a level into 30 and 20. Cards 20 and 21
                // are two stages of one bloom group, and 30 has no parameters, for the case
                // without shares.
                card_id = 10, chara_id = 1, bloom_group_id = 1, rarity = 1, attr_type = 1, section_id = 1,
                comedy = 300, action = 200,
            },
            new() { card_id = 20, chara_id = 1, bloom_group_id = 2, rarity = Sr, attr_type = 1, section_id = 2 },
            new()
            {
                card_id = 21, chara_id = 1, bloom_group_id = 2, rarity = Sr, attr_type = 1, section_id = 2, bloom = 1,
                comedy = 2500, action = 1600, serious = 900, card_name_id = 21,
            },
            new() { card_id = 30, chara_id = 2, bloom_group_id = 3, rarity = Sr, attr_type = 2, section_id = 1 },
            new() { card_id = 40, chara_id = 3, bloom_group_id = 4, rarity = Sr, attr_type = 3, section_id = 1 },
            new() { card_id = 90, chara_id = 9, bloom_group_id = 9, rarity = 1, attr_type = 1, section_id = 1 },
        ],
        m_player_rank =
        [
            new() { player_rank = 54, exp = 1000 }, new() { player_rank = 55, exp = 1500 },
            new() { player_rank = 56, exp = 2100 },
        ],
    };

    /// <summary>
    /// Card 10 is there twice, as 104 and 105, so that copies can be counted. The decks leave slots
    /// free and share card 101 in different places. Items, album and events are not sent, so tests
    /// can ask about missing lists or set their own.
    /// </summary>
    private static UserObject Director() => new()
    {
        u_status = new() { player_rank = 54, player_exp = 1100 },
        u_card =
        [
            new() { card_no = 101, card_id = 21 }, new() { card_no = 102, card_id = 30 }, new() { card_no = 103, card_id = 40 },
            new() { card_no = 104, card_id = 10 }, new() { card_no = 105, card_id = 10 },
        ],
        u_deck_performance =
        [
            new() { deck_no = 1, card_no_1 = 101, card_no_2 = 102, card_no_5 = 103 },
            new() { deck_no = 2, card_no_1 = 104, card_no_4 = 101 },
        ],
    };

    /// <summary>SR cards have 60 levels, 10 more in bloom and 20 more after the ultimate evolution; N cards have 20.</summary>
    private static Low.Card.CardObject Growth() => new()
    {
        param = new()
        {
            level_max = new() { [1] = 20, [Sr] = 60 },
            intimacy_max = new() { [1] = 100, [Sr] = 200 },
            levelup_exp = new() { basic_val = new() { [Sr] = 100 }, level_coefficient = new() { [Sr] = 20 } },
            levelup_param_add = new() { [1] = 50, [Sr] = 730 },
            ultimate_levelup_param_add = new() { [1] = 1000, [Sr] = 365 },
        },
        bloom = new() { add_level = new() { [1] = 10 } },
        evolution_ultimate = new() { add_level = new() { [1] = 1000, [Sr] = 20 } },
        specialtraining = new() { add_parameter = new() { [1] = 5, [Sr] = 120 } },
    };
}
