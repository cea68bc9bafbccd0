namespace K7.Game;

/// <summary>Shows that the game speaks with its server, and blocks touches meanwhile.</summary>
public sealed class AppConnecting : CountedOverlay<AppConnecting>
{
    public override string ResidentTag => AppTag.Singleton;

    protected override string TemplatePath => "Prefab/UI/Dialog/Connecting.prefab";

    public static bool IsOn => Instance is { Levels: > 0 };

    public static void On()
    {
        AppScreenCollider.On();
        Instance?.Raise();
    }

    /// <summary>Gives one level back; nothing when there is none, since the blocker's levels may be somebody else's.</summary>
    public static void Off()
    {
        if (!IsOn)
            return;
        AppScreenCollider.Off(1);
        Instance!.Lower(1);
    }

    public static void Clear()
    {
        if (!IsOn)
            return;
        AppScreenCollider.Off(Instance!.Levels);
        Instance.Lower(Instance.Levels);
    }
}
