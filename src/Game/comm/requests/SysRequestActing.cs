/*
 * Wraps the chosen program's id in a request record and hands it, with the caller's callback, to
 * SysRequest.
 */
namespace K7.Game;

/// <summary>Choosing what the troupe works on.</summary>
public static class SysRequestActing
{
    public static void SelectProgram(int programId, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.ProgramSelect, responseDel, new Api.Program.Select.Request.Main { program_id = programId });
}
