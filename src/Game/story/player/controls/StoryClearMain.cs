namespace K7.Game;

/// <summary>The card at the end of a story.</summary>
public sealed class StoryClearMain : Component
{
    [Authored] public Animator storyClear = null!;
}
