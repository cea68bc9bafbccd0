namespace K7.Game;

/// <summary>Closes the chat and forgets its messages.</summary>
public sealed class StoryCommandLimeEnd(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.limeManager.LimeEnd(Row);

    public override sbyte Wait() => Row.mArg4 == StorySetting.Off ? StorySetting.kNoWait : m_engine.limeManager.IsWaitLimeEnd();
}
