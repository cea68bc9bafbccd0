namespace K7.Game;

/// <summary>
/// Base of every scrolling list. What it shows stands still; a camera of its own looks at it through a window of the
/// screen, and dragging moves that camera. The items are either those that the screen hung on the list, or a few that are
/// used again and again for as many as there are.
/// </summary>
public abstract class UIScrollViewCameraBase : Component
{
    /// <summary>The layer of all that hangs on a list.</summary>
    public const string LayerName = "MainScrollView";

    /// <summary>Told for each item that is seen (or not), whenever the list has moved. Lists with their own items only.</summary>
    public Action<SceneObject>? OnInside;

    /// <inheritdoc cref="OnInside"/>
    public Action<SceneObject>? OnOutside;

    /// <summary>Told once, when the size of the window is known.</summary>
    public Action? OnSetCameraBounds;

    /// <summary>Fills an item that comes into the window. Its index counts from 0.</summary>
    public Action<int, SceneObject>? InsideCallBackRecycle;

    /// <summary>Takes leave of an item that goes out of the window.</summary>
    public Action<int, SceneObject>? OutsideCallBackRecycle;

    /// <summary>The object on which the items hang.</summary>
    public SceneObject LinkItem => throw new NotImplementedException();

    /// <summary>Whether the list begins at its far end: at the right or at the bottom.</summary>
    public bool IsReverse { get; set; }

    /// <summary>Whether the next refresh goes back to the start (or to the page asked for), or stays where the list is.</summary>
    public bool ResetPos { get; set; } = true;

    public bool IsSideScroll => throw new NotImplementedException();

    public bool IsArrow => throw new NotImplementedException();

    /// <summary>Whether the list uses a few items again and again.</summary>
    public bool IsRecycle => throw new NotImplementedException();

    /// <summary>Starts a list of <paramref name="itemNum"/> items that are all made like one template.</summary>
    public void OnStart(
        string path, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack, Action<int, SceneObject>? outsideCallBack) =>
        throw new NotImplementedException();

    /// <summary>The same with an object of the scene as the template, which becomes the first item.</summary>
    public void OnStart(
        SceneObject template, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack, Action<int, SceneObject>? outsideCallBack) =>
        throw new NotImplementedException();

    /// <summary>Makes the items over several frames, behind the loading indicator, and tells when the list is there.</summary>
    public void OnStartAsync(
        string path, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack, Action<int, SceneObject>? outsideCallBack,
        Action? onStarted) =>
        throw new NotImplementedException();

    /// <inheritdoc cref="OnStartAsync(string, int, string?, Action{int, SceneObject}?, Action{int, SceneObject}?, Action?)"/>
    public void OnStartAsync(
        SceneObject template, int itemNum, string? tagName, Action<int, SceneObject>? insideCallBack, Action<int, SceneObject>? outsideCallBack,
        Action? onStarted, Vector2? itemScale = null) =>
        throw new NotImplementedException();

    /// <summary>Takes back all items and shows as many as there are now, from the start or from where the list is.</summary>
    public void OnFilter(int createNum, bool refreshPos) => throw new NotImplementedException();

    /// <summary>Which item stands at the top after the next refresh that goes back to the start.</summary>
    public void OnSetPos(int pageNum) => throw new NotImplementedException();

    /// <summary>Fills the items in the window anew.</summary>
    public void OnRefresh() => throw new NotImplementedException();

    /// <summary>Takes back all items.</summary>
    public void OnEnd() => throw new NotImplementedException();

    public void Refresh(bool resetPos) => throw new NotImplementedException();

    /// <summary>Shows a page. A page is one item; pages count from 1, and 0 keeps the page.</summary>
    public void Refresh(int pageNum) => throw new NotImplementedException();

    /// <summary>Places the items that hang on the list, at once.</summary>
    public void Reposition() => throw new NotImplementedException();

    /// <summary>The same in the next frame.</summary>
    public void RepositionNow() => throw new NotImplementedException();

    public void EnabledDraggableCamera() => throw new NotImplementedException();

    public void DisabledDraggableCamera() => throw new NotImplementedException();
}
