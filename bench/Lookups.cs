/*
 * Fills the stores with made-up master data, cards and balance values, then times lookups on them
 * without a server or a running game. Fill has to come before the units are cut from u_card.
 * Values and Skills return a sum, which Measure prints as the answer. As all data is computed from
 * running numbers, an answer that changes between two runs means that the lookups or the data
 * changed.
 */
using System.Diagnostics;
using K7.Api;
using K7.Api.Master;
using K7.Engine.Scene;
using K7.Game;

namespace K7.Bench;

using Low = Api.Info.Low.Response;

/// <summary>
/// What a list of 2,000 cards asks for before it shows: the level cap, the experience to the next level, the three parameters,
/// and the link skills of all cards in units of five.
/// </summary>
internal static class Lookups
{
    private const int Owned = 2000, Kinds = 840, Characters = 42, Links = 80, Unit = 5, Rounds = 41;

    public static void Run()
    {
        using var world = new World();
        new SceneObject("Managers").AddComponent<ApiCommManager>();
        Fill();
        // Odd ids get three characters and even ones two, as the third becomes 0: link 3 has 4, 11
        // and 18, link 2 has 3, 10 and 0.
        var links = Enumerable.Range(1, Links).Select(Link).ToList();
        // 400 units, made once here so that building the lists counts neither as time nor as
        // memory.
        var units = SysUser.Instance.u_card!.Select(card => card.card_id).Chunk(Unit).Select(unit => unit.ToList()).ToArray();

        Measure("level cap, experience, parameters", Values);
        Measure("link skills", () => Skills(units, links));
        Measure("all of it", () => Values() + Skills(units, links));
    }

    /// <summary>
    /// One pass over all cards with three lookups each. Only comedy enters the sum, though the call
    /// is there for all parameters.
    /// </summary>
    private static long Values()
    {
        long sum = 0;
        foreach (var card in SysUser.Instance.u_card!)
        {
            sum += SysMaster.GetCardMaxLevel(card.card_id, card.ultimate);
            sum += SysMaster.GetCardNextLevelExp(card.card_id, card.card_level, card.card_exp, card.ultimate);
            sum += SysMaster.GetCardParamator(card.card_id, card.card_level, card.specialtraining).comedy;
        }
        return sum;
    }

    /// <summary>
    /// Adds up how many entries each unit's result has, not their values.
    /// </summary>
    private static long Skills(List<int>[] units, List<SkillLinkData> links)
    {
        long sum = 0;
        foreach (var unit in units)
            sum += SysUser.GetLinkSkillParamator(unit, links, null, null).Count;
        return sum;
    }

    private static void Measure(string what, Func<long> ask)
    {
        var times = new double[Rounds];
        long memory = 0, answer = 0;
        // The 20 rounds below zero warm up and aren't recorded. Memory and answer are set anew in
        // each round, so those of the last one are printed, beside the median time.
        for (var round = -20; round < Rounds; round++)
        {
            memory = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            answer = ask();
            var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            memory = GC.GetAllocatedBytesForCurrentThread() - memory;
            if (round >= 0)
                times[round] = time;
        }
        Array.Sort(times);
        Console.WriteLine($"{what}: {times[Rounds / 2]:0.00} ms, {memory:#,0} bytes allocated (answer {answer:#,0})");
    }

    private static void Fill()
    {
        // Whole-number division puts three ids in a row into one bloom group: 3, 4 and 5 all get
        // group 2 and rarity 2, with bloom 0, 1 and 2. Rarity runs from 1 to 4.
        SysRequest.Store.MergeMasterData(new MasterObject
        {
            m_card =
            [
                .. Enumerable.Range(1, Kinds).Select(id => new MCardObject
                {
                    card_id = id, chara_id = id % Characters + 1, bloom_group_id = id / 3 + 1, bloom = id % 3,
                    rarity = id / 3 % 4 + 1, section_id = id % 4 + 1, comedy = 1000 + id, action = 900, serious = 800,
                }),
            ],
            m_skill_link = [.. Enumerable.Range(1, Links).Select(id => new MSkillLinkObject { skill_link_id = id })],
        });
        // As 7 divides 840, the card ids repeat after 120 cards: 8, 15, 22 and so on to 834, then
        // 1. Five cards in a row have five different characters, the first unit 9, 16, 23, 30 and
        // 37.
        SysUser.Instance.u_card =
        [
            .. Enumerable.Range(1, Owned).Select(no => new Api.User.UCardObject
            {
                card_no = no, card_id = no * 7 % Kinds + 1, card_level = no % 60 + 1, specialtraining = no % 4, ultimate = no % 2,
            }),
        ];
        // One value for each rarity that m_card uses: a step of 20 gives 20, 40, 60 and 80. A
        // rarity above 4 there would need a longer range here.
        Dictionary<int, int> ByRarity(int step) => Enumerable.Range(1, 4).ToDictionary(rarity => rarity, rarity => rarity * step);
        SysRequest.Store.Accept(enApiType.InfoLow, new Low.Root
        {
            status_code = 200,
            body = new()
            {
                card = new()
                {
                    param = new()
                    {
                        level_max = ByRarity(20),
                        levelup_param_add = ByRarity(90),
                        ultimate_levelup_param_add = ByRarity(60),
                        levelup_exp = new() { basic_val = ByRarity(30), level_coefficient = ByRarity(4) },
                    },
                    bloom = new() { add_level = ByRarity(5) },
                    evolution_ultimate = new() { add_level = ByRarity(5) },
                    specialtraining = new() { add_parameter = ByRarity(50) },
                },
            },
        }, null);
    }

    /// <summary>Two or three characters each, every fourth from one part of the story.</summary>
    private static SkillLinkData Link(int id) => new()
    {
        mSkillLinkID = id,
        mSkillLinkGroupID = id,
        mTartget1 = id % Characters + 1,
        mTartget2 = (id + 7) % Characters + 1,
        mTartget3 = id % 2 * ((id + 14) % Characters + 1),
        mTartget1Section = id % 4 == 0 ? 1 : 0,
    };
}
