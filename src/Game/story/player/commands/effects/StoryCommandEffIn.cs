namespace K7.Game;

/// <summary>An effect comes and stays.</summary>
public class StoryCommandEffIn(StoryScenarioData row) : StoryCommandEffBase(row)
{
    protected override void AnimePlay(StoryEffectMain effect, string arg6) => effect.In(arg6, null);
}
