namespace K7.Game;

/// <summary>What moves in a practice: the street and what lies behind it.</summary>
public sealed class MemberStagingLevelUpBg : Component
{
    [Authored] public SceneObject ctrlRoad = null!;
    [Authored] public SceneObject ctrlBg = null!;
}
