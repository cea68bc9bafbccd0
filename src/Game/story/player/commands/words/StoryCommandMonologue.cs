namespace K7.Game;

/// <summary>Adds an entry to the column of inner speech, which takes the window's place.</summary>
public sealed class StoryCommandMonologue(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        UI.windowOut();
        (UI.isWindowOn, UI.isSystem) = (false, true);
        m_engine.monologueManager.StartMonologue(Row);
    }

    public override sbyte Wait() => m_engine.monologueManager.IsWaitMonologueCommand();

    public override bool IsHistory() => true;

    public override string GetVoice() => HeardVoice;
}
