using System.Globalization;

namespace K7.Game;

/// <summary>
/// What a card's own skills do at a level, as numbers and in words. The numbers come from data sets, which stay loaded under the
/// caller's tag.
/// </summary>
public static partial class SysMaster
{
    public const string STARASSET = "ScriptableObject/Skill/SkillStar.asset";

    private const string AdlibAsset = "ScriptableObject/Skill/SkillAdlib.asset";

    /// <summary>A card's ad-lib skill at one level.</summary>
    public sealed class AdlibSkillSet
    {
        public int skill_level;
        public int skill_adlib_id;
        public int skill_adlib_name_id; // text (D_AdlibSkill)
        public int skill_adlib_explanation_id; // text (D_AdlibSkill_Text)

        /// <summary>The kinds of acting that it works for.</summary>
        public bool isEffect_co;
        public bool isEffect_ac;
        public bool isEffect_sr;

        public int mRate_id;
        public int mEffect_id;

        /// <summary>How often it works, in percent.</summary>
        public double rateNum;

        /// <summary>The number of the text (Cmn) that tells how strong it is.</summary>
        public string? effectString;
        public double effectValue;
    }

    /// <summary>The lead skill in words, for the card's own kind of acting.</summary>
    public static string GetStarSkillEffectString(int card_id, int skill_level, string tagName) =>
        GetStarSkillEffectString((Sys.AttrType)(GetCardObject(card_id)?.attr_type ?? 0), card_id, skill_level, tagName);

    /// <returns>Nothing to read for a card without a lead skill.</returns>
    public static string GetStarSkillEffectString(Sys.AttrType attr_type, int card_id, int skill_level, string tagName)
    {
        if (tagName == "" || GetCardObject(card_id)?.skill_star_id is not { } skill)
            return "";
        var data = AppResourceManager.Load<SkillStarDataSet>(STARASSET, tagName);
        var effectType = Rows.Find(data?.skillStarDataList, skill, row => row.mSkillStartID)?.mEffectType ?? 0;
        var effect = Rows.Find(
            data?.skillStarEffectDataList, (effectType, skill_level), row => (row.mEffectTypeId, row.mSkillLevel));
        if (effect is { mStringId: "" })
            return "";
        _ = int.TryParse(effect?.mStringId, out var strength);
        App.Assert(
            effect is null || strength != 0,
            "The card's star skill has no data. Update [ScriptableObject/Skill/SkillStar.asset].");
        var acting = attr_type switch
        {
            Sys.AttrType.Comedy => SysString.Co,
            Sys.AttrType.Action => SysString.Ac,
            Sys.AttrType.Serious => SysString.Sr,
            _ => "",
        };
        return SysString.Format(
            SysString.GetD_LeadSkill_Text(FixedStringAppStringD_LeadSkill_Text.ID.Le_Skill_Text001),
            acting,
            SysString.GetCommon(strength));
    }

    public static AdlibSkillSet? GetAdlibSkillSet(int card_id, int adlibSkillLevel, string? tagName) =>
        string.IsNullOrEmpty(tagName)
            ? null
            : GetAdlibSkillSet(card_id, adlibSkillLevel, AppResourceManager.Load<SkillAdlibDataSet>(AdlibAsset, tagName));

    /// <returns>Nothing for a card without an ad-lib skill.</returns>
    public static AdlibSkillSet? GetAdlibSkillSet(int card_id, int adlibSkillLevel, SkillAdlibDataSet? asset_adlib)
    {
        if (GetSkillAdlibObject(GetCardObject(card_id)?.skill_adlib_id ?? 0) is not { } adlib)
            return null;
        var skill = Rows.Find(asset_adlib?.skillAdlibDataList, adlib.skill_adlib_id, row => row.mSkillAdlibID) ?? new();
        var chance = Rows.Find(
            asset_adlib?.skillAdlibLevelProbabilityDataList,
            (skill.mRateId, adlibSkillLevel),
            row => (row.mRateId, row.mSkillLevel));
        var effect = Rows.Find(
            asset_adlib?.skillAdlibLevelEffectDataList,
            (skill.mEffectId, adlibSkillLevel),
            row => (row.mEffectId, row.mSkillLevel));
        return new AdlibSkillSet
        {
            skill_level = adlibSkillLevel,
            skill_adlib_id = adlib.skill_adlib_id,
            skill_adlib_name_id = adlib.skill_adlib_name_id,
            skill_adlib_explanation_id = adlib.skill_adlib_explanation_id,
            isEffect_co = skill.mComedy,
            isEffect_ac = skill.mAction,
            isEffect_sr = skill.mSerious,
            mRate_id = skill.mRateId,
            mEffect_id = skill.mEffectId,
            rateNum = chance?.mRate ?? 0,
            effectString = effect?.mStringId,
            effectValue = effect?.mEffectValue ?? 0,
        };
    }

    /// <summary>The ad-lib skill in words; nothing to read for a card without one.</summary>
    public static string GetAdlibSkillEffectString(int card_id, int skill_adlib_level, string? tagName)
    {
        if (GetAdlibSkillSet(card_id, skill_adlib_level, tagName) is not { } skill)
            return "";
        if (!int.TryParse(skill.effectString, out var strength))
        {
            App.Assert("Error : [ScriptableObject/Skill/SkillAdlib.asset]/ the int of the effect value is no number.");
            return "";
        }
        var kinds = (skill.isEffect_co ? SysString.Co : "") + (skill.isEffect_ac ? SysString.Ac : "")
            + (skill.isEffect_sr ? SysString.Sr : "");
        return SysString.Format(
            SysString.GetD_AdlibSkill_Text(skill.skill_adlib_explanation_id),
            kinds,
            skill.rateNum.ToString(CultureInfo.InvariantCulture),
            SysString.GetCommon(strength));
    }
}
