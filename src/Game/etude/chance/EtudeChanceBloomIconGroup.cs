namespace K7.Game;

/// <summary>Lies over the row of chance cards with a shining twin of each, and shows those that pay.</summary>
public sealed class EtudeChanceBloomIconGroup : MonoAutoHierarchy
{
    private static readonly string[] frameSprites = ["ChanceFrame01", "ChanceFrame02", "ChanceFrame03", "ChanceFrame04"];

    [Part] private EtudeChanceBloomIcon[] m_iconList = [];

    public EtudeChanceBloomIconGroup() => IsResting = true;

    public void Shine(Action? result)
    {
        Enable();
        Object.Move("In", result);
    }

    public void Enable() => SetActive(true);

    public void Disable() => SetActive(false);

    public void SetIconShine(int idx, bool on) => m_iconList.ElementAtOrDefault(idx)?.Active(on);

    public void SetIcon(int idx, int spriteIdx, string iconName)
    {
        if (frameSprites.ElementAtOrDefault(spriteIdx) is { } frame)
            m_iconList.ElementAtOrDefault(idx)?.Change(frame, iconName);
    }
}

public sealed class EtudeChanceBloomIcon : Component
{
    [Authored] private Sprite m_frame = null!, m_card = null!;

    public void Active(bool on) => Object.SetActive(on);

    public void Change(string frame, string card) => (m_frame.SpriteName, m_card.SpriteName) = (frame, card);
}
