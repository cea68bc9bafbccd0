namespace K7.Game;

/// <summary>An effect comes and goes.</summary>
public sealed class StoryCommandEffInOut(StoryScenarioData row) : StoryCommandEffIn(row)
{
    protected override void AnimePlay(StoryEffectMain effect, string arg6) => effect.InOut(arg6, effect.Hide);
}
