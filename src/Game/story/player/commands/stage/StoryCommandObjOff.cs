/*
 * Fades the named prop out if there is one, and waits for fades only if the row says so.
 */
namespace K7.Game;

/// <summary>Fades a prop out.</summary>
public sealed class StoryCommandObjOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.GetObjMain(Row.mArg1)?.FadeOut(Row.mPageCtrl, FadeTime);

    public override sbyte Wait() => WaitForFades();
}
