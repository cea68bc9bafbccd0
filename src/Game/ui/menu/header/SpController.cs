/*
 * Each update splits the remaining time by 60, so 125 becomes 2 and 5.
 */
namespace K7.Game;

/// <summary>Shows the points that acts cost.</summary>
public sealed class SpController : ControllerBase
{
    public override void OnUpdate()
    {
        var (minutes, seconds) = Math.DivRem(AppUser.Sp_remainingTime, 60);
        setTime(minutes, seconds);
        setGauge(AppUser.Sp, AppUser.SpMax);
    }
}
