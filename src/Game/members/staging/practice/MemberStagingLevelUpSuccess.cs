namespace K7.Game;

/// <summary>What moves in a practice: the banner of a success.</summary>
public sealed class MemberStagingLevelUpSuccess : Component
{
    [Authored] public SceneObject ctrlSuccess = null!;
}
