namespace K7.Api.Master;

/// <summary>A banner on the home screen.</summary>
public sealed class MMypageBannerObject
{
    public int banner_id; // 999: the player's public id is added to the link
    public int display_type; // 1: main banners, 2: sub banners
    public int transition_type; // Sys.TransitionType: NextScene 1, OpenURL 2, InfoView 3, ParamScene 4
    public string? url; // address for OpenURL and InfoView, parameters for ParamScene
    public long? transition_link; // screen id for NextScene
    public string? banner_url; // picture, below base_url_image
    public int show_type; // visibility rule of a main banner, MypageMainBanner.m_kBannerShowType
    public int option_id; // rank limit for show_type 2 and 3
}
