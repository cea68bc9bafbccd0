using K7.Engine.Assets;
using K7.Engine.Graphics;

namespace TovarLib;

/// <summary>A picture on a dialog box, as its kind describes it. A button may carry a second one, its tag.</summary>
[Authored]
public sealed class AdvancedDialogElement
{
    public string Name = "";
    public Vector2 Position;
    public Vector2 Size;
    public int Depth;
    public Atlas? Atlas;
    public string SpriteName = "";
    public SpriteShape SpriteType;
    public bool SpriteFlip;
    public Color SpriteColor = Color.White;
    public AdvancedDialogElement? Tag;

    /// <summary>Puts the picture below the parent; nothing when its sheet lacks the sprite.</summary>
    public Sprite? Create(SceneObject parent)
    {
        if (Atlas?.TryGet(SpriteName, out _, out _) != true)
            return null;
        var sprite = new SceneObject(Name, parent) { LocalPosition = new Vector3(Position, 0) }.AddComponent<Sprite>();
        (sprite.Atlas, sprite.SpriteName, sprite.Size, sprite.Depth) = (Atlas, SpriteName, Size, Depth);
        (sprite.Shape, sprite.IsMirrored, sprite.Color) = (SpriteType, SpriteFlip, SpriteColor);
        return sprite;
    }
}
