namespace K7.Game;

/// <summary>The hat has gone round, and the tips come down.</summary>
public sealed class EtudeChanceRewardMain : Component
{
    [Authored] private SceneObject m_anim = null!;

    public void In(Action? result) => m_anim.Move("In", result);
}
