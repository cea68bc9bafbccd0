using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>One side of an offer for tapes. A tap tells more about it.</summary>
public sealed class EventAnnivTapeExchangeIcon : MonoAutoHierarchy
{
    [Part] private Picture m_texture = null!;

    public void Show(string path, Action onTap)
    {
        m_texture.Texture = AppResourceManager.Load<Texture>(path, AppSceneEventAnnivTapeExchange.kTagName);
        Object.OnTap(onTap);
    }
}
