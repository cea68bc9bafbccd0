namespace K7.Game;

/// <summary>Tells whoever listens at the hub that an act begins.</summary>
public sealed class FPerformanceSceneEvent : SequenceEvent
{
    [Authored] public FPerformanceSceneData m_data = new();

    public override string Text => $"第 {m_data.m_sceneId} 幕";

    protected override void OnTrigger(float timeSinceTrigger) => FluxManager.Instance?.PerformanceSceneSwitch(m_data);
}
