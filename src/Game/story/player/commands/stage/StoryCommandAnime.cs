/*
 * Turns the row's second argument into an animation name and plays that jump on a character,
 * waiting for animations only if the row asks for it.
 */
namespace K7.Game;

/// <summary>Somebody jumps, in one of three ways.</summary>
public sealed class StoryCommandAnime(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        // The match is exact: "Jump01" gives its animation, while "jump01" gives null and nobody
        // jumps.
        var state = Row.mArg2 switch
        {
            nameof(StorySetting.AnimeCommand.Jump01) => StorySetting.Jump01_animeName,
            nameof(StorySetting.AnimeCommand.Jump02) => StorySetting.Jump02_animeName,
            nameof(StorySetting.AnimeCommand.Jump03) => StorySetting.Jump03_animeName,
            _ => null,
        };
        if (state is not null && m_dataLoader.HasChara(Row.mArg1))
            m_engine.GetCharactor(Row.mArg1).PlayJump(Row.mPageCtrl, state);
    }

    public override sbyte Wait() => WaitForAnimations();
}
