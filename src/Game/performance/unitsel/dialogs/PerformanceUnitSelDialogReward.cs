namespace K7.Game;

/// <summary>Hands over what the first performance of a show has brought.</summary>
public sealed class PerformanceUnitSelDialogReward : PerformanceDialogBase
{
    private string? m_title;
    private int m_itemType;
    private int? m_optionId;
    private int m_itemNum;
    private Action? m_finishAct;
    private int[] m_earnedBy = [];

    public PerformanceUnitSelDialogReward Set(string title, int itemType, int? optionId, int itemNum)
    {
        (m_title, m_itemType, m_optionId, m_itemNum) = (title, itemType, optionId, itemNum);
        return this;
    }

    public PerformanceUnitSelDialogReward FinishAct(Action? action)
    {
        m_finishAct = action;
        return this;
    }

    /// <param name="lead">The card that played the first part. It is glad of the reward.</param>
    public PerformanceUnitSelDialogReward EarnedBy(int? lead)
    {
        m_earnedBy = lead is { } card ? [card] : [];
        return this;
    }

    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.CreateReward(
        m_title, m_itemType, m_itemNum, m_optionId, m_finishAct, App.UI.Front, PerformanceUnitSelDialogManager.TagName);

    protected override void Set(UIDialog dialog) => ((UIDialogReward)dialog).EarnedBy = m_earnedBy;
}
