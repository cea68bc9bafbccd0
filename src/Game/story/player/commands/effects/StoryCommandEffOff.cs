namespace K7.Game;

/// <summary>An effect is gone at once.</summary>
public sealed class StoryCommandEffOff(StoryScenarioData row) : StoryCommandEffBase(row)
{
    protected override void AnimePlay(StoryEffectMain effect, string arg6) => effect.Off(effect.Hide);
}
