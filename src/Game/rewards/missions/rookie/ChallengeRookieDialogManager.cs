using TextId = K7.Game.FixedStringAppStringRookie.ID;

namespace K7.Game;

/// <summary>Tells what the rookie missions have brought in this visit.</summary>
public sealed class ChallengeRookieDialogManager : MonoSingleton<ChallengeRookieDialogManager>
{
    /// <summary>Runs after either button.</summary>
    public Action? OnClose { get; set; }

    /// <summary>Runs after that, for the button that leads to the present box.</summary>
    public Action? OnJump { get; set; }

    private RewardReceipt Receipt => field ??= new(
        SysString.GetRookie(TextId.Rk_Dialog_Title01), AppSceneChallengeRookie.TagName, () => OnClose?.Invoke(),
        () => (OnClose + OnJump)?.Invoke());

    public void InReward(Sys.RewardItem reward)
    {
        Receipt.ShowOne(
            RewardWords.Fill(SysString.GetRookie(TextId.Rk_Dialog_Text01), reward.type, reward.num, reward.option_id));
        Receipt.ShowGoods(reward);
    }

    public void InRewardMany(Sys.RewardItem[] rewards)
    {
        Receipt.ShowMany(SysString.GetRewardMany(rewards), false);
        Receipt.ShowGoods(rewards);
    }
}
