using K7.Engine.Input;

namespace K7.Game;

/// <summary>What is typed while nothing else has the keys, for a field that needn't be tapped first.</summary>
internal sealed class EagerKeys(Action<string> typed)
{
    private bool m_listens;

    /// <summary>To be called in every frame.</summary>
    public void Update(bool isWanted)
    {
        var (router, platform) = (InputRouter.Current, Stage.Current.Platform);
        if (!isWanted || router.KeyFocus is not null)
        {
            m_listens = false;
            return;
        }
        if (!m_listens)
            platform.BeginTyping(default, isSecret: false);
        m_listens = true;
        if (router.State.TypedText.Length > 0)
            typed(router.State.TypedText.ToString());
    }

    /// <summary>When the field goes.</summary>
    public void End()
    {
        if (m_listens)
            Stage.CurrentOrNone?.Platform.EndTyping();
        m_listens = false;
    }
}
