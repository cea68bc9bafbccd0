namespace K7.Game;

/// <summary>A list of ids: each item that comes into view is told the id that it shows. An empty list shows a text instead.</summary>
public class CommonCamScrollView : MonoAutoHierarchy
{
    [Authored] protected UIScrollViewCamera? m_camera;
    [Authored] protected CommonLabelObject? m_blankText;

    public UIScrollViewCamera? scrollViewCamera => m_camera;

    public bool IsBlank => throw new NotImplementedException();

    public virtual void OnStart(string path, List<int> list, string? tagName) => throw new NotImplementedException();

    public virtual void OnStartWithObject(string path, List<int> list, object? obj, string? tagName) => throw new NotImplementedException();

    public virtual void OnFilter(int? createNum, bool refreshPos) => throw new NotImplementedException();

    public void OnSetPos(int pageNum) => throw new NotImplementedException();

    public void OnRefresh() => throw new NotImplementedException();

    public void OnEnd() => throw new NotImplementedException();

    public void EnabledDraggableCamera() => throw new NotImplementedException();

    public void DisabledDraggableCamera() => throw new NotImplementedException();

    protected virtual void insideCallBack(int index, SceneObject itemObject) => throw new NotImplementedException();

    protected virtual void outsideCallBack(int index, SceneObject itemObject) => throw new NotImplementedException();
}
