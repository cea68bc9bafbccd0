/*
 * Splits the seconds left by 60, so 125 shows as 2:05, and passes LP and its maximum to the gauge.
 */
namespace K7.Game;

/// <summary>Shows the points that lessons cost.</summary>
public sealed class LpController : ControllerBase
{
    public override void OnUpdate()
    {
        var (minutes, seconds) = Math.DivRem(AppUser.Lp_remainingTime, 60);
        setTime(minutes, seconds);
        setGauge(AppUser.Lp, AppUser.LpMax);
    }
}
