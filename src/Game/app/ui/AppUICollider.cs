namespace K7.Game;

/// <summary>Blocks every touch while a screen changes or moves.</summary>
public sealed class AppUICollider : CountedOverlay<AppUICollider>
{
    public override string ResidentTag => AppTag.Static;

    protected override string TemplatePath => "Prefab/UI/Dialog/Collider.prefab";

    public static void On() => Instance?.Raise();

    public static void Off(int count = 1) => Instance?.Lower(count);

    /// <summary>
    /// Takes the owner's level, of which it has one at most. It comes back by itself when the owner is hidden or dies.
    /// </summary>
    public static void On(Component owner) => Instance?.Raise(owner);

    /// <summary>Gives the owner's level back, if it has one, and never somebody else's.</summary>
    public static void Off(Component owner) => Instance?.Lower(owner);

    /// <summary>Blocks until the routine or request is over, in whatever way it ends.</summary>
    public static void While(IWait wait)
    {
        if (wait.IsDone || Instance is not { } blocker)
            return;
        var holder = blocker.Object.AddComponent<Holder>();
        holder.Awaited = wait;
        blocker.Raise(holder);
    }

    public static void ForceOff() => Instance?.LowerAll();

    private sealed class Holder : Component
    {
        public IWait? Awaited { get; set; }

        protected override void Animate()
        {
            if (Awaited is { IsDone: true })
                Remove();
        }
    }
}
