namespace K7.Game;

/// <summary>Follows the link of a small event's banner.</summary>
public sealed class EventTopPetitButtonBanner : CommonButton
{
    public void Init(BannerDownloadBase banner, MEventBannerObject mBanner) => SetDelegate(_ => banner.TapBannerSceneNext(
        mBanner.transition_type, mBanner.transition_link, mBanner.url, mBanner.event_banner_id, AppSceneEventTop.Leave, 0, null,
        AppSceneEventTop.kTagName));
}
