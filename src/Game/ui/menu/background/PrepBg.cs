using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The background of a preparation screen.</summary>
public sealed class PrepBg : Component
{
    [Authored] private SpriteTexture preBg = null!;

    public void SetBg(string path_, string? tagName_) => preBg.Texture = AppResourceManager.Load<Texture>(path_, tagName_);
}
