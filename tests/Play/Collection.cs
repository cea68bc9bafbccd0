using K7.Api;
using K7.Api.Master;
using K7.Api.User;
using K7.Game;
using K7.Server.World;

namespace K7.Play;

/// <summary>
/// Gives the player a collection of any size out of the whole world, without asking the server: cards of every kind, level and
/// bloom, some of them locked, and decks that hold the first ones. The same number gives the same cards.
/// </summary>
public static class Collection
{
    /// <summary>The same with all pictures of the cards, as a screen has them when it opens.</summary>
    public static void Give(Driver driver, int count, string tag = "Gallery")
    {
        Give(count);
        SysDownload.UserCards(tag);
        SysDownload.Download(
            SysUser.Instance.u_card!.Select(card => SysPath.GetCard05(card.card_id)).Append(SysPath.GetCard05(0)), tag);
        driver.WaitUntil(() => !AppResourceManager.IsDownload, "the pictures of the cards", 60);
    }

    public static void Give(int count)
    {
        var world = GameWorld.Load(GameSettings.Current.ContentFolder);
        var store = SysRequest.Store;
        store.MergeMasterData(world.Master);
        store.Accept(enApiType.InfoLow, new Api.Info.Low.Response.Root { status_code = 200, body = world.LowData }, null);
        store.SetUserData(Player(world.Master, count));
    }

    private static UserObject Player(MasterObject master, int count)
    {
        var kinds = master.m_card!;
        UCardObject[] cards = [.. Enumerable.Range(1, count).Select(no => Card(no, kinds[no * 37 % kinds.Length]))];
        var groups = kinds.Select(card => card.bloom_group_id).Distinct().Order().ToArray();
        return new UserObject
        {
            player_id = 1,
            main_tutorial_clear_flag = 1,
            in_date = "2024-05-01 00:00:00",
            u_status = new() { player_rank = 24, card_max = Math.Max(300, count), coin = 348200, diamond_free = 1280 },
            u_card = cards,
            u_card_intimacy =
                [.. groups.Select((group, i) => new UCardIntimacyObject { bloom_group_id = group, intimacy = i * 41 % 301 })],
            u_card_album =
            [
                .. cards.DistinctBy(card => card.card_id).OrderBy(card => card.card_id)
                    .Select(card => new UCardAlbumObject { card_id = card.card_id, get_type = 1, ultimate = card.ultimate }),
            ],
            u_deck_lesson = [new() { deck_no = 1, card_no_1 = 1, card_no_2 = 2, card_no_3 = 3, card_no_4 = 4, card_no_5 = 5 }],
            u_deck_performance = [new() { deck_no = 1, card_no_1 = 6, card_no_2 = 7, card_no_3 = 8 }],
            u_deck_favorite = [new() { deck_no = 1, card_no_1 = 1, card_no_2 = 2 }],
            u_deck_workspot = [new() { deck_no = 1, card_no_1 = 2 }],
        };
    }

    private static UCardObject Card(int no, MCardObject kind)
    {
        var isEvolved = kind.bloom == Sys.BloomCountMax && no % 3 == 0;
        var most = SysMaster.GetCardMaxLevel(kind.card_id, isEvolved ? 1 : 0);
        var level = no % 4 == 0 ? most : 1 + no * 13 % most;
        return new()
        {
            card_no = no,
            card_id = kind.card_id,
            card_level = level,
            card_exp =
                (SysMaster.GetLevelTotalExp(level, kind.card_id) + SysMaster.GetLevelTotalExp(level + 1, kind.card_id)) / 2,
            star_level = 1 + no % 10,
            specialtraining = no % 4,
            favorite_flag = no % 5 == 0 ? 1 : 0,
            ultimate = isEvolved ? 1 : 0,
        };
    }
}
