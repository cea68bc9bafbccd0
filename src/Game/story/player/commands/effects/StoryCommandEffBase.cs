/*
 * Runs a row that shows an effect. DoCommand takes the effect already known under the row's first
 * argument or creates it, applies sounds, scale, filter and layer, activates it, and then calls
 * AnimePlay, which each subclass overrides to choose how it starts. Wait looks at the effect that
 * DoCommand kept, so DoCommand has to run first.
 */
namespace K7.Game;

/// <summary>
/// Base of the commands that show an effect: it is made if need be, mirrored and placed, and then each starts it in its
/// way.
/// </summary>
public abstract class StoryCommandEffBase(StoryScenarioData row) : StoryCommandBase(row)
{
    private StoryEffectMain? m_effect;

    public override void Prepare()
    {
        if (TextureRow?.mFileName is { Length: > 0 } path)
            StoryEngine.PreparePrefab(path);
    }

    public override void DoCommand()
    {
        m_effect = m_engine.GetEffectMain(Row.mArg1) ?? Create();
        if (m_effect is null)
            return;
        m_effect.SetcueSheet(StoryEffectMain.SoundsOf(Row, m_dataLoader));
        m_effect.SetLocalScale(Row.mArg4, Row.mArg5);
        m_effect.SetFilter(Row.mArg2 != StorySetting.Off);
        m_effect.Object.SetActive(true);
        // With an unknown layer the effect still plays, but its position is not set.
        if (m_dataLoader.layerDatas.TryGetValue(Row.mArg3, out var layer))
            m_effect.SetPosition(layer);
        AnimePlay(m_effect, Row.mArg6);
    }

    /// <summary>
    /// An effect that could not be made is null here, and is not waited for.
    /// </summary>
    public override sbyte Wait() => WaitWhile(IsWaitedFor && m_effect is { IsAnimePlaying: true });

    protected abstract void AnimePlay(StoryEffectMain effect, string arg6);

    private StoryEffectMain? Create()
    {
        if (TextureRow is not { } texture
            || m_engine.GetPrefab(texture.mFileName).GetComponent<StoryEffectMain>() is not { } effect)
            return null;
        effect.Object.Name = Row.mArg1;
        m_engine.story3DMain.storyEffectMainList.Add(effect);
        return effect;
    }
}
