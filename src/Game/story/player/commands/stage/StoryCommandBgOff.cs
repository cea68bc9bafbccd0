namespace K7.Game;

/// <summary>Fades a background out and frees its picture.</summary>
public sealed class StoryCommandBgOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.GetBgMain(Row.mArg1)?.FadeOut(Row.mPageCtrl, FadeTime);

    public override sbyte Wait() => WaitForFades();
}
