/*
 * Reverses the stored order at each press and shows the present direction as a sprite. The data is
 * changed before the sprite and the owner's callback, so both go by the new order.
 */
namespace K7.Game;

/// <summary>Turns the order of the lines round.</summary>
public sealed class MenuVoiceMainListSortOrder : Component
{
    public const string Ascend = "SortBtn_Up";
    public const string Discend = "SortBtn_Dw";

    [Authored] private CommonButton m_btn = null!;
    private MenuVoiceDataListSort.Order m_data = null!;
    private Action m_change = null!;

    public void SetUp(MenuVoiceDataListSort.Order data, Action change)
    {
        (m_data, m_change) = (data, change);
        setUp();
    }

    public void setUp()
    {
        m_btn.SetSprite(m_data.IsAscend ? Ascend : Discend);
        m_btn.SetDelegate(_ =>
        {
            m_data.Change();
            setUp();
            m_change();
        });
    }
}
