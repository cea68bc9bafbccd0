/*
 * Fades a character out; one who is hidden already gets no fade and is not waited for.
 */
namespace K7.Game;

/// <summary>Somebody leaves.</summary>
public sealed class StoryCommandCharacterOff(StoryScenarioData row) : StoryCommandBase(row)
{
    private bool m_wasShown;

    public override void DoCommand()
    {
        var view = m_engine.GetCharactor(Row.mArg1);
        // Kept from before the fade, because Wait asks on later frames, when the view may have
        // changed.
        m_wasShown = view.Object.ActiveSelf;
        if (m_wasShown)
            view.FadeOut(Row.mPageCtrl, FadeTime);
    }

    public override sbyte Wait() => m_wasShown ? WaitForFades() : StorySetting.kNoWait;
}
