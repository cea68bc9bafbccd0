namespace K7.Game;

/// <summary>The word across the screen with which the tap game begins or ends.</summary>
public sealed class ArbeitBeltMain : ArbeitPanel
{
    public void Active(bool isOn)
    {
        Anime?.Stop();
        SetActive(isOn);
    }

    public void InOut(Action? finish = null) => Play(finish, "InOut", false, false);
}
