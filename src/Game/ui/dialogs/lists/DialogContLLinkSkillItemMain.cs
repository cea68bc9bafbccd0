/*
 * Writes one row of the link skill list from a SkillParamator. Setup chooses between two looks,
 * each with its own plate and text label, and sends optional values through Fill and then Show, so
 * that a missing value hides its label. Each call sets both looks anew, and a row can therefore be
 * given another skill.
 */
namespace K7.Game;

/// <summary>A link skill: its name, what it does, the part of the story it belongs to, and when it ends.</summary>
public sealed class DialogContLLinkSkillItemMain : MonoAutoHierarchy
{
    private const string Plate = "Plate02";
    private const string PlateCamp = "Plate02_02";

    [Part("Label_Name")] private Label? m_linkSkillNameUILabel;
    [Part("Label_Text")] private Label? m_linkSkillTextUILabel;
    [Part("Label_TextCamp")] private Label? m_linkSkillTextCampUILabel;
    [Part("Label_Limit")] private Label? m_linkSkillLimitUILabel;
    [Part("Label_ActNum")] private Label? m_linkSkillLabelActNum;
    [Part("Ctrl_Act")] private SceneObject? m_ctrlAct;
    [Part] private Sprite? m_uiSprite;

    public void Setup(SysUser.SkillParamator param)
    {
        // The traits are looked up only for event skills; for other kinds the event type isn't
        // read.
        m_linkSkillNameUILabel?.Write(SysString.GetD_LinkSkill(param.skillLinkName_id));
        var isCamp = param.linkSkillType == SysUser.LinkSkillType.Event
            && EventTraits.Of((EventKind)param.eventType).HasTrainee;
        var text = SysString.GetD_LinkSkillText(param.skillLinkExplanation_id);
        // Just one of the two labels gets the text; the null turns the other off.
        Show(m_linkSkillTextUILabel, isCamp ? null : text);
        Show(m_linkSkillTextCampUILabel, isCamp ? text : null);
        Show(m_linkSkillLimitUILabel, Fill(
            m_linkSkillLimitUILabel, param.ed_date is { } end ? Comm.Utils.ToLocalString(end, "MM/dd HH:mm") : null));
        // A section of 0 means no act to show, and the whole group is hidden.
        m_ctrlAct?.SetActive(param.skillLinkSection >= 1);
        Show(m_linkSkillLabelActNum, Fill(m_linkSkillLabelActNum, param.skillLinkSection));
        if (m_uiSprite is not null)
            m_uiSprite.SpriteName = isCamp ? PlateCamp : Plate;
    }

    /// <summary>The label's own text with the value in it; nothing without a value.</summary>
    private static string? Fill(Label? label, object? value) =>
        label is null || value is null ? null : Sys.GetFixedString(label, value) ?? $"{value}";

    /// <summary>
    /// Null both empties the label and disables it, while an empty string would leave it enabled.
    /// </summary>
    private static void Show(Label? label, string? text)
    {
        if (label is null)
            return;
        label.Enabled = text is not null;
        label.Write(text);
    }
}
