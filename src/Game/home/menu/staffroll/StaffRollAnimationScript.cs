namespace K7.Game;

/// <summary>The animators of a figure in the credits, for its cues to choose from.</summary>
public sealed class StaffRollAnimationScript : Component
{
    [Authored] private Animator[] anims = [];

    public Animator? Get(int index) => anims.ElementAtOrDefault(index);
}
