/*
 * Serves lines with text and voice. A subclass sends the text and calls PlayVoice, which keeps the
 * players; Wait, asked every frame, goes through the text and sounds, then the voices, and in auto
 * mode a pause at the end.
 */
namespace K7.Game;

/// <summary>Base of the lines that are spoken. A tap cuts the voice off; auto mode hears it out.</summary>
public abstract class StoryCommandSpeech(StoryScenarioData row) : StoryCommandBase(row)
{
    /// <summary>
    /// Stays empty for a row without a voice, so Wait has nothing to stop.
    /// </summary>
    private List<StorySoundPlayer> m_soundPlayers = [];

    public override sbyte Wait()
    {
        var sounds = m_engine.soundManager;
        if (m_engine.textManager.IsWaitTextCommand() != StorySetting.kNoWait
            || sounds.IsWaitSoundCommand(Row.mPageCtrl) != StorySetting.kNoWait)
            return StorySetting.kWait;
        // Auto mode marks the voices as waited for, which makes the check further down hold until
        // they end; otherwise they are cut off.
        foreach (var player in m_soundPlayers)
            if (IsAuto)
                player.setWaitType(StorySetting.kSoundWait);
            else
                player.soundStop();
        if (!IsAuto)
            return StorySetting.kNoWait;
        if (sounds.IsWaitSoundCommand(StorySetting.kSoundWait) != StorySetting.kNoWait)
            return StorySetting.kWait;
        // Counting starts only after the voices have ended, and a row without text gets no pause.
        return Row.mText == ""
            ? StorySetting.kNoWait
            : WaitSeconds(Row.mVoice != "" ? StorySetting.kAutoWaitTime : StorySetting.kAutoWaitTimeText);
    }

    public override bool IsHistory() => Row.mText != "";

    public override string GetVoice() => HeardVoice;

    protected void PlayVoice()
    {
        if (Row.mVoice == "")
        {
            UI.windowVoiceOff();
            return;
        }
        m_soundPlayers = m_engine.soundManager.SoundPlay(Row, StorySetting.kSoundVoice);
        UI.windowVoiceOn();
    }
}
