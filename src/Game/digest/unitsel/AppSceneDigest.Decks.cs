namespace K7.Game;

// The units are edited in the player's own record. The start of the act saves them, and so does every way out.
public sealed partial class AppSceneDigest
{
    public const int DeckCount = 6;

    private static UDeckPerformanceObject[] Decks => SysUser.Instance.u_deck_performance ?? [];

    /// <summary>The numbers of the units that the server knows with other cards.</summary>
    public List<int> GetChangeUnit() =>
    [
        .. from deck in Decks.Index()
           let known = data.DeckInfo.GetValueOrDefault(deck.Item.deck_no)
           where known is not null && known.deckHash != DigestUnitSelUtil.GetUnitNumString(deck.Index)
           select deck.Item.deck_no,
    ];

    public void RequestDeckPerformance(Action? finished)
    {
        if (GetChangeUnit() is not [_, ..] changed)
        {
            finished?.Invoke();
            return;
        }
        SysRequestUnit.DeckPerformance(changed, DialogNetworkError.OrTop(() =>
        {
            NoteSaved();
            finished?.Invoke();
        }));
    }

    /// <summary>The server has the units as they are now.</summary>
    public void NoteSaved()
    {
        foreach (var (i, deck) in Decks.Index())
            if (data.DeckInfo.TryGetValue(deck.deck_no, out var unit))
                (unit.deckInfo, unit.deckHash) = (deck, DigestUnitSelUtil.GetUnitNumString(i));
    }

    private void TakeDecks()
    {
        var numbers = Enumerable.Range(1, DeckCount);
        data.DeckInfo = numbers.ToDictionary(number => number, number => new DigestData.DeckInfo { deckNo = number });
        if (Decks is [])
            SysUser.Instance.u_deck_performance = [.. numbers.Select(number => new UDeckPerformanceObject { deck_no = number })];
        NoteSaved();
    }

    /// <summary>For ways out that don't ask the screen: the next visit would take the edits for saved.</summary>
    private void DropUnsavedEdits()
    {
        var changed = GetChangeUnit();
        foreach (var deck in Decks.Where(deck => changed.Contains(deck.deck_no)))
            deck.SetCards([.. data.DeckInfo[deck.deck_no].deckHash.Split('_').Select(CardNo)]);

        static long? CardNo(string text) => long.TryParse(text, out var number) ? number : null;
    }
}
