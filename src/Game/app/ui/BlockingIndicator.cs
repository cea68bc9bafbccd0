namespace K7.Game;

/// <summary>Base of the indicators that block touches while they are shown.</summary>
public abstract class BlockingIndicator<T> : CountedOverlay<T> where T : BlockingIndicator<T>
{
    public override string ResidentTag => AppTag.Singleton;

    public static void Clear() => Instance?.DropAll();

    protected override void Show(bool isOn)
    {
        base.Show(isOn);
        if (isOn)
            AppScreenCollider.On(this);
        else
            AppScreenCollider.Off(this);
    }

    /// <summary>The panel of a download stands in the same place and says more.</summary>
    protected override void LateTick()
    {
        base.LateTick();
        if (m_ui.OrNone() is { } sign)
            sign.Alpha = AppDownloadProgress.IsPanelSeen ? 0 : 1;
    }
}
