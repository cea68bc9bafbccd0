namespace K7.Game;

/// <summary>Plays states of animators, knows those that commands wait for, and notes a tap that comes after them.</summary>
public sealed class StoryAnimationManager : StoryManager
{
    /// <summary>Set by Back: the next state that anybody asks for is over at once.</summary>
    public bool IsAnimeSkip;

    private readonly List<AnimePlayer> m_currentAnimes = [];
    private PageStatus m_pageStatus;

    public enum PageStatus
    {
        Playing,
        NextCommand,
    }

    private sealed record AnimePlayer(AnimatorHelper anime, string waitType);

    public void Play(string waitType, Animator animator, string stateName, Action? onFinish)
    {
        if (IsAnimeSkip)
        {
            Hub.historyManager.SetHistorySkipFlag(false);
            onFinish?.Invoke();
            return;
        }
        m_pageStatus = PageStatus.Playing;
        Stop(animator);
        var player = new AnimePlayer(AnimatorHelper.Get(animator)!, waitType);
        m_currentAnimes.Add(player);
        player.anime.Play(stateName, _ =>
        {
            m_currentAnimes.Remove(player);
            onFinish?.Invoke();
        });
    }

    public void Stop(Animator animator)
    {
        var helper = AnimatorHelper.Get(animator)!;
        helper.Stop();
        m_currentAnimes.RemoveAll(player => player.anime == helper);
    }

    /// <summary>Nobody is told of an end.</summary>
    public void ForceStopAll()
    {
        m_currentAnimes.ForEach(player => player.anime.Stop());
        m_currentAnimes.Clear();
    }

    public sbyte WaitAllWaitAnime() =>
        WaitWhile(m_currentAnimes.Exists(static player => player.waitType != StorySetting.WaitType.NoWait
            && player.anime.IsPlay));

    public sbyte WaitTap() => WaitWhile(m_pageStatus != PageStatus.NextCommand);

    public void StoryInputTouch()
    {
        if (WaitAllWaitAnime() == StorySetting.kNoWait)
            m_pageStatus = PageStatus.NextCommand;
    }
}
