/*
 * Holds authored references and no logic: MemberStagingLevelUpAnimation fetches these components
 * from the scene's objects and plays the animators of their ctrl fields.
 */
namespace K7.Game;

// Each of these tells what moves in one of the templates of a practice.

public sealed class MemberStagingLevelUpMain : Component
{
    [Authored] public SceneObject ctrlAll = null!;
    [Authored] public SceneObject ctrlWalk = null!;
    [Authored] public SceneObject ctrlDashline = null!;
    [Authored] public SpriteTexture img_Chr = null!;
    [Authored] public SoundPlayerVoice voice = null!;
}

/// <summary>
/// Road and background move apart: the road's rounds time the run, while the background's state is
/// picked by the number of rows.
/// </summary>
public sealed class MemberStagingLevelUpBg : Component
{
    [Authored] public SceneObject ctrlRoad = null!;
    [Authored] public SceneObject ctrlBg = null!;
}

public sealed class MemberStagingLevelUpSuccess : Component
{
    [Authored] public SceneObject ctrlSuccess = null!;
}

public sealed class MemberStagingLevelUpExcellent : Component
{
    [Authored] public SceneObject ctrlExcellent = null!;
}

public sealed class MemberStagingLevelUpSkillUp : Component
{
    [Authored] public SceneObject ctrlSkillUp = null!;
}
