namespace K7.Game;

/// <summary>Blocks every touch while something runs that the player must wait for.</summary>
public sealed class AppScreenCollider : CountedOverlay<AppScreenCollider>
{
    public override string ResidentTag => AppTag.Static;

    protected override string TemplatePath => "Prefab/UI/Dialog/Collider.prefab";
}
