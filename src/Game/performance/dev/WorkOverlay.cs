namespace K7.Game;

/// <summary>The counters of a work scene: three lines, and a button for the speed where the scene has one.</summary>
public sealed class WorkOverlay : MonoAutoHierarchy
{
    public const int FramesInASecond = 30;

    [Part("Lines/*")] private Label[] m_lines = [];
    [Part] private CommonButton m_speed = null!;

    public CommonButton SpeedButton => m_speed;

    public static WorkOverlay Create(string tagName) =>
        AppUIManager.CreateInstance(SysPath.Prefab.UI.ShowMain.Path_WorkOverlay, App.UI.Footer, tagName)
            .GetComponent<WorkOverlay>()!;

    public static int FrameOf(double? seconds) => (int)((seconds ?? 0) * FramesInASecond);

    public void Show(string first, string second, string third = "") =>
        (m_lines[0].Text, m_lines[1].Text, m_lines[2].Text) = (first, second, third);
}
