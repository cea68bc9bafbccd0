namespace K7.Game;

/// <summary>The number of an act.</summary>
[Authored]
public sealed class FPerformanceSceneData
{
    public int m_sceneId;
}
