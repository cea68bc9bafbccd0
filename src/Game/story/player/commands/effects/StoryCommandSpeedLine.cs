/*
 * Shows the rushing lines and loops their animation; the object is kept in story3DMain, where the
 * command that ends them finds it.
 */
namespace K7.Game;

/// <summary>Lines rush in from all sides.</summary>
public sealed class StoryCommandSpeedLine(StoryScenarioData row) : StoryCommandBase(row)
{
    public override void Prepare() => StoryEngine.PreparePrefab(SysPath.Prefab._3D.StoryMain.Path_SpeedLine);

    public override void DoCommand()
    {
        // The prefab is fetched only while none is kept; later rows switch the same object on
        // again.
        var lines = m_engine.story3DMain.storyEffectSpeedLine ??= m_engine.GetPrefab(SysPath.Prefab._3D.StoryMain.Path_SpeedLine);
        lines.Name = "SpeedLine";
        lines.SetActive(true);
        m_engine.story3DMain.SpeedLineAnimator?.Play("Loop");
    }
}
