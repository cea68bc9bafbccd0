namespace K7.Api.Master;

/// <summary>A banner on the petit event's top screen.</summary>
public sealed class MEventBannerObject
{
    public int event_banner_id; // 999: the player's public id is added to the link
    public int transition_type; // Sys.TransitionType: NextScene 1, OpenURL 2, InfoView 3, ParamScene 4
    public string? url; // address for OpenURL and InfoView, parameters for ParamScene
    public long? transition_link; // screen id for NextScene
    public string? banner_url; // picture, below base_url_image
}
