namespace K7.Game;

/// <summary>The corners of the picture grow dim, as in a memory.</summary>
public sealed class StoryCommandReflection(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void DoCommand()
    {
        var corners =
            m_engine.story3DMain.storyEffectCornerFilter ??= m_engine.GetPrefab(SysPath.Prefab._3D.StoryMain.Path_CornerFilter);
        corners.Name = "CornerFilter";
        corners.SetActive(true);
    }
}
