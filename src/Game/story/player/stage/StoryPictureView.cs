using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Base of the views that are one flat picture.</summary>
public abstract class StoryPictureView : StoryView
{
    [Authored] public SpriteTexture spriteTexture = null!;

    public Picture spriteRenderer => spriteTexture.Renderer;

    public override Widget Renderer => spriteRenderer;

    /// <summary>Fades in, at rest and in its own colours.</summary>
    public void Appear(string waitType, float time)
    {
        StopTween();
        spriteRenderer.Color = Color.White.WithAlpha(0);
        Object.SetActive(true);
        FadeIn(waitType, time);
    }
}
