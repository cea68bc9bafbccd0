namespace K7.Game;

/// <summary>Leads to the three places for the player's own music.</summary>
public sealed class MenuJukeboxInfo : CommonAnimatorObject
{
    [Authored] private CommonButton m_btnFavorite = null!;

    public void OnAwake(Action registered) =>
        m_btnFavorite.SetDelegate(_ => MenuJukeboxDialogManager.Instance!.InDialogSetMusic(registered));
}
