namespace K7.Game;

/// <summary>Clears the column after a second. Window and menu come back, unless the row says "Out".</summary>
public sealed class StoryCommandMonologueEnd(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        m_engine.historyManager.SetRstore(false);
        m_engine.monologueManager.EndMonologue();
    }

    public override sbyte Wait()
    {
        if (m_engine.monologueManager.IsWaitMonologueEnd)
            return StorySetting.kWait;
        if (Row.mArg2 != StorySetting.Out)
            UI.BringControlsBack();
        m_engine.historyManager.SetRstore(true);
        return StorySetting.kNoWait;
    }
}
