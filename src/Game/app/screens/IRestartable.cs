namespace K7.Game;

/// <summary>The start-up scene, which starts its chain again in place when the player is sent back to the top.</summary>
public interface IRestartable
{
    void JumpTop();
}
