namespace K7.Game;

/// <summary>How much of something the player has.</summary>
public static partial class SysUser
{
    public static int DiamondCount => Instance.u_status is { } status
        ? (int)Math.Min((long)status.diamond_purchase + status.diamond_free, Sys.DiamondCountMax)
        : 0;

    public static int CoinCount => Instance.u_status?.coin ?? 0;

    public static int FriendPt => Instance.u_status?.friend_point ?? 0;

    public static int CardCount => Instance.u_card?.Length ?? 0;

    public static int CardCountMax => Instance.u_status?.card_max ?? 0;

    public static int FrinedCountMax => SysMaster.GetPlayerRankObject(AppUser.Rank)?.friend_max ?? 0;

    public static int TicketCount => getTicket(Sys.ItemID.PlatinumTicket);

    public static int TicketMixCount => getTicket(Sys.ItemID.TicketMixID);

    public static int TicketSpringCount => getTicket(Sys.ItemID.TicketSpringID);

    public static int TicketSummerCount => getTicket(Sys.ItemID.TicketSummerID);

    public static int TicketAutumnCount => getTicket(Sys.ItemID.TicketAutumnID);

    public static int TicketWinterCount => getTicket(Sys.ItemID.TicketWinterID);

    public static int ScoutLetterCount => GetItemNum(Sys.ItemID.ScoutLetter);

    public static int ScoutLetterS_Count => GetItemNum(Sys.ItemID.ScoutLetterS);

    public static int GetBookmarkItemCount() => GetItemNum(Sys.ItemID.BookmarkItemId);

    public static int GetItemNum(int item_id) => GetItemObject(item_id)?.num ?? 0;

    /// <summary>The number of a ticket; 0 for all that is no ticket.</summary>
    public static int getTicket(int ticket_id) => ticket_id
        is Sys.ItemID.PlatinumTicket or Sys.ItemID.TicketMixID or Sys.ItemID.TicketSpringID
        or Sys.ItemID.TicketSummerID or Sys.ItemID.TicketAutumnID or Sys.ItemID.TicketWinterID
        ? GetItemNum(ticket_id)
        : 0;

    /// <summary>How much the player already has of what a reward brings.</summary>
    public static int GetRewardItemCount(int itemType, int? option_id) => (Sys.ItemType)itemType switch
    {
        Sys.ItemType.FreeDiamond => DiamondCount,
        Sys.ItemType.Coin => CoinCount,
        Sys.ItemType.FriendPoint => FriendPt,
        Sys.ItemType.Card => CardNum(option_id ?? 0),
        Sys.ItemType.ConsumeItem or Sys.ItemType.TrainingItem or Sys.ItemType.OthersItem => GetItemNum(option_id ?? 0),
        _ => 0,
    };

    /// <summary>Whether the player has had every bonus that comes with purchases, as often as it is given.</summary>
    public static bool IsAllGetProductBonusObject()
    {
        if (Instance.u_product_bonus is not { Length: > 0 } received || Master.m_product_bonus is not { Length: > 0 } offered)
            return false;
        var left = 0;
        foreach (var row in offered)
        {
            left += row.max_bonus_count;
            if (left == 0)
                return false;
        }
        foreach (var row in received)
            left -= row.get_bonus_count;
        return left == 0;
    }

    /// <summary>Cards that are fed to others lie on a pile; all others, also those for sale, each by itself.</summary>
    private static int CardNum(int card_id) =>
        SysMaster.CharaType_Material.Contains((Sys.CharaType)(SysMaster.GetCharaObjectFromCardID(card_id)?.chara_type ?? 0))
            ? Rows.Find(Instance.u_card_material, card_id, row => row.card_id)?.num ?? 0
            : Rows.Sum(Instance.u_card, card_id, row => row.card_id, _ => 1);
}
