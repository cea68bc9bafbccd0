/*
 * Opens the feed and waits for it, unless the fourth argument is "Off" and the scenario runs on at
 * once.
 */
namespace K7.Game;

/// <summary>Opens the photo feed.</summary>
public sealed class StoryCommandInsteStart(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.insteManager.InsteStart(Row);

    public override sbyte Wait() =>
        Row.mArg4 == StorySetting.Off ? StorySetting.kNoWait : m_engine.insteManager.IsWaitInsteMain();
}
