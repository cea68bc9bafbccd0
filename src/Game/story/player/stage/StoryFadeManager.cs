namespace K7.Game;

/// <summary>Starts fades, and knows those that commands wait for.</summary>
public sealed class StoryFadeManager : StoryManager
{
    private readonly List<StoryFadePlayer> m_currentFades = [];

    public void Fade(string waitType, StoryFadePlayer.FadeType type, Component component, float fadeTime, Action? onFinish)
    {
        var player = StoryFadePlayer.Get(component.Object);
        if (!m_currentFades.Contains(player))
            m_currentFades.Add(player);
        player.Fade(waitType, type, component, fadeTime, () =>
        {
            m_currentFades.Remove(player);
            onFinish?.Invoke();
        });
    }

    /// <summary>Only fades that were started with the empty wait type count, whoever asks.</summary>
    public sbyte WaitAllWaitFade(string waitType) =>
        WaitWhile(m_currentFades.Exists(static fade => fade is { waitType: StorySetting.WaitType.Wait, isPlaying: true }));

    /// <summary>All jump to their ends.</summary>
    public void ForceStopAll()
    {
        foreach (var fade in m_currentFades.AsEnumerable().Reverse().ToArray())
            fade.ForceEndFade();
        m_currentFades.Clear();
    }
}
