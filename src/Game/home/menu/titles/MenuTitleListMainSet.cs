/*
 * Puts the plates of the two worn titles into their pictures; a null second id clears the second
 * picture.
 */
namespace K7.Game;

/// <summary>The two titles that the player wears.</summary>
public sealed class MenuTitleListMainSet : CommonAnimatorObject
{
    [Authored] private Picture m_main = null!;
    [Authored] private Picture m_sub = null!;

    public void Show(int mainId, int? subId)
    {
        m_main.Texture = AppSceneMenuTitleList.Plate(mainId);
        m_sub.Texture = subId is { } id ? AppSceneMenuTitleList.Plate(id) : null;
    }
}
