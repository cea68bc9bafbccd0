using K7.Api.Info.Low;

namespace K7.Packer.World;

/// <summary>The numbers by which players and cards grow, from tables that designers keep by rarity.</summary>
internal sealed class Growth(WorldSource source)
{
    private readonly Thing _cards = source.The("cards");

    /// <summary>A number of a card, by its rarity.</summary>
    public double Of(string name, int rarity) => _cards.Get(name).Numbers[rarity - 1];

    /// <summary>What the levels of a skill do, by the rarity of its card.</summary>
    public double[] Skill(string kind, int rarity) => source.The(kind).Everything.ElementAt(rarity - 1).Numbers;

    /// <summary>The ranks: LP, friends, and the experience at which each begins.</summary>
    public MPlayerRankObject[] Ranks()
    {
        var marks = source.The("ranks").Everything.Select(mark => (Rank: int.Parse(mark.Kind), mark.Numbers)).ToArray();
        var (ranks, exp) = (new List<MPlayerRankObject>(), 0L);
        for (var rank = 1; rank <= marks[^1].Rank; rank++)
        {
            var next = marks.First(mark => mark.Rank >= rank);
            var last = marks.Last(mark => mark.Rank <= rank);
            double Between(int i) => next.Rank == last.Rank
                ? next.Numbers[i]
                : last.Numbers[i] + (next.Numbers[i] - last.Numbers[i]) * (rank - last.Rank) / (next.Rank - last.Rank);
            ranks.Add(new MPlayerRankObject { player_rank = rank, lp_max = (int)Between(0), friend_max = (int)Between(1), exp = exp });
            exp += (long)(Between(2) / 5) * 5;
        }
        return [.. ranks];
    }

    public Response.Card.CardObject Cards()
    {
        var bloom = source.The("bloom").Numbers;
        return new()
        {
            param = new()
            {
                level_max = Whole("levels"), intimacy_max = Whole("bond"), levelup_param_add = Whole("per-level"),
                ultimate_levelup_param_add = Whole("per-full-level"),
                levelup_exp = new() { basic_val = Whole("exp"), level_coefficient = Whole("exp-growth") },
            },
            bloom = new() { add_level = new() { [1] = (int)bloom[0], [2] = (int)bloom[1] }, consume_coin = Steps("bloom-coins", 2) },
            evolution_ultimate = new() { add_level = Whole("full-levels"), consume_coin = Whole("full-coins") },
            specialtraining = new() { add_parameter = Whole("training"), consume_coin = Steps("training-coins", 3) },
            selftraining = new()
            {
                exp = new()
                {
                    attr_bonus = "1.2", result_bonus = new() { normal = "1", great = "1.5" }, basic_val = Whole("gives-exp"),
                    carry_exp_coefficient = Enumerable.Range(1, 4).ToDictionary(rarity => rarity, _ => "0.8"), exclusive = Whole("coach-gives"),
                },
                coin_coefficient = new() { coefficient = "0.1", card = Whole("practice-coins"), exclusive = Whole("practice-coins") },
                skill_exp = new()
                {
                    result_bonus = new() { normal = "1", great = "1.5" }, rarity_coefficient = Whole("gives-skill"), exclusive = Whole("prompter-gives"),
                },
            },
            sales = new() { basic_val = Whole("sells-for"), level_coefficient = Whole("sells-per-level"), exclusive = Whole("sold-as-souvenir") },
        };
    }

    /// <summary>The word for how much a skill does: the last one whose percentage is reached.</summary>
    public static int StrengthOf(WorldDraft world, double percent)
    {
        var word = world.Source.All("strength").Last(strength => strength.Number <= percent);
        return world.Texts.AddOnce("Cmn", word.Number, word.Name, word);
    }

    private Dictionary<int, int> Whole(string name) => Enumerable.Range(1, 4).ToDictionary(rarity => rarity, rarity => (int)Of(name, rarity));

    /// <summary>Each step costs as much as the first one once more.</summary>
    private Dictionary<int, Dictionary<int, int>> Steps(string name, int count) => Enumerable.Range(1, 4).ToDictionary(rarity => rarity,
        rarity => Enumerable.Range(1, count).ToDictionary(step => step, step => step * (int)Of(name, rarity)));
}
