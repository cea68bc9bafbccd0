namespace K7.Game;

/// <summary>What the marks of an icon can say.</summary>
public sealed partial class UICardIcon
{
    /// <summary>The class that the card's character belongs to.</summary>
    public enum Season
    {
        None,
        Spring,
        Summer,
        Autumn,
        Winter,
        Others,
    }

    /// <summary>The kind of acting that the card is best at.</summary>
    public enum Group
    {
        None,
        Co,
        Ac,
        Sr,
    }

    /// <summary>The card's place in a deck, or why it stands out.</summary>
    public enum Ribbon
    {
        Guest,
        Lead,
        Push,
        Set,
        Sublead,
        Support,
        Lesson,
        Same,
        None,
    }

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

    /// <summary>Whether the card takes part in an event, while it runs and after it.</summary>
    public enum JoinType
    {
        NotJoin,
        EventEnd_NotJoin,
        Joined,
        EventEnd_Joined,
    }
}
