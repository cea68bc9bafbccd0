namespace K7.Api.Master;

/// <summary>Switches for use in an emergency.</summary>
public sealed class MEmergencyFlagObject
{
    public int error_send_flag; // 1: send crash reports
    public int shop_close_flag; // unused
}
