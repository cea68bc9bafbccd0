/*
 * Turns due sheet entries into rising targets and moves them. Setting takes a pooled object for
 * each entry and prepares its touch script, and Update then steps every script ever used, where
 * inactive ones return at once. End stops and hides them all.
 */
namespace K7.Game;

/// <summary>The targets that are in the air.</summary>
public sealed class ArbeitInGameTapItem(SceneObject parent, string tagName) : ArbeitInGameItemBase
{
    public ArbeitTouchScript.VoidHitDelegate? hitCallBack;

    private readonly List<ArbeitTouchScript> m_poolScripts = [];
    private readonly SceneObject m_prefabTapItem = AppResourceManager.Load<SceneObject>(AppSceneArbeit.Path.MainTarget, tagName)!;
    private readonly SceneObject m_tapCache = new("tapCache", parent) { Layer = parent.Layer };

    public ArbeitInGameTapItemEffect Effect { get; } = new(parent, tagName);

    public void Setting(SheetData[]? due)
    {
        foreach (var entry in due ?? [])
            setTapItem(entry);
    }

    public void Update(float delta)
    {
        foreach (var target in m_poolScripts)
            target.TimeUpdate(delta);
    }

    /// <summary>Those that were still in the air must not rise on, unseen, in the next job.</summary>
    public void End() => m_poolScripts.ForEach(static target => target.LimitDelete());

    private void setTapItem(SheetData entry)
    {
        var target =
            Fetch(m_prefabTapItem, m_tapCache, new Vector3(entry.pos, 0), tagName).GetOrAddComponent<ArbeitTouchScript>();
        // A pooled object comes back with the script it had; listing it twice would move it twice
        // a frame.
        if (!m_poolScripts.Contains(target))
            m_poolScripts.Add(target);
        // Init comes first, since it clears the height limit and the callback that are set next.
        target.Init();
        target.SetWorkerData(entry, ArbeitDisplaySize.Instance.limitHeight);
        target.hitCallBack = hitCallBack;
    }
}
