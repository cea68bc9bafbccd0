/*
 * Sends the choices made in a revival event. Each call names the event by two ids, eventRevivalId
 * and eventId, and only Performancelevel adds more, a list of levels.
 */
namespace K7.Game;

/// <summary>The revival event.</summary>
public static class SysRequestRevival
{
    /// <summary>
    /// The level array goes into the body as it is; an empty or null one isn't stopped here.
    /// </summary>
    public static void Performancelevel(
        int eventRevivalId,
        int eventId,
        Api.Revival.Performancelevel.Request.PerformanceLevelList.PerformanceLevelListObject[] performanceLevelList,
        Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.RevivalPerformancelevel, responseDel, new Api.Revival.Performancelevel.Request.Main
        {
            event_revival_id = eventRevivalId,
            event_id = eventId,
            performance_level_list = performanceLevelList,
        });

    /// <summary>
    /// Has the same parameters as Tutorial, so only the method name decides which endpoint is
    /// reached.
    /// </summary>
    public static void Select(int eventRevivalId, int eventId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.RevivalSelect, responseDel, new Api.Revival.Select.Request.Main
        {
            event_revival_id = eventRevivalId,
            event_id = eventId,
        });

    /// <summary>
    /// Both ids are plain ints, so swapping them compiles and sends the wrong pair.
    /// </summary>
    public static void Tutorial(int eventRevivalId, int eventId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.RevivalTutorial, responseDel, new Api.Revival.Tutorial.Request.Main
        {
            event_revival_id = eventRevivalId,
            event_id = eventId,
        });
}
