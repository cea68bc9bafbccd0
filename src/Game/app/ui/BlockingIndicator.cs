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
}
