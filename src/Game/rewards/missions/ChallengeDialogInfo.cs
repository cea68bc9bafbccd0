namespace K7.Game;

/// <summary>Content that tells of one mission, with one reward or two side by side.</summary>
public sealed class ChallengeDialogInfo : ChallengeItemInfoBase
{
    [Authored] private SceneObject m_ctrl01 = null!;
    [Authored] private SceneObject m_ctrl02 = null!;

    public void Setup(AppSceneChallenge.ChallengeType type, int task_id) => setupBase(type, task_id);

    protected override void setReward(Sys.RewardItem[] rewards, bool isLimit)
    {
        m_ctrl01.SetActive(rewards.Length != 2);
        m_ctrl02.SetActive(rewards.Length == 2);
        for (var i = 0; i < rewards.Length; i++)
            m_rewardItemInfos[rewards.Length - 1].Setup(rewards[i], i, true, isLimit);
    }
}
