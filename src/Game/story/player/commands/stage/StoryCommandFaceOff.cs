namespace K7.Game;

/// <summary>Somebody makes their usual face again.</summary>
public sealed class StoryCommandFaceOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        if (m_dataLoader.HasChara(Row.mArg1))
            m_engine.GetCharactor(Row.mArg1).SetFace(1);
    }
}
