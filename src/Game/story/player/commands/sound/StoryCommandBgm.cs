/*
 * Starts the row's music and never holds the scenario up.
 */
namespace K7.Game;

/// <summary>Starts music.</summary>
public sealed class StoryCommandBgm(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand() => m_engine.soundManager.SoundPlay(Row, StorySetting.kSoundBgm);
}
