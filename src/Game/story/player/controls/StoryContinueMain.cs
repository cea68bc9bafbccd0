namespace K7.Game;

/// <summary>The card at the end of an episode that another will follow.</summary>
public sealed class StoryContinueMain : Component
{
    [Authored] public Animator storyContinue = null!;
}
