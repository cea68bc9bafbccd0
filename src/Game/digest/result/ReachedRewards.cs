namespace K7.Game;

/// <summary>One dialog after another, for each reward that an event's points have reached with an act.</summary>
public abstract class ReachedRewards(string tagName)
{
    protected abstract string Title { get; }

    protected abstract ItemEventInfoObject[]? Rewards { get; }

    public void In(Action? finish)
    {
        var task = new ActTask();
        task.Add(Rewards?.Select(StepOf));
        task.Exec(finish);
    }

    private Action<Action> StepOf(ItemEventInfoObject reward) => next =>
    {
        var words = SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_InfoSet04);
        UIDialogManagerEvent.CreateGetRewardEventPt(Title, next, App.UI.Front, tagName)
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
