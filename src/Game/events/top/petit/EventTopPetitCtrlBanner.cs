namespace K7.Game;

/// <summary>The banner of a small event, and where it leads.</summary>
public sealed class EventTopPetitCtrlBanner : BannerDownloadBase
{
    [Authored] private EventTopPetitBanner m_banner = null!;
    [Authored] private EventTopPetitButtonBanner m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_banner!, "Btn_Banner", true);
        setHierarchy(ref m_btn!, "Btn_Banner", true);
    }

    /// <param name="mBanner">Nothing hides it.</param>
    public void Init(MEventBannerObject? mBanner)
    {
        SetActive(mBanner is not null);
        if (mBanner is null)
            return;
        m_banner.Init(this, mBanner.banner_url);
        m_btn.Init(this, mBanner);
    }
}
