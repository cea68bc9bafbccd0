/*
 * Holds the pair in two forms: UserDeck works on the player's stored deck, SelectedMember on the
 * icons and card numbers on screen. Neither updates the other; ArbeitUnitSelMain writes to both
 * whenever a slot changes. An empty slot has card number -1, from which follow card id -1 and
 * character id 0.
 */
namespace K7.Game;

public sealed partial class ArbeitUnitSelMain
{
    /// <summary>The player's stored pair. The slots change it in place, since the picker reads it there.</summary>
    public sealed class UserDeck
    {
        public const long NoNumber = -1;

        private readonly UDeckWorkspotObject m_deckDefault;

        public UserDeck()
        {
            // The slots write into the stored deck, so one has to exist before they are made.
            if (GetDeck() is null)
                SysUser.Instance.u_deck_workspot = [new() { deck_no = 1, deck_name = "1" }];
            var deck = GetDeck()!;
            // A field-by-field copy, because the live object is changed in place and a mere
            // reference would change with it.
            m_deckDefault = new UDeckWorkspotObject
            {
                deck_no = deck.deck_no,
                deck_name = deck.deck_name,
                card_no_1 = deck.card_no_1,
                card_no_2 = deck.card_no_2,
            };
        }

        public static UDeckWorkspotObject? GetDeck() => SysUser.Instance.u_deck_workspot?.FirstOrDefault();

        /// <summary>
        /// A missing deck, a missing number and a slot other than 0 or 1 all give NoNumber.
        /// </summary>
        public long GetCardNo(int slot) =>
            (slot == 0 ? GetDeck()?.card_no_1 : slot == 1 ? GetDeck()?.card_no_2 : null) ?? NoNumber;

        public void SetCardNo(int slot, long cardNo)
        {
            if (slot == 0)
                GetDeck()?.card_no_1 = cardNo;
            else if (slot == 1)
                GetDeck()?.card_no_2 = cardNo;
        }

        /// <summary>
        /// Puts the saved object itself into the list, so a deck taken from GetDeck earlier is no
        /// longer the current one.
        /// </summary>
        public void Reset()
        {
            if (SysUser.Instance.u_deck_workspot is [_, ..] decks)
                decks[0] = m_deckDefault;
        }
    }

    /// <summary>The slots and the cards in them.</summary>
    public sealed class SelectedMember
    {
        private (UICardIcon icon, long cardUnitNo)[] m_iconList = [];

        /// <summary>The slot that the picker fills.</summary>
        public int SelectedIdx { get; set; }

        /// <summary>
        /// Needed before Set, which writes into this array by slot.
        /// </summary>
        public void CreateIconList(int count) => m_iconList = new (UICardIcon, long)[count];

        /// <summary>
        /// Also selects the slot, so after the slots are made the last one is selected until
        /// somebody taps.
        /// </summary>
        public void Set(int slot, SceneObject btnObj, long cardNo)
        {
            (m_iconList[slot], SelectedIdx) = ((btnObj.GetComponent<UICardIcon>()!, cardNo), slot);
            m_iconList[slot].icon.DisableAll();
        }

        /// <summary>
        /// Changes the number alone; the icon stays as it is until SetCard.
        /// </summary>
        public void SetCardNo(int slot, long cardNo) => m_iconList[slot].cardUnitNo = cardNo;

        public long GetCardNo(int slot) => m_iconList[slot].cardUnitNo;

        public long[] GetCardNoList() => Array.ConvertAll(m_iconList, slot => slot.cardUnitNo);

        public int GetCardId(int slot) => SysUser.GetCardObject(GetCardNo(slot))?.card_id ?? -1;

        /// <summary>
        /// One id per slot, in slot order, with 0 where no card is found. Callers test for that 0
        /// to see whether the pair is complete.
        /// </summary>
        public int[] GetCharaIdList() =>
            [.. m_iconList.Select((_, slot) => SysMaster.GetCardObject(GetCardId(slot))?.chara_id ?? 0)];

        public void SetCard(int slot, int cardId, bool isLoadAsync, string tagName)
        {
            var (icon, cardNo) = m_iconList[slot];
            icon.SetTexture(cardId, isLoadAsync, tagName);
            // Turned off first, so that an icon whose new card is unknown doesn't keep the frame
            // of the previous one.
            icon.EnableUltimateFrame(false);
            if (SysUser.GetCardObject(cardNo) is not { } card || SysMaster.GetCardObject(card.card_id) is not { } master)
                return;
            icon.SetUltimateFrame(master.rarity, card.ultimate);
            icon.EnableUltimateFrame(card.ultimate > 0);
        }

        /// <summary>Another slot with the same card, or -1.</summary>
        public int GetSearchIdxFromCardNo(int slot) =>
            Enumerable.Range(0, m_iconList.Length).FirstOrDefault(other =>
                other != slot && GetCardNo(other) == GetCardNo(slot), -1);
    }
}
