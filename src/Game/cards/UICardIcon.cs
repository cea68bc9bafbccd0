namespace K7.Game;

/// <summary>A card as lists and decks show it.</summary>
public sealed partial class UICardIcon
{
    /// <summary>What an event does for the card: in acts, in lessons, and when the event is revived.</summary>
    public enum SeasonBadge
    {
        None,
        BestSeason,
        PutiSeason,
        BestSeasonLesson,
        PutiSeasonLesson,
        BestSeasonRevival,
        PutiSeasonRevival,
    }
}
