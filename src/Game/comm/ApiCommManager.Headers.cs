using System.Globalization;

namespace K7.Game;

// Who and what sends a request, as its headers tell. Main thread only.
public sealed partial class ApiCommManager
{
    public const string SAVE_KEY_UUID = "uuid";
    public const string DEFAULT_VALUE_UUID = "00000000-0000-0000-0000-000000000000";

    private string? m_uuid;

    public override string AppVer => App.Version;

    public override string RevLow
    {
        get => MasterCache.Low.Revision;
        set => MasterCache.Low.SaveRevision(value);
    }

    public override string RevEvent
    {
        get => MasterCache.Event.Revision;
        set => MasterCache.Event.SaveRevision(value);
    }

    public override string RevBasic { get; set; } = "1";

    public override string RevManifest => Math.Max(AppResourceManager.Version, 1).ToString(CultureInfo.InvariantCulture);

    /// <summary>"2" is one kind of phone, "1" everything else.</summary>
    public override string PlatformId => "1";

    public override string PlatformVer { get; } =
        OperatingSystem.IsWindows() || OperatingSystem.IsMacOS() ? System.Environment.OSVersion.Version.ToString(3) : "1";

    /// <summary>The device's model, in the characters that a header can hold.</summary>
    public override string Model { get; } = string.Concat(PluginManager.DeviceModel.Where(c => c is >= ' ' and <= '~'));

    /// <summary>Made at first use and kept for good.</summary>
    public override string Uuid => m_uuid ??= LoadUuid();

    /// <summary>"0" until this run's info/basic has told who the player is.</summary>
    public override string PlayerId { get; set; } = "0";

    /// <summary>Nobody sets it, so the header goes out empty.</summary>
    public override string ModifyHours { get; set; } = "";

    /// <summary>Makes this a device that the server has never seen.</summary>
    public void RenewUuid()
    {
        AppSaveDataManager.SetString(SAVE_KEY_UUID, DEFAULT_VALUE_UUID);
        (m_uuid, PlayerId) = (LoadUuid(), "0");
    }

    /// <summary>Who asks, for what isn't an operation of the API and doesn't count among its requests.</summary>
    internal KeyValuePair<string, string>[] BuildIdentity() =>
    [
        new("X-Request-Id", "0"),
        new("X-Cnonce", RequestNonce.Of(Uuid, 0).ToString(CultureInfo.InvariantCulture)),
        new("X-Uuid", Uuid),
        new("X-Player-Id", PlayerId),
    ];

    private static string LoadUuid()
    {
        var uuid = AppSaveDataManager.GetString(SAVE_KEY_UUID, DEFAULT_VALUE_UUID);
        if (uuid is not (DEFAULT_VALUE_UUID or ""))
            return uuid;
        uuid = Guid.NewGuid().ToString();
        AppSaveDataManager.SetString(SAVE_KEY_UUID, uuid);
        AppSaveDataManager.Save();
        return uuid;
    }
}
