/*
 * Fills the title bar and the header's ticket for a tab or a program. The SetTitle methods look up
 * text ids, put one value into each text and hand the strings to the setTitleBarText overload that
 * passes them to the static menu. Without a menu, nothing happens.
 */
using static K7.Game.FixedStringAppStringActing.ID;
using TextId = K7.Game.FixedStringAppStringActing.ID;
using TicketType = K7.Game.CommonHeaderManager.TicketType;

namespace K7.Game;

// What title bar and header say of a tab or a program.
public static partial class ActingUtil
{
    /// <summary>
    /// Flow texts left at 0 count as absent and reach the menu as null.
    /// </summary>
    public static void setTitleBarText(TextId title, TextId flowText01, TextId flowText02 = 0, TextId flowText03 = 0) =>
        setTitleBarText((int)title, (int)flowText01, (int)flowText02, (int)flowText03);

    public static void setTitleBarText(int title, int flowText01, int flowText02, int flowText03)
    {
        // Title and first flow text are both required: with title 5 and first text 0, all four
        // fields are emptied, not just the missing one.
        if (title < 1 || flowText01 < 1)
            setTitleBarText("", "", "", "");
        else
            setTitleBarText(Text(title), Text(flowText01), Text(flowText02), Text(flowText03));

        static string? Text(int id) => id == 0 ? null : SysString.GetActing(id);
    }

    public static void setTitleBarText(string? title, string? flowText01, string? flowText02, string? flowText03) =>
        StaticMenu.Instance?.SetTitleBarText(title, flowText01, flowText02, flowText03);

    public static void SetTitleActSelect(TabType tab)
    {
        var (title, first, second, third) = tab switch
        {
            TabType.Week => (Ac_Title07, Ac_Title07_FlowText01, Ac_Title07_FlowText02, Ac_Title07_FlowText03),
            TabType.Event => (Ac_Title04, Ac_Title04_FlowText01, Ac_Title04_FlowText02, Ac_Title04_FlowText03),
            _ => (Ac_Title01, Ac_Title01_FlowText01, Ac_Title01_FlowText02, Ac_Title01_FlowText03),
        };
        // The theater's day need not begin at the player's midnight.
        var nextDay = Comm.Utils.ToLocalString(Renewals.NextDay(AppUser.Date), "HH:mm");
        // Text gives strings, so this goes straight to the string overload, and the check that
        // blanks the whole bar is not applied.
        setTitleBarText(Text(title), Text(first), Text(second), Text(third));

        string? Text(TextId id) => id == 0 ? null : SysString.Format(SysString.GetActing(id), nextDay);
    }

    /// <summary>
    /// Takes its four text ids from the program's ProgramLook and fills in the name of the event's
    /// points, which is empty for a program without an event.
    /// </summary>
    public static void SetTitleModeSelect(int program_id)
    {
        var look = ProgramLook.Of(program_id);
        setTitleBarText(Text(look.Title), Text(look.First), Text(look.Second), Text(look.Third));

        string? Text(TextId id) => id == 0 ? null : SysString.Format(SysString.GetActing(id), PointName(program_id));
    }

    /// <summary>The shows of events take their team's ticket, all others the plain one.</summary>
    public static TicketType TicketOf(int program_id) =>
        SysMaster.GetProgramObject(program_id) is { team_type: var team } program && isPerformanceEvent(program.program_type)
            ? team == (int)Sys.ProgramTeamType.Mix ? TicketType.Mix : (TicketType)team
            : TicketType.Normal;

    /// <summary>
    /// TicketOf gives Normal for an unknown program or one not of type Event. Apart from Mix, it
    /// casts the team number straight to a ticket, so the numbers of both enums must agree.
    /// </summary>
    public static void SetHeaderTicket(int program_id) => StaticMenu.Instance?.ChangeTicket(TicketOf(program_id));

    private static string PointName(int program_id) =>
        SysMaster.GetEventObject(program_id) is { } held ? SysString.GetEventPointName(held.event_point_name_id) : "";
}
