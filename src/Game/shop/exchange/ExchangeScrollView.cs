namespace K7.Game;

/// <summary>The list of one of the exchange's tabs.</summary>
public sealed class ExchangeScrollView : CommonCamScrollView
{
    [Authored] private AppSceneExchange.TabType_Ex m_exchange_type;

    public AppSceneExchange.TabType_Ex ExchangeType => m_exchange_type;

    /// <summary>Shows so many rows, and stays where it is.</summary>
    public void OnFilter(int count) => OnFilter(count, false);
}
