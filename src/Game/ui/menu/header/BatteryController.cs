namespace K7.Game;

/// <summary>Shows the device's battery and the player's time of day.</summary>
public sealed class BatteryController : ControllerBase
{
    private static readonly string[] BatteryName = ["Battery01_0", "Battery01_1", "Battery01_2", "Battery01_3"];

    [Authored] private Sprite? m_spriteBatteryChg;
    [Authored] private Sprite? m_spriteBattery;

    /// <summary>How full the battery looks, from 0 to 3. What is no percentage looks empty.</summary>
    public static int GetLevel(int percent) => percent switch
    {
        < 6 or > 100 => 0,
        < 31 => 1,
        < 61 => 2,
        _ => 3,
    };

    public override void OnUpdate()
    {
        var isCharging = PluginManager.BatteryState() == (int)PluginManager.SmartPhoneBatteryState.Charging;
        m_spriteBatteryChg?.Object.SetActive(isCharging);
        if (m_spriteBattery is not null)
            m_spriteBattery.SpriteName = BatteryName[isCharging ? 3 : GetLevel(PluginManager.BatteryPercent())];
        var now = Comm.Utils.Now;
        setTime(now.Hour, now.Minute);
    }
}
