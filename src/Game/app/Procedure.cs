namespace K7.Game;

/// <summary>
/// One step to take every frame, or nothing. Long flows are chains of steps that replace each other: a step may set the
/// next one or clear the slot from inside itself.
/// </summary>
public sealed class Procedure
{
    public Procedure()
    {
    }

    public Procedure(Action? func) => Func = func;

    /// <summary>The step; one that is set here runs from the next <see cref="Update"/> on.</summary>
    public Action? Func { get; set; }

    /// <summary>Sets the step and takes it at once.</summary>
    public Action? FuncUpdate
    {
        set
        {
            Func = value;
            value?.Invoke();
        }
    }

    public void Update() => Func?.Invoke();
}
