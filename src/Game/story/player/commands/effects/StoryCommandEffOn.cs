namespace K7.Game;

/// <summary>An effect is there at once.</summary>
public sealed class StoryCommandEffOn(StoryScenarioData row) : StoryCommandEffBase(row)
{
    protected override void AnimePlay(StoryEffectMain effect, string arg6) => effect.On(arg6);
}
