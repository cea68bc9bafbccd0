/*
 * Switches the owned-only setting at each press, redraws its sprite and then tells the owner.
 * SetUp must run before IsFilter is read, as the data comes from there.
 */
namespace K7.Game;

/// <summary>Hides the lines that the player doesn't own, or shows them again.</summary>
public sealed class MenuVoiceMainListSortHave : Component
{
    [Authored] private CommonButton m_btn = null!;
    private MenuVoiceDataListSort.Have m_data = null!;
    private Action m_change = null!;

    public bool IsFilter => m_data.IsOnly;

    public void SetUp(MenuVoiceDataListSort.Have data, Action change)
    {
        (m_data, m_change) = (data, change);
        setUp();
    }

    public void setUp()
    {
        m_btn.SetSprite(MenuScreen.OwnedOnlySprite(IsFilter));
        m_btn.SetDelegate(_ =>
        {
            m_data.Change();
            // Runs after Change, since the sprite is chosen from the new state.
            setUp();
            m_change();
        });
    }
}
