namespace K7.Game;

/// <summary>The profile's panel, which shows one of its two pages.</summary>
public sealed class MenuProfileDeliveryProfile : Component
{
    [Authored] private MenuProfileUserInfo m_menuProfileUserInfo = null!;
    [Authored] private MenuProfilePlayData m_menuProfilePlayData = null!;

    public void EnableData(bool userInfo, bool playData)
    {
        m_menuProfileUserInfo.EnableSetting(userInfo);
        m_menuProfilePlayData.EnableSetting(playData);
    }
}
