namespace K7.Game;

/// <summary>The banner of a small event, and where it leads.</summary>
public sealed class EventTopPetitCtrlBanner : BannerDownloadBase
{
    [Part("Btn_Banner")] private EventTopPetitBanner m_banner = null!;
    [Part("Btn_Banner")] private EventTopPetitButtonBanner m_btn = null!;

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
