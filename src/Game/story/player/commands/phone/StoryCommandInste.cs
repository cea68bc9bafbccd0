/*
 * Hands the row's post to the feed; unless the row is NoWait, it then waits for the feed, and Back
 * can return to it.
 */
namespace K7.Game;

/// <summary>Adds a post to the feed.</summary>
public sealed class StoryCommandInste(StoryScenarioData row) : StoryCommandBase(row)
{
    private const float WaitTime = 2;

    public override void DoCommand()
    {
        ResetTimer();
        m_engine.insteManager.SetInste(Row);
    }

    public override sbyte Wait()
    {
        var code = IsHistory() ? m_engine.insteManager.IsWaitInsteCommand() : StorySetting.kNoWait;
        // In auto mode two more seconds pass, counted only from the frame on which the manager is
        // done.
        return code == StorySetting.kNoWait && IsAuto && IsHistory() ? WaitSeconds(WaitTime) : code;
    }

    public override bool IsHistory() => Row.mPageCtrl != StorySetting.WaitType.NoWait;
}
