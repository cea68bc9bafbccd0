namespace K7.Game;

/// <summary>Stops music and waits until it has died away.</summary>
public sealed class StoryCommandBgmOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.soundManager.SoundOff(Row);

    public override sbyte Wait() => m_engine.soundManager.IsWaitSoundOffCommand(Row.mArg1);
}
