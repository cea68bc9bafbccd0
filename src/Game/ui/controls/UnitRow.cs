namespace K7.Game;

/// <summary>
/// The five places of a unit as they stand on stage: the leader, slot 1, in the middle. Slots are counted from 1.
/// </summary>
public sealed class UnitRow : MonoAutoHierarchy
{
    [Part("Slot_#")] private SceneObject[] m_slots = [];

    public UnitRow() => IsResting = true;

    /// <summary>The slots from left to right.</summary>
    public static ReadOnlySpan<int> Order => [4, 2, 1, 3, 5];

    /// <summary>Puts a card into a slot. If it has another slot of the unit already, that one gets what was here.</summary>
    /// <param name="cards">The unit's cards, that of slot 1 first; nothing where a slot is empty.</param>
    public static void Put(Span<long?> cards, int slot, long? card)
    {
        for (var other = 0; other < cards.Length; other++)
            if (card is not null && cards[other] == card)
                cards[other] = cards[slot - 1];
        cards[slot - 1] = card;
    }

    /// <summary>The first T in a slot.</summary>
    public T? In<T>(int slot) where T : class => m_slots[slot - 1].GetComponentInChildren<T>(includeInactive: true);
}
