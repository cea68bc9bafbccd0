using static K7.Api.Revival.Performancelevel.Request.PerformanceLevelList;

namespace K7.Game;

/// <summary>What the first screen of an event asks of the server. Whatever is refused leads back to the title.</summary>
public static class EventTopAPIManager
{
    /// <summary>Asks how the player stands. The answer stays in the store; the callback hears whether there is one.</summary>
    public static void StartEventTop(int eventId, Action<bool>? finishDel) => SysRequestEventTop.Event(
        eventId,
        status =>
        {
            finishDel?.Invoke(status == enStatusCode.OK);
            if (status != enStatusCode.OK)
                DialogNetworkError.OpenTop(status);
        },
        _ => finishDel?.Invoke(false));

    public static void SelectPerformanceLevel(
        int event_revival_id, int eventId, PerformanceLevelListObject[] performance_level_list, Action? finishDel) =>
        SysRequestRevival.Performancelevel(
            event_revival_id, eventId, performance_level_list, DialogNetworkError.OrTop(finishDel));

    public static void RevivalTutorial(int event_revival_id, int eventId, Action? finishDel) =>
        SysRequestRevival.Tutorial(event_revival_id, eventId, DialogNetworkError.OrTop(finishDel));
}
