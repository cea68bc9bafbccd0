/*
 * Puts the row's text in the window with the voice mark off, and holds the story until the page is
 * done.
 */
namespace K7.Game;

/// <summary>A page that nobody on the stage says.</summary>
public sealed class StoryCommandText(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        ResetTimer();
        if (Row.mText != "")
            m_engine.textManager.SendText(Row);
        UI.windowVoiceOff();
    }

    public override sbyte Wait()
    {
        // A hidden window holds the story even when the text manager is done or the row has no
        // text.
        if (m_engine.textManager.IsWaitTextCommand() != StorySetting.kNoWait || !UI.isWindow)
            return StorySetting.kWait;
        return IsAuto && Row.mText != "" ? WaitSeconds(StorySetting.kAutoWaitTimeText) : StorySetting.kNoWait;
    }

    public override bool IsHistory() => Row.mText != "";
}
