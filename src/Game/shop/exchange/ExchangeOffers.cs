using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using TabType = K7.Game.AppSceneExchange.TabType_Ex;

namespace K7.Game;

/// <summary>What the exchange's rows say about the player: which are listed, and how often each can still be had.</summary>
public static class ExchangeOffers
{
    /// <summary>The offers of a tab that have not ended, in their order.</summary>
    public static IEnumerable<MExchangeObject> Listed(TabType tab) => (SysMaster.Instance.m_exchange ?? [])
        .Where(offer => offer.special_exchange_flag != 1 && offer.exchange_category == (int)tab)
        .Where(offer => !string.IsNullOrEmpty(offer.ed_date) && !Sys.IsOverDate(offer.ed_date))
        .OrderBy(offer => offer.sort_no);

    /// <summary>Nothing for as often as one likes.</summary>
    public static int? Remaining(this MExchangeObject offer) => offer.max_count == 0 ? null
        : Math.Max(0, offer.max_count - (SysUser.GetExchangeObject(offer.exchange_id)?.get_count ?? 0));

    public static bool IsLeft(this MExchangeObject offer) => offer.Remaining() != 0;

    public static ItemEventInfoObject Reward(this MExchangeObject offer) => offer.to!.item_event_info![0];

    /// <summary>What is used up goes last.</summary>
    public static IEnumerable<int> IdsInOrder(IEnumerable<MExchangeObject> offers) =>
        offers.OrderBy(offer => !offer.IsLeft()).Select(offer => offer.exchange_id);

    public static string NameOf(ItemEventInfoObject good) =>
        SysString.GetRewardItem(good.type, good.option_id, SysString.CardNameType.CardNameOnly, SysString.TitleNameType.TwoLine);

    /// <summary>The year of the theater in which a set's first line was heard.</summary>
    public static int YearOf(int packageId) =>
        SysMaster.GetVoiceObjectList(packageId) is [var first, ..] ? Sys.GetYearCount(SysRequest.StringToDate(first.op_date)) : 0;

    public static string YearName(int year) => SysString.Format(SysString.GetCommon(CommonId.Year0), year);
}
