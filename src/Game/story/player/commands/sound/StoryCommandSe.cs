/*
 * Plays the row's sounds; the sound manager decides from the row's wait type whether to hold the
 * scenario.
 */
namespace K7.Game;

/// <summary>Plays sounds.</summary>
public sealed class StoryCommandSe(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.soundManager.SoundPlay(Row, StorySetting.kSoundSe);

    public override sbyte Wait() => m_engine.soundManager.IsWaitSoundCommand(Row.mPageCtrl);
}
