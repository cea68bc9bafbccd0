/*
 * Decides which cards a list keeps. A filter object fills its choices through Init as it is
 * constructed, and a caller may then replace them. FilterSetting asks IsFilterHit about each card:
 * the boost, intimacy, attribute, rarity, part and character choices must all agree, and so must
 * the extra tests in CommonFilterData, which are joined by AND or OR. The result is a new list, so
 * sorting it afterwards leaves the caller's list in its order.
 */
namespace K7.Game;

public abstract partial class SortFilterCommon
{
    /// <summary>What a list is narrowed down to. A new one lets every card through; an empty list of choices lets none.</summary>
    public abstract class FilterDataBase
    {
        /// <summary>
        /// Init is virtual and runs here, before the body of a derived constructor, so an override
        /// can't rely on anything such a body sets. Values given in an object initializer come
        /// later and replace those from Init.
        /// </summary>
        protected FilterDataBase() => Init();

        /// <summary>
        /// Init leaves this alone: the default is All, the enum's zero value. A value outside the
        /// enum lets no card through.
        /// </summary>
        public FilterTypeBoost filterTypeBoost { get; set; }

        /// <summary>Parts of the story.</summary>
        public List<int> filterTypePartList { get; set; } = [];

        /// <summary>
        /// All anywhere in the list outweighs the other entries. Without it a card's attrType must
        /// be listed by number: [Ac] is 2 and takes only cards whose attrType is 2.
        /// </summary>
        public List<FilterTypeAttr> filterTypeAttrList { get; set; } = [];

        public List<FilterTypeRarity> filterTypeRarityList { get; set; } = [];

        /// <summary>
        /// A card without an intimacy record has 0, so it counts as Unachieved unless its maximum
        /// is 0 as well.
        /// </summary>
        public FilterTypeIntimacy filterTypeIntimacy { get; set; }

        /// <summary>
        /// There is no entry that stands for all, so each accepted character must be listed.
        /// SortFilterLabel compares only the count with the full list, so an id that is listed
        /// twice would distort the label.
        /// </summary>
        public List<int> filterTypeCharaList { get; set; } = [];

        public CommonFilterData commonFilterData { get; set; } = new();

        protected virtual void Init()
        {
            // Parts are matched one by one, so letting all through means listing all of them.
            filterTypePartList = Sys.GetActList();
            filterTypeAttrList = [FilterTypeAttr.All];
            filterTypeRarityList = [FilterTypeRarity.All];
            // If the master data gives null, the list is empty and no card passes.
            filterTypeCharaList = SysMaster.GetCharactorIdList(null, null) ?? [];
        }

        /// <summary>Tests that no dialog offers, but that a list may need.</summary>
        public sealed class CommonFilterData
        {
            /// <summary>
            /// None passes every card. Under AND it changes nothing, but under OR [None, Comedy]
            /// lets everything through, so leave None out of an OR list.
            /// </summary>
            public List<FilterType> filterTypeList { get; set; } = [FilterType.None];

            public CommonFilterCalc filterCalc { get; set; }
        }
    }

    /// <summary>For the player's cards: all but those that are fed to others.</summary>
    public sealed class FilterData : FilterDataBase
    {
        protected override void Init()
        {
            // The base must run first, since it would otherwise overwrite the narrower character
            // list set next.
            base.Init();
            filterTypeCharaList = SysMaster.GetCharactorIdList_ExceptMaterial() ?? [];
        }
    }

    /// <summary>For the album: all cards.</summary>
    public sealed class AlbumFilterData : FilterDataBase;

    /// <summary>The cards that pass, in the order in which they were.</summary>
    public static List<CardParam> FilterSetting(List<CardParam> cards, FilterDataBase filter) =>
        cards.FindAll(card => IsFilterHit(card, filter));

    /// <summary>
    /// The conditions are joined by &amp;&amp;, so the first that fails rejects the card and the
    /// later ones aren't evaluated.
    /// </summary>
    private static bool IsFilterHit(CardParam card, FilterDataBase filter) =>
        filter.filterTypeBoost switch
        {
            FilterTypeBoost.All => true,
            FilterTypeBoost.Boost => card.boostObj is not null,
            FilterTypeBoost.NonBoost => card.boostObj is null,
            _ => false,
        }
        && filter.filterTypeIntimacy switch
        {
            FilterTypeIntimacy.All => true,
            FilterTypeIntimacy.Max => card.intimacy == card.maxIntimacy,
            FilterTypeIntimacy.Unachieved => card.intimacy != card.maxIntimacy,
            _ => false,
        }
        // The choices are numbered like the values that cards have.
        && (filter.filterTypeAttrList.Contains(FilterTypeAttr.All)
            || filter.filterTypeAttrList.Contains((FilterTypeAttr)card.attrType))
        && (filter.filterTypeRarityList.Contains(FilterTypeRarity.All)
            || filter.filterTypeRarityList.Contains((FilterTypeRarity)card.rarity))
        && filter.filterTypePartList.Contains(card.part)
        && filter.filterTypeCharaList.Contains(card.charaId)
        && IsFilterHit(card, filter.commonFilterData);

    /// <summary>
    /// For an unlocked Action card and the tests [Comedy, NonLock], AND stops at Comedy with false,
    /// while OR goes on to NonLock and returns true.
    /// </summary>
    private static bool IsFilterHit(CardParam card, FilterDataBase.CommonFilterData filter)
    {
        // A value outside the enum switches the extra tests off instead of hiding the cards.
        if (filter.filterCalc is not (CommonFilterCalc.AND or CommonFilterCalc.OR))
            return true;
        // The first test that decides ends the questions. No test at all lets no card through.
        var decides = filter.filterCalc == CommonFilterCalc.OR;
        foreach (var test in filter.filterTypeList)
            if (IsFilterHit(card, test) == decides)
                return decides;
        // Reached when no test decided: under AND all have passed, under OR all have failed.
        return !decides && filter.filterTypeList.Count > 0;
    }

    /// <summary>
    /// Most Non tests negate their counterpart, so each such pair splits the cards without overlap.
    /// Lock and NonLock compare with 1 and 0 instead, and a card that isn't owned has 0. Others is
    /// a range, so it depends on the numeric order of Sys.CharaType. A FilterType without an arm
    /// here passes no card.
    /// </summary>
    private static bool IsFilterHit(CardParam card, FilterType test) => test switch
    {
        FilterType.None => true,
        FilterType.Comedy => card.attrType == (int)Sys.AttrType.Comedy,
        FilterType.Action => card.attrType == (int)Sys.AttrType.Action,
        FilterType.Serious => card.attrType == (int)Sys.AttrType.Serious,
        FilterType.Spring => Sys.IsSpring((Sys.TeamType)card.teamType),
        FilterType.Summer => Sys.IsSummer((Sys.TeamType)card.teamType),
        FilterType.Autumn => Sys.IsAutumn((Sys.TeamType)card.teamType),
        FilterType.Winter => Sys.IsWinter((Sys.TeamType)card.teamType),
        FilterType.TeamTypeOthers => Sys.IsOthers((Sys.TeamType)card.teamType),
        FilterType.N => card.rarity == (int)Sys.Rarity.N,
        FilterType.R => card.rarity == (int)Sys.Rarity.R,
        FilterType.SR => card.rarity == (int)Sys.Rarity.SR,
        FilterType.SSR => card.rarity == (int)Sys.Rarity.SSR,
        FilterType.Main => card.charaType == (int)Sys.CharaType.Main,
        FilterType.Sub => card.charaType == (int)Sys.CharaType.Sub,
        FilterType.Mob => card.charaType == (int)Sys.CharaType.Mob,
        FilterType.Others => card.charaType is >= (int)Sys.CharaType.ExpOthers and <= (int)Sys.CharaType.SellOthers,
        FilterType.ExpOthers => card.charaType == (int)Sys.CharaType.ExpOthers,
        FilterType.SkillOthers => card.charaType == (int)Sys.CharaType.SkillOthers,
        FilterType.SellOthers => card.charaType == (int)Sys.CharaType.SellOthers,
        FilterType.IntimacyMax => card.intimacy == card.maxIntimacy,
        FilterType.BestSeason => card.boostObj is not null,
        FilterType.NonBlooming => card.bloomCount == 0,
        FilterType.NonSpecialTraining => card.specialTrainingLevel == 0,
        FilterType.Lock => card.isLock == 1,
        FilterType.NonLock => card.isLock == 0,
        FilterType.NonGuest => card.getType == (int)Sys.AlbumType.OwnCard,
        FilterType.LevelMax => SysMaster.IsCardLevelMax(card.cardId, card.ultimate, card.cardLevel),
        FilterType.NonComedy => !IsFilterHit(card, FilterType.Comedy),
        FilterType.NonAction => !IsFilterHit(card, FilterType.Action),
        FilterType.NonSerious => !IsFilterHit(card, FilterType.Serious),
        FilterType.NonSpring => !IsFilterHit(card, FilterType.Spring),
        FilterType.NonSummer => !IsFilterHit(card, FilterType.Summer),
        FilterType.NonAutumn => !IsFilterHit(card, FilterType.Autumn),
        FilterType.NonWinter => !IsFilterHit(card, FilterType.Winter),
        FilterType.NonTeamTypeOthers => !IsFilterHit(card, FilterType.TeamTypeOthers),
        FilterType.NonN => !IsFilterHit(card, FilterType.N),
        FilterType.NonR => !IsFilterHit(card, FilterType.R),
        FilterType.NonSR => !IsFilterHit(card, FilterType.SR),
        FilterType.NonSSR => !IsFilterHit(card, FilterType.SSR),
        FilterType.NonMain => !IsFilterHit(card, FilterType.Main),
        FilterType.NonSub => !IsFilterHit(card, FilterType.Sub),
        FilterType.NonMob => !IsFilterHit(card, FilterType.Mob),
        FilterType.NonOthers => !IsFilterHit(card, FilterType.Others),
        FilterType.NonIntimacyMax => !IsFilterHit(card, FilterType.IntimacyMax),
        FilterType.NonBestSeason => !IsFilterHit(card, FilterType.BestSeason),
        FilterType.NonLevelMax => !IsFilterHit(card, FilterType.LevelMax),
        _ => false,
    };
}
