namespace K7.Game;

/// <summary>What moves in a practice: the banner of a great success.</summary>
public sealed class MemberStagingLevelUpExcellent : Component
{
    [Authored] public SceneObject ctrlExcellent = null!;
}
