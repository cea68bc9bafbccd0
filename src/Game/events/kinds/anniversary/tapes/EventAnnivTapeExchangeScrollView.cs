/*
 * Builds the list of exchange ids from the chosen teams and the order, and has the base class show
 * it. Each change stores its setting and then goes through RefreshList, which rebuilds the ids
 * before it reports their number.
 */
using ArrowType = K7.Game.CommonSortButtonSet.ArrowType;

namespace K7.Game;

/// <summary>The offers for tapes, team by team as they were chosen. Those that are used up come last in either order.</summary>
public sealed class EventAnnivTapeExchangeScrollView : CommonCamScrollView
{
    /// <summary>
    /// The base class is given this very list in Init, so it is cleared and refilled, never
    /// replaced.
    /// </summary>
    private readonly List<int> m_exchangeIdList = [];
    private List<Enum> m_enumType = [Sys.Filter.Class.All];
    private ArrowType m_arrowType = ArrowType.Up;

    public void Init()
    {
        createFilterList(m_enumType);
        OnStart(AppSceneEventAnnivTapeExchange.kPathEventAnnivTapeExchangeItem, m_exchangeIdList,
            AppSceneEventAnnivTapeExchange.kTagName);
    }

    public void OnFilter(List<Enum> chosen)
    {
        m_enumType = chosen;
        OnFilter(0, true);
        RefreshList(fromTop: true);
    }

    public void ReserveList(ArrowType arrow)
    {
        m_arrowType = arrow;
        RefreshList(fromTop: true);
    }

    public void RefreshList(bool fromTop)
    {
        createFilterList(m_enumType);
        OnFilter(m_exchangeIdList.Count, fromTop);
    }

    private void createFilterList(List<Enum> chosen)
    {
        var offers = chosen.OfType<Sys.Filter.Class>().SelectMany(team => TapeOffer.All().Where(offer => offer.IsOf(team)));
        m_exchangeIdList.Clear();
        // OrderBy is stable and puts false before true. If 2 of the offers 1, 2, 3 is used up, Up
        // gives 1, 3, 2 and Down gives 3, 1, 2.
        m_exchangeIdList.AddRange((m_arrowType == ArrowType.Down ? offers.Reverse() : offers)
            .OrderBy(offer => !AppSceneEventAnnivTapeExchange.EnableExchange(offer.Row, offer.Done))
            .Select(offer => offer.Row.exchange_id));
    }
}
