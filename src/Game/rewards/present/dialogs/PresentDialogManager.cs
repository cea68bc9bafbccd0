/*
 * Creates one instance of each notice along with itself and keeps it, so a body or move handler
 * stored on a notice stays there until it is replaced.
 */
namespace K7.Game;

/// <summary>The eight notices of the present box.</summary>
public sealed class PresentDialogManager
{
    public PresentDialogRewardGet RewardGet { get; } = new();
    public PresentDialogRewardAll RewardAll { get; } = new();
    public PresentDialogExpired Expired { get; } = new();
    public PresentDialogLimitAll LimitAll { get; } = new();
    public PresentDialogLimitDiamond LimitDiamond { get; } = new();
    public PresentDialogLimitFriendPoint LimitFriendPoint { get; } = new();
    public PresentDialogLimitCard LimitCard { get; } = new();
    public PresentDialogLimitCardStock LimitCardStock { get; } = new();
}
