namespace K7.Game;

/// <summary>Lets the thing of one step come into the anniversary's room, by motions that bear the step's number.</summary>
public sealed class StepAnimatorObject : CommonAnimatorObject
{
    public void OnInit(Anniv2ndStepPtDataSet.kAnniv2ndEventStep step) => OnInit((int)step);

    public void OnInit(int step) =>
        SetStateNames(inName: $"Step{step:00}_In", onName: $"Step{step:00}_On", offName: $"Step{step:00}_Off");
}
