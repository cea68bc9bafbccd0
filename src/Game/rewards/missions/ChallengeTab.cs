/*
 * Drives the row of tabs, where a button's index is cast straight to ChallengeType, so the order
 * of the buttons must match the enum's values.
 */
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>The missions' tabs, each with the number of rewards that wait.</summary>
public sealed class ChallengeTab : CommonTab
{
    public void OnAwake(ChallengeType activeType, Action<ChallengeType, CommonTabButton.State> onTabClick)
    {
        // With no limited missions, a null or empty table alike, that tab is greyed out.
        if (SysMaster.Instance.m_task_limited is not { Length: > 0 })
            SetGreyedOut((int)ChallengeType.Limited, true);
        SelectOneButton((int)activeType);
        foreach (var (i, button) in Button.Index())
            button.SetDelegate(state => onTabClick((ChallengeType)i, state));
        Refresh();
    }

    public void Refresh()
    {
        for (var i = 0; i < (int)ChallengeType.Max; i++)
        {
            // Videos have no mission records, so their count is 0 and their number stays hidden.
            var waiting = ChallengeUtil.GetNonReceiveIdList((ChallengeType)i)!.Count;
            PopSetNum(i, waiting);
            PopSetActive(i, waiting > 0);
        }
    }
}
