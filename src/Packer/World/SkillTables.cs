/*
 * Builds the book of skills: lead skills, ad-libs, links between members and links of events. Make
 * puts it together from the cards in world.Master, the percentages that growth holds for each
 * rarity, and the link entries of the source. Lead and Adlib only say for which acting a card's
 * skill works and point by rarity to shared effect rows, which hold the strength of each level.
 * The card table must therefore be filled before Make is called.
 */
using System.Globalization;

namespace K7.Packer.World;

/// <summary>What skills do. Clients get these rows as data sets, the server as one book.</summary>
internal sealed class SkillTables(WorldDraft world, Growth growth)
{
    private const string Score = "1"; // what lead skills raise

    /// <summary>
    /// These numbers double as the ids of the effect and rate rows to which a card's rarity points,
    /// so a rarity missing here would leave its cards without levels. If the first lead percentage
    /// of rarity 2 is 30, it becomes effect type 2, level 1, value 1.3.
    /// </summary>
    private static readonly int[] Rarities = [1, 2, 3, 4];

    /// <summary>Cards of a rarity share the levels of their skills.</summary>
    public SkillBook Make() => new()
    {
        Leads = [.. FirstStages.Where(card => card.skill_star_id is not null).Select(Lead)],
        LeadEffects =
        [
            .. Rarities.SelectMany(rarity => growth.Skill("lead", rarity).Select((percent, i) => new SkillStarEffectData
            {
                mEffectTypeId = rarity,
                mSkillLevel = i + 1,
                mEffectValue = 1 + percent / 100,
                mTargetType = Score,
                mStringId = Strength(percent),
            })),
        ],
        Adlibs = [.. FirstStages.Where(card => card.skill_adlib_id is not null).Select(Adlib)],
        AdlibRates =
        [
            .. AdlibLevels.Select(step => new SkillAdlibLevelProbabilityData
            {
                mRateId = step.Rarity,
                mSkillLevel = step.Level,
                mRate = step.Chance,
            }),
        ],
        AdlibEffects =
        [
            .. AdlibLevels.Select(step => new SkillAdlibLevelEffectData
            {
                mEffectId = step.Rarity,
                mSkillLevel = step.Level,
                mStringId = Strength(step.Percent),
                mEffectValue = 1 + step.Percent / 100,
            }),
        ],
        Links = [.. world.Source.All("link").Select(Link)],
        EventLinks =
            [.. world.Source.All("event").SelectMany(season => season.All("link").Select(link => EventLink(season, link)))],
    };

    /// <summary>
    /// Takes one row of each card, the one with bloom 0, so that later stages don't add the same
    /// skill again.
    /// </summary>
    private IEnumerable<MCardObject> FirstStages => world.Master.m_card!.Where(card => card.bloom == 0);

    /// <summary>The table has two columns for each level: the chance, and what it adds.</summary>
    private IEnumerable<(int Rarity, int Level, double Chance, double Percent)> AdlibLevels =>
        Rarities.SelectMany(rarity => growth.Skill("adlib", rarity).Chunk(2)
            .Select((pair, i) => (rarity, i + 1, pair[0], pair[1])));

    /// <summary>A lead skill works for the kind of acting that its card is best at.</summary>
    private static SkillStarData Lead(MCardObject card) => new()
    {
        mSkillStartID = card.skill_star_id!.Value,
        mComedy = card.attr_type == Acting.Comedy,
        mAction = card.attr_type == Acting.Action,
        mSerious = card.attr_type == Acting.Serious,
        mEffectType = card.rarity,
    };

    /// <summary>An ad-lib also works for the second best.</summary>
    private static SkillAdlibData Adlib(MCardObject card)
    {
        // Each kind of acting that beats the lowest value counts. Values of 500, 300 and 200 turn
        // on the first two, while 500, 200 and 200 turn on only the first, because a tie for the
        // lowest place is not above it.
        var least = Math.Min(card.comedy, Math.Min(card.action, card.serious));
        return new()
        {
            mSkillAdlibID = card.skill_adlib_id!.Value,
            mComedy = card.comedy > least,
            mAction = card.action > least,
            mSerious = card.serious > least,
            mEffectId = card.rarity,
            mRateId = card.rarity,
        };
    }

    /// <summary>
    /// The link's number serves as its group too, so every link forms a group of its own.
    /// </summary>
    private SkillLinkData Link(Thing link)
    {
        // An "adds" of 20, 0 and 10 becomes the factors 1.2, 0 and 1.1, in the order comedy,
        // action, serious.
        var row = new SkillLinkData { mSkillLinkID = link.Number, mSkillLinkGroupID = link.Number };
        (row.mComedy, row.mAction, row.mSerious) = Factors(link);
        (row.mTartget1, row.mTartget2, row.mTartget3, row.mTartget4, row.mTartget5, row.mTartget6) =
            Six(link.Get("with").Words.Select(member => world.MemberId(link, member)));
        return row;
    }

    /// <summary>
    /// Differs from Link in its targets: "with" lists cards here, not members, and each is stored
    /// as the group from the card's key.
    /// </summary>
    private SkillEventData EventLink(Thing season, Thing link)
    {
        // Joins both numbers into one id: link 3 of event 12 is 123. Link numbers within an event
        // must stay below 10, or they run into the ids of the next event.
        var row = new SkillEventData { mSkillEventID = season.Number * 10 + link.Number };
        (row.mComedy, row.mAction, row.mSerious) = Factors(link);
        (row.mTartget1, row.mTartget2, row.mTartget3, row.mTartget4, row.mTartget5, row.mTartget6) =
            Six(link.Get("with").List.Select(card => world.KeyOf(link, card).Group));
        return row;
    }

    /// <summary>Only a factor of 0 keeps a link out of an act to which it adds nothing.</summary>
    private static (double, double, double) Factors(Thing link) =>
        Array.ConvertAll(link.Get("adds").Numbers, percent => percent == 0 ? 0 : 1 + percent / 100) is [var a, var b, var c]
            ? (a, b, c)
            : throw link.Error("A link adds something to each of the three kinds of acting.");

    private static (int, int, int, int, int, int) Six(IEnumerable<int> some)
    {
        // Six zeros at the end make the six reads below valid for a list of any length, even an
        // empty one. Two members 4 and 9 give 4, 9, 0, 0, 0, 0.
        int[] all = [.. some, .. new int[6]];
        return (all[0], all[1], all[2], all[3], all[4], all[5]);
    }

    /// <summary>
    /// The rows hold this id as a string, and the invariant culture keeps its form independent of
    /// the machine that packs.
    /// </summary>
    private string Strength(double percent) => Growth.StrengthOf(world, percent).ToString(CultureInfo.InvariantCulture);
}
