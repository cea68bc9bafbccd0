namespace K7.Game;

/// <summary>Somebody makes the face of that number.</summary>
public sealed class StoryCommandFace(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        if (m_dataLoader.HasChara(Row.mArg1) && Row.mArg2.AsInt() is { } face)
            m_engine.GetCharactor(Row.mArg1).SetFace(face);
    }
}
