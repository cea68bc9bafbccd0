namespace K7.Game;

/// <summary>Turns the order of the lines round.</summary>
public sealed class MenuVoiceMainListSortOrder : Component
{
    public const string Ascend = "SortBtn_Up";
    public const string Discend = "SortBtn_Dw";

    [Authored] private CommonButton m_btn = null!;

    public void SetUp(MenuVoiceDataListSort.Order data, Action change)
    {
        m_btn.SetSprite(data.IsAscend ? Ascend : Discend);
        m_btn.SetDelegate(_ =>
        {
            data.Change();
            SetUp(data, change);
            change();
        });
    }
}
