using K7.Engine.Input;

namespace K7.Game;

/// <summary>Takes the taps that hurry a draw's staging on.</summary>
public sealed class ScoutMainTapArea : Component
{
    [Authored] public BoxCollider Collider = null!;
}
