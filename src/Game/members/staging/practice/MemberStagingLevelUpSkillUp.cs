namespace K7.Game;

/// <summary>What moves in a practice: the banner of a lead skill that has risen.</summary>
public sealed class MemberStagingLevelUpSkillUp : Component
{
    [Authored] public SceneObject ctrlSkillUp = null!;
}
