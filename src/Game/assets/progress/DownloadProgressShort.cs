namespace K7.Game;

/// <summary>A small panel over the screen, which blocks touches while it is shown.</summary>
public sealed class DownloadProgressShort : DownloadProgress
{
    public const string MainPath = "Prefab/UI/Dialog/Download_Middle.prefab";

    protected override void on()
    {
        AppScreenCollider.On(this);
        GetComponent<Animator>()?.Play("In");
    }

    protected override void off() => AppScreenCollider.Off(this);

    protected override void Wake() => Object.SetActive(false);
}
