using K7.Engine.Input;

namespace K7.Game;

/// <summary>The makings of a developer's menu: a button in the top right corner, and lines for a list.</summary>
public sealed class AppDebugManager : MonoSingleton<AppDebugManager>
{
    private SceneObject? m_scrollItem;

    /// <summary>The template of the list.</summary>
    public SceneObject? m_scrollView { get; private set; }

    public static AppDebugManager Create(SceneObject? scrollView, SceneObject? scrollItem)
    {
        var panel = AppUIManager.GetPanel(App.UI.System)!.Object;
        var place = new SceneObject("Debug", panel)
        {
            Layer = panel.Layer,
            LocalPosition = Vector3.One,
        };
        var manager = place.AddComponent<AppDebugManager>();
        (manager.m_scrollView, manager.m_scrollItem) = (scrollView, scrollItem);
        var bar = UIDialogManagerBase.GetButtonPath(UIDialog.Button.S_Po);
        var button = AppUIManager.CreateInstance(bar, App.UI.System, UIAnchor.Side.TopRight, AppTag.Static);
        button.LocalPosition = -WidgetBounds.Of(button, button).Max;
        return manager;
    }

    /// <summary>Adds a line that does something at a click.</summary>
    public SceneObject addScrollItem(SceneObject parent, string text, Action<SceneObject> onClick)
    {
        var item = AppUIManager.createInstance(m_scrollItem, parent, parent);
        item.SetActive(true);
        item.GetComponentInChildren<Label>(includeInactive: true)?.Write(text);
        var touched = item.GetComponentInChildren<BoxCollider>(includeInactive: true)?.Object ?? item;
        touched.GetOrAddComponent<TouchListener>().Clicked += onClick;
        return item;
    }
}
