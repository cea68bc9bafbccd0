using K7.Engine.Input;

namespace K7.Game;

/// <summary>The colour that covers the whole screen between two scenes.</summary>
public sealed class StoryFilterMain : Component
{
    [Authored] public Widget filterUIWidget = null!;
    [Authored] public Sprite filterUISprite = null!;
    [Authored] public BoxCollider filterBoxCollider = null!;

    public void Hide()
    {
        Object.SetActive(false);
        filterBoxCollider.Enabled = false;
    }
}
