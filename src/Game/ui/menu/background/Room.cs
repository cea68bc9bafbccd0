namespace K7.Game;

/// <summary>A room of the theater, and the scenes whose screens are in it.</summary>
public sealed class Room : CommonAnimatorObject
{
    [Authored] private AppSceneType.SceneType[] m_scenes = [];

    public bool Holds(AppSceneType.SceneType scene) => m_scenes.Contains(scene);
}
