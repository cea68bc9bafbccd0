/*
 * Builds a list by making one object for each index and letting a callback fill it.
 * CommonCamScrollView keeps the ids and passes UIScrollViewCamera only their number; the camera
 * calls back with an index, which is turned into an id and given to the item's
 * CommonCamScrollViewItem. OnStart has to come before OnFilter can make anything, as it stores the
 * factory and the callback.
 */
using System.Globalization;

namespace K7.Game;

// These stand where the scrolling lists will be, and show all items at once: whoever brings a type of this name deletes its
// stand-in here.

public sealed class UIScrollViewCamera : Component
{
    [Authored] private Grid? m_grid;
    [Authored] private Table? m_table;
    private Func<SceneObject>? _make;
    private Action<int, SceneObject>? _inside;

    /// <summary>
    /// The grid wins over the table; with neither assigned this throws.
    /// </summary>
    public SceneObject LinkItem => (m_grid ?? (ChildLayout?)m_table)!.Object;

    public void OnStart(string path, int itemNum, string tagName, Action<int, SceneObject> inside, Action<int, SceneObject>? outside)
    {
        _make = () => AppUIManager.CreateInstance(path, LinkItem, tagName);
        _inside = inside;
        OnFilter(itemNum, true);
    }

    /// <summary>
    /// Rebuilds from nothing: the old children are destroyed, then items 0 to createNum - 1 are
    /// made, named by index and filled. Before OnStart there is no factory, so the list is only
    /// emptied.
    /// </summary>
    public void OnFilter(int createNum, bool refreshPos)
    {
        foreach (var child in LinkItem.Children)
            child.Destroy();
        for (var i = 0; i < createNum && _make is not null; i++)
        {
            var item = _make();
            item.Name = i.ToString(CultureInfo.InvariantCulture);
            _inside?.Invoke(i, item);
        }
        Refresh(true);
    }

    public void Refresh(bool resetPos)
    {
        LinkItem.SetLayerChildren(AppUIManager.GetLayer(App.UI.MainScrollView), true);
        var window = LinkItem.GetComponentInSelfOrParent<Widget>()!;
        // Starts at the window's top left corner, and for a grid half a cell further in. A 600 by
        // 400 window with cells of 100 by 80 gives (-250, 160), or (-300, 200) with a table.
        LinkItem.LocalPosition = m_grid is null
            ? new Vector3(-window.Width / 2, window.Height / 2, 0)
            : new Vector3(-window.Width / 2 + m_grid.CellWidth / 2, window.Height / 2 - m_grid.CellHeight / 2, 0);
        LinkItem.GetComponent<ChildLayout>()!.LayOutNextFrame();
        // Puts this camera one above the one that AppUIManager gives for the object, or at 1 if
        // there is none.
        if (GetComponent<Camera>() is { } camera)
            camera.Depth = (AppUIManager.GetCamera(Object)?.Depth ?? 0) + 1;
    }
}

public class CommonCamScrollView : MonoAutoHierarchy
{
    [Authored] private UIScrollViewCamera? m_camera;
    private List<int> m_REFList = [];
    private bool m_started;

    public override void Reset() => setHierarchy(ref m_camera);

    public virtual void OnStart(string path, List<int> list, string tagName)
    {
        // Set before the camera builds, because insideCallBack reads this list during the build.
        // Later calls replace the ids but keep the first path and tagName.
        m_REFList = list;
        if (m_started)
            m_camera?.OnFilter(list.Count, true);
        else
            m_camera?.OnStart(path, list.Count, tagName, insideCallBack, outsideCallBack);
        m_started = true;
    }

    protected virtual void insideCallBack(int index, SceneObject itemObject) =>
        itemObject.GetComponent<CommonCamScrollViewItem>()?.InsideCallBack(m_REFList[index]);

    protected virtual void outsideCallBack(int index, SceneObject itemObject)
    {
    }
}

public abstract class CommonCamScrollViewItem : MonoAutoHierarchy
{
    public abstract void InsideCallBack(int id);

    public abstract void OutsideCallBack(int id);
}
