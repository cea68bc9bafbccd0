namespace K7.Game;

/// <summary>The rewards of a revival, with those marked that the player got in its first run.</summary>
public sealed class UIDialogRewardListWindowPointScrollMainRevival : UIDialogRewardListWindowPointScrollMainBase
{
    protected override void setPointRewardList()
    {
        base.setPointRewardList();
        var firstRun = SysMaster.GetEventRevivalObject(m_eventId)?.original_event_id ?? 0;
        foreach (var given in SysUser.GetOriginalEventRewardList(firstRun))
            foreach (var row in m_eventRewardList.Where(row => row.event_point_reward_id == given.event_point_reward_id))
                row.SetRevivalStringType(given.string_show_type);
    }

    protected override void sortRewardList() => sortRewardListClear();
}
