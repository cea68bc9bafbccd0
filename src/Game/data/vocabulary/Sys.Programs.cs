namespace K7.Game;

/// <summary>What the troupe plays, where, and with whom.</summary>
public static partial class Sys
{
    public enum ProgramType
    {
        Normal = ProgramKind.Normal,
        Week = ProgramKind.Week,
        Event = ProgramKind.Event,
        EventSeason = ProgramKind.Season,
        Etude = ProgramKind.Etude,
        EventVote = ProgramKind.Vote,
        EventCamp = ProgramKind.Camp,
        EventOuting = ProgramKind.Outing,
        EventRevival = ProgramKind.Revival,
        EventAnniv2nd = ProgramKind.Anniversary,
        None,
    }

    public enum ProgramTeamType { Spring = 1, Summer = 2, Autumn = 3, Winter = 4, Mix = 10 }

    /// <summary>The weekdays of a program. A holiday counts as both days of the weekend.</summary>
    [Flags]
    public enum ProgramWeekBit
    {
        Saturday = 1,
        Friday = 2,
        Thursday = 4,
        Wednesday = 8,
        Tuesday = 16,
        Monday = 32,
        Sunday = 64,
        Horiday = Sunday | Saturday,
    }

    public enum LessonType { Normal = 1, Daily }

    public enum DigestType { Normal = 1, Event, Emergency }

    public enum kDigestBossType { Easy = 10, Normal = 11, Hard = 12, Emergency = 100 }

    public enum DigestGuestType { None, Guest, Friend, CampMember }

    public enum kEtudeType { Easy = 1, Normal, Hard }

    public enum OutingType { Easy = 1, Normal = 2, Hard = 3, VeryHard = 4, Close = 99 }

    public enum OutingSpot { First = 1, Second, Third, Fourth }

    public enum TheaterCasttypes { Lead = 1, Sublead, Support }

    /// <summary>What a deck of cards is for.</summary>
    public enum UnitType { Performance, Lesson, Battle, Favorite, Work, Theatergoing, None }

    /// <summary>Slots of a deck.</summary>
    public enum DeckLength { Performance = 5, Lesson = 5, Favorite = 6, Work = 2, Theatergoing = 6 }

    /// <summary>Decks of a kind.</summary>
    public enum DeckVariety { Performance = 6, Lesson = 5, Favorite = 1, Work = 1, Theatergoing = 1 }
}
