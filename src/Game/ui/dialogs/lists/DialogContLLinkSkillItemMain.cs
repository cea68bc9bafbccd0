using System.Globalization;

namespace K7.Game;

/// <summary>A link skill: its name, what it does, the part of the story it belongs to, and when it ends.</summary>
public sealed class DialogContLLinkSkillItemMain : MonoAutoHierarchy
{
    private const string Plate = "Plate02";
    private const string PlateCamp = "Plate02_02";

    [Authored] private Label? m_linkSkillNameUILabel;
    [Authored] private Label? m_linkSkillTextUILabel;
    [Authored] private Label? m_linkSkillTextCampUILabel;
    [Authored] private Label? m_linkSkillLimitUILabel;
    [Authored] private Label? m_linkSkillLabelActNum;
    [Authored] private SceneObject? m_ctrlAct;
    [Authored] private Sprite? m_uiSprite;

    public override void Reset()
    {
        setHierarchy(ref m_linkSkillNameUILabel, "Label_Name", true);
        setHierarchy(ref m_linkSkillTextUILabel, "Label_Text", true);
        setHierarchy(ref m_linkSkillTextCampUILabel, "Label_TextCamp", true);
        setHierarchy(ref m_linkSkillLimitUILabel, "Label_Limit", true);
        setHierarchy(ref m_linkSkillLabelActNum, "Label_ActNum", true);
        m_ctrlAct = Object.FindDeep("Ctrl_Act");
        setHierarchy(ref m_uiSprite);
    }

    public void Setup(SysUser.SkillParamator param)
    {
        m_linkSkillNameUILabel?.Write(SysString.GetD_LinkSkill(param.skillLinkName_id));
        var isCamp = param is { linkSkillType: SysUser.LinkSkillType.Event, eventType: (int)Sys.kEventType.Camp };
        var text = SysString.GetD_LinkSkillText(param.skillLinkExplanation_id);
        Show(m_linkSkillTextUILabel, isCamp ? null : text);
        Show(m_linkSkillTextCampUILabel, isCamp ? text : null);
        Show(m_linkSkillLimitUILabel, Fill(m_linkSkillLimitUILabel, param.ed_date is { } end
            ? SysRequest.StringToDate(end).ToString("MM/dd HH:mm", CultureInfo.InvariantCulture)
            : null));
        m_ctrlAct?.SetActive(param.skillLinkSection >= 1);
        Show(m_linkSkillLabelActNum, Fill(m_linkSkillLabelActNum, param.skillLinkSection));
        if (m_uiSprite is not null)
            m_uiSprite.SpriteName = isCamp ? PlateCamp : Plate;
    }

    /// <summary>The label's own text with the value in it; nothing without a value.</summary>
    private static string? Fill(Label? label, object? value) =>
        label is null || value is null ? null : Sys.GetFixedString(label, value) ?? $"{value}";

    private static void Show(Label? label, string? text)
    {
        if (label is null)
            return;
        label.Enabled = text is not null;
        label.Write(text);
    }
}
