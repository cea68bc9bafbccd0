/*
 * Shows one unit on the selection page and lets its members be exchanged. OnAwake makes the icons
 * from their placeholders, ties the taps to the dialogs, and a frame later draws the unit for the
 * first time. SetUnitInfo brings icons, supporters, link skills, start button and point
 * calculation up to date together, so it has to run after the cards change. An exchange starts in
 * ChangeMember, which notes the position, and ends in selectActor, which writes the cards and
 * redraws. The unit itself is kept in the act's record, not here.
 */
using System.Collections;
using static K7.Game.DigestUnitSelUtil;
using Badge = K7.Game.UICardIcon.SeasonBadge;

namespace K7.Game;

/// <summary>
/// The page of one unit: its five members and the guest, and the skills that they bring. Positions count from the left and
/// from 0; <see cref="UnitRow.Order"/> knows their slots.
/// </summary>
public sealed partial class DigestUnitSelUnitItemMain : MonoAutoHierarchy
{
    private const string Tag = AppSceneDigest.TagName;
    private const int LeadPosition = 2, GuestPosition = 5;
    /// <summary>
    /// Stands for an empty place when cards are compared by number; selectActor turns a number
    /// below 0 back into null.
    /// </summary>
    private const long Nobody = -1;

    [Authored] private CommonLinkIcon[] m_linkIcon = [];
    [Authored] private Label m_labelUnit = null!;
    [Authored] private CommonButton m_btnSupport = null!;
    [Authored] private CommonButton m_btnLink = null!;
    [Authored] private CommonLabelObject m_ctrlPop = null!;
    private UICardIcon[] m_uICardIconList = [];
    private DigestUnitSelCtrlBtnSet _btnSet = null!;
    private Action<int> m_maybePtCalculation = null!;
    private List<long> m_supportExtractionList = [];
    private int m_unitNo;
    /// <summary>
    /// Set by ChangeMember and read by selectActor, since the dialog's answer brings a card number
    /// but not the place it is for.
    /// </summary>
    private int m_changePosition;

    public DigestUnitSelUnitItemMain() => IsResting = true;

    private static DigestUnitSelDialogManager Dialogs => DigestUnitSelDialogManager.Instance!;

    private DigestData.DeckInfo Unit => Act.DeckInfo[m_unitNo];

    public IEnumerator OnAwake(
        int unitNo, DigestUnitSelCtrlBtnSet btnSet, Action<uint, Sys.DigestGuestType> onClickItem,
        List<long> supportExtractionList, Action<int> maybePtCalculation)
    {
        ShowKindOfSkills();
        (m_unitNo, _btnSet) = (unitNo, btnSet);
        (m_supportExtractionList, m_maybePtCalculation) = (supportExtractionList, maybePtCalculation);
        // The index in this array is the position, and the ribbons and taps below use it, so it
        // has to be filled first.
        m_uICardIconList = Array.ConvertAll(m_linkIcon, place => place.GetIcon(Tag));
        ShowRibbon(LeadPosition, UICardIcon.Ribbon.Lead);
        ShowRibbon(GuestPosition, UICardIcon.Ribbon.Guest);
        m_labelUnit.Text = Unit.deckInfo.deck_name ?? "";

        m_btnSupport.SetDelegate(_ => Dialogs.InSupport(unitNo));
        m_btnLink.SetDelegate(_ => Dialogs.InLinkSkill(unitNo));
        foreach (var (position, icon) in m_uICardIconList.Index())
        {
            // The loop variable is new in each round, so each handler keeps its own position.
            icon.Object.OnTap(
                position == GuestPosition ? () => Dialogs.InAppDialogGuest(onClickItem) : () => ChangeMember(position));
            icon.SetLongTap(() => ShowCard(position));
        }
        yield return null;
        SetUnitInfo();
        yield return null;
    }

    /// <summary>Draws the page from the act's record, and works out all that follows from who plays.</summary>
    public void SetUnitInfo()
    {
        var boosts = GetBoostCardParamator(m_unitNo);
        for (var position = 0; position < GuestPosition; position++)
            SetChrTexture(position, CardAt(position)?.card_id ?? 0, CardAt(position)?.ultimate ?? 0, boosts);
        SetChrTexture(GuestPosition, Guest?.cardId ?? 0, Guest?.ultimate ?? 0, boosts);
        m_labelUnit.Text = Unit.deckInfo.deck_name ?? "";

        var cards = Unit.deckInfo.GetCards();
        // A card that plays in the unit cannot support it too. With 7, 3, 9 on the list and card 3
        // in the unit, 7 and 9 remain in that order, cut off at MostSupporters.
        Unit.supporCardtList =
            [.. m_supportExtractionList.Where(cardNo => !cards.Contains(cardNo)).Take(ActPoints.MostSupporters)];
        // Without a guest there are no links at all, even if the five would make some among
        // themselves.
        Unit.skillLinlList = Guest is { } guest ? LinksOf(cards, guest) : [];
        SetPopLinkSkill();
        _btnSet.SetStartBtn();
        m_maybePtCalculation(m_unitNo);
        ShowSkills();
    }

    /// <summary>
    /// Reads skillLinlList, so it has to follow whatever sets that list. A count of 0 hides the
    /// bubble.
    /// </summary>
    public void SetPopLinkSkill()
    {
        m_ctrlPop.SetActive(Unit.skillLinlList.Count > 0);
        m_ctrlPop.SetLabel(Unit.skillLinlList.Count);
    }

    private static List<SysUser.SkillParamator> LinksOf(long?[] cards, DigestData.GuestInfo guest)
    {
        var (tables, act) = (DigestUnitSelDataManager.Instance!, Act.BasicInfo);
        // The unit holds numbers of the player's own cards, which are turned into card ids here;
        // the guest brings a card id already. Empty slots ask for card 0, and whatever is not
        // found drops out through OfType.
        List<int> onStage = [.. cards.Select(cardNo => SysUser.GetCardObject(cardNo ?? 0)?.card_id).OfType<int>(), guest.cardId];
        return LinkSkills.Counting(
            SysUser.GetLinkSkillParamator(
                onStage, tables.SkillLinkData?.skillLinkDataList, tables.SkillEventData?.skillEventDataList, act.programId),
            link => Acting.Pick(act.attrType, link.comedy, link.action, link.serious, 0),
            link => link.linkSkillType == SysUser.LinkSkillType.Event, IsEventCamp);
    }

    /// <summary>
    /// Slots count from 1 and the array from 0: where Order gives 3, the card is at index 2. An
    /// empty slot asks for card 0, and null means that nobody is there.
    /// </summary>
    private UCardObject? CardAt(int position) =>
        SysUser.GetCardObject(Unit.deckInfo.GetCards()[UnitRow.Order[position] - 1] ?? 0);

    private void ShowRibbon(int position, UICardIcon.Ribbon ribbon)
    {
        m_uICardIconList[position].EnableRibbon(true);
        m_uICardIconList[position].SetRibbon(ribbon);
    }

    /// <summary>
    /// A cardId of 0 stands for an empty place. If the master data has no such card, frame and
    /// group are switched off and their setters skipped, since those need its rarity and attr_type.
    /// </summary>
    private void SetChrTexture(int position, int cardId, int ultimate, List<SysUser.BoostCardParamator> boosts)
    {
        var (icon, card) = (m_uICardIconList[position], SysMaster.GetCardObject(cardId));
        icon.SetTexture(cardId, false, Tag);
        icon.EnableUltimateFrame(card is not null && ultimate == 1);
        icon.EnableGroup(card is not null);
        if (card is not null)
        {
            icon.SetUltimateFrame(card.rarity, ultimate);
            icon.SetGroup((UICardIcon.Group)card.attr_type);
        }

        // Only the unit's own cards make a set.
        var boost = position == GuestPosition ? null : boosts.Find(one => one.boostObject.card_id == cardId);
        // A member's badge comes from its boost entry, or from 0 without one. The guest has no
        // entry here, so its badge is looked up by card, and the second argument of SetSeasonBadge
        // stays false for it.
        var badge = position == GuestPosition ? GetSeasonBadgeType(cardId) : (Badge)(boost?.boostObject.boost_type ?? 0);
        icon.EnableSeasonBadge(badge != Badge.None);
        icon.SetSeasonBadge([badge], boost is { effSeason: true } && (IsEventSeason || IsEventOuting));
    }

    /// <summary>
    /// A long tap on an empty place does nothing, as both branches need somebody there.
    /// </summary>
    private void ShowCard(int position)
    {
        if (position == GuestPosition && Guest is { } guest)
            Dialogs.InGuestCard(guest);
        else if (position < GuestPosition && CardAt(position) is { } card)
            Dialogs.InUserCard(card.card_no, null, null,
                Tables.Number(GetBoostCardInfo(card.card_id)?.parameter_coefficient), [GetSeasonBadgeType(card.card_id)]);
    }

    private void ChangeMember(int position)
    {
        m_changePosition = position;
        Dialogs.InCompareActor(CardAt(position)?.card_no ?? Nobody, m_unitNo, position == LeadPosition, selectActor);
    }

    /// <summary>A card that is in the unit already changes places with the one that was here.</summary>
    private void selectActor(long cardNo)
    {
        // Picking the card that is there already, or nobody for an empty place, ends here without
        // a redraw.
        if (cardNo == (CardAt(m_changePosition)?.card_no ?? Nobody))
            return;
        var cards = Unit.deckInfo.GetCards();
        UnitRow.Put(cards, UnitRow.Order[m_changePosition], cardNo < 0 ? null : cardNo);
        changeDeckCard(cards);
        // Has to follow changeDeckCard, because SetUnitInfo reads the cards from the act's record
        // again.
        SetUnitInfo();
        _btnSet.MaybePtOut(() => _btnSet.ViewMaybePt(Act.PlayInfo.SelectedDeckNo));
    }

    /// <summary>A reply may have replaced the player's decks, so the act's record can hold another object than theirs.</summary>
    private void changeDeckCard(long?[] cards)
    {
        // The player's own deck is sought by its number among the first DeckCount. If it is not
        // found, the act's record is left alone too, so that the two do not drift apart.
        if (SysUser.Instance.u_deck_performance?.Take(AppSceneDigest.DeckCount).FirstOrDefault(deck => deck.deck_no == m_unitNo)
            is not { } own)
            return;
        own.SetCards(cards);
        Unit.deckInfo.SetCards(cards);
    }
}
