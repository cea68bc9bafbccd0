namespace K7.Game;

/// <summary>Knows what the narrator says, and writes it on the scene's one panel.</summary>
public abstract class NarrationManager : TableManager
{
    private Dictionary<int, NarrationRecord>? m_data;
    private NarrationScript? m_script;

    /// <summary>The record of the event or clip whose text stands on the panel.</summary>
    private object? m_speaking;

    public SceneObject? m_obj { get; private set; }

    public void AddFromPath<T>(string path, string? tag) where T : class, IRecordList<NarrationRecord> =>
        AddFromScriptableObject(AppResourceManager.Load<T>(path, tag));

    public void AddFromScriptableObject(IRecordList<NarrationRecord>? asset) =>
        load(ref m_data, asset, record => record.narrationId);

    /// <summary>From now on its letters follow the staging's time.</summary>
    public void SetNarrationObj(SceneObject target)
    {
        (m_obj, m_script) = (target, target.GetComponent<NarrationScript>());
        m_script?.NarrationLabelFxText?.IsAutomatic = false;
    }

    /// <param name="completion">Runs when the text is set, before it is first stepped or seen.</param>
    public NarrationScript? GetScript(CustomNarrationBehaviour.Data record, Action? completion) =>
        getScript(record, record.narrationId, record.fontSize, completion);

    public void Reset(NarrationScript? script)
    {
        if (Alive(script))
            script.NarrationLabelFxText?.SetText("");
    }

    /// <summary>Whether the text on the panel is still this record's: a later one takes the panel over.</summary>
    public bool IsSpeaking(object record) => m_speaking == record;

    public override void Dispose() => m_data = null;

    protected NarrationScript? getScript(object record, int narrationId, int fontSize, Action? completion)
    {
        if (m_script is not { IsAlive: true, NarrationLabelFxText: { } text } || m_data is null)
            return null;
        m_speaking = record;
        text.SetText(m_data.GetValueOrDefault(narrationId)?.body ?? "", completion);
        text.Label.TypeSize = fontSize;
        return m_script;
    }
}
