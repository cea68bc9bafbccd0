/*
 * Shows one unit for acts and lets the player refill it. ShowDeck runs for the current DeckNo: it
 * picks the frame by attribute, works out the link skills and ends in ShowSkill, which the skill
 * button also calls after flipping m_activeSkill. The recommend button hands the unit's attribute
 * to PerformanceRecommended and the card numbers it returns to recommendSet. The fields filled by
 * ShowDeck are what the buttons work with later.
 */
using SelectAttribute = K7.Game.MemberRecommendDigest.SelectAttribute;

namespace K7.Game;

/// <summary>
/// The six units for acts. The first three each belong to one kind of acting, which their lead must share. Beside the unit stand
/// its link skills and one skill of its lead.
/// </summary>
public sealed class MemberUnitPerformance : MemberUnitCommon
{
    public const string PlainPanel = "Panel02";

    /// <summary>So many units, from the first on, have an attribute.</summary>
    public const int AttributeUnits = 3;

    [Authored] private Sprite m_genreType = null!;
    [Authored] private Sprite m_panelBase = null!;
    [Authored] private SceneObject m_ctrlPop = null!;
    [Authored] private Label m_labelNum = null!;
    [Authored] private Label m_skillType = null!;
    [Authored] private Label m_skillName = null!;
    [Authored] private Label m_skillInfo = null!;
    private List<SysUser.SkillParamator> m_skillLinkList = [];
    private SkillLinkDataSet? m_skillLinkDataSet;
    private SkillEventDataSet? m_skillEventDataSet;
    private ActiveSkill m_activeSkill;

    public enum ActiveSkill
    {
        Star,
        Adlib,
    }

    public override Sys.UnitType UnitType => Sys.UnitType.Performance;

    /// <summary>
    /// The cast works because Comedy, Action and Serious are 1 to 3 in SelectAttribute, as DeckNo
    /// is for the first three units: unit 2 gives Action, unit 5 gives All. Reordering that enum
    /// would change which lead a unit asks for.
    /// </summary>
    private SelectAttribute Attribute => DeckNo <= AttributeUnits ? (SelectAttribute)DeckNo : SelectAttribute.All;

    public override void Relase()
    {
        // ShowDeck leaves the choice alone, so it survives a change of unit; here it goes back to
        // the lead skill.
        m_activeSkill = ActiveSkill.Star;
        base.Relase();
    }

    protected override void Wake()
    {
        // The field is read at the tap and not when bound, since ShowDeck puts a new list in it
        // each time.
        Bind("Btn_LinkSkill", () => Dialogs.LinkSkillDialogOpen(m_skillLinkList));
        Bind("Btn_Recommend", () => Dialogs.UnitGenreRecommendDialogOpen(
            (param, acting) => recommendSet(PerformanceRecommended.Recommended(param, acting, Attribute))));
        Bind("Btn_Skill", () =>
        {
            m_activeSkill = m_activeSkill == ActiveSkill.Star ? ActiveSkill.Adlib : ActiveSkill.Star;
            ShowSkill();
        });

        void Bind(string button, Action action) => new MemberCommonBase.ButtonBase(Object.Part(button)).Set(action);
    }

    protected override void FillRow(MemberUnitItem row, int index)
    {
        // Rows count from 0 but plates from 01, so index 0 gets Mb_PlateType_01. Later rows keep
        // the sprite they have.
        if (index < AttributeUnits)
            row.baseItem.SpriteName = $"Mb_PlateType_{index + 1:00}";
        base.FillRow(row, index);
    }

    protected override void ShowDeck()
    {
        base.ShowDeck();
        (m_genreType.SpriteName, m_panelBase.SpriteName) =
            Attribute == SelectAttribute.All ? ("", PlainPanel) : ($"Icon_Type{DeckNo:00}", $"Mb_PanelType_{DeckNo:00}");
        // Loaded once and then kept. A load that gave null is tried again at the next ShowDeck,
        // and until then null goes on in place of the list.
        m_skillLinkDataSet ??=
            AppResourceManager.Load<SkillLinkDataSet>("ScriptableObject/Skill/SkillLink.asset", AppSceneMember.TagName);
        m_skillEventDataSet ??=
            AppResourceManager.Load<SkillEventDataSet>("ScriptableObject/Skill/SkillEvent.asset", AppSceneMember.TagName);
        m_skillLinkList =
            SysUser.GetLinkSkillParamator(DeckNo, m_skillLinkDataSet?.skillLinkDataList, m_skillEventDataSet?.skillEventDataList);
        m_ctrlPop.SetActive(m_skillLinkList.Count > 0);
        m_labelNum.Write($"{m_skillLinkList.Count}");
        ShowSkill();
    }

    /// <summary>Its name, and what it does.</summary>
    private (string, string) SkillOf(UCardObject lead) => (m_activeSkill, SysMaster.GetCardObject(lead.card_id)) switch
    {
        (ActiveSkill.Star, { skill_star_id: { } id }) when SysMaster.GetSkillStarObject(id) is { } skill => (
            SysString.GetD_LeadSkill(skill.skill_star_name_id),
            SysMaster.GetStarSkillEffectString(lead.card_id, lead.star_level, AppSceneMember.TagName)),
        (ActiveSkill.Adlib, { skill_adlib_id: { } id }) when SysMaster.GetSkillAdlibObject(id) is { } skill => (
            SysString.GetD_AdlibSkill(skill.skill_adlib_name_id),
            SysMaster.GetAdlibSkillEffectString(
                lead.card_id, SysUser.GetAdlibSkillLevel(lead.specialtraining), AppSceneMember.TagName)),
        _ => ("", ""),
    };

    private void ShowSkill()
    {
        // A unit without cards, a lead's place that is empty and a number with no card behind it
        // all end in blank texts; the heading with the kind of skill is written all the same.
        var (name, effect) =
            Cards is [{ } first, ..] && SysUser.GetCardObject(first) is { } lead ? SkillOf(lead) : ("", "");
        m_skillType.Write(SysString.GetCommon(
            m_activeSkill == ActiveSkill.Star ? FixedStringAppStringCmn.ID.LeadSkill : FixedStringAppStringCmn.ID.Adlib));
        m_skillName.Write(name);
        m_skillInfo.Write(effect);
    }
}
