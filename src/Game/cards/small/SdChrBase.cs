using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// A small figure that lives in the card detail and can be touched. It is made once and becomes everybody in turn.
/// </summary>
internal abstract class SdChrBase
{
    private readonly CharactorSdScript m_sdScript;

    protected SdChrBase(string path, SceneObject parent, string tagName)
    {
        TagName = tagName;
        var figure = AppUIManager.CreateInstance(path, parent, tagName);
        figure.SetActive(false);
        m_sdScript = figure.GetOrAddComponent<CharactorSdScript>();
    }

    protected CharactorSdScript Figure => m_sdScript;

    protected string TagName { get; }

    public void SetTexture(Texture? texture) => m_sdScript.SetTexture(texture);

    public virtual void SetActive(bool enable) => m_sdScript.Object.SetActive(enable);

    public abstract void AnimeWait();

    public abstract void AnimeStop();

    public abstract void TouchAction();

    /// <summary>Some shine by their rarity.</summary>
    public virtual void SetEffect(MCardObject card)
    {
    }

    /// <summary>Runs every frame while the figure is to be seen.</summary>
    public virtual void TimeUpdate()
    {
    }

    protected void Play(string state, Action? then)
    {
        var anime = AnimatorHelper.Get(m_sdScript.ctrlActAnimator);
        anime?.Stop();
        anime?.Play(state, then is null ? null : _ => then());
    }

    protected void Stop() => AnimatorHelper.Get(m_sdScript.ctrlActAnimator)?.Stop();
}
