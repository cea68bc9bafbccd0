namespace K7.Game;

/// <summary>
/// Base of the menu's parts: they come in and go out by the states In, Out, On and Off of one animator, the newest play taking
/// the place of the one before.
/// </summary>
public abstract class CommonMenuPart : Component
{
    [Authored] private Animator? m_animeMain;
    private AnimatorHelper? m_anime;

    /// <param name="atEnd">What the part does itself at the end, ahead of the caller's callback.</param>
    protected void Play(string stateName, GameObjectDelegate? finishDel, GameObjectDelegate? updateDel, Action? atEnd = null)
    {
        if (Object.ActiveInHierarchy && (m_anime ??= AnimatorHelper.Get(m_animeMain)) is { } anime)
        {
            anime.Stop();
            anime.Play(stateName, Finish, updateDel);
        }
        else
        {
            // Nobody sees a hidden part move, and its end would never come.
            Finish(Object);
        }

        void Finish(SceneObject target)
        {
            atEnd?.Invoke();
            finishDel?.Invoke(target);
        }
    }

    protected void Hide() => Object.SetActive(false);
}
