using K7.Api.Master;
using K7.Api.User;

namespace K7.Server.Tests;

/// <summary>The shared formulas that no facade of the game calls yet, by cases worked out by hand.</summary>
public class RulesTests
{
    private static readonly Api.Info.Low.Response.Card.CardObject? Growth = SmallWorld.Make().Rules.card;

    private static readonly SkillBook Skills = new()
    {
        Leads = [new() { mSkillStartID = 1, mComedy = true, mEffectType = 1 }, new() { mSkillStartID = 2, mEffectType = 1 }],
        LeadEffects =
        [
            new() { mEffectTypeId = 1, mSkillLevel = 1, mEffectValue = 1.1, mTargetType = "2,1" },
            new() { mEffectTypeId = 1, mSkillLevel = 2, mEffectValue = 1.2, mTargetType = "1" },
            new() { mEffectTypeId = 1, mSkillLevel = 3, mEffectValue = 9, mTargetType = "2,3" },
        ],
        Adlibs = [new() { mSkillAdlibID = 1, mComedy = true, mEffectId = 1, mRateId = 1 }],
        AdlibRates = [new() { mRateId = 1, mSkillLevel = 1, mRate = 30 }],
        AdlibEffects = [new() { mEffectId = 1, mSkillLevel = 1, mEffectValue = 1.5 }],
    };

    // 12000 on stage, two of them of spring and its ensemble, and 20000 behind it.
    private static readonly ActCast Cast = new(
        [Card(3000, team: 1, skill: 1, star: 2), Card(2000, team: 6), Card(2000), Card(2000), Card(1000)],
        Card(2000, skill: 2), [Card(15000), Card(5000)], [1.05, 1.03], IsCampMember: true);

    [Fact]
    public void APerformanceCountsTeamSkillsLinksAndSupporters()
    {
        var act = new ActPoints(Growth, Skills, Acting.Comedy, stageTeam: 1, []);
        Assert.Equal(23987, act.Digest(Cast));
        Assert.Equal(4496.877, act.Share(Cast, 0), 6);
        // An ordinary guest's skill is for no comedy, and the third level raises other things than points.
        Assert.Equal(22352, act.Digest(Cast with { IsCampMember = false }));
        Assert.Equal(22352, act.Digest(Cast with { Guest = Card(2000, skill: 2, star: 3) }));
    }

    [Fact]
    public void AnEventFavoursCardsOnStageOnly()
    {
        var act = new ActPoints(Growth, new(), Acting.Comedy, null,
            [new() { card_id = 1000, parameter_coefficient = "1.5" }, new() { card_id = 5000, parameter_coefficient = "2" }]);
        Assert.Equal(12500 + 6000, act.Digest(Cast with { Links = [] }));
    }

    [Fact]
    public void AnEtudeComesToOneOfTheTotalsThatItsAdlibsAllow()
    {
        var points = new ActPoints(Growth, Skills, Acting.Comedy, null, []).Etude(Cast);
        Assert.Equal(new EtudePoints(18978, 6489, 30, 0, 0), points);
        Assert.True(points.CanBe(56934, boost: 2) && points.CanBe(76401, boost: 2));
        Assert.False(points.CanBe(76402, boost: 2) || (points with { LeadRate = 0 }).CanBe(76401, boost: 2));
    }

    [Theory]
    [InlineData(false, "1.2 1.1 1.05")]
    [InlineData(true, "1.01 1.2 1.1")]
    public void ThreeLinksCountAndACampPrefersItsOwn(bool isCamp, string expected) => Assert.Equal(expected,
        string.Join(' ', LinkSkills.Counting([1.01, 0, 1.05, 1.2, 1.1], link => link, link => link < 1.02, isCamp)));

    [Fact]
    public void ALevelUpChargesOnlyTheExperienceThatIsTaken()
    {
        var kind = new MCardObject { rarity = 1, attr_type = 1 };
        // 900 short of the last level. The prompter comes first and gives 200, the coach 700 of 1500, the last one nothing.
        var card =
            new UCardObject { card_level = 39, card_exp = CardGrowth.TotalExp(Growth, 1, 39), star_level = 1, star_exp = 90 };
        LevelUpMaterial[] materials =
        [
            new(new() { card_id = 3, rarity = 1 }, CharaKind.Main),
            new(new() { card_id = 2, rarity = 1, attr_type = 1 }, CharaKind.ExpOthers),
            new(new() { card_id = 9, rarity = 1 }, CharaKind.SkillOthers),
        ];
        var grown = LevelUp.Of(Growth, kind, card, materials, starMax: 10);
        Assert.Equal([9, 2, 3], grown.Materials.Select(material => material.Kind.card_id));
        Assert.Equal((40, 900u, 90 + 39 * (5 + 5 + 10)), (grown.Level, grown.Gain, grown.Coins));
        Assert.Equal((3, 90 + 100 + 18 + 16), (grown.StarLevel, grown.StarExp));
        Assert.Equal(100, LevelUp.Of(Growth, kind, card, materials, starMax: 2).StarExp);
    }

    [Theory]
    [InlineData(0, 9999, "500:1")]
    [InlineData(500, 10000, "10000:2")]
    [InlineData(9000, 14500, "10000:2 11000:7 12000:8 13000:9 14000:7")]
    [InlineData(12000, 13000, "13000:9")]
    public void RewardsComeRoundAboveTheLastOne(long before, long after, string expected)
    {
        var ladder = new RewardLadder(
            [new() { min_event_point = 500, reward = Coins(1) }, new() { min_event_point = 10000, reward = Coins(2) }],
            [new() { reward = Coins(7) }, new(), new() { reward = Coins(8) }, new() { reward = Coins(9) }], 1000);
        Assert.Equal(expected, string.Join(' ',
            ladder.Between(before, after).Select(row => $"{row.min_event_point}:{row.reward!.item_event_info![0].num}")));

        static Api.Shared.ItemEventInfoRootObject Coins(int num) => SmallWorld.Goods((ItemType.Coin, num, null));
    }

    private static Performer Card(int comedy, int team = 2, int? skill = null, int star = 1) =>
        new(new() { card_id = comedy, comedy = comedy, rarity = 1, skill_star_id = skill, skill_adlib_id = skill },
            team, 1, 0, star);
}
