/*
 * Sends one line to the window, sets the grey-out of the other speakers and plays the voice.
 */
namespace K7.Game;

/// <summary>Several say one line together.</summary>
public sealed class StoryCommandSynchro(StoryScenarioData row) : StoryCommandSpeech(row)
{
    public override void DoCommand()
    {
        ResetTimer();
        if (Row.mText == "")
            return;
        m_engine.textManager.SendText(Row);
        var others = $"{Row.mArg3},{Row.mArg4},{Row.mArg5},{Row.mArg6}";
        // Unused arguments are empty and dropped by the split: "a,,b," gives a and b.
        foreach (var label in others.Split(',', StringSplitOptions.RemoveEmptyEntries))
            m_engine.GetCharactor(label).SetGreyedOut(false, true);
        PlayVoice();
    }
}
