namespace K7.Game;

/// <summary>A label hangs on an object, without a path on the owner, for as long as the event lasts.</summary>
public sealed class FShowLabelEvent : SequenceEvent
{
    [Authored] public SceneObject? m_parent;
    [Authored] public string m_path = "";
    [Authored] public FShowLabelData m_data = new();
    private SceneObject? m_labelObj;

    public override string Text => $"[{m_data.m_labelId} : {m_data.m_textId}]";

    protected override void OnInit() => DisplayStates.Resolve(ref m_parent, ref m_path, Sequence.Object);

    protected override void OnTrigger(float timeSinceTrigger)
    {
        release();
        m_labelObj = FluxManager.Instance?.ShowLabel.GetObject(m_data, m_path == "" ? Owner : m_parent);
    }

    protected override void OnFinish() => release();

    protected override void OnStop() => release();

    private void release()
    {
        FluxManager.Instance?.ShowLabel.Remove(m_labelObj);
        m_labelObj = null;
    }
}
