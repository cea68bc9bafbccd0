using K7.Engine.Input;

namespace K7.Game;

/// <summary>One of a dialog's two pages: a list, and the tab that shows it.</summary>
[Authored]
public sealed class ShopPage
{
    public SceneObject m_parent = null!;
    public UIScrollViewCamera m_camera = null!;
    public CommonDialogTabButton m_tab = null!;

    private BoxCollider Collider => m_tab.Object.GetComponentInChildren<BoxCollider>(includeInactive: true)!;

    /// <summary>Says what the tab does. In the shop it clicks as a button does.</summary>
    public void OnTap(Action show) => Collider.Object.OnTap(show);

    /// <summary>The tab of the page that is shown takes no taps.</summary>
    public void Select(bool isOn)
    {
        m_parent.SetActive(isOn);
        m_tab.EnableTabColor(isOn);
        Collider.Enabled = !isOn;
    }
}
