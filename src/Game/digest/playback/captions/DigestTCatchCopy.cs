namespace K7.Game;

/// <summary>What the bills promise.</summary>
public sealed class DigestTCatchCopy : DigestCaption
{
    public void OnAwake() => SetLabel(AppSceneDigestMain.Instance!.Row("catchCopy").mArg1);
}
