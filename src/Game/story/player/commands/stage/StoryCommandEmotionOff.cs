namespace K7.Game;

/// <summary>Ends somebody's sign before its time.</summary>
public sealed class StoryCommandEmotionOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.GetCharactor(Row.mArg1).StopEmotion();
}
