/*
 * Holds the data behind each icon of the card grid and writes it onto whichever icon shows the
 * card. VirtualData gathers the card's own values, most of them once in its constructor, while its
 * TempData holds marks that can change later. Each has a Show that copies its state to an icon.
 * Icons are reused as the list scrolls, so both also switch off what the card lacks, or the
 * previous card's badge or mark would stay.
 */
namespace K7.Game;

public sealed partial class CardIconManager
{
    /// <summary>One card of the grid: what its icon tells, and the marks that its screen gave it.</summary>
    public sealed class VirtualData
    {
        /// <summary>
        /// Intimacy, parameters, badges and maximum level are reckoned here once and don't follow
        /// later changes of the card. The adlib skill level and the path are looked up at each read
        /// instead.
        /// </summary>
        internal VirtualData(UCardObject u_card, MCardObject m_card, MCharaObject m_chara, CardBoosts boosts, bool isBoostParam)
        {
            (this.u_card, this.m_card, this.m_chara) = (u_card, m_card, m_chara);
            // Intimacy is looked up by bloom group, not by card, so cards of one group share it;
            // without an entry it is 0.
            card_intimacy = SysUser.GetUCardIntimacyObject(m_card.bloom_group_id)?.intimacy ?? 0;
            card_intimacy_max = SysMaster.GetIntimacyMax_02(m_card.rarity);
            (comedy, action, serious) = SysMaster.GetCardParamator(
                u_card.card_id, u_card.card_level, u_card.specialtraining,
                isBoostParam ? boosts.CoefficientOf(u_card.card_id) : null);
            // The badges don't depend on isBoostParam: a boosted card wears them even when its
            // parameters are reckoned without the coefficient.
            seasonTypes = boosts.BadgesOf(u_card.card_id);
            maxLevel = SysMaster.GetCardMaxLevel(u_card.card_id, u_card.ultimate);
        }

        public UCardObject u_card { get; }

        public MCardObject m_card { get; }

        public MCharaObject m_chara { get; }

        public int card_intimacy { get; }

        public int card_intimacy_max { get; }

        public int comedy { get; }

        public int action { get; }

        public int serious { get; }

        public int bloom_count => m_card.bloom;

        public int skill_adlib_level => SysUser.GetAdlibSkillLevel(u_card.specialtraining);

        /// <summary>1 for a card that wears the mark of a new one.</summary>
        public int is_new { get; set; }

        public List<UICardIcon.SeasonBadge> seasonTypes { get; }

        public int maxLevel { get; }

        /// <summary>Of the icon's picture.</summary>
        public string path => SysPath.GetCardIcon(u_card.card_id);

        public TempData tempData { get; } = new();

        internal void Show(UICardIcon icon, SortFilterCommon.SortType sortType)
        {
            icon.SetRarity((Sys.Rarity)m_card.rarity, m_card.bloom, u_card.ultimate);
            icon.EnableRarity(true);
            // An empty list skips the setter, and the call after it hides the badge.
            if (seasonTypes.Count > 0)
                icon.SetSeasonBadge(seasonTypes, false);
            icon.EnableSeasonBadge(seasonTypes.Count > 0);
            icon.EnableNew(is_new == 1);
            icon.EnableLock(u_card.favorite_flag == 1);
            ShowBelt(icon, sortType);
        }

        /// <summary>The icon tells what the cards are sorted by.</summary>
        private void ShowBelt(UICardIcon icon, SortFilterCommon.SortType sortType)
        {
            switch (sortType)
            {
                case SortFilterCommon.SortType.CardIntimacy:
                    icon.SetCloseness(card_intimacy, card_intimacy_max);
                    icon.EnableCloseness(true);
                    break;
                case SortFilterCommon.SortType.BloomCount:
                    icon.SetEvolution(bloom_count, m_card.bloom_group_id);
                    icon.EnableEvolution(true);
                    break;
                case SortFilterCommon.SortType.SpecialTrainingLevel:
                    icon.SetTraining(u_card.specialtraining);
                    icon.EnableTraining(true);
                    break;
                case SortFilterCommon.SortType.Comedy:
                    icon.SetParamCo(comedy);
                    icon.EnableParamCo(true);
                    break;
                case SortFilterCommon.SortType.Action:
                    icon.SetParamAc(action);
                    icon.EnableParamAc(true);
                    break;
                case SortFilterCommon.SortType.Serious:
                    icon.SetParamSr(serious);
                    icon.EnableParamSr(true);
                    break;
                case SortFilterCommon.SortType.Total:
                    // The sum uses the stored parameters, so boosts count if the constructor
                    // applied them: 1200, 800 and 500 show as 2500.
                    icon.SetParamTotal(comedy + action + serious);
                    icon.EnableParamTotal(true);
                    break;
                // Takes every sort type without a case of its own, such as Rarity or GetDate, as
                // well as CardLevel.
                default:
                    icon.SetLevel(u_card.card_level);
                    icon.EnableLevel(true);
                    icon.EnableLevelMax(u_card.card_level == maxLevel);
                    break;
            }
        }
    }

    /// <summary>The marks that a screen gave a card.</summary>
    public sealed class TempData
    {
        /// <summary>The last one of these that a card has is the one that it wears.</summary>
        private static readonly UICardIcon.Ribbon[] RibbonOrder =
        [
            UICardIcon.Ribbon.Set, UICardIcon.Ribbon.Lead, UICardIcon.Ribbon.Push, UICardIcon.Ribbon.Lesson,
            UICardIcon.Ribbon.Same, UICardIcon.Ribbon.Sublead, UICardIcon.Ribbon.Support,
        ];

        /// <summary>
        /// Several ribbons can be on at once though the icon wears one; when the winner is taken
        /// off, the next one still set shows again.
        /// </summary>
        private int m_ribbons; // a bit for each

        public bool greyedOut { get; internal set; }

        public bool selectFrame { get; internal set; }

        public int badgeCount { get; internal set; } = NoBadge;

        /// <summary>The icon that shows the card at the moment.</summary>
        public UICardIcon? uiCardIcon { get; internal set; }

        internal void SetRibbon(UICardIcon.Ribbon ribbon, bool enable)
        {
            // The enum value is the bit's position, so values must stay between 0 and 31. For
            // value 2 the bit is 4: switching it on turns 1 into 5, and switching it off gives 1
            // again.
            var bit = 1 << (int)ribbon;
            m_ribbons = enable ? m_ribbons | bit : m_ribbons & ~bit;
        }

        internal void Show(UICardIcon icon)
        {
            icon.EnableFilter(greyedOut);
            // Each SetRibbon replaces the one before, so with Set and Same both on, Same remains.
            // A ribbon that screens may set must also be listed in RibbonOrder, or the icon would
            // show its ribbon without having been told which.
            foreach (var ribbon in RibbonOrder)
                if ((m_ribbons & 1 << (int)ribbon) != 0)
                    icon.SetRibbon(ribbon);
            icon.EnableRibbon(m_ribbons != 0);
            icon.EnableFrame(selectFrame);
            // Counts below 1, 0 included, hide the badge, and its old number is left alone.
            icon.EnableCountBadge(badgeCount >= 1);
            if (badgeCount >= 1)
                icon.SetCountBadge(badgeCount);
        }
    }
}
