/*
 * Chooses the sprite of a target by number, padded to two digits: 3 gives Target03.
 */
namespace K7.Game;

/// <summary>The look of a target.</summary>
public sealed class ArbeitTargetMain : Component
{
    [Authored] private Sprite uiBaseSprite = null!;

    public void SetSpriteName(string name) => uiBaseSprite.SpriteName = name;

    public void SetSpriteName(int idx) => SetSpriteName($"Target{idx:00}");
}
