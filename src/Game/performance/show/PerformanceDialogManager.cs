using System.Globalization;

namespace K7.Game;

/// <summary>The dialogs of a show: the question before a skip, and the rewards of an event.</summary>
public sealed class PerformanceDialogManager
{
    public const string TagName = AppScenePerformance.TagName;

    public DialogSkip Skip { get; } = new();

    public sealed class DialogSkip : PerformanceDialogBase
    {
        private (string Title, string Body, string Start, string Cancel) m_texts;
        private Action<Action<Action?>>? m_startDel;

        public DialogSkip Set(string title, string body, string startBtn, string cancelBtn)
        {
            m_texts = (title, body, startBtn, cancelBtn);
            return this;
        }

        /// <param name="del">Runs when the player skips, and is given the way to close the question.</param>
        public DialogSkip StartDel(Action<Action<Action?>> del)
        {
            m_startDel = del;
            return this;
        }

        protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.CreateSimple_Ne_Po(
            UIDialog.Icon.Caution, m_texts.Title, m_texts.Body, m_texts.Cancel, close, m_texts.Start,
            _ => m_startDel?.Invoke(Out), App.UI.Front, TagName);
    }

    /// <summary>One dialog for each reward that the show's points have reached.</summary>
    public sealed class EventRewardDialog(AppScenePerformance.PerformanceEvent points, string tagName)
    {
        public void In(Action? finish)
        {
            var chain = new DialogChain();
            foreach (var reward in points.GetAchievementList()?.item_event_info ?? [])
                chain.AddIf(points is { IsEvent: true, GetPt: >= 1 }, next => Show(reward, next));
            chain.Start(finish);
        }

        private void Show(ItemEventInfoObject reward, Action next) => UIDialogManagerEvent.CreateGetRewardEventPt(
                SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_EventTitle02), next, App.UI.Front, tagName)
            .In(SysString.Format(SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_InfoSet04),
                string.Create(CultureInfo.InvariantCulture, $"{reward.min_event_point:#,0}")), reward);
    }
}
