using static K7.Game.FixedStringAppStringDigestUnitSel.ID;
using TextId = K7.Game.FixedStringAppStringDigestUnitSel.ID;

namespace K7.Game;

// What the title bar says, by the kind of act.
public static partial class DigestUnitSelUtil
{
    private const TextId NoLine = 0;

    private static string PointName =>
        IsEventEtude || IsEventRevivalEtude ? SysString.TipPt : SysString.GetEventPointName(Act.EventInfo.event_point_name_id);

    /// <summary>While the unit is chosen.</summary>
    public static void SetTitleBarText()
    {
        if (!IsEvent)
            setTitleBarText(Dg_Title01, Dg_Title01_FlowText01, Dg_Title01_FlowText02, Dg_Title01_FlowText03);
        else if (IsEventOuting && IsClosing)
            setTitleBarText(Dg_Title06, Dg_Title10_FlowText07, Dg_Title10_FlowText08, NoLine);
        else if (IsEventOuting && EmergencyFlag)
            setTitleBarText(Dg_Title07, Dg_Title10_FlowText04, Dg_Title10_FlowText05, Dg_Title10_FlowText06);
        else if (IsEventOuting)
            setTitleBarText(Dg_Title06, Dg_Title10_FlowText01, Dg_Title10_FlowText02, Dg_Title10_FlowText03);
        else if (IsEventCamp && EmergencyFlag)
            setTitleBarText(Dg_Title04, Dg_Title04_FlowText01, Dg_Title04_FlowText04, Dg_Title04_FlowText05);
        else if (IsEventCamp)
            setTitleBarText(Dg_Title03, Dg_Title03_FlowText01, Dg_Title03_FlowText04, Dg_Title03_FlowText05);
        else if (IsEventEtude)
            setTitleBarText(Dg_Title05, Dg_Title08_FlowText01, Dg_Title08_FlowText02, Dg_Title06_FlowText01);
        else if (EmergencyFlag)
            setTitleBarText(Dg_Title04, Dg_Title04_FlowText01, Dg_Title07_FlowText02, Dg_Title07_FlowText03);
        else
            setTitleBarText(Dg_Title03, Dg_Title03_FlowText01, Dg_Title06_FlowText02, Dg_Title06_FlowText03);
    }

    /// <summary>While the guest is chosen.</summary>
    public static void SetTitleBarText_Guest()
    {
        if (!IsEvent)
            setTitleBarText(Dg_Title02, Dg_Title02_FlowText01, Dg_Title02_FlowText02, Dg_Title02_FlowText03);
        else if (IsEventOuting && IsClosing)
            setTitleBarText(Dg_Title02, Dg_Title02_FlowText01, Dg_Title05_FlowText02, Dg_Title02_FlowText02);
        else if (IsEventOuting)
            setTitleBarText(Dg_Title02, Dg_Title10_FlowText09, Dg_Title05_FlowText02, Dg_Title02_FlowText01);
        else if (IsEventCamp)
            setTitleBarText(
                Dg_Title02, Dg_Title09_FlowText01, Dg_Title09_FlowText03, EmergencyFlag ? NoLine : Dg_Title09_FlowText02);
        else
            setTitleBarText(Dg_Title02, Dg_Title06_FlowText01, Dg_Title05_FlowText02, Dg_Title05_FlowText03);
    }

    /// <summary>A line that has a place for it gets the name of the event's points.</summary>
    private static void setTitleBarText(TextId titleId, TextId flowText01, TextId flowText02, TextId flowText03)
    {
        if (titleId <= NoLine || flowText01 <= NoLine)
        {
            StaticMenu.Instance?.SetTitleBarText("", "", "", "");
            App.Assert("The title bar of an act's unit selection has no text");
            return;
        }
        StaticMenu.Instance?.SetTitleBarText(Text(titleId), Line(flowText01), Line(flowText02), Line(flowText03));

        static string? Line(TextId id) => id == NoLine ? null : SysString.Format(Text(id), PointName);
    }
}
