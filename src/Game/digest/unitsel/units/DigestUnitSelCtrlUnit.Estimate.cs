/*
 * Works out a unit's points for the act and stores them by boost. maybePtCalculation gathers unit,
 * guest, supporters and links into an ActCast, lets ActPoints do the sums, and hands over to
 * EstimateDigest or EstimateEtude. The result lands in satisfyPoint, which the row below shows and
 * the start sends, and the details go into the DeckPoint of the digest or the etude. Nothing here
 * notices a change by itself: after a new card or guest the estimate has to be asked for again
 * before the start.
 */
using static K7.Game.DigestUnitSelUtil;

namespace K7.Game;

// What a unit would score. The estimate is binding: it is sent with the start, and the server, which reckons with the same
// rules, takes no other number.
public sealed partial class DigestUnitSelCtrlUnit
{
    public readonly record struct AdlibSkill(double rateNum, double effectValue);

    private static int Attribute => Act.BasicInfo.attrType;

    private static SkillBook Skills => DigestUnitSelDataManager.Instance!.Skills;

    /// <summary>
    /// Built anew at every read from the act as it is now, so EstimateDigest gets one instance
    /// passed in and uses it throughout. Etudes and IsEventAnniv acts get no team type.
    /// </summary>
    private static ActPoints Points => new(
        SysMaster.Growth, Skills, Attribute, IsEventEtude || IsEventAnniv ? null : Act.Digest.BasicInfo.teamType,
        Act.EventInfo.boostCardList);

    /// <summary>Writes the unit's points for each boost into the act's record; zeros while somebody is missing.</summary>
    public void maybePtCalculation(int unitNo)
    {
        if (!Act.DeckInfo.TryGetValue(unitNo, out var unit))
            return;
        // A new array each time, so the way out below leaves zeros and not the last estimate. An
        // older entry in DeckPoint does stay, and Adlibs checks for a full unit itself.
        unit.satisfyPoint = new double[DigestData.BoostEntries];
        if (CastOf(unit) is not { } cast)
            return;
        if (IsEventEtude)
            EstimateEtude(unit, Points.Etude(cast));
        else
            EstimateDigest(unit, Points, cast);
    }

    /// <summary>
    /// Only the team counts here; level, trainings and star level are fillers.
    /// </summary>
    public static double getTeamBonus_(int cardId) =>
        ActPoints.TeamBonus(PerformerOf(cardId, 1, 0, 1).Team, Act.Digest.BasicInfo.teamType);

    public static double getCardParamValue_(int cardId, int cardLevel, int specialtraining) =>
        Points.Value(PerformerOf(cardId, cardLevel, specialtraining, 1));

    public static AdlibSkill getSkillAdlibValue(int cardId, int skillAdlivLevel)
    {
        var (rate, effect) = Skills.Adlib(SysMaster.GetCardObject(cardId)?.skill_adlib_id, skillAdlivLevel, Attribute);
        return new(rate, effect);
    }

    public static double getSkillStartValue(int? skillStarId, int skillStarlevel, bool allAttr) =>
        Skills.Lead(skillStarId, skillStarlevel, Attribute, allAttr);

    public static SkillStarData? getSkillStarData(int skillStarId, List<SkillStarData>? rows) =>
        Sys.GetBinarySearch(skillStarId, rows, row => row.mSkillStartID);

    /// <summary>
    /// Null when there are no rows or none has both the effect and the level.
    /// </summary>
    public static SkillStarEffectData? getSkillStarEffectData(
        int skillEffectId, int skillStarLevel, List<SkillStarEffectData>? rows) =>
        rows?.Find(row => row.mEffectTypeId == skillEffectId && row.mSkillLevel == skillStarLevel);

    private static ActCast? CastOf(DigestData.DeckInfo unit)
    {
        // Empty slots and numbers without a card drop out here, so the count below tells whether
        // anybody is missing.
        var members = Owned(unit.deckInfo.GetCards().OfType<long>());
        if (Guest is not { } guest || members.Count < UnitRow.Order.Length)
            return null;
        return new ActCast(
            members, PerformerOf(guest.cardId, guest.cardLevel, guest.specialtraining, guest.starSkillLevel),
            Owned(unit.supporCardtList),
            unit.skillLinlList.ConvertAll(link => Acting.Pick(Attribute, link.comedy, link.action, link.serious, 1)),
            guest.guestType == Sys.DigestGuestType.CampMember);

        static List<Performer> Owned(IEnumerable<long> cardNos) =>
        [
            .. cardNos.Select(cardNo => SysUser.GetCardObject(cardNo)).OfType<UCardObject>()
                .Select(card => PerformerOf(card.card_id, card.card_level, card.specialtraining, card.star_level)),
        ];
    }

    private static Performer PerformerOf(int cardId, int level, int trainings, int starLevel) => new(
        SysMaster.GetCardObject(cardId)!, SysMaster.GetCharaObjectFromCardID(cardId)?.team_type ?? 0,
        level, trainings, starLevel);

    private static void EstimateDigest(DigestData.DeckInfo unit, ActPoints points, ActCast cast)
    {
        var expected = points.Digest(cast);
        // Shares stand in the order of the slots, lead first. The five reads below rely on CastOf
        // having turned away smaller units.
        double[] shares = [.. Enumerable.Range(0, cast.Unit.Count).Select(slot => points.Share(cast, slot))];
        var members = Act.Digest.DeckPoint[unit.deckNo] = new();
        for (var boost = 0; boost < DigestData.BoostEntries; boost++)
        {
            var (times, member) = (ActPoints.Boosts[boost], members.memberSatisfyPoint[boost]);
            unit.satisfyPoint[boost] = expected * times;
            (member.card1Point, member.card2Point, member.card3Point) = (shares[0] * times, shares[1] * times, shares[2] * times);
            (member.card4Point, member.card5Point) = (shares[3] * times, shares[4] * times);
        }
    }

    private static void EstimateEtude(DigestData.DeckInfo unit, EtudePoints points)
    {
        var ways = Act.Etude.DeckPoint[unit.deckNo] = new();
        (ways.adlibRateLead, ways.adlibRateGuest) = (points.LeadRate, points.GuestRate);
        // Starts at 1, as the boost buttons do; entry 0 of satisfyPoint keeps its zero.
        for (var boost = 1; boost < DigestData.BoostEntries; boost++)
        {
            // Stands for no ad-lib at all until apiEtude puts the rolled outcome in its place.
            unit.satisfyPoint[boost] = ways.pointDefault[boost] = points.With(boost, leadAdlibs: false, guestAdlibs: false);
            ways.pointLead[boost] = points.With(boost, leadAdlibs: true, guestAdlibs: false);
            ways.pointGuest[boost] = points.With(boost, leadAdlibs: false, guestAdlibs: true);
            ways.pointFull[boost] = points.With(boost, leadAdlibs: true, guestAdlibs: true);
            ways.addPointLead[boost] = points.LeadAdds * ActPoints.Boosts[boost];
            ways.addPointGuest[boost] = points.GuestAdds * ActPoints.Boosts[boost];
        }
    }
}
