/*
 * Keeps the tab buttons and the page below them in step: a choice goes through selectFlagSetting,
 * which sets both buttons and passes the same two flags to the callback.
 */
namespace K7.Game;

/// <summary>The profile's two tabs.</summary>
public sealed class MenuProfileTab : Component
{
    [Authored] private MenuProfileTabButton m_btnUserInfo = null!;
    [Authored] private MenuProfileTabButton m_btnPlayData = null!;

    private Action<bool, bool>? m_selectDataDel;

    /// <param name="del">Is told whether the first page shows, and whether the second does.</param>
    public void OnStart(Action<bool, bool> del)
    {
        m_selectDataDel = del;
        m_btnUserInfo.Object.OnTap(() => selectFlagSetting(true, false), AppSound.BasicSeCue.Tab);
        m_btnPlayData.Object.OnTap(() => selectFlagSetting(false, true), AppSound.BasicSeCue.Tab);
        // Comes after the callback is stored, since this call already uses it to show the first
        // page.
        selectFlagSetting(true, false);
    }

    public void selectFlagSetting(bool userInfo, bool playData)
    {
        m_btnUserInfo.selectButton(userInfo);
        m_btnPlayData.selectButton(playData);
        m_selectDataDel?.Invoke(userInfo, playData);
    }
}
