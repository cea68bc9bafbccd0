namespace K7.Game;

/// <summary>
/// Base of all that stands on the stage. The stage is flat, so a view's z changes neither its size nor its place: it only says
/// what lies in front, the smaller the nearer.
/// </summary>
public abstract class StoryView : Component
{
    private Panel m_panel = null!;

    /// <summary>What carries its colour and its fades.</summary>
    public virtual Widget? Renderer => null;

    protected static StoryEngine Hub => StoryEngine.Instance!;

    public static T? Named<T>(List<T> views, string name) where T : StoryView => views.Find(view => view.Object.Name == name);

    public void Hide() => Object.SetActive(false);

    public void StopTween() => GetComponent<StoryTweenPlayer>()?.ForceEndTween();

    /// <summary>Gives back what a hidden view doesn't need.</summary>
    public virtual void Release()
    {
    }

    public void FadeIn(string waitType, float time) =>
        Hub.fadeManager.Fade(waitType, StoryFadePlayer.FadeType.FadeIn, Renderer!, time, null);

    public void FadeOut(string waitType, float time, Action? onHidden = null) =>
        Hub.fadeManager.Fade(waitType, StoryFadePlayer.FadeType.FadeOut, Renderer!, time, () =>
        {
            Release();
            Hide();
            onHidden?.Invoke();
        });

    protected override void Wake() => m_panel = Object.GetOrAddComponent<Panel>();

    protected override void LateTick() => m_panel.Depth = -(int)MathF.Ceiling(Object.LocalPosition.Z);
}
