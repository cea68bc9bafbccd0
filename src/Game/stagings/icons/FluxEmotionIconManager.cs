namespace K7.Game;

/// <summary>The icons of feelings in sequences.</summary>
public sealed class FluxEmotionIconManager : EmotionIconManager
{
    /// <param name="owner">Who feels it when the record means another object and names none.</param>
    public EmoIconScript? GetScript(FEmotionIconData record, SceneObject? owner = null) => getIcon(
        (int)record.m_target, otherOf(record.m_otherObj, record.m_otherPath, owner), record.m_type.ToString(), record.m_reverse,
        record.m_localPos);

    /// <summary>Plays the state, and releases the icon at its end.</summary>
    public void Remove(Animator? anime, string state, SceneObject? icon)
    {
        if (!Alive(anime))
        {
            Remove(icon);
            return;
        }
        anime.Play(state);
        Run(ShownDisplay.animationEndCall(anime, () => Remove(icon)));
    }
}
