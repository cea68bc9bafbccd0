using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>The band that announces a new spot, in the colours of the outing's season, and the reward after it.</summary>
public sealed class OutingMapControlFront : Component
{
    [Authored] private CommonAnimatorObject m_ctrlCutin = null!;
    [Authored] private ColorContainer[] m_seasonParts = [];

    public void Init()
    {
        foreach (var part in m_seasonParts)
            part.ApplyColorIndex = AppSceneOutingMap.Instance!.OutingMapEventData.SeasonId;
    }

    public void Cutin(ItemEventInfoObject itemInfo, Action? finishDel) => Run(Announce(itemInfo, finishDel));

    private IEnumerator Announce(ItemEventInfoObject reward, Action? finishDel)
    {
        // Only the reply has told what the reward is, so its picture comes while the band shows.
        SysDownload.CreateReward(reward.type, reward.num, reward.option_id, AppSceneOutingMap.TagName);
        AppUICollider.On(this);
        yield return Wait.For(done => m_ctrlCutin.Play(done, "InOut"));
        yield return Wait.Until(() => !AppResourceManager.IsDownload);
        AppUICollider.Off(this);
        OutingMapDialogManager.Instance.InRewardItemDialog(reward, finishDel, AppSceneOutingMap.TagName);
    }
}
