/*
 * Binds the shared touch-following base to the drag trail: each frame the base calls On during a
 * touch, else Off.
 */
namespace K7.Game;

/// <summary>Lets a trail follow the touch.</summary>
public sealed class AppParticleDragManager : AppParticleManager<AppParticleDragManager, AppParticleDrag>
{
    protected override string TemplatePath => "Prefab/Effect/Cmn/Eff_Flick";

    protected override void On(AppParticleDrag effect, Vector3 position) => effect.On(position);

    protected override void Off(AppParticleDrag effect) => effect.Off();
}
