namespace K7.Game;

/// <summary>
/// A part of a help that comes and goes. Touches wait meanwhile, and the end of any move lets all of them through.
/// </summary>
public sealed class AnimetorObject : Component
{
    private AnimatorHelper? m_animeHelper;

    public SceneObject Self => Object;

    private AnimatorHelper Anime => m_animeHelper ??= AnimatorHelper.Get(Object)!;

    public void In(Action? finishDel = null) => Play("In", finishDel);

    public void Out(Action? finishDel = null) => Play("Out", finishDel);

    public void On(Action? finishDel = null) => Play("On", finishDel);

    public void Off(Action? finishDel = null) => Play("Off", finishDel);

    public void Stop() => Anime.Stop();

    private void Play(string stateName, Action? finishDel)
    {
        AppUICollider.On(this);
        Anime.PlayInstead(stateName, _ =>
        {
            AppUICollider.ForceOff();
            finishDel?.Invoke();
        });
    }
}
