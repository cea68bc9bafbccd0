/*
 * Hands the answer's calendar rows and login count to createItem; without rows, all frames are
 * hidden.
 */
namespace K7.Game;

/// <summary>The calendar's days.</summary>
public sealed class LoginBonusNormalItemList : LoginBonusItemList
{
    public void Init() => createItem(
        (AppSceneLoginBonus.Response.m_loginbonus ?? []).Select(day => (day.type, day.num, day.option_id)),
        AppSceneLoginBonus.Response.u_loginbonus?.login_count ?? 0);
}
