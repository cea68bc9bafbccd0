/*
 * Keeps the cast in two places that must agree: a theater deck row and the CardId of each icon.
 * Create fills the icons from the row, and from then on new cards come in through Change, which
 * writes the row, then the icon, then the ribbons. A tap stores its slot in SelectIdx before it
 * tells the owner.
 */
namespace K7.Game;

/// <summary>
/// The six slots of the cast. They are the player's own deck row, changed in place: the server hears of it only at a start.
/// </summary>
public sealed class PerformanceUnitSelMainSelect : MonoAutoHierarchy
{
    public const int NoNumber = UICardIcon.NoNumber;

    [Part] private PerformanceUnitSelMainSelectIcon[] m_icons = [];

    /// <summary>Shown while all parts have their first players.</summary>
    [Authored] private SceneObject m_allFormal = null!;

    private UDeckTheaterObject m_deck = null!;

    /// <summary>The slot that was tapped last.</summary>
    public int SelectIdx { get; private set; }

    public bool IsEnableStart => Array.TrueForAll(m_icons, icon => icon.CardId != NoNumber);

    private static PerformanceUnitSelManager Manager => PerformanceUnitSelManager.Instance!;

    public void Create(Action clickEvent, string tagName)
    {
        // For a player without a deck, the new row is held by m_deck alone.
        m_deck = SysUser.Instance.u_deck_theater?.FirstOrDefault() ?? new() { deck_no = 1, deck_name = "" };
        foreach (var (idx, icon) in m_icons.Index())
        {
            icon.Create(Manager.CardIconPrefab, tagName, () =>
            {
                SelectIdx = idx;
                clickEvent();
            });
            Change(idx, Slot(idx) ?? NoNumber);
        }
    }

    public void Change(int idx, int cardId)
    {
        // The indexes of the first players come from the master data, so one past the last slot is
        // passed over.
        if (idx >= m_icons.Length)
            return;
        // Slot returns a reference, so this writes into the row itself. An empty slot is null
        // there but NoNumber in the icon: Change(2, 0) sets card_id_3 to null.
        cardId = (Slot(idx) = cardId < 1 ? null : cardId) ?? NoNumber;
        m_icons[idx].Change(cardId, SysUser.GetCardAlbumObject(cardId)?.ultimate ?? 0);
        m_icons[idx].ShowRibbon(Manager.IsFormal(idx, cardId));
        // Reads the icons, so it has to follow their change.
        m_allFormal.SetActive(Manager.IsAllFormal(GetCardIds()));
    }

    public List<int> GetCardIds() => [.. m_icons.Select(icon => icon.CardId)];

    public int GetIdx(int cardId) => GetCardIds().IndexOf(cardId);

    /// <summary>
    /// An index outside 0 to 4 ends at card_id_6, so callers must keep to the slots.
    /// </summary>
    private ref int? Slot(int idx)
    {
        switch (idx)
        {
            case 0:
                return ref m_deck.card_id_1;
            case 1:
                return ref m_deck.card_id_2;
            case 2:
                return ref m_deck.card_id_3;
            case 3:
                return ref m_deck.card_id_4;
            case 4:
                return ref m_deck.card_id_5;
            default:
                return ref m_deck.card_id_6;
        }
    }
}
