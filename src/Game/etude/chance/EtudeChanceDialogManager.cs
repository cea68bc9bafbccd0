namespace K7.Game;

/// <summary>The dialogs after the chance bonus.</summary>
public sealed class EtudeChanceDialogManager(string tagName, int eventId)
{
    public EtudeChanceDialogAchivement Achivement { get; } = new(tagName, eventId);

    public static string[] DownloadPaths() => [EtudeChanceDialogAchivement.DialogPath];
}

/// <summary>One for each reward that the points of the chance bonus have reached.</summary>
public sealed class EtudeChanceDialogAchivement(string tagName, int eventId)
{
    public const string DialogPath = "Prefab/UI/Event/DialogContS_NextReward.prefab";

    public void In(Action? finish)
    {
        var pointName = SysMaster.Instance.m_event?.FirstOrDefault(row => row.event_id == eventId)?.event_point_name_id;
        var words = SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_InfoSet04);
        new ActAftermath(tagName).GiveEventRewards(
            AppSceneEtudeMain.RewardTitle(pointName), EtudeChanceMain.Reply?.event_point_achievement?.item_event_info ?? [],
            (dialog, reward) => dialog.In(SysString.Format(words, ActAftermath.PointsOf(reward)), reward), () => finish?.Invoke());
    }
}
