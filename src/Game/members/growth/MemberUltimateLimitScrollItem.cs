/*
 * Fills one row of the list of later full blooms with the icon, name and opening time of a group's
 * fully bloomed card. OpeningOf reads the same date for the order of the list and turns one it
 * can't parse into the earliest possible date, while the label gets its text from ToLocalString.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>A card whose full bloom opens later, and when.</summary>
public sealed class MemberUltimateLimitScrollItem : MonoAutoHierarchy
{
    [Part("Link_Icon")] private CommonLinkIcon m_linkIcon = null!;
    [Part("Label_Name")] private CommonLabelObject m_labelName = null!;
    [Part("Label_Info")] private CommonLabelObject m_labelInfo = null!;

    /// <summary>In the server's time, by which the list is ordered.</summary>
    public static DateTime OpeningOf(MBloomGroupUltimateLimitedObject row) =>
        DateTime.TryParse(row.op_date, CultureInfo.InvariantCulture, out var date) ? date : default;

    public void InsideCallBack(MBloomGroupUltimateLimitedObject limitedBloomGroup)
    {
        var stages = SysMaster.GetBloomGroupCardObjectList(limitedBloomGroup.bloom_group_id);
        // A group without a stage at the highest bloom writes nothing to the row.
        if (stages.Find(stage => stage.bloom == Sys.BloomCountMax) is not { } card)
            return;
        var icon = m_linkIcon.GetIcon(AppSceneMember.TagName);
        icon.SetGroup((Sys.AttrType)card.attr_type);
        // A card whose character is not found gets team type 0.
        icon.SetClass((Sys.TeamType)(SysMaster.GetCharaObject(card)?.team_type ?? 0));
        icon.EnableGroup(true);
        icon.EnableClass(true);
        icon.SetTexture(card.card_id, false, AppSceneMember.TagName);
        m_labelName.SetLabel(SysString.GetCardNameFull_oneLine(card.card_id));
        m_labelInfo.SetLabel(SysString.Format(
            SysString.GetMember(FixedStringAppStringMember.ID.Mb_Dialog_Text31_02),
            Comm.Utils.ToLocalString(limitedBloomGroup.op_date, "yyyy/MM/dd HH:mm")));
    }
}
