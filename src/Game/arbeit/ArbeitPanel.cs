namespace K7.Game;

/// <summary>
/// Something of the job screens that comes and goes, and never blocks touches: the flow says when they are blocked.
/// </summary>
public class ArbeitPanel : CommonAnimatorObject
{
    public ArbeitPanel() => IsResting = true;

    public void In(Action? finish = null) => In(finish, false, false);

    public void Out(Action? finish = null) => Out(finish, false, false);

    public void On(Action? finish = null) => On(finish, false, false);

    public void Off(Action? finish = null) => Off(finish, false, false);
}
