/*
 * Finds what the row names on the stage and starts a tween on it, waiting for tweens only if the
 * row asks.
 */
namespace K7.Game;

/// <summary>Moves, turns, scales, shakes or colours something on the stage.</summary>
public sealed class StoryCommandTween(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        // A character's name wins over a texture's label. The lookups for textures create nothing,
        // so a prop that has no view yet gives null and no tween starts.
        StoryView? target = m_dataLoader.HasChara(Row.mArg1) ? m_engine.GetCharactor(Row.mArg1) : TextureRow?.mType switch
        {
            "Bg" or "Bg02" => m_engine.GetBgMain(Row.mArg1),
            "Obj" or "Obj02" => m_engine.GetObjMain(Row.mArg1),
            "Effect" => m_engine.GetEffectMain(Row.mArg1),
            _ => null,
        };
        if (target is not null)
            m_engine.tweenManager.play(Row, StoryTweenManager.Get(target.Object));
    }

    public override sbyte Wait() => IsWaitedFor ? m_engine.tweenManager.WaitAllTween() : StorySetting.kNoWait;
}
