/*
 * Opens the chat and waits until the manager is done, unless the fourth argument is "Off".
 */
namespace K7.Game;

/// <summary>Opens the chat.</summary>
public sealed class StoryCommandLimeStart(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.limeManager.LimeStart(Row);

    public override sbyte Wait() => Row.mArg4 == StorySetting.Off ? StorySetting.kNoWait : m_engine.limeManager.IsWaitLimeStart();
}
