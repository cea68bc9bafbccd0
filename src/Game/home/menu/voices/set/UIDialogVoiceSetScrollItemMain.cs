/*
 * Fills one row of the scroll view from a voice id: the character's name, the team's colours and
 * the start of the line. Missing master data gives empty text instead of failing.
 */
using TovarLib;

namespace K7.Game;

/// <summary>A line of a set of voices: who says it, in the colours of their team, and how it begins.</summary>
public sealed class UIDialogVoiceSetScrollItemMain : CommonCamScrollViewItem
{
    private const int m_kVoiceWordMax = 30;
    private const string m_kVoiceWordOver = "...";
    private const string m_kColon = ":";

    [Part("Label_Name")] private CommonLabelObject m_label_name = null!;
    [Part("Label_Voice")] private CommonLabelObject m_label_voice = null!;
    [Part] private UILabelColorContainer m_labelColorContainer = null!;
    [Part] private WidgetColorContainer m_widgetColorContainer = null!;

    public override void InsideCallBack(int id)
    {
        var voice = SysMaster.GetVoiceObject(id);
        var chara = SysMaster.GetCharaObject(voice?.chara_id ?? 0);
        m_label_name.SetLabel(chara is null ? "" : SysString.GetD_FirstName(chara.chara_first_name_id));
        // Team types count from 1 and colour indices from 0, so team 2 gives index 1; with no
        // character the fallback 1 gives index 0.
        m_labelColorContainer.ApplyColorIndex = m_widgetColorContainer.ApplyColorIndex = (chara?.team_type ?? 1) - 1;

        var role = (m_object as MenuVoiceDataSet)?.SearchAdditionalInfo(id) is { } info ? info.roleName + m_kColon : "";
        var line = voice?.serif?.Replace("\n", "") ?? "";
        // The limit counts the line without its role: 30 characters stay whole, 31 become the
        // first 30 and the dots.
        m_label_voice.SetLabel(role + (line.Length > m_kVoiceWordMax ? line[..m_kVoiceWordMax] + m_kVoiceWordOver : line));
    }

    public override void OutsideCallBack(int id)
    {
    }
}
