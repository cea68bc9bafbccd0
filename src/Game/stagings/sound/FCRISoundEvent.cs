namespace K7.Game;

/// <summary>Music or an effect in a sequence.</summary>
public sealed class FCRISoundEvent : CueEvent<FCRISoundData>
{
    protected override FluxCriBaseManager? Manager => FluxManager.Instance?.Sound;

    public override void reset()
    {
        base.reset();
        m_data.m_target?.GetComponent<AppCueSheet>()?.Remove();
    }
}
