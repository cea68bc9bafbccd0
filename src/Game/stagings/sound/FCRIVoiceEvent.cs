namespace K7.Game;

/// <summary>A voice in a sequence.</summary>
public sealed class FCRIVoiceEvent : CueEvent<FCRIVoiceData>
{
    protected override FluxCriBaseManager? Manager => FluxManager.Instance?.Voice;
}
