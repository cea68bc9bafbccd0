using System.Collections;

namespace K7.Game;

/// <summary>
/// The balloon or icon that one event or clip holds. Its opening follows the staging's time; its closing comes after the
/// event, and so runs on the frames' time.
/// </summary>
internal sealed class ShownDisplay
{
    private SceneObject? m_obj;
    private Animator? m_anime;
    private Component? m_manager;
    private Action<SceneObject>? m_remove;
    private Routine? m_watcher;
    private double m_prevStartTime;
    private string m_currentClipName = "";
    private string m_prevClipName = "";

    public bool IsHeld => m_obj is not null;

    public Animator? Anime => m_anime is { IsAlive: true } ? m_anime : null;

    /// <param name="manager">Watches for the ends of states, also when the sequence has been hidden meanwhile.</param>
    public void Hold(SceneObject shown, Animator? anime, Component manager, Action<SceneObject> remove) =>
        (m_obj, m_anime, m_manager, m_remove, m_prevClipName) = (shown, anime, manager, remove, "");

    /// <summary>Gives it back and forgets it: by the next stop it may be somebody else's.</summary>
    public void Release()
    {
        m_watcher?.Stop();
        if (m_obj is { } shown)
            m_remove!(shown);
        (m_obj, m_anime, m_watcher) = (null, null, null);
    }

    /// <summary>Without an animator nothing plays, and the completion never runs.</summary>
    public void animePlay(string state, Action? completion)
    {
        if (Anime is not { } anime || m_manager is not { IsAlive: true })
            return;
        m_watcher?.Stop();
        m_currentClipName = state;
        anime.Play(state);
        m_watcher = completion is null ? null : m_manager.Run(animationEndCall(anime, completion));
    }

    public void playSync(double time)
    {
        if (Anime is not { } anime || anime.CurrentName != m_currentClipName)
            return;
        if (m_prevClipName != m_currentClipName)
            (m_prevClipName, m_prevStartTime) = (m_currentClipName, time);
        anime.PoseAt(m_currentClipName, time - m_prevStartTime);
        // What follows the state is the template's affair.
        if (anime.CurrentName != m_currentClipName)
            anime.Release();
    }

    /// <summary>
    /// Runs the completion once the state that plays is at its end or has given way, or can't be seen any more.
    /// </summary>
    public static IEnumerator animationEndCall(Animator anime, Action completion)
    {
        var state = anime.CurrentName;
        do
            yield return null;
        while (anime is { IsAlive: true, Object.ActiveInHierarchy: true, NormalizedTime: < 1 } && anime.CurrentName == state);
        completion();
    }
}
