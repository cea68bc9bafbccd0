/*
 * Fills the card with the icon, name and count of today's gift; LoginBonusSpecial.Today must exist
 * by then.
 */
namespace K7.Game;

/// <summary>Today's gift of a special bonus.</summary>
public sealed class LoginBonusSpecialPresent : LoginBonusSpecialCard
{
    public void Init()
    {
        var today = LoginBonusSpecial.Today!;
        fill(SysPath.GetIcon(today.type, today.option_id), RewardWords.Line(today.type, today.num, today.option_id));
    }
}
