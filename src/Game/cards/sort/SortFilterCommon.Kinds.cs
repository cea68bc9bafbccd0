namespace K7.Game;

/// <summary>By what cards can be sorted and filtered. Values that a run remembers keep their numbers.</summary>
public abstract partial class SortFilterCommon
{
    /// <summary>What a list is sorted by.</summary>
    public enum SortType
    {
        None,
        CharaId,
        CardId,
        Rarity,
        CardIntimacy,
        CardLevel,
        GetDate,
        BloomCount,
        SpecialTrainingLevel,
        Comedy,
        Action,
        Serious,
        Total,
        TeamType,
        AttrType,
        BloomGroup,
        StarSkillLevel,
        BoostBounsPoint,
    }

    public enum OrderType
    {
        Descending,
        Ascending,
    }

    /// <summary>Whether an event favours the card.</summary>
    public enum FilterTypeBoost
    {
        All,
        Boost,
        NonBoost,
    }

    public enum FilterTypeAttr
    {
        All,
        Co,
        Ac,
        Sr,
    }

    public enum FilterTypeRarity
    {
        All,
        N,
        R,
        SR,
        SSR,
    }

    /// <summary>Whether the player can't be closer to the card's character.</summary>
    public enum FilterTypeIntimacy
    {
        All,
        Max,
        Unachieved,
    }

    /// <summary>How several tests are joined.</summary>
    public enum CommonFilterCalc
    {
        AND,
        OR,
    }

    /// <summary>One test that a card passes or not.</summary>
    public enum FilterType
    {
        None,
        Comedy,
        Action,
        Serious,
        NonComedy,
        NonAction,
        NonSerious,
        Spring,
        Summer,
        Autumn,
        Winter,
        TeamTypeOthers,
        NonSpring,
        NonSummer,
        NonAutumn,
        NonWinter,
        NonTeamTypeOthers,
        N,
        R,
        SR,
        SSR,
        NonN,
        NonR,
        NonSR,
        NonSSR,
        Main,
        NonMain,
        Sub,
        NonSub,
        Mob,
        NonMob,
        Others,
        NonOthers,
        ExpOthers,
        SkillOthers,
        SellOthers,
        IntimacyMax,
        NonIntimacyMax,
        BestSeason,
        NonBestSeason,
        NonBlooming,
        NonSpecialTraining,
        Lock,
        NonLock,
        NonGuest,
        LevelMax,
        NonLevelMax,
    }
}
