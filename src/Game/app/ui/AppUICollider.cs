using System.Runtime.CompilerServices;

namespace K7.Game;

/// <summary>Blocks every touch while a screen changes or moves.</summary>
public sealed class AppUICollider : CountedOverlay<AppUICollider>
{
    /// <summary>Nothing moves for so many seconds. Whoever still blocks then has forgotten it.</summary>
    private const float LongestMove = 30;

    private OverlayLevel? m_reported;

    public override string ResidentTag => AppTag.Static;

    protected override string TemplatePath => "Prefab/UI/Dialog/Collider.prefab";

    /// <summary>For who leaves the screen: blocks until the next one is there, also when the owner is hidden meanwhile.</summary>
    public static void UntilNextScreen(Component owner, [CallerMemberName] string from = "") =>
        Instance?.Add(new(owner, from, outlastsHiding: true));

    /// <summary>Takes it from everybody, for what must be touched whoever blocks.</summary>
    public static void ForceOff() => Instance?.DropAll();

    protected override void LateTick()
    {
        base.LateTick();
        if (Levels is not [{ Age: > LongestMove } eldest, ..] || eldest == m_reported || eldest.Owner is IWait
            || AppScreenCollider.IsOn || AppResourceManager.IsDownload)
            return;
        m_reported = eldest;
        App.LogWarning($"Nothing can be touched, because of {eldest}.");
    }
}
