namespace K7.Game;

/// <summary>The dialogs after the chance bonus.</summary>
public sealed class EtudeChanceDialogManager(string tagName)
{
    public EtudeChanceDialogAchivement Achivement { get; } = new(tagName);

    public static string[] DownloadPaths() => [EtudeChanceDialogAchivement.DialogPath];
}

/// <summary>One for each reward that the points of the chance bonus have reached.</summary>
public sealed class EtudeChanceDialogAchivement(string tagName) : ReachedRewards(tagName)
{
    public const string DialogPath = "Prefab/UI/Event/DialogContS_NextReward.prefab";

    /// <summary>Whose points give the dialogs their title.</summary>
    public int EventId { get; set; }

    protected override string Title => AppSceneEtudeMain.RewardTitle(
        SysMaster.Instance.m_event?.FirstOrDefault(row => row.event_id == EventId)?.event_point_name_id);

    protected override ItemEventInfoObject[]? Rewards => EtudeChanceMain.Reply?.event_point_achievement?.item_event_info;
}
