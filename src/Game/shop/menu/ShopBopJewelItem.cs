namespace K7.Game;

/// <summary>A line of the gems' history: when, for how much or for what, and how many.</summary>
public sealed class ShopBopJewelItem : Component
{
    [Authored] private Label m_labelDate = null!;
    [Authored] private Label m_labelWhat = null!;
    [Authored] private Label m_labelCount = null!;

    public string Money(float price) => m_labelWhat.With(price);

    public void Show(string? date, string what, uint count)
    {
        m_labelDate.Write(Comm.Utils.ToLocalDateString(SysRequest.StringToDate(date)));
        m_labelWhat.Write(what);
        m_labelCount.Fill(count);
    }
}
