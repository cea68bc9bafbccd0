/*
 * Hands the base's per-frame calls to the tap effect, whose own flag keeps a held touch to a
 * single burst.
 */
namespace K7.Game;

/// <summary>Lets petals jump where the player touches.</summary>
public sealed class AppParticleTapManager : AppParticleManager<AppParticleTapManager, AppParticleTap>
{
    protected override string TemplatePath => "Prefab/Effect/Cmn/Eff_Tap";

    protected override void On(AppParticleTap effect, Vector3 position) => effect.On(position);

    protected override void Off(AppParticleTap effect) => effect.Off();
}
