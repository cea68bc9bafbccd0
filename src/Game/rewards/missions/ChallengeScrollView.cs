using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>The missions of one tab: first those to be claimed, then the open ones, then those that are done.</summary>
public sealed class ChallengeScrollView : CommonCamScrollView
{
    [Authored] private ChallengeType m_type;

    private bool m_isCreated;

    public ChallengeType Type => m_type;

    public void OnStart()
    {
        if (m_isCreated)
            return;
        m_isCreated = true;
        var row = m_type == ChallengeType.Videos ? AppSceneChallenge.PathItemApplovin : AppSceneChallenge.PathItem;
        OnStart(row, resetList(), AppSceneChallenge.TagName);
    }

    public void OnFilter()
    {
        m_REFList = resetList();
        OnFilter(m_REFList.Count, false);
    }

    protected override void insideCallBack(int index, SceneObject itemObject) =>
        itemObject.GetComponent<ChallengeItemMain>()!.Setup(m_type, m_REFList[index]);

    // Videos are counted from 1, and those beyond what is left are done.
    private List<int> resetList() => m_type == ChallengeType.Videos
        ? [.. Enumerable.Range(1, ChallengeUtil.Videos?.max_cnt ?? 0)]
        : [.. ChallengeMission.All(m_type).OrderBy(task => task.IsUnclaimed ? 0 : task.IsDone ? 2 : 1).Select(task => task.Id)];
}
