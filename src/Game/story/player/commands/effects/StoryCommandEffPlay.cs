namespace K7.Game;

/// <summary>An effect plays a state of its own.</summary>
public sealed class StoryCommandEffPlay(StoryScenarioData row) : StoryCommandEffBase(row)
{
    protected override void AnimePlay(StoryEffectMain effect, string arg6) => effect.Play(arg6, null);
}
