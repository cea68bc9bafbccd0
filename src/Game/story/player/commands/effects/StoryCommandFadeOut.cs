namespace K7.Game;

/// <summary>The colour leaves the screen, and the window behind it is empty.</summary>
public sealed class StoryCommandFadeOut(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        if (m_engine.storyFilterMain is not { } filter)
            return;
        m_engine.storyMain.ClearMessageWindow();
        m_engine.fadeManager.Fade(Row.mPageCtrl, StoryFadePlayer.FadeType.FadeOut, filter.filterUIWidget, FadeTime, filter.Hide);
    }

    public override sbyte Wait() => WaitForFades();
}
