/*
 * Adds a message to the chat; with "Off" as fourth argument it is neither waited for nor a place
 * for Back.
 */
namespace K7.Game;

/// <summary>A message comes; with "Off" it was there already.</summary>
public sealed class StoryCommandLime(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        // Set before the manager is called; the row that scrolls the chat sets the opposite.
        m_engine.storyLimeMain.isLimeOn = false;
        m_engine.limeManager.SetLimeItem(Row);
    }

    public override sbyte Wait() => IsHistory() ? m_engine.limeManager.IsWaitLime() : StorySetting.kNoWait;

    public override bool IsHistory() => Row.mArg4 != StorySetting.Off;
}
