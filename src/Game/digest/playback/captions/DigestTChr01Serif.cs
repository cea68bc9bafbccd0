namespace K7.Game;

/// <summary>What the lead says.</summary>
public sealed class DigestTChr01Serif : DigestCaption
{
    public void OnAwake() => SetLabel(AppSceneDigestMain.Instance!.Row("serif").mArg1);
}
