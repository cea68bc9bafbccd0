namespace TovarLib;

/// <summary>
/// Knows the scenes that stand beside each other by their names, and works on requests for them in their order.
/// </summary>
public sealed class MultiSceneManager : Component
{
    private static readonly PerGame<MultiSceneManager?> m_instance = new();

    private readonly Dictionary<string, SceneObject> m_roots = [];
    private readonly Queue<(string SceneName, RequestOp Op)> m_requests = new();
    private SceneFile.Load? m_asyncOpe;
    private bool m_isActivateCommonScene;

    public enum RequestOp
    {
        /// <summary>Loads a scene in place of all others.</summary>
        Load,

        /// <summary>Loads a scene beside the others.</summary>
        LoadAdd,

        /// <summary>The same beside the frames; the requests behind it wait until it is there.</summary>
        LoadAddSync,
        Active,
        Inactive,
        Destroy,
        Nop,

        /// <summary>Refuses all requests until it is worked on.</summary>
        Block,

        /// <summary>Frees what no scene uses any more.</summary>
        Unload,
    }

    /// <summary>While it is off, requests wait.</summary>
    public bool IsActive { get; set; } = true;

    /// <summary>From the beginning of a load until nothing is left to do.</summary>
    public bool IsLoadingNow { get; private set; }

    public bool IsBlocking => m_requests.Any(request => request.Op == RequestOp.Block);

    public static MultiSceneManager? GetInstance() => m_instance.Value.OrNone();

    /// <summary>Takes a scene away, with its entry.</summary>
    public static bool Destroy(SceneObject? root)
    {
        if (!Alive(root))
            return false;
        if (GetInstance() is { } manager && manager.m_roots.GetValueOrDefault(root.Name) == root)
            manager.m_roots.Remove(root.Name);
        root.Destroy();
        return true;
    }

    public IReadOnlyDictionary<string, SceneObject> GetRootList() => m_roots;

    public bool isExistScene(string name) => m_roots.TryGetValue(name, out var root) && root.IsAlive;

    /// <summary>False when another living scene has that name.</summary>
    public bool EntryScene(string name, SceneObject root)
    {
        if (isExistScene(name) && m_roots[name] != root)
            return false;
        m_roots[name] = root;
        return true;
    }

    public bool Request(string name, RequestOp op)
    {
        if (IsBlocking)
            return false;
        m_requests.Enqueue((op == RequestOp.Block ? "" : name, op));
        return true;
    }

    /// <summary>Shows all scenes, whatever the flag says.</summary>
    public void ActiveateAllScene(bool flag)
    {
        foreach (var name in m_roots.Keys)
            Request(name, RequestOp.Active);
    }

    /// <summary>Each scene asks for what it needs by its own <see cref="SceneRequester"/>.</summary>
    public void RequestCommonScene()
    {
    }

    protected override void Wake()
    {
        if (GetInstance() is null)
            m_instance.Value = this;
        else
            Object.Destroy();
    }

    protected override void Tick()
    {
        if (!IsActive)
            return;
        if (!m_isActivateCommonScene)
        {
            m_isActivateCommonScene = true;
            ActiveateAllScene(true);
        }
        if (m_requests.Count == 0)
            IsLoadingNow = false;
        // Switching costs nothing, so a row of it is done in one frame, with the request behind it.
        var isInRow = false;
        while (m_requests.TryPeek(out var request) && Work(request.SceneName, request.Op))
        {
            m_requests.Dequeue();
            var isSwitch = request.Op is RequestOp.Active or RequestOp.Inactive;
            isInRow |= isSwitch && m_requests.TryPeek(out var next) && next.Op == request.Op;
            if (!isSwitch || !isInRow)
                return;
        }
    }

    /// <summary>False while the request isn't done.</summary>
    private bool Work(string name, RequestOp op)
    {
        var root = isExistScene(name) ? m_roots[name] : null;
        switch (op)
        {
            case RequestOp.Load:
                foreach (var old in m_roots.Values.ToArray())
                    Destroy(old);
                SceneFile.LoadNow(name);
                break;
            case RequestOp.LoadAdd when root is null:
                IsLoadingNow = true;
                SceneFile.LoadNow(name);
                break;
            case RequestOp.LoadAddSync when root is null || m_asyncOpe is not null:
                IsLoadingNow = true;
                m_asyncOpe ??= SceneFile.Begin(name);
                if (!m_asyncOpe.IsDone)
                    return false;
                m_asyncOpe = null;
                break;
            case RequestOp.Active when root is not null:
                root.SetActive(true);
                SceneFile.TellShown(root);
                break;
            case RequestOp.Inactive when root is not null:
                SceneFile.TellHiding(root);
                root.SetActive(false);
                break;
            case RequestOp.Destroy:
                Destroy(root);
                break;
            case RequestOp.Unload:
                SceneFile.UnloadUnused();
                break;
        }
        return true;
    }
}
