namespace K7.Game;

/// <summary>
/// The partners that are chosen for a level up. After every change it has them reckoned, and tells the screen what follows.
/// </summary>
/// <param name="m_cardGrayedOut">Nothing more can be chosen.</param>
/// <param name="m_cardGrayedOutNormal">The last level is reached, so the commonest cards are of no use.</param>
/// <param name="m_buttonGrayedOut">Nobody is chosen.</param>
/// <param name="m_buttonGrayedOutCoin">The player can't pay for them.</param>
/// <param name="m_comScrollView">The list of stacks.</param>
public sealed class LevelUpSelectData(
    Action<int>? memberCountChanged, Action<int>? warehouseCountChanged, Action? m_cardGrayedOut, Action? m_cardGrayedOutNormal,
    Action? m_cardGrayedOutRelease, Action? m_buttonGrayedOut, Action? m_buttonGrayedOutCoin, Action? m_buttonGrayedOutRelease,
    Action? m_onChangeSelectingCardCount, Func<List<SelectCardData>, MemberLevelUpInfo.GrayedOutFlagCategory> m_setInfo,
    CommonCamScrollView? m_comScrollView)
{
    private const int m_kMaxSelect = CardSelection.MaxSelect;

    private readonly CardSelection m_members = new();

    /// <summary>Cards and those of stacks, as they were chosen.</summary>
    public List<SelectCardData> selectCardDataList { get; private set; } = [];

    public List<UCardObject> mamberSelectUCardObjList => m_members.Cards;

    public int memberSelectCount => m_members.Count;

    public int warehouseSelectCount => selectCardDataList.Count - memberSelectCount;

    public List<MaterialCardData> MaterialCardDataList => MemberCardDataManager.Instance!.materialCardDataList;

    public bool IsLevelMax { get; private set; }

    /// <summary>Whether the last level is reached, and the lead skill's too.</summary>
    public bool IsStatusMax { get; private set; }

    public bool IsMaxSelect => selectCardDataList.Count >= m_kMaxSelect;

    public bool Contains(UCardObject card) => m_members.Contains(card);

    public void AddSelectCardData(UCardObject card)
    {
        selectCardDataList.Add(new SelectCardData(card));
        m_members.Add(card);
        ChangeSelectCardCount();
    }

    public void AddSelectCardData(int cardId)
    {
        selectCardDataList.Add(new SelectCardData(cardId));
        CountStack(cardId, 1);
    }

    public void RemoveSelectCardData(UCardObject card)
    {
        selectCardDataList.RemoveAll(entry => entry.uCardObj?.card_no == card.card_no);
        m_members.Remove(card);
        ChangeSelectCardCount();
    }

    public void RemoveSelectCardData(int cardId)
    {
        var last = selectCardDataList.FindLastIndex(entry => entry.cardId == cardId);
        if (last < 0)
            return;
        selectCardDataList.RemoveAt(last);
        CountStack(cardId, -1);
    }

    /// <summary>What the stacks count as chosen is the caller's to reset.</summary>
    public void ClearSelectCardData()
    {
        selectCardDataList = [];
        m_members.Clear();
        ChangeSelectCardCount();
    }

    public void ChangeSelectCardCount()
    {
        var result = m_setInfo(selectCardDataList);
        (IsLevelMax, IsStatusMax) = (result.levelMax, result.StatusMax);
        memberCountChanged?.Invoke(memberSelectCount);
        warehouseCountChanged?.Invoke(warehouseSelectCount);
        checkCount(result);
    }

    /// <summary>Greys out the cards that are of no use by now.</summary>
    public void GrayOutCards() =>
        (IsMaxSelect || IsStatusMax ? m_cardGrayedOut : IsLevelMax ? m_cardGrayedOutNormal : m_cardGrayedOutRelease)?.Invoke();

    private void checkCount(MemberLevelUpInfo.GrayedOutFlagCategory result)
    {
        if (selectCardDataList.Count == 0)
            m_buttonGrayedOut?.Invoke();
        else
            (result.coin ? m_buttonGrayedOutCoin : m_buttonGrayedOutRelease)?.Invoke();
        GrayOutCards();
        m_onChangeSelectingCardCount?.Invoke();
        m_comScrollView?.OnRefresh();
    }

    private void CountStack(int cardId, int change)
    {
        if (MaterialCardDataList.Find(stack => stack.CardId == cardId) is { } stack)
            stack.SelectNum += change;
        ChangeSelectCardCount();
    }
}
