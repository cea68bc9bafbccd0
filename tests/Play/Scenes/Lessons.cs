/*
 * Opens the unit selection with the all-day ticket allowed and taps through to the ticket's
 * dialogs. OpenUnits sets the number of tickets, loads the texts and starts the screen, so it runs
 * before the taps. The confirm scene goes on from where the ticket scene ends.
 */
using K7.Engine.Scene;
using K7.Game;

namespace K7.Play.Scenes;

/// <summary>The all-day ticket, which no program offers.</summary>
public static class Lessons
{
    private const int Ticket = 63;

    public static void LessonTicket(Driver driver)
    {
        OpenUnits(driver, tickets: 1);
        driver.Tap("Btn_Ticket");
    }

    public static void LessonTicketConfirm(Driver driver)
    {
        LessonTicket(driver);
        driver.Tap("Btn_StartTicket");
    }

    public static void LessonTicketNone(Driver driver)
    {
        OpenUnits(driver, tickets: 0);
        driver.Tap("Btn_Ticket");
    }

    private static void OpenUnits(Driver driver, int tickets)
    {
        var user = SysUser.Instance;
        var others = (user.u_item ?? []).Where(item => item.item_id != Ticket);
        // Former entries of the ticket were filtered out, so just one remains, with 0 or 1 pieces,
        // sorted in by id.
        user.u_item = [.. others.Append(new() { item_id = Ticket, num = tickets }).OrderBy(item => item.item_id)];
        var texts = new Routine(SysString.LoadCategory(AppSceneLessonUnitSel.Texts));
        // The condition itself advances the routine, one step per check; without Step the loading
        // would not move on.
        driver.WaitUntil(() =>
        {
            texts.Step();
            return texts.IsDone;
        }, "the texts");
        var screen = AppUIManager.CreateInstance(AppSceneLessonUnitSel.PathMain, App.UI.Main, Gallery.Tag)
            .GetComponent<LessonUnitSelMain>()!;
        (screen.Plan, screen.m_canAllDayTicketProgram) = (new(1, 1), true);
        screen.MainInit();
        screen.StartAnimation();
    }
}
