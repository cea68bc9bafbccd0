using static K7.Game.SysString;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

/// <summary>
/// The panel that tells what the chosen partners come to: levels, experience, the lead skill and the price. It reckons as the
/// server will, but never counts on a great success.
/// </summary>
public sealed partial class MemberLevelUpInfo : MonoAutoHierarchy
{
    [Part] private MemberCardHead m_head = null!;
    [Part] private MemberCoinLine m_coins = null!;
    [Part("Label_Lv")] private Label m_labelLv = null!;
    [Part("Label_Exp")] private Label m_labelExp = null!;
    [Part("Label_Rest")] private Label m_labelRest = null!;
    [Part("LevelGauge/Gauge")] private Sprite m_gauge = null!;
    private StarSkill? m_starSkill;
    private UCardObject m_uCardObj = null!;
    private int m_skillStarMaxLevel;
    private double m_skillPerMagnification = 1;
    private ProductionData m_productionData = new(0, 0, 0, 0, 0);

    public MemberLevelUpInfo() => IsResting = true;

    /// <summary>The card before, and the experience that it takes: what the staging starts from.</summary>
    public sealed record ProductionData(int currentLevel, uint getExp, int skillStarLevel, float gage, int skillStarCurrentPer);

    /// <summary>What a choice of partners comes to.</summary>
    /// <param name="coin">Whether the level up can't be had: it costs too much, or nobody is chosen.</param>
    /// <param name="selectCardData">The partners, in the order in which they are used up.</param>
    public sealed record GrayedOutFlagCategory(bool levelMax, bool skillMax, bool coin, List<SelectCardData> selectCardData)
    {
        public bool StatusMax => levelMax && skillMax;

        public bool isSelectCard => selectCardData.Count > 0;
    }

    private MCardObject Kind => SysMaster.GetCardObject(m_uCardObj.card_id)!;

    /// <param name="skillPerMagnification">What a campaign multiplies the lead skill's gain by.</param>
    /// <param name="cardGrayedOutDel">Not called: the selection greys the cards out itself.</param>
    public void Init(
        UCardObject uCardObj, double skillPerMagnification, Action? cardGrayedOutDel = null,
        Action? cardGrayedOutReleaseDel = null)
    {
        (m_uCardObj, m_skillPerMagnification) = (uCardObj, skillPerMagnification);
        m_skillStarMaxLevel = MemberManager.Instance!.StarSkillLevelMax(Kind.skill_star_id);
        m_head.Show(uCardObj, MemberCardHead.Belt.Level);
        (m_starSkill ??= new StarSkill(Object.Part("Ctrl_StarSkill"))).Init(uCardObj, Kind, m_skillStarMaxLevel);
        SetInfo(MemberManager.Instance.levelUpSelectData?.selectCardDataList ?? []);
    }

    /// <summary>Shows what the partners come to, up to the one with whom nothing is left to gain.</summary>
    public GrayedOutFlagCategory SetInfo(List<SelectCardData> partners)
    {
        var result = setInfo(partners[..Math.Min(1, partners.Count)]);
        for (var count = 2; count <= partners.Count && !result.StatusMax; count++)
            result = setInfo(partners[..count]);
        return result;
    }

    /// <summary>Takes candidates in order for as long as they bring something.</summary>
    /// <param name="isSkillRecommended">Whether only the lead skill matters.</param>
    public GrayedOutFlagCategory SetInfoRecommended(List<SelectCardData> candidates, bool isSkillRecommended)
    {
        List<SelectCardData> chosen = [];
        var result = setInfo(chosen);
        foreach (var candidate in candidates)
        {
            if (result.StatusMax || isSkillRecommended && result.skillMax)
                break;
            if (result.levelMax && candidate.Rarity == (int)Sys.Rarity.N)
                continue;
            chosen.Add(candidate);
            result = setInfo(chosen);
        }
        return result;
    }

    /// <summary>Takes a newer record of the card that the panel shows; those of others mean nothing to it.</summary>
    public void BaseCardUpdate(UCardObject uCardObj)
    {
        if (uCardObj.card_no == m_uCardObj.card_no)
            m_head.Show(m_uCardObj = uCardObj, MemberCardHead.Belt.Level);
    }

    public ProductionData GetProductionData() => m_productionData;

    private static LevelUpMaterial createSelectParam(SelectCardData partner) => new(
        SysMaster.GetCardObject(partner.cardId)!, (CharaKind)SysMaster.GetCharaObjectFromCardID(partner.cardId)!.chara_type,
        partner.uCardObj);

    private static string Colored(bool hasChanged, object value) =>
        $"{(hasChanged ? LabelColor_Positive : LabelColor_Black)}{value}";

    private GrayedOutFlagCategory setInfo(List<SelectCardData> partners)
    {
        var card = m_uCardObj;
        var after = LevelUp.Of(
            SysMaster.Growth, Kind, card, partners.Select(createSelectParam), m_skillStarMaxLevel, m_skillPerMagnification);
        m_productionData =
            new(card.card_level, after.Gain, card.star_level, SysUser.CardNextLevelGauge(card, 0, 0), card.star_exp);
        var levelMax = SysMaster.GetCardMaxLevel(card.card_id, card.ultimate);
        setLevelDetail(after, levelMax);
        return new GrayedOutFlagCategory(
            levelMax: after.Level >= levelMax, skillMax: m_starSkill!.Update(after),
            coin: !m_coins.Show(after.Coins) || partners.Count == 0,
            [.. after.Materials.Select(used => used.Owned is { } owned ? new SelectCardData(owned) : new(used.Kind.card_id))]);
    }

    private void setLevelDetail(LevelUp after, int levelMax)
    {
        var card = m_uCardObj;
        var gains = after.Materials.Count > 0 && card.card_level < levelMax;
        m_labelLv.Write(Format(
            GetMember(Text.Mb_InfoSet01), Level, $"{LabelColor_Black}{card.card_level}/{levelMax}",
            $"{Colored(after.Level > card.card_level, after.Level)}{LabelColor_Black}/{levelMax}"));
        m_labelExp.Write(
            Format(GetMember(Text.Mb_InfoSet03), GetCommon(FixedStringAppStringCmn.ID.GetExp), Colored(gains, after.Gain)));
        m_labelRest.Write(Format(
            GetMember(Text.Mb_InfoSet04),
            Colored(gains, SysMaster.GetCardNextLevelExp(card.card_id, after.Level, after.Exp, card.ultimate))));
        m_gauge.FillAmount = SysUser.CardNextLevelGauge(card, after.Level - card.card_level, after.Gain);
    }
}
