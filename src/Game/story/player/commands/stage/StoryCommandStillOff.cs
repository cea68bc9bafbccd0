/*
 * Fades a still and its filter out together, and hands the picture's fade the call that resets the
 * input status.
 */
namespace K7.Game;

/// <summary>Fades a still out.</summary>
public sealed class StoryCommandStillOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        // Without such a still, the input status is left alone too.
        if (m_engine.GetIllustMain(Row.mArg1) is not { } view)
            return;
        m_engine.fadeManager.Fade(Row.mPageCtrl, StoryFadePlayer.FadeType.FadeOut, view.spriteRendererFilter, FadeTime, null);
        view.FadeOut(Row.mPageCtrl, FadeTime, m_engine.inputManager.setStatusNone);
    }

    public override sbyte Wait() => WaitForFades();
}
