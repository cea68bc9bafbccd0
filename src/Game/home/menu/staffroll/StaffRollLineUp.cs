namespace K7.Game;

/// <summary>Small figures who do all things together, when the motion of their team tells them.</summary>
public sealed class StaffRollLineUp : Component
{
    public void Act(string act)
    {
        foreach (var figure in Object.GetComponentsInChildren<StaffRollFigure>())
            figure.ctrlActAnimator?.Play(act);
    }
}
