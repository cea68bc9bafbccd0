/*
 * Has the chat manager mark messages as read, and waits for it whatever the row's arguments are.
 */
namespace K7.Game;

/// <summary>Marks messages as read.</summary>
public sealed class StoryCommandLimeRead(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.limeManager.SetRead(Row);

    public override sbyte Wait() => m_engine.limeManager.IsWaitLimeRead();
}
