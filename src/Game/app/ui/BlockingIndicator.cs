namespace K7.Game;

/// <summary>Base of the indicators that block touches while they are shown.</summary>
public abstract class BlockingIndicator<T> : CountedOverlay<T> where T : BlockingIndicator<T>
{
    public override string ResidentTag => AppTag.Singleton;

    public static void On()
    {
        AppScreenCollider.On();
        Instance?.Raise();
    }

    public static void Off() => Off(1);

    public static void Clear() => Off(Instance?.Levels ?? 0);

    /// <summary>Gives levels back; nothing when there are none, since the blocker's levels may be somebody else's.</summary>
    private static void Off(int count)
    {
        if (!IsOn)
            return;
        AppScreenCollider.Off(count);
        Instance!.Lower(count);
    }
}
