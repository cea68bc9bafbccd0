/*
 * Hangs the track's object on another parent. onInit looks the parent up by its path, and
 * CustomParentMixerBehaviour calls SetParent in every frame for the clip that started last, so
 * repeated calls have to be harmless.
 */
namespace K7.Game;

/// <summary>From the clip's start on, the track's object hangs on another one.</summary>
public sealed class CustomParentBehaviour : CustomBasePlayableBehaviour
{
    [Authored] public SceneObject? parent;
    [Authored] public string parentPath = "";
    [Authored] public bool isKeep;
    [Authored] public Data data = new();

    /// <summary>Returns what the object hung on before.</summary>
    public SceneObject? SetParent()
    {
        if (Alive(owner) && !Alive(parent))
            parent = ScenePath.Find(parentPath, owner);
        return SetParent(parent);
    }

    public SceneObject? SetParent(SceneObject? transform)
    {
        var before = owner?.Parent;
        // An object that already hangs there is left alone; attaching again in every frame would
        // reset its position, turn and scale.
        if (Alive(owner) && Alive(transform) && before != transform)
            ParentManager.Attach(owner, transform, TimelineManager.Instance?.Parent, isKeep, data.isSetPos ? data.setPos : null);
        return before;
    }

    public void UpdateParentPath()
    {
        if (Alive(parent))
            parentPath = parent.GetTransformPath();
    }

    /// <summary>
    /// The path goes before the authored reference, which stays only if the path finds nothing.
    /// </summary>
    protected override void onInit(Playable playable) => parent = ScenePath.Find(parentPath, owner) ?? parent;

    [Authored]
    public sealed class Data
    {
        public bool isSetPos;
        public Vector3 setPos;
    }
}
