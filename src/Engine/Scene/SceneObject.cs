using System.Numerics;

namespace K7.Engine.Scene;

/// <summary>
/// A named thing in the scene: a place in the tree, a place in space, and the components that give it its behaviour.
/// Its world matrix is worked out when somebody asks and kept until it or a parent moves.
/// </summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private Vector3 _position;
    private Vector3 _scale = Vector3.One;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3? _euler = Vector3.Zero;
    private float _alpha = 1;
    private Matrix4x4 _world;
    private float _worldAlpha;
    private bool _isPlaced;
    private bool _isActive = true;
    private int _layer;
    private Box _bounds;
    private uint _layersBelow;
    private bool _isSurveyed;

    /// <summary>An object at the top of the running world.</summary>
    public SceneObject(string name) : this(name, World.Current.Root)
    {
    }

    public SceneObject(string name, SceneObject parent)
    {
        Name = name;
        _layer = parent._layer;
        Parent = parent;
        parent._children.Add(this);
        ActiveInHierarchy = parent.ActiveInHierarchy;
        parent.Unsurvey();
    }

    private SceneObject(string name, bool active)
    {
        Name = name;
        _isActive = ActiveInHierarchy = active;
    }

    /// <summary>An object without a parent: the world's root, or a prototype, which never comes alive.</summary>
    internal static SceneObject CreateRoot(string name, bool active) => new(name, active);

    public string Name { get; set; }

    /// <summary>Nothing for a prototype, the world's root for an object at the top of the scene.</summary>
    public SceneObject? Parent { get; private set; }

    public ListView<SceneObject> Children => new(_children);

    public ListView<Component> Components => new(_components);

    /// <summary>False from the call that destroys the object on, although it leaves the scene at the end of the frame.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>The object's own switch. It takes part in the scene when every parent's switch is on, too.</summary>
    public bool ActiveSelf => _isActive;

    public bool ActiveInHierarchy { get; private set; }

    /// <summary>The number of the layer, which picks the cameras that draw the object (<see cref="Layers"/>).</summary>
    public int Layer
    {
        get => _layer;
        set
        {
            if (_layer == value)
                return;
            _layer = value;
            Unsurvey();
        }
    }

    // Place in space -------------------------------------------------------------------------------------------------

    public Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position == value)
                return;
            _position = value;
            Move();
        }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            value = value.LengthSquared() > 0 ? Quaternion.Normalize(value) : Quaternion.Identity;
            if (_rotation == value)
                return;
            (_rotation, _euler) = (value, null);
            Move();
        }
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            _scale = value;
            Move();
        }
    }

    /// <summary>How opaque the object and all below it are, from 0 to 1. Fading a whole dialog is one number.</summary>
    public float Alpha
    {
        get => _alpha;
        set
        {
            if (_alpha == value)
                return;
            _alpha = value;
            Unplace();
        }
    }

    /// <summary>The rotation in the picture plane, in degrees against the clock, from -180 to 180. The other axes stay.</summary>
    public float LocalAngle
    {
        get => MathF.IEEERemainder(LocalEuler.Z, 360);
        set => LocalEuler = LocalEuler with { Z = value };
    }

    /// <summary>
    /// Degrees about the three axes (<see cref="Euler"/>). They read back as they were set, also beyond a full turn.
    /// </summary>
    public Vector3 LocalEuler
    {
        get => _euler ??= Euler.FromRotation(_rotation);
        set
        {
            LocalRotation = Euler.ToRotation(value);
            _euler = value;
        }
    }

    /// <summary>The turns of this object and all its parents together. Mirroring by a scale is no turn.</summary>
    public Quaternion WorldRotation
    {
        get => Parent is null ? _rotation : Parent.WorldRotation * _rotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.WorldRotation) * value;
    }

    /// <summary>
    /// How fast animators and particles run here and below: 0 holds them. Without one, the nearest parent's counts. A
    /// staging sets it, so that whatever moves by itself follows its pause and its speed.
    /// </summary>
    public float? Pace { get; set; }

    public float WorldPace
    {
        get
        {
            for (var at = this; at is not null; at = at.Parent)
                if (at.Pace is { } pace)
                    return pace;
            return 1;
        }
    }

    public ref readonly Matrix4x4 WorldMatrix
    {
        get
        {
            if (!_isPlaced)
                Place();
            return ref _world;
        }
    }

    public float WorldAlpha
    {
        get
        {
            if (!_isPlaced)
                Place();
            return _worldAlpha;
        }
    }

    public Vector3 WorldPosition
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    /// <summary>The size of one unit of this object in the world. Exact while no parent is both turned and stretched.</summary>
    public Vector3 WorldScale
    {
        get
        {
            ref readonly var m = ref WorldMatrix;
            return new Vector3(
                new Vector3(m.M11, m.M12, m.M13).Length(),
                new Vector3(m.M21, m.M22, m.M23).Length(),
                new Vector3(m.M31, m.M32, m.M33).Length());
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    public Vector3 ToLocal(Vector3 point) => TryInvert(out var inverse) ? Vector3.Transform(point, inverse) : default;

    /// <summary>From the world into this object's space. An object that was scaled to nothing has none.</summary>
    internal bool TryInvert(out Matrix4x4 inverse)
    {
        var world = WorldMatrix;
        // Flat things are often scaled to zero depth; they still have a place for every point in front of them.
        if (world.M31 == 0 && world.M32 == 0 && world.M33 == 0)
        {
            var depth = Vector3.Cross(new(world.M11, world.M12, world.M13), new(world.M21, world.M22, world.M23));
            if (depth != default)
                depth = Vector3.Normalize(depth);
            (world.M31, world.M32, world.M33) = (depth.X, depth.Y, depth.Z);
        }
        return Matrix4x4.Invert(world, out inverse);
    }

    /// <summary>
    /// From this object's space into that of an object above it. The way through the world would need an inverse, which
    /// nothing has below an object that was hidden by its scale.
    /// </summary>
    public Matrix4x4 MatrixWithin(SceneObject ancestor)
    {
        var matrix = Matrix4x4.Identity;
        for (var at = this; at != ancestor && at is not null; at = at.Parent)
            matrix *= at.LocalMatrix;
        return matrix;
    }

    private Matrix4x4 LocalMatrix
    {
        get
        {
            var matrix = Matrix4x4.CreateScale(_scale);
            if (!_rotation.IsIdentity)
                matrix *= Matrix4x4.CreateFromQuaternion(_rotation);
            matrix.Translation = _position;
            return matrix;
        }
    }

    private void Place()
    {
        _isPlaced = true;
        _worldAlpha = _alpha;
        _world = LocalMatrix;
        if (Parent is null)
            return;
        _world *= Parent.WorldMatrix;
        _worldAlpha *= Parent._worldAlpha;
    }

    /// <summary>Takes over switch, layer and place of an object that this one is made after.</summary>
    internal void CopyPlace(SceneObject original)
    {
        _isActive = original._isActive;
        _layer = original._layer;
        (_position, _rotation, _scale, _alpha) = (original._position, original._rotation, original._scale, original._alpha);
        _euler = original._euler;
    }

    private void Move()
    {
        Unplace();
        Parent?.Unsurvey();
    }

    private void Unplace()
    {
        // Whoever is unplaced has unplaced children already: a list that moves every frame pays for what is drawn only.
        if (!_isPlaced)
            return;
        _isPlaced = false;
        foreach (var child in _children)
            child.Unplace();
    }

    // What lies below ------------------------------------------------------------------------------------------------

    /// <summary>
    /// The box around everything visible and touchable here and below, in this object's own space, and the layers found
    /// there. Kept until something below changes, so that drawing and tapping skip whole branches with one look.
    /// </summary>
    public ref readonly Box Bounds
    {
        get
        {
            if (!_isSurveyed)
                Survey();
            return ref _bounds;
        }
    }

    /// <summary>One bit for each layer that something here or below lies on.</summary>
    public uint LayersBelow
    {
        get
        {
            if (!_isSurveyed)
                Survey();
            return _layersBelow;
        }
    }

    /// <summary>To be called when a component's own extent changes.</summary>
    public void Unsurvey()
    {
        // Whoever is unsurveyed has unsurveyed parents already.
        for (var at = this; at is { _isSurveyed: true }; at = at.Parent)
            at._isSurveyed = false;
    }

    private void Survey()
    {
        _isSurveyed = true;
        _bounds = Box.Empty;
        _layersBelow = 0;
        foreach (var component in _components)
        {
            if (component is not IExtent extent || !component.Enabled || !component.IsAlive)
                continue;
            _bounds.Add(extent.LocalExtent);
            _layersBelow |= 1u << _layer;
        }
        foreach (var child in _children)
        {
            if (!child._isActive || !child.IsAlive)
                continue;
            _layersBelow |= child.LayersBelow;
            if (!child._bounds.IsEmpty)
                _bounds.Add(child._bounds.Transform(child.LocalMatrix));
        }
    }

    // Place in the tree ----------------------------------------------------------------------------------------------

    /// <summary>
    /// Moves the object below another one. It keeps its local place, or with <paramref name="keepWorld"/> the one in the world.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepWorld = false)
    {
        parent ??= World.Current.Root;
        if (parent == Parent || !IsAlive)
            return;
        for (var p = parent; p is not null; p = p.Parent)
            if (p == this)
                throw new InvalidOperationException($"{Path} cannot move below itself.");
        var place = keepWorld ? WorldMatrix : default;
        Parent?._children.Remove(this);
        Parent?.Unsurvey();
        Parent = parent;
        parent._children.Add(this);
        if (keepWorld && parent.TryInvert(out var inverse))
        {
            Matrix4x4.Decompose(place * inverse, out _scale, out _rotation, out _position);
            _euler = null;
        }
        Move();
        Refresh();
    }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null)
                return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
        }
    }

    /// <summary>The names from the top of the scene down to this object, joined with "/".</summary>
    public string Path => Parent is null || Parent == World.CurrentOrNone?.Root ? Name : $"{Parent.Path}/{Name}";

    /// <summary>The object below this one at a path of names such as "Ctrl_Btn/Base", inactive ones included.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan(part);
            SceneObject? next = null;
            foreach (var child in at._children)
            {
                if (!child.IsAlive || !name.SequenceEqual(child.Name))
                    continue;
                next = child;
                break;
            }
            if (next is null)
                return null;
            at = next;
        }
        return at;
    }

    /// <summary>The first object of that name here or anywhere below, in the order of the tree, inactive ones included.</summary>
    public SceneObject? FindDeep(string name)
    {
        if (Name == name)
            return this;
        foreach (var child in _children)
            if (child.IsAlive && child.FindDeep(name) is { } found)
                return found;
        return null;
    }

    public bool IsBelow(SceneObject ancestor)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at == ancestor)
                return true;
        return false;
    }

    // Being active ---------------------------------------------------------------------------------------------------

    public void SetActive(bool active)
    {
        if (_isActive == active || !IsAlive)
            return;
        _isActive = active;
        Parent?.Unsurvey();
        Refresh();
    }

    /// <summary>Wakes, shows or hides this object and all below it, after a switch or a parent changed.</summary>
    internal void Refresh()
    {
        var active = _isActive && Parent is { ActiveInHierarchy: true };
        if (ActiveInHierarchy == active)
            return;
        // First the whole branch counts as active, then its components wake: they may look for each other.
        SetActiveInHierarchy(active);
        RefreshComponents();
    }

    private void SetActiveInHierarchy(bool active)
    {
        ActiveInHierarchy = active;
        foreach (var child in _children)
            if (child._isActive)
                child.SetActiveInHierarchy(active);
    }

    private void RefreshComponents()
    {
        // Hooks may add, move and destroy components and children. Whoever was refreshed takes it as nothing, so a list
        // that changed under the walk is simply walked again.
        for (var i = 0; i < _components.Count; i++)
        {
            var component = _components[i];
            component.Refresh();
            if (i >= _components.Count || _components[i] != component)
                i = -1;
        }
        for (var i = 0; i < _children.Count; i++)
        {
            var child = _children[i];
            if (child._isActive)
                child.RefreshComponents();
            if (i >= _children.Count || _children[i] != child)
                i = -1;
        }
    }

    // Components -----------------------------------------------------------------------------------------------------

    /// <summary>Adds a component. On an active object it has woken when the call returns.</summary>
    public T AddComponent<T>() where T : Component, new()
    {
        var component = new T();
        Attach(component);
        component.Refresh();
        return component;
    }

    public Component AddComponent(Type type)
    {
        var component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        Attach(component);
        component.Refresh();
        return component;
    }

    internal void Attach(Component component)
    {
        component.Object = this;
        _components.Add(component);
        Unsurvey();
    }

    internal void Detach(Component component)
    {
        _components.Remove(component);
        Unsurvey();
    }

    /// <summary>The first component of the type on this object, or nothing.</summary>
    public T? GetComponent<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T match && component.IsAlive)
                return match;
        return null;
    }

    public T GetOrAddComponent<T>() where T : Component, new() => GetComponent<T>() ?? AddComponent<T>();

    /// <summary>The first component of the type on this object or below it, in the order of the tree.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!IsAlive || !includeInactive && !ActiveInHierarchy)
            return null;
        if (GetComponent<T>() is { } own)
            return own;
        foreach (var child in _children)
            if (child.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>The first component of the type on this object or the nearest parent that has one.</summary>
    public T? GetComponentInSelfOrParent<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.GetComponent<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Every component of the type on this object and below it, in the order of the tree.</summary>
    public List<T> GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectComponents(found, includeInactive);
        return found;
    }

    private void CollectComponents<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!IsAlive || !includeInactive && !ActiveInHierarchy)
            return;
        foreach (var component in _components)
            if (component is T match && component.IsAlive)
                found.Add(match);
        foreach (var child in _children)
            child.CollectComponents(found, includeInactive);
    }

    // End ------------------------------------------------------------------------------------------------------------

    /// <summary>The object counts as absent at once; its hooks run and it leaves the scene at the end of the frame.</summary>
    public void Destroy()
    {
        if (!IsAlive)
            return;
        MarkDestroyed();
        Parent?.Unsurvey();
        World.Current.DestroyLater(this);
    }

    /// <summary>Destroys within the call, for the few places that must not wait for the end of the frame.</summary>
    public void DestroyNow()
    {
        if (IsAlive)
            MarkDestroyed();
        Dismantle();
    }

    private void MarkDestroyed()
    {
        IsAlive = false;
        foreach (var component in _components)
            component.IsAlive = false;
        foreach (var child in _children)
            if (child.IsAlive)
                child.MarkDestroyed();
    }

    internal void Dismantle()
    {
        if (Parent is not null)
        {
            Parent._children.Remove(this);
            Parent.Unsurvey();
            Parent = null;
        }
        EndAll();
    }

    private void EndAll()
    {
        IsAlive = ActiveInHierarchy = false;
        for (var i = 0; i < _components.Count; i++)
            _components[i].End();
        _components.Clear();
        for (var i = 0; i < _children.Count; i++)
            _children[i].EndAll();
        _children.Clear();
        Parent = null;
    }

    public override string ToString() => Path;
}
