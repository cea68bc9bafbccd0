namespace K7.Game;

/// <summary>Hides the lines that the player doesn't own, or shows them again.</summary>
public sealed class MenuVoiceMainListSortHave : Component
{
    [Authored] private CommonButton m_btn = null!;

    public bool IsFilter { get; private set; }

    public void SetUp(MenuVoiceDataListSort.Have data, Action change)
    {
        IsFilter = data.IsOnly;
        m_btn.SetSprite(MenuScreen.OwnedOnlySprite(IsFilter));
        m_btn.SetDelegate(_ =>
        {
            data.Change();
            SetUp(data, change);
            change();
        });
    }
}
