/*
 * Hands the answer's rookie rows and login count to createItem; without rows, all of the frames
 * are hidden.
 */
namespace K7.Game;

/// <summary>A new player's first days.</summary>
public sealed class LoginBonusRookieItemList : LoginBonusItemList
{
    public void Init() => createItem(
        (AppSceneLoginBonus.Response.m_loginbonus_rookie ?? []).Select(day => (day.type, day.num, day.option_id)),
        AppSceneLoginBonus.Response.u_loginbonus_rookie?.login_count ?? 0);
}
