/*
 * Adds an effect chosen by card rarity to a mascot that waits and answers a touch. SetEffect picks
 * the effect, EffectOf makes it once per path and keeps it for reuse, and SetActive shows or hides
 * it with the figure.
 */
namespace K7.Game;

/// <summary>Whoever is worth money, and shines accordingly.</summary>
internal sealed class SdDizoduzuz(SceneObject parent, string tagName)
    : SdMascot(SysPath.SdChr.Prefab.Dizoduzuz, "Act_Dizoduzuz_Wait_001", parent, tagName)
{
    private readonly Dictionary<string, SceneObject> m_effects = [];
    private SceneObject? m_effect;

    public override void SetActive(bool enable)
    {
        base.SetActive(enable);
        // Call this with true after SetEffect: an effect that was used before is still hidden from
        // its replacement, and this line shows it again.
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

    protected override void Answer(Action then) => Play("Act_Dizoduzuz_Emotion_001", then);

    private SceneObject EffectOf(string path)
    {
        if (!m_effects.TryGetValue(path, out var effect))
            m_effects.Add(path, effect = AppUIManager.CreateInstance(
                path, (Figure as DizoduzuzSdScript)?.linkEff00Obj ?? Figure.Object, TagName));
        return effect;
    }
}
