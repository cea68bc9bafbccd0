namespace K7.Game;

/// <summary>What moves in a practice: the actor, all who run, and the lines of speed.</summary>
public sealed class MemberStagingLevelUpMain : Component
{
    [Authored] public SceneObject ctrlAll = null!;
    [Authored] public SceneObject ctrlWalk = null!;
    [Authored] public SceneObject ctrlDashline = null!;
    [Authored] public SpriteTexture img_Chr = null!;
    [Authored] public SoundPlayerVoice voice = null!;
    [Authored] public GrowthActors actors = null!;

    /// <summary>Comes after a great success.</summary>
    [Authored] public Celebrant star = null!;

    /// <summary>One of those who have helped, behind the star.</summary>
    [Authored] public Celebrant friend = null!;
}
