using K7.Api.Info.Low;

namespace K7.Packer.World;

/// <summary>The numbers by which players and cards grow, from tables that designers keep by rarity.</summary>
internal sealed class Growth(WorldSource source)
{
    private static readonly int[] Rarities = [1, 2, 3, 4];

    private readonly Thing _cards = source.The("cards");

    /// <summary>A number of a card, by its rarity.</summary>
    public double Of(string name, int rarity) => _cards.Get(name).Numbers[rarity - 1];

    /// <summary>What the levels of a skill do, by the rarity of its card.</summary>
    public double[] Skill(string kind, int rarity) => source.The(kind).Everything[rarity - 1].Numbers;

    /// <summary>The ranks: LP, friends, and the experience at which each begins.</summary>
    public MPlayerRankObject[] Ranks()
    {
        var marks = source.The("ranks").Everything.Select(mark => (Rank: mark.Whole(mark.Kind), mark.Numbers)).ToArray();
        var (ranks, exp) = (new MPlayerRankObject[marks[^1].Rank], 0L);
        for (var rank = 1; rank <= ranks.Length; rank++)
        {
            var last = marks.Last(mark => mark.Rank <= rank);
            var next = marks.First(mark => mark.Rank >= rank);
            var way = next.Rank == last.Rank ? 0 : (double)(rank - last.Rank) / (next.Rank - last.Rank);
            double Between(int column) => last.Numbers[column] + (next.Numbers[column] - last.Numbers[column]) * way;
            ranks[rank - 1] = new()
            {
                player_rank = rank,
                lp_max = (int)Between(0),
                friend_max = (int)last.Numbers[1],
                exp = exp,
            };
            exp += (long)(Between(2) / 5) * 5;
        }
        return ranks;
    }

    public Response.Card.CardObject Cards() => new()
    {
        param = new()
        {
            level_max = All("levels"),
            intimacy_max = All("bond"),
            levelup_param_add = All("per-level"),
            ultimate_levelup_param_add = All("per-full-level"),
            levelup_exp = new() { basic_val = All("exp"), level_coefficient = All("exp-growth") },
        },
        bloom = new()
        {
            add_level = new() { [1] = source.The("bloom").NumberAt(0), [2] = source.The("bloom").NumberAt(1) },
            consume_coin = Steps("bloom-coins", 2),
        },
        evolution_ultimate = new() { add_level = All("full-levels"), consume_coin = All("full-coins") },
        specialtraining = new() { add_parameter = All("training"), consume_coin = Steps("training-coins", 3) },
        selftraining = new()
        {
            exp = new()
            {
                attr_bonus = "1.2",
                result_bonus = new() { normal = "1", great = "1.5" },
                basic_val = All("gives-exp"),
                carry_exp_coefficient = Rarities.ToDictionary(rarity => rarity, _ => "0.8"),
                exclusive = All("coach-gives"),
            },
            coin_coefficient = new() { coefficient = "0.1", card = All("practice-coins"), exclusive = All("practice-coins") },
            skill_exp = new()
            {
                result_bonus = new() { normal = "1", great = "1.5" },
                rarity_coefficient = All("gives-skill"),
                exclusive = All("prompter-gives"),
            },
        },
        sales = new()
        {
            basic_val = All("sells-for"),
            level_coefficient = All("sells-per-level"),
            exclusive = All("sold-as-souvenir"),
        },
    };

    /// <summary>The word for how much a skill does: the last one whose percentage is reached.</summary>
    public static int StrengthOf(WorldDraft world, double percent)
    {
        var word = world.Source.All("strength").Last(strength => strength.Number <= percent);
        // The rows below are the campaigns' and the shop's.
        return world.Texts.AddOnce("Cmn", 20_000 + word.Number, word.Name, word);
    }

    private Dictionary<int, int> All(string name) => Rarities.ToDictionary(rarity => rarity, rarity => (int)Of(name, rarity));

    /// <summary>Each step costs as much as the first one once more.</summary>
    private Dictionary<int, Dictionary<int, int>> Steps(string name, int count) => Rarities.ToDictionary(rarity => rarity,
        rarity => Enumerable.Range(1, count).ToDictionary(step => step, step => step * (int)Of(name, rarity)));
}
