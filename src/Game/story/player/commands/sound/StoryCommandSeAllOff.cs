namespace K7.Game;

/// <summary>Stops all sounds of the sheet on which the named one lies.</summary>
public sealed class StoryCommandSeAllOff(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.soundManager.SoundAllOff(Row);

    public override sbyte Wait() => m_engine.soundManager.IsWaitSoundAllOffCommand(Row.mArg1);
}
