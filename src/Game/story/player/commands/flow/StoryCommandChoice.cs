namespace K7.Game;

/// <summary>Adds an answer to the choice that is being built.</summary>
public sealed class StoryCommandChoice(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.choiceManager.AddAnswer(Row,
        m_dataLoader.layerDatas.GetValueOrDefault(Row.mArg3)?.Position()
            ?? new(Row.mArg5.AsFloat() ?? 0, Row.mArg6.AsFloat() ?? 0, 0));
}
