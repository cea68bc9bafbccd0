/*
 * Scrolls the chat to a message. Unless the fourth argument is "Off", it waits for the chat, then
 * two seconds more in auto mode.
 */
namespace K7.Game;

/// <summary>Scrolls the chat to a message.</summary>
public sealed class StoryCommandLimeOn(StoryScenarioData row) : StoryCommandBase(row)
{
    private const float WaitTime = 2;

    public override void DoCommand() => DoCommand(false);

    /// <summary>
    /// A normal run comes here with false; the flag is only passed on to the chat manager.
    /// </summary>
    public void DoCommand(bool isBack)
    {
        ResetTimer();
        m_engine.storyLimeMain.isLimeOn = true;
        m_engine.limeManager.LimeOn(Row, false, isBack);
    }

    public override sbyte Wait()
    {
        var code = IsHistory() ? m_engine.limeManager.IsWaitLime() : StorySetting.kNoWait;
        return code == StorySetting.kNoWait && IsAuto && IsHistory() ? WaitSeconds(WaitTime) : code;
    }

    public override bool IsHistory() => Row.mArg4 != StorySetting.Off;
}
