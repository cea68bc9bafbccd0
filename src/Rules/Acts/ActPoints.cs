namespace K7.Rules;

/// <summary>
/// What a cast scores in an act. The game sends its estimate and the server takes no other number than its own, so the order of
/// the multiplications below is part of the rule.
/// </summary>
/// <param name="attribute">The kind of acting that the act asks for.</param>
/// <param name="stageTeam">The team whose members bring more; nothing in etudes, votes and anniversaries.</param>
/// <param name="favoured">The rows of the event's cards that count in acts.</param>
public sealed class ActPoints(
    GrowthRules? growth, SkillBook skills, int attribute, int? stageTeam, IReadOnlyList<MEventBoostCardObject> favoured)
{
    public const int MostSupporters = 10;
    public const double SupportShare = 0.3;

    private const double TeamShare = 0.025;
    private const int FirstEnsemble = 6; // the ensembles count for their season

    /// <summary>What points are multiplied by, by the SP spent.</summary>
    public static ReadOnlySpan<int> Boosts => [0, 1, 3, 5, 8, 10];

    /// <summary>The points that clear a level.</summary>
    /// <param name="growth">What they are multiplied by from level to level.</param>
    public static uint Need(int atFirstLevel, double growth, int level) =>
        (uint)Math.Min(uint.MaxValue, Math.Floor(Math.Pow(growth, level - 1) * 1000) * atFirstLevel / 1000);

    /// <summary>Whether a performance or an outing is cleared, to which earlier tries have given something.</summary>
    public static bool Clears(long points, uint given, uint need) => points + given >= need;

    public static double TeamBonus(int team, int? stageTeam) =>
        (team < FirstEnsemble ? team : team % 5) == stageTeam ? TeamShare : 0;

    /// <summary>What a card on stage can do for the act, favoured by the event or not.</summary>
    public double Value(Performer card)
    {
        var factor = Tables.Number(favoured.FirstOrDefault(row => row.card_id == card.Kind.card_id)?.parameter_coefficient);
        return CardGrowth.Values(growth, card.Kind, card.Level, card.Trainings, factor).Of(attribute);
    }

    /// <summary>The best of the cards that aren't in the unit. Events favour none of them.</summary>
    public List<Performer> Supporters(IEnumerable<Performer> others) => [.. others.OrderByDescending(Plain).Take(MostSupporters)];

    /// <summary>The points of a performance or an outing, without a boost.</summary>
    public double Digest(ActCast cast) => Math.Floor(Raised(cast, OnStage(cast)) + Support(cast));

    /// <summary>The share that one of the unit has in them, without the supporters'.</summary>
    public double Share(ActCast cast, int slot) => Raised(cast, Value(cast.Unit[slot]));

    public EtudePoints Etude(ActCast cast)
    {
        var total = OnStage(cast) * Linked(cast);
        var (lead, guest) = (Adlib(cast.Unit[0]), Adlib(cast.Guest));
        return new EtudePoints(Math.Floor(total + Support(cast)), Adds(lead.Effect), lead.Rate, Adds(guest.Effect), guest.Rate);

        double Adds(double effect) => Math.Max(0, Math.Floor(total * effect - total));
    }

    private double Raised(ActCast cast, double value)
    {
        var team = cast.Unit.Append(cast.Guest).Aggregate(1.0, (sum, card) => sum + TeamBonus(card.Team, stageTeam));
        var lead = skills.Lead(cast.Unit[0].Kind.skill_star_id, cast.Unit[0].StarLevel, attribute);
        var guest = skills.Lead(cast.Guest.Kind.skill_star_id, cast.Guest.StarLevel, attribute, cast.IsCampMember);
        return value * team * (lead * guest * Linked(cast));
    }

    private (double Rate, double Effect) Adlib(Performer card) =>
        skills.Adlib(card.Kind.skill_adlib_id, SkillBook.AdlibLevel(card.Trainings), attribute);

    private double OnStage(ActCast cast) => cast.Unit.Append(cast.Guest).Sum(Value);

    private double Support(ActCast cast) => cast.Supporters.Sum(Plain) * SupportShare;

    private double Plain(Performer card) => CardGrowth.Values(growth, card.Kind, card.Level, card.Trainings).Of(attribute);

    private static double Linked(ActCast cast) => cast.Links.Aggregate(1.0, (product, factor) => product * factor);
}
