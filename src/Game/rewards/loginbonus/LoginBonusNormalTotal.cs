namespace K7.Game;

/// <summary>Counts the player's days, and those that are left until the next reward for them.</summary>
public sealed class LoginBonusNormalTotal : Component
{
    [Authored] private Label m_labelTotal = null!;
    [Authored] private Label m_labelNextBonus = null!;
    [Authored] private Picture m_textureNextPresent = null!;
    [Authored] private SceneObject m_countdown = null!;

    private int m_currentCount;

    public LoginBonusNormalTotal() => IsResting = true;

    public void Init()
    {
        m_currentCount = SysUser.GetTotalLoginCount();
        m_labelTotal.Text = $"{m_currentCount}";
        setTarget(m_currentCount);
    }

    /// <summary>Once today's reward is given, the next one is counted down to.</summary>
    public void Refresh()
    {
        if (m_labelNextBonus.Text == "0")
            setTarget(SysUser.GetTotalLoginCount() + 1);
    }

    private void setTarget(int fromDay)
    {
        var next = SysMaster.GetJustNearestMoreThan(fromDay);
        m_countdown.SetActive(next is not null);
        if (next is null)
            return;
        m_labelNextBonus.Text = $"{next.just_num - m_currentCount}";
        m_textureNextPresent.ShowIcon(next.type, next.option_id, AppSceneLoginBonus.TagName);
    }
}
