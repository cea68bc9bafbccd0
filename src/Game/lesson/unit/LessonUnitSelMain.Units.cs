/*
 * Shows each unit as a page of cards and writes the player's changes straight into the deck
 * objects of the user's record. KeepUnits notes cards and main flags beforehand, and DropEdits
 * writes those notes back. A tap on a card goes through unitSelectActor to the dialog, whose
 * choice comes back to userUnitLessonDataUpdate; MakeMain handles the other change. Both note the
 * units they touch in _deckEditNumberList, which the start sends. _lessonUnitNumber decides which
 * unit Deck and Page mean.
 */
using TextId = K7.Game.FixedStringAppStringLessonUnitSel.ID;

namespace K7.Game;

// The units, a page each, and what the player changes in them. Positions count from the left; UnitRow knows their slots.
public sealed partial class LessonUnitSelMain
{
    /// <summary>
    /// Stands for an empty place where a card number is called for.
    /// </summary>
    private const long Nobody = -1;

    private readonly List<LessonUnitSelUnitItem> _lessonUnitItemObjList = [];
    /// <summary>
    /// Numbers of the units to be saved, counted from 1, each at most once.
    /// </summary>
    private readonly List<int> _deckEditNumberList = [];
    private UDeckLessonObject[] userUnitLessonData = [];
    /// <summary>
    /// One entry for each unit, at the same index as in userUnitLessonData. The same goes for the
    /// flags below.
    /// </summary>
    private long?[][] userUnitLessonDataKeepList = [];
    private int[] userUnitMainDeckFlagKeepList = [];
    private UIDialogSelectActor? m_selectDialog;
    /// <summary>
    /// Counts from 1, as the pager does. It stays 1 if no unit is marked as the main one.
    /// </summary>
    private int _lessonUnitNumber = 1;
    private int _lessonPositionNumber;
    private bool _unitLessonEditFlag;

    private UDeckLessonObject Deck => userUnitLessonData[_lessonUnitNumber - 1];

    private LessonUnitSelUnitItem Page => _lessonUnitItemObjList[_lessonUnitNumber - 1];

    /// <summary>Puts the units back as the server has them.</summary>
    public void DropEdits()
    {
        // Before KeepUnits has run the arrays are empty and nothing happens. Running this twice
        // leaves the same result as once.
        foreach (var (i, deck) in userUnitLessonData.Index())
        {
            deck.SetCards(userUnitLessonDataKeepList[i]);
            deck.main_deck_flag = userUnitMainDeckFlagKeepList[i];
        }
    }

    /// <summary>Notes the units as the server has them.</summary>
    private void KeepUnits()
    {
        userUnitLessonData = SysUser.Instance.u_deck_lesson ?? [];
        userUnitLessonDataKeepList = Array.ConvertAll(userUnitLessonData, deck => deck.GetCards());
        userUnitMainDeckFlagKeepList = Array.ConvertAll(userUnitLessonData, deck => deck.main_deck_flag);
        _deckEditNumberList.Clear();
        _unitLessonEditFlag = false;
    }

    private void ShowUnits()
    {
        foreach (var (i, deck) in userUnitLessonData.Index())
        {
            var page = AppUIManager.CreateInstance(AppSceneLessonUnitSel.PathPage, m_pager.LinkItem, Tag)
                .GetComponent<LessonUnitSelUnitItem>()!;
            _lessonUnitItemObjList.Add(page);
            page.Object.Name = $"Unit_{i + 1}";
            page.labelUnitName.Text = deck.deck_name ?? "";
            page.labelSText.Write(Text(TextId.Text01));
            page.ShowAsMain(deck.main_deck_flag == 1);
            page.btnMain.SetDelegate(_ => On(i + 1, MakeMain));
            page.MakeIcons(Tag);
            foreach (var (index, icon) in page.cardIconList.Index())
            {
                // Each handler carries its page's number, so that On can compare it with the page
                // that is open.
                icon.Object.OnTap(() => On(i + 1, () => unitSelectActor(icon, index + 1)));
                // Two countings meet here: index is the place from the left, and Order gives the
                // slot there, counted from 1. An entry of 4 means cards[3].
                ShowCard(page, index, deck.GetCards()[UnitRow.Order[index] - 1]);
            }
            // The screen opens on the main unit.
            if (deck.main_deck_flag == 1)
                _lessonUnitNumber = i + 1;
        }
        m_pager.pageChangeCallBack = page =>
        {
            // A page differs from the last in its cards and main flag, so the buttons are judged
            // again.
            _lessonUnitNumber = page;
            unitEditEnable();
        };

        // A page that is sliding in or out can be touched, too, and is not the one that would be changed.
        void On(int number, Action action)
        {
            if (number == _lessonUnitNumber)
                action();
        }
    }

    /// <summary>
    /// Draws one place from scratch, empty ones included: without a card the picture is that of ID
    /// 0, the frame is off and a long tap does nothing. The frame's look is set from an ultimate of
    /// 1 upwards.
    /// </summary>
    private void ShowCard(LessonUnitSelUnitItem page, int index, long? cardNo)
    {
        var icon = page.cardIconList[index];
        var card = cardNo is { } number ? SysUser.GetCardObject(number) : null;
        icon.SetTexture(card?.card_id ?? 0, true, Tag);
        getSeasonBadge(icon, card?.card_id ?? 0);
        icon.EnableUltimateFrame(card is { ultimate: >= 1 });
        if (card is { ultimate: >= 1 })
            icon.SetUltimateFrame(SysMaster.GetCardObject(card.card_id)!.rarity, card.ultimate);
        icon.SetLongTap(card is null ? null : () => createInCardDetail(card.card_no, card.card_id));
        ShowCloseness(page, card?.card_no ?? Nobody, card?.card_id ?? -1, index);
    }

    public void setIntinityState(long cardNo, int cardId, int slotIndex) => ShowCloseness(Page, cardNo, cardId, slotIndex);

    private static void ShowCloseness(LessonUnitSelUnitItem page, long cardNo, int cardId, int index) =>
        setIntimacy(page, SysUser.GetIntimacy(cardNo), SysMaster.GetIntimacyMax_01(cardId), index);

    private static void setIntimacy(LessonUnitSelUnitItem page, int intimacy, int intimacyMax, int slotIndex) =>
        page.HeartsAt(slotIndex).Show(intimacy, intimacyMax, init: true);

    /// <summary>
    /// Without a petit event the icon's badge is left alone. Otherwise it is set, and hidden if the
    /// card has none.
    /// </summary>
    private static UICardIcon.SeasonBadge getSeasonBadge(UICardIcon icon, int cardId)
    {
        if (SysMaster.GetPetitEventObject() is null)
            return UICardIcon.SeasonBadge.None;
        var badge = LessonUnits.BadgeOf(cardId);
        icon.SetSeasonBadge([badge], false);
        icon.EnableSeasonBadge(badge != UICardIcon.SeasonBadge.None);
        return badge;
    }

    private static void createInCardDetail(long cardNo, int cardId) =>
        StaticDialog.CardDetail_InUserCard(cardNo, seasonBadges: [LessonUnits.BadgeOf(cardId)]);

    /// <summary>
    /// The dialog is made once, and its callback receives just the chosen card. The place is
    /// therefore kept in _lessonPositionNumber until the answer comes.
    /// </summary>
    private void unitSelectActor(UICardIcon icon, int positionNumber)
    {
        m_selectDialog ??= UIDialogManager.CreateSelectActor(userUnitLessonDataUpdate, null, App.UI.Front, Tag);
        _lessonPositionNumber = positionNumber;
        m_selectDialog.In(
            Deck.GetCards()[UnitRow.Order[positionNumber - 1] - 1] ?? Nobody, Sys.UnitType.Lesson, _lessonUnitNumber,
            eventBoostCardObjectList: LessonUnits.Boosts());
    }

    /// <summary>A card that is in the unit already changes places with the one that was here.</summary>
    private void userUnitLessonDataUpdate(long chosen)
    {
        // Put changes cards while before stays for the comparison below, which works as long as
        // GetCards hands out a separate array at each call.
        long?[] before = Deck.GetCards(), cards = Deck.GetCards();
        UnitRow.Put(cards, UnitRow.Order[_lessonPositionNumber - 1], chosen);
        Deck.SetCards(cards);
        SysUser.Instance.u_deck_lesson = userUnitLessonData;
        // Redraws the places whose card has changed. If two cards of the unit trade places, that
        // makes two.
        for (var index = 0; index < cards.Length; index++)
            if (UnitRow.Order[index] - 1 is var slot && cards[slot] != before[slot])
                ShowCard(Page, index, cards[slot]);
        NoteEdit(_lessonUnitNumber);
        unitEditEnable();
    }

    private void MakeMain()
    {
        // The old main unit loses its flag, so it has to be saved as well: going from unit 1 to
        // unit 3 notes both. Its flag is read before it is overwritten.
        foreach (var (i, deck) in userUnitLessonData.Index())
        {
            if (deck.main_deck_flag == 1)
                NoteEdit(i + 1);
            deck.main_deck_flag = deck == Deck ? 1 : 0;
            _lessonUnitItemObjList[i].ShowAsMain(deck == Deck);
        }
        NoteEdit(_lessonUnitNumber);
        LessonDialogs.Tell(UIDialog.Icon.Info, Text(TextId.Ls_Dialog_Title02),
            SysString.Format(Text(TextId.Ls_Dialog_Text02), Deck.deck_name), App.UI.Overlay, Tag);
    }

    /// <summary>
    /// The flag says that there is something to save, the list says what. KeepUnits clears both
    /// together.
    /// </summary>
    private void NoteEdit(int deckNumber)
    {
        _unitLessonEditFlag = true;
        if (!_deckEditNumberList.Contains(deckNumber))
            _deckEditNumberList.Add(deckNumber);
    }
}
