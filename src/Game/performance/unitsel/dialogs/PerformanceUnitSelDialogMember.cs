namespace K7.Game;

/// <summary>The album, from which a part is given its card.</summary>
public sealed class PerformanceUnitSelDialogMember
{
    private UIDialogSelectActorPerformance? m_dialog;

    /// <summary>Told the card that was picked.</summary>
    public Action<int>? ClickEvent { get; set; }

    /// <param name="eventBoostId">The cards that carry an event's badge.</param>
    public void In(int eventBoostId)
    {
        m_dialog ??= UIDialogManager.CreateSelectActorPerformance(
            cardId => ClickEvent?.Invoke(cardId), null, App.UI.Front, PerformanceUnitSelDialogManager.TagName);
        m_dialog.ui?.GetComponent<UIDialogScrollView>()?.scrollViewCamera?.Refresh(resetPos: true);
        m_dialog.In(SysMaster.GetBoostCardObjectList(eventBoostId));
    }
}
