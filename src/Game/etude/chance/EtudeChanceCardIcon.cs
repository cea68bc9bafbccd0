using K7.Engine.Input;

namespace K7.Game;

/// <summary>A chance card. It is marked while it shows its frame.</summary>
public sealed class EtudeChanceCardIcon : Component
{
    [Authored] private SceneObject m_anime = null!, m_frame = null!;
    [Authored] private BoxCollider m_collider = null!;
    [Authored] private Sprite m_front = null!;

    public void In(Action? finish) => m_anime.Move("In_Back", finish);

    public void Open(Action? finish) => m_anime.Move("Chg_BtoF", () => m_anime.Move("On_Front", finish));

    public void Out(Action? finish)
    {
        m_frame.SetActive(false);
        m_anime.Move("Out_Front", finish);
    }

    public void Enable() => m_collider.Enabled = true;

    public void Disable() => m_collider.Enabled = false;

    public void SetIcon(string spriteName) => m_front.SpriteName = spriteName;

    /// <param name="tapped">Is told whether the card is marked now.</param>
    public void SetEvent(Action<bool> tapped) => m_collider.Object.OnSilentTap(() =>
    {
        m_frame.SetActive(!m_frame.ActiveSelf);
        tapped(m_frame.ActiveSelf);
        if (m_frame.ActiveSelf)
            AppBasicCueSheet.ClickPlay();
        else
            AppBasicCueSheet.ClosePlay();
    });
}
