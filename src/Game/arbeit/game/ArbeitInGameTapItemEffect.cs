using Path = K7.Game.AppSceneArbeit.Path;

namespace K7.Game;

/// <summary>What flies out of a target that was hit.</summary>
public sealed class ArbeitInGameTapItemEffect(SceneObject parent, string tagName) : ArbeitInGameItemBase
{
    private readonly SceneObject m_prefabEffectCoin = AppResourceManager.Load<SceneObject>(Path.EffectCoin, tagName)!;
    private readonly SceneObject m_prefabEffectItem = AppResourceManager.Load<SceneObject>(Path.EffectTBox, tagName)!;
    private readonly SceneObject m_effectCache = new("tapCacheEffect", parent) { Layer = parent.Layer };

    /// <summary>Plays one of each out of sight, so that the first hit has nothing to make.</summary>
    public void Init()
    {
        var away = new Vector3(0, -3000, 0);
        CoinEffect(away).SetLifeTime(1).Run(null);
        ItemEffect(away).SetLifeTime(1).Run(null);
    }

    public ArbeitLifeTimeActiveScript CoinEffect(Vector3 position) => Show(m_prefabEffectCoin, position);

    public ArbeitLifeTimeActiveScript ItemEffect(Vector3 position) => Show(m_prefabEffectItem, position);

    private ArbeitLifeTimeActiveScript Show(SceneObject template, Vector3 position) =>
        Fetch(template, m_effectCache, position, tagName).GetOrAddComponent<ArbeitLifeTimeActiveScript>();
}
