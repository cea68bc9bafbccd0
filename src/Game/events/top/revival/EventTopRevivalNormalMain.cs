namespace K7.Game;

/// <summary>The page of a normal event that is played again.</summary>
public sealed class EventTopRevivalNormalMain : EventTopRevivalPage
{
    /// <summary>One template serves both kinds, with a main panel for each on the same object.</summary>
    public override void Reset()
    {
        base.Reset();
        m_ctrlMain = m_ctrlMain.GetComponent<EventTopRevivalNormalCtrlMain>()!;
    }
}
