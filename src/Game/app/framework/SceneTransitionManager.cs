/*
 * Runs a small state machine over a queue: SetRequest only enqueues, and Tick takes the next
 * request once the state is None, then does one step of it per frame through Work. Finish returns
 * the state to None and runs the callback. The list of roots is what names are looked up in; it is
 * filled from outside, by RootScene calling SetRootScene as a scene wakes. A loaded scene
 * therefore counts as existing only after its root has woken, and stays hidden until it is
 * switched on.
 */
namespace TovarLib;

/// <summary>
/// Loads, removes and switches scenes, one request after the other, each with a callback at its end. Scenes stand beside each
/// other; each has one root.
/// </summary>
public sealed class SceneTransitionManager : Component
{
    private const int SettledAfter = 3;

    private static readonly PerGame<SceneTransitionManager?> m_instance = new();

    private readonly Queue<Request> m_requestQueue = new();
    private readonly List<SceneObject> m_listRootSceneObj = [];
    /// <summary>
    /// Not null whenever m_proc is other than None; Work and Finish rely on that.
    /// </summary>
    private Request? m_currentRequest;
    private enProc m_proc;
    private SceneFile.Load? m_opeLoadScene;
    private int m_cntLoadScene;
    /// <summary>
    /// Counts idle frames up to SettledAfter. It starts at 0, so IsNowLoading is true until the
    /// third idle Tick, both at the start and after a load.
    /// </summary>
    private int m_cntProcIsNoneContinue;

    public enum enRequestType
    {
        None,
        Load,
        Remove,
        Activate,
        Inactivate,
    }

    private enum enProc
    {
        None,
        LoadInit,
        Load,
        Remove,
        Activate,
        Inactivate,
        Fin,
    }

    /// <summary>Requests are refused until somebody sets this.</summary>
    public bool IsAllowRequest { get; set; }

    /// <summary>Whether scenes come or go, or did so in the last frames.</summary>
    public bool IsNowLoading =>
        m_proc is enProc.LoadInit or enProc.Load or enProc.Remove || m_cntProcIsNoneContinue < SettledAfter;

    public sealed class Request(enRequestType type, IEnumerable<string> sceneNames, Action? onFinished)
    {
        public enRequestType RequestType { get; private set; } = type;

        /// <summary>
        /// A copy, because loading and removing take names out of it while they work.
        /// </summary>
        public List<string> SceneNameList { get; } = [.. sceneNames];

        public Action? FinishedEvent { get; private set; } = onFinished;

        public void Clear()
        {
            RequestType = enRequestType.None;
            SceneNameList.Clear();
            FinishedEvent = null;
        }
    }

    public static SceneTransitionManager? GetInstance() => m_instance.Value.OrNone();

    public bool SetRequest(enRequestType type, string sceneName, Action? onFinished) => SetRequest(type, [sceneName], onFinished);

    /// <summary>
    /// False means refused: nothing is queued and the callback won't run. Requests already queued
    /// go on even if IsAllowRequest is switched off later.
    /// </summary>
    public bool SetRequest(enRequestType type, IEnumerable<string> sceneNames, Action? onFinished)
    {
        if (IsAllowRequest)
            m_requestQueue.Enqueue(new Request(type, sceneNames, onFinished));
        return IsAllowRequest;
    }

    public void SetRootScene(SceneObject root) => m_listRootSceneObj.Add(root);

    public bool IsExistScene(string name) => GetRootSceneObj(name) is not null;

    /// <summary>
    /// Destroyed roots can still be in the list, so they are passed over here.
    /// </summary>
    public SceneObject? GetRootSceneObj(string name) => m_listRootSceneObj.Find(root => root.IsAlive && root.Name == name);

    /// <summary>
    /// Switches at once, past the queue, and only the first living root of that name.
    /// </summary>
    public void SetActiveScene(string name, bool isActive)
    {
        if (GetRootSceneObj(name) is { } root)
            Switch(root, isActive);
    }

    /// <summary>The first scene brings all that others share.</summary>
    public void LoadCommonScene()
    {
    }

    /// <summary>Forgets all scenes and requests, and gives the place of the one manager free.</summary>
    public void OnDestory()
    {
        // Callbacks of dropped requests are not run, and the scenes themselves are not destroyed.
        m_requestQueue.Clear();
        m_listRootSceneObj.Clear();
        (m_currentRequest, m_opeLoadScene, m_proc) = (null, null, enProc.None);
        if (m_instance.Value == this)
            m_instance.Value = null;
    }

    protected override void Wake() => m_instance.Value = m_instance.Value.OrNone() ?? this;

    protected override void Tick()
    {
        m_cntProcIsNoneContinue = m_proc == enProc.None ? Math.Min(m_cntProcIsNoneContinue + 1, SettledAfter) : 0;
        // A request of type None leaves the state at None, so it is dropped without its callback.
        if (m_proc == enProc.None && m_requestQueue.TryDequeue(out m_currentRequest))
            m_proc = m_currentRequest.RequestType switch
            {
                enRequestType.Load => enProc.LoadInit,
                enRequestType.Remove => enProc.Remove,
                enRequestType.Activate => enProc.Activate,
                enRequestType.Inactivate => enProc.Inactivate,
                _ => enProc.None,
            };
        if (m_proc != enProc.None)
            Work(m_currentRequest!.SceneNameList);
    }

    private static void Switch(SceneObject root, bool isActive)
    {
        // Listeners hear of hiding while the root is still on and of showing once it is on, and
        // only when the state really changes.
        var wasActive = root.ActiveSelf;
        if (wasActive && !isActive)
            SceneFile.TellHiding(root);
        root.SetActive(isActive);
        if (!wasActive && isActive)
            SceneFile.TellShown(root);
    }

    private void Work(List<string> names)
    {
        switch (m_proc)
        {
            case enProc.LoadInit:
                names.RemoveAll(IsExistScene);
                m_cntLoadScene = 0;
                LoadNext(names);
                // With nothing left to load, the request ends in this same frame.
                if (m_proc == enProc.Fin)
                    Finish();
                break;
            case enProc.Load when m_opeLoadScene is { IsDone: true }:
                m_cntLoadScene++;
                LoadNext(names);
                break;
            // One name goes per frame, known or not; two names take two frames, and a third
            // unloads and finishes.
            case enProc.Remove when names.Count > 0:
                if (GetRootSceneObj(names[0]) is { } gone)
                {
                    m_listRootSceneObj.Remove(gone);
                    gone.Destroy();
                }
                names.RemoveAt(0);
                break;
            case enProc.Remove:
                SceneFile.UnloadUnused();
                Finish();
                break;
            case enProc.Activate or enProc.Inactivate:
                foreach (var root in m_listRootSceneObj)
                    if (root.IsAlive && names.Contains(root.Name))
                        Switch(root, m_proc == enProc.Activate);
                // Set after the loop, since the loop reads m_proc to choose the direction.
                m_proc = enProc.Fin;
                break;
            case enProc.Fin:
                Finish();
                break;
        }
    }

    private void LoadNext(List<string> names)
    {
        // Loads run one at a time: for two names the counter goes 0, 1, 2, and 2 means Fin. A
        // scene that isn't found also counts as done, so the row goes on.
        m_proc = m_cntLoadScene < names.Count ? enProc.Load : enProc.Fin;
        m_opeLoadScene = m_proc == enProc.Load ? SceneFile.Begin(names[m_cntLoadScene]) : null;
    }

    private void Finish()
    {
        // The state is freed and the callback saved before Clear wipes it, so the callback can
        // queue a new request, which a later Tick takes up.
        m_proc = enProc.None;
        var onFinished = m_currentRequest!.FinishedEvent;
        m_currentRequest.Clear();
        onFinished?.Invoke();
    }
}
