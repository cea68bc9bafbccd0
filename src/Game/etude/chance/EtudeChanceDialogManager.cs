namespace K7.Game;

/// <summary>The dialogs after the chance bonus.</summary>
public sealed class EtudeChanceDialogManager(string tagName)
{
    public EtudeChanceDialogAchivement Achivement { get; } = new(tagName);

    public static string[] DownloadPaths() => [EtudeChanceDialogAchivement.DialogPath];
}

/// <summary>One for each reward that the points of the chance bonus have reached.</summary>
public sealed class EtudeChanceDialogAchivement(string tagName)
{
    public const string DialogPath = "Prefab/UI/Event/DialogContS_NextReward.prefab";

    /// <summary>Whose points give the dialogs their title.</summary>
    public int EventId { get; set; }

    public void In(Action? finish)
    {
        var task = new ActTask();
        task.Add(EtudeChanceMain.Reply?.event_point_achievement?.item_event_info?.Select(StepOf));
        task.Exec(finish);
    }

    private Action<Action> StepOf(ItemEventInfoObject reward) => next =>
    {
        var pointName = SysMaster.Instance.m_event?.FirstOrDefault(row => row.event_id == EventId)?.event_point_name_id;
        var words = SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_InfoSet04);
        UIDialogManagerEvent.CreateGetRewardEventPt(AppSceneEtudeMain.RewardTitle(pointName), next, App.UI.Front, tagName)
            .In(SysString.Format(words, ActAftermath.PointsOf(reward)), reward);
    };

    /// <summary>A <see cref="DialogChain"/> that passes over what is absent.</summary>
    public sealed class ActTask
    {
        private readonly DialogChain m_list = new();

        public void Add(IEnumerable<Action<Action>>? steps)
        {
            foreach (var step in steps ?? [])
                Add(step);
        }

        public void Add(Action<Action>? step) => m_list.AddIf(step is not null, step!);

        public void Exec(Action? finish = null) => m_list.Start(finish);
    }
}
