namespace K7.Game;

/// <summary>An effect goes, or with "Off" is gone at once.</summary>
public sealed class StoryCommandEffOut(StoryScenarioData row) : StoryCommandBase(row)
{
    private StoryEffectMain? m_effect;

    public override void DoCommand()
    {
        m_effect = m_engine.GetEffectMain(Row.mArg1);
        m_effect?.SetcueSheet(StoryEffectMain.SoundsOf(Row, m_dataLoader));
        if (Row.mArg2 == StorySetting.Off)
            m_effect?.Off(m_effect.Hide);
        else
            m_effect?.Out(null);
    }

    // One that is hidden already doesn't move, and would be waited for in vain.
    public override sbyte Wait() => WaitWhile(IsWaitedFor && m_effect is { IsAnimePlaying: true, Object.ActiveSelf: true });
}
