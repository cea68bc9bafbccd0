/*
 * Passes each part of one sort record to the button that edits it, with the same change callback
 * for all three. SetUp has to come before IsFilter is read, because the answer comes from the data
 * it hands over.
 */
namespace K7.Game;

/// <summary>The three buttons above a member's lines.</summary>
public sealed class MenuVoiceMainListSort : Component
{
    [Authored] private CommonAnimatorObject m_anim = null!;
    [Authored] private MenuVoiceMainListSortFilter m_filter = null!;
    [Authored] private MenuVoiceMainListSortOrder m_order = null!;
    [Authored] private MenuVoiceMainListSortHave m_have = null!;

    public bool IsFilter => m_have.IsFilter || m_filter.IsFilter;

    /// <param name="change">Runs after the player has changed anything.</param>
    public void SetUp(MenuVoiceDataListSort data, Action change)
    {
        m_filter.SetUp(data.filter, change);
        m_order.SetUp(data.order, change);
        m_have.SetUp(data.have, change);
    }

    public void In(Action? finish) => m_anim.In(finish);

    public void Out(Action? finish) => m_anim.Out(() =>
    {
        // The caller's action runs first, before Active(false) takes the buttons away.
        finish?.Invoke();
        Active(false);
    });

    public void Active(bool on) => m_anim.SetActive(on);
}
