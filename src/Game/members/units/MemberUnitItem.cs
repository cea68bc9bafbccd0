using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// One unit as a row of cards. A tap on a place chooses another card for it, holding it shows the card's detail.
/// </summary>
public sealed class MemberUnitItem : MonoAutoHierarchy
{
    [Part("Plate")] public Sprite baseItem = null!;
    [Part("Filter")] private SceneObject? filter;

    /// <summary>By slot, the lead's first; the template says where they stand.</summary>
    [Part("Slot_#")] private SceneObject[] m_ctrlCards = [];

    private Sys.UnitType m_unitType;
    private int m_unitNum;
    private bool m_nowLessonFlag;
    private Action? m_labelUpdateDel;

    public MemberUnitItem() => IsResting = true;

    private static MemberDialogManager Dialogs => MemberDialogManager.Instance!;

    private long?[] Cards => MemberDecks.CardsOf(m_unitType, m_unitNum);

    /// <param name="num">Which unit of that kind, from 0.</param>
    /// <param name="del">Runs now and after every change.</param>
    /// <param name="nowLessonFlag">Whether the unit holds an unfinished lesson.</param>
    public void UnitInitData(Sys.UnitType unitType, int num, Action? del, bool nowLessonFlag)
    {
        (m_unitType, m_unitNum, m_labelUpdateDel, m_nowLessonFlag) = (unitType, num + 1, del, nowLessonFlag);
        filter?.SetActive(nowLessonFlag);
        Show();
    }

    public void UnitClear() => Change(new long?[m_ctrlCards.Length]);

    protected override void Wake() => buttonSetting();

    private void buttonSetting()
    {
        foreach (var (index, place) in m_ctrlCards.Index())
        {
            place.OnTap(() => unitCheckSet(index + 1));
            LongTapHelper.Get(place).OnLongTap = () =>
            {
                if (Cards[index] is { } cardNum && SysUser.GetCardObject(cardNum) is { } card)
                    Dialogs.ProfileDialogOpen(card);
            };
        }
    }

    private void Show()
    {
        var inSet = m_unitType == Sys.UnitType.Performance
            ? SysUser.GetBoostCardObjectList(m_unitNum).FindAll(boost => boost.effSeason)
            : [];
        foreach (var (place, cardNum) in m_ctrlCards.Zip(Cards))
        {
            var cardId = SysUser.GetCardObject(cardNum ?? UICard.NoNumber)?.card_id;
            place.GetComponentInChildren<UICard>(includeInactive: true)!.Init(
                cardNum, AppSceneMember.TagName, m_unitType, inSet.Exists(boost => boost.boostObject.card_id == cardId));
        }
        m_labelUpdateDel?.Invoke();
    }

    /// <param name="slot">From 1, which is the lead's.</param>
    private void unitCheckSet(int slot)
    {
        var cardNum = Cards[slot - 1];
        if (m_nowLessonFlag)
            Dialogs.SimpleMiDialogOpen(
                SysString.GetMember(Text.Mb_Dialog_Title19), SysString.GetMember(Text.Mb_Dialog_Text12), UIDialog.Icon.Caution);
        else if (m_unitType == Sys.UnitType.Performance)
            Dialogs.CompareActDialogOpen(
                cardNum ?? UICard.NoNumber, m_unitType, m_unitNum, chosen => changeChr(slot, chosen),
                m_unitNum <= MemberUnitPerformance.AttributeUnits && slot == 1 && cardNum is not null);
        else
            Dialogs.SelectActDialogOpen(cardNum ?? UICard.NoNumber, m_unitType, m_unitNum, chosen => changeChr(slot, chosen));
    }

    /// <summary>A card that is in the unit already changes places with the one that was here.</summary>
    private void changeChr(int slot, long cardNum)
    {
        var cards = Cards;
        UnitRow.Put(cards, slot, cardNum);
        Change(cards);
    }

    private void Change(long?[] cards)
    {
        MemberDecks.Edit(m_unitType, m_unitNum, cards);
        Show();
    }
}
