namespace K7.Game;

/// <summary>What goes on for a while: events, campaigns, scouts.</summary>
public static partial class Sys
{
    /// <summary>The older names of <see cref="EventKind"/>, for the parts of pages that are told what they count.</summary>
    public enum kEventType
    {
        Normal = EventKind.Normal,
        Season = EventKind.Season,
        Etude = EventKind.Etude,
        Vote = EventKind.Vote,
        Petit = EventKind.Petit,
        Camp = EventKind.Camp,
        Outing = EventKind.Outing,
        Anniv2nd = EventKind.Anniversary,
        RevivalNormal = EventKind.RevivalNormal,
        RevivalSeason = EventKind.RevivalSeason,
        RevivalEtude = EventKind.RevivalEtude,
    }

    /// <summary>The coloured boxes of an event to draw from.</summary>
    public enum DudiduvBox { None, Red, Blue, Yellow }

    /// <summary>What is in them: the first three at first, then the others.</summary>
    public enum DudiduvType { None, BoxA, BoxB, BoxC, BoxD, BoxE, BoxF }

    /// <summary>How near the end of a vote is.</summary>
    public enum VoteSection { None, Normal, BeforeEnd, End }

    /// <summary>What an event does for a card. The badges of card icons have the same numbers.</summary>
    public enum BoostType { None, BestSeason, PutitSeason, ExpBestSeason, ExpPutitSeason, BestSeasonRevival, PutiSeasonRevival }

    public enum kEventStoryTabType { Spring = 1, Summer = 2, Autumn = 3, Winter = 4, Common = 10 }

    public enum CampaignTarget { Member = 1, Acting, Arbeit, Scout, Menu }

    public enum CampaignTypeMember { SuccessUp = 1, SkillUp }

    public enum CampaignTypeActing
    {
        Lesson_DropUp = 1,
        Lesson_ExpUp,
        Lesson_IntimacyUp,
        Lesson_LearningUp,
        Lesson_LpHalf,
        Digest_CoinUp,
    }

    public enum CampaignTypeArbeit { CoinUp = 1, DropUp }

    public enum ScoutType { Premium = 1, Friend, StartDush, Event, Compensation, Choice, Revival, RevivalBD, FreeMedal, Decision }

    /// <summary>How a draw is paid for.</summary>
    public enum ScoutConsumeType
    {
        None = -1,
        DiamondPurchase = 1,
        DiamondSingle,
        DiamondContinuous,
        Item,
        FreeContinuous,
        FreeSingle,
    }

    /// <summary>What is counted of a scout that can be used only so often.</summary>
    public enum kScoutlimitedPeriodType { PurchaseSingle = 1, PurchaseContinuous = 2, Trade = 3, RevivalTrade = 5, Free = 6 }

    public static bool IsRevivalEvent(int eventType) => EventTraits.Of((EventKind)eventType).IsRevival;
}
