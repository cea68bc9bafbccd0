namespace K7.Game;

/// <summary>Holds the root panel of each layer.</summary>
public sealed class AppPanelManager : MonoSingleton<AppPanelManager>
{
    [Authored] private SceneObject m_root = null!;
    [Authored] private Panel[] m_panels = [];

    public static SceneObject? GetRoot() => Instance?.m_root;

    public static Panel? GetPanel(App.UI ui) => Instance?.m_panels[(int)ui];

    /// <summary>Hides every layer but the back one, on which the fatal panel stands.</summary>
    public void SetBackOnlyActive()
    {
        var back = AppUIManager.GetLayer(App.UI.Back);
        foreach (var panel in m_panels)
            if (panel.Object.Layer != back)
                panel.Object.SetActive(false);
    }
}
