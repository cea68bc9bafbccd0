namespace K7.Game;

/// <summary>Hands over what the first performance of a show has brought.</summary>
public sealed class PerformanceUnitSelDialogReward : PerformanceDialogBase
{
    private string? m_title;
    private int m_itemType;
    private int? m_optionId;
    private int m_itemNum;
    private Action? m_finishAct;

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

    protected override UIDialog Create(GameObjectDelegate close) => UIDialogManager.CreateReward(
        m_title, m_itemType, m_itemNum, m_optionId, m_finishAct, App.UI.Front, PerformanceUnitSelDialogManager.TagName);
}
