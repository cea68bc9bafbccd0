namespace K7.Game;

/// <summary>Whoever is worth money, and shines accordingly.</summary>
internal sealed class SdDizoduzuz(SceneObject parent, string tagName) : SdChrBase(SysPath.SdChr.Prefab.Dizoduzuz, parent, tagName)
{
    private readonly Dictionary<string, SceneObject> m_effects = [];
    private SceneObject? m_effect;
    private bool m_animeEmotion;

    public override void SetActive(bool enable)
    {
        base.SetActive(enable);
        m_effect?.SetActive(enable);
    }

    public override void SetEffect(MCardObject card)
    {
        m_effect?.SetActive(false);
        m_effect = (Sys.Rarity)card.rarity switch
        {
            Sys.Rarity.R => EffectOf(SysPath.SdChr.Effect.DizoduzuzR),
            Sys.Rarity.SR or Sys.Rarity.SSR => EffectOf(SysPath.SdChr.Effect.DizoduzuzSR),
            _ => null,
        };
    }

    public override void AnimeWait()
    {
        m_animeEmotion = false;
        Play("Act_Dizoduzuz_Wait_001", null);
    }

    public override void AnimeStop()
    {
        m_animeEmotion = false;
        Stop();
    }

    public override void TouchAction()
    {
        if (m_animeEmotion)
            return;
        m_animeEmotion = true;
        Play("Act_Dizoduzuz_Emotion_001", AnimeWait);
    }

    private SceneObject EffectOf(string path)
    {
        if (!m_effects.TryGetValue(path, out var effect))
            m_effects.Add(path, effect = AppUIManager.CreateInstance(
                path, (Figure as DizoduzuzSdScript)?.linkEff00Obj ?? Figure.Object, TagName));
        return effect;
    }
}
