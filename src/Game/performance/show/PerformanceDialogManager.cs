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

    /// <summary>Greets a player who comes back in the middle of a show.</summary>
    public sealed class SuspendDialog
    {
        private readonly KeptDialog<UIDialogSimple> m_uiDialog;
        private Action? m_okDel;

        public SuspendDialog(string title, string text, string tagName) => m_uiDialog = new(() =>
            UIDialogManager.CreateSimple_Ok(
                UIDialog.Icon.Info, title, text, _ => m_uiDialog!.Out(m_okDel), App.UI.Front, tagName));

        /// <param name="okDel">Runs when the player has closed it.</param>
        public void In(Action? okDel)
        {
            m_okDel = okDel;
            m_uiDialog.In();
        }
    }

    public sealed class EventRewardDialog(AppScenePerformance.PerformanceEvent points, string tagName) : ReachedRewards(tagName)
    {
        protected override string Title => SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_EventTitle02);

        protected override ItemEventInfoObject[]? Rewards =>
            points is { IsEvent: true, GetPt: >= 1 } ? points.GetAchievementList()?.item_event_info : null;
    }
}
