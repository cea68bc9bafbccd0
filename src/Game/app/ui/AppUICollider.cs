namespace K7.Game;

/// <summary>Blocks every touch while a screen changes or moves.</summary>
public sealed class AppUICollider : CountedOverlay<AppUICollider>
{
    public override string ResidentTag => AppTag.Static;

    protected override string TemplatePath => "Prefab/UI/Dialog/Collider.prefab";

    public static void On() => Instance?.Raise();

    public static void Off(int count = 1) => Instance?.Lower(count);

    public static void ForceOff()
    {
        if (Instance is { } blocker)
            blocker.Lower(blocker.Levels);
    }
}
