namespace K7.Game;

/// <summary>
/// A list of ids: each item that comes into view is told the id that it shows. An empty list shows a text instead.
/// </summary>
public class CommonCamScrollView : MonoAutoHierarchy
{
    [Part] protected UIScrollViewCamera? m_camera;
    [Part("*Blank*")] protected CommonLabelObject? m_blankText;

    /// <summary>The ids, as their owner keeps them. After a change it calls <see cref="OnFilter"/>.</summary>
    protected List<int> m_REFList = [];

    /// <summary>What every item is given before its id.</summary>
    protected object? m_object;

    private bool m_started;

    public UIScrollViewCamera? scrollViewCamera => m_camera;

    public bool IsBlank => m_blankText is { Object.ActiveInHierarchy: true };

    /// <summary>Shows a list. The template is taken from the first call; later ones bring other ids.</summary>
    public virtual void OnStart(string path, List<int> list, string? tagName)
    {
        m_REFList = list;
        if (m_started)
        {
            OnFilter(list.Count, true);
            return;
        }
        m_started = true;
        m_camera?.OnStart(path, list.Count, tagName, insideCallBack, outsideCallBack);
        ShowBlank(list.Count == 0);
    }

    public virtual void OnStartWithObject(string path, List<int> list, object? obj, string? tagName)
    {
        m_object = obj;
        OnStart(path, list, tagName);
    }

    /// <summary>Shows the first so many ids, or all; from the top, or from where the list is.</summary>
    public virtual void OnFilter(int? createNum, bool refreshPos)
    {
        if (!m_started)
            return;
        var count = createNum ?? m_REFList.Count;
        m_camera?.OnFilter(count, refreshPos);
        ShowBlank(count == 0);
    }

    public void OnSetPos(int pageNum) => m_camera?.OnSetPos(pageNum);

    public void OnRefresh()
    {
        if (m_started)
            m_camera?.OnRefresh();
    }

    public void OnEnd() => m_camera?.OnEnd();

    public void EnabledDraggableCamera() => m_camera?.EnabledDraggableCamera();

    public void DisabledDraggableCamera() => m_camera?.DisabledDraggableCamera();

    protected virtual void insideCallBack(int index, SceneObject itemObject)
    {
        if (index >= m_REFList.Count || itemObject.GetComponent<CommonCamScrollViewItem>() is not { } item)
            return;
        item.SetObject(m_object);
        item.Id = m_REFList[index];
        item.InsideCallBack(item.Id);
    }

    // The ids may be others by now, so the item says itself what it showed.
    protected virtual void outsideCallBack(int index, SceneObject itemObject)
    {
        if (itemObject.GetComponent<CommonCamScrollViewItem>() is { } item)
            item.OutsideCallBack(item.Id);
    }

    private void ShowBlank(bool isBlank) => m_blankText?.SetActive(isBlank);
}
