namespace K7.Game;

/// <summary>The way to the etude that is on, or to the lessons in which one turns up.</summary>
public sealed class EventTopEtudeCtrlEvActing : EventTopCtrlEvActing
{
    protected override (int Id, string? Until)? OpenAct(int programId) =>
        SysUser.GetEventEtudeProgramObject(programId) is { } etude ? (etude.etude_id, etude.etude_limited_date) : null;
}
