/*
 * Puts an object with a UIAnchor between a parent and the new instance, by handing that object to
 * CreateInstance as the parent. The overloads by path, layer or panel root differ in how they find
 * the template and the parent, and lead to the one that takes a loaded template. Those that return
 * a Request do this in the load's callback, so no anchor exists before the template has arrived.
 */
using Request = K7.Game.AppResourceManager.Request;
using Side = K7.Game.UIAnchor.Side;

namespace K7.Game;

// Instances that hang on an anchor, at a side or corner of what they are put on.
public sealed partial class AppUIManager
{
    /// <summary>
    /// Indexed by the number of the Side, so the order must follow that enum: the side with value 2
    /// gives "AnchorLT". A new side needs a name here, or the look-up runs past the end.
    /// </summary>
    private static readonly string[] AnchorNames =
        ["AnchorLB", "AnchorLC", "AnchorLT", "AnchorCT", "AnchorRT", "AnchorRC", "AnchorRB", "AnchorCB", "AnchorCC"];

    public static SceneObject CreateAnchor(SceneObject parent, Side side)
    {
        var place = new SceneObject(Enum.IsDefined(side) ? AnchorNames[(int)side] : "", parent)
        {
            Layer = parent.Layer,
            LocalPosition = Vector3.One,
        };
        // The camera is found by the layer that the object took from its parent above.
        var anchor = place.AddComponent<UIAnchor>();
        (anchor.side, anchor.uiCamera, anchor.container) = (side, Stage.Current.CameraOf(place.Layer), parent);
        return place;
    }

    /// <summary>
    /// Without a tag name, the anchor goes under the current AppTagManager.Tag.
    /// </summary>
    public static SceneObject CreateAnchor(SceneObject parent, Side side, string? tagName)
    {
        var anchor = CreateAnchor(parent, side);
        AppTagManager.Attach(anchor, tagName ?? AppTagManager.Tag);
        return anchor;
    }

    /// <summary>
    /// The anchor is an argument, so it is made before the instance, and both get the same tag.
    /// </summary>
    public static SceneObject CreateInstance(SceneObject? template, SceneObject parent, Side side, string? tag = null) =>
        CreateInstance(template, CreateAnchor(parent, side, tag), tag);

    public static SceneObject CreateInstance(string path, SceneObject parent, Side side, string? tag = null) =>
        CreateInstance(Load(path, tag), parent, side, tag);

    public static SceneObject CreateInstance(string path, App.UI ui, Side side, string? tag = null) =>
        CreateInstance(path, Root(ui), side, tag);

    public static SceneObject CreateInstancePanel(string path, Side side, string? tag = null)
    {
        var template = Load(path, tag);
        return CreateInstance(template, RootFor(template), side, tag);
    }

    public static Request CreateInstanceAsync(
        Action<SceneObject> callback, string path, SceneObject parent, Side side, string tag) =>
        AppResourceManager.LoadAsync<SceneObject>(
            template => callback(CreateInstance(template, parent, side, tag)), WithExtension(path), tag);

    public static Request CreateInstanceAsync(Action<SceneObject> callback, string path, App.UI ui, Side side, string tag) =>
        CreateInstanceAsync(callback, path, Root(ui), side, tag);

    /// <summary>
    /// The root depends on the template, so it is chosen in the callback; the overload by layer
    /// looks its root up at once.
    /// </summary>
    public static Request CreateInstancePanelAsync(Action<SceneObject> callback, string path, Side side, string tag) =>
        AppResourceManager.LoadAsync<SceneObject>(
            template => callback(CreateInstance(template, RootFor(template), side, tag)), WithExtension(path), tag);

    public static Request CreateInstanceRequest(
        Action<SceneObject> callback, string path, SceneObject parent, Side side, string tag) =>
        AppResourceManager.LoadRequest<SceneObject>(
            template => callback(CreateInstance(template, parent, side, tag)), WithExtension(path), tag);

    public static Request CreateInstanceRequest(Action<SceneObject> callback, string path, App.UI ui, Side side, string tag) =>
        CreateInstanceRequest(callback, path, Root(ui), side, tag);

    public static Request CreateInstancePanelRequest(Action<SceneObject> callback, string path, Side side, string tag) =>
        AppResourceManager.LoadRequest<SceneObject>(
            template => callback(CreateInstance(template, RootFor(template), side, tag)), WithExtension(path), tag);
}
