namespace K7.Api.Deck.Battle;

public static class Request
{
    /// <summary>api/deck/battle saves battle decks.</summary>
    public sealed class Main
    {
        public DeckBattle.DeckBattleObject[]? deck_battle;
    }

    public static class DeckBattle
    {
        /// <summary>A battle deck as it shall be.</summary>
        public sealed class DeckBattleObject
        {
            public int deck_no;
            public long? card_no_1; // null for an empty slot
            public long? card_no_2;
            public long? card_no_3;
            public long? card_no_4;
            public long? card_no_5;
            public int main_deck_flag;
        }
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/deck/battle.</summary>
    public sealed class Main
    {
        public UDeckBattleObject[]? u_deck_battle; // all battle decks
    }
}
