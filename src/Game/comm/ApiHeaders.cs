using System.Globalization;

namespace K7.Game;

/// <summary>Who and what sends a request: the headers of every one of them. Main thread only.</summary>
public sealed class ApiHeaders
{
    public const string SAVE_KEY_UUID = "uuid";
    public const string DEFAULT_VALUE_UUID = "00000000-0000-0000-0000-000000000000";

    private string? _uuid;
    private long? _lastRequestId;

    /// <summary>The device id, by which the server finds the player. Made at first use and kept for good.</summary>
    public string Uuid => _uuid ??= LoadUuid();

    /// <summary>"0" until this run's info/basic has told who the player is.</summary>
    public string PlayerId { get; set; } = "0";

    /// <summary>The revision of the master data that this run's info/basic gave.</summary>
    public string RevBasic { get; set; } = "1";

    public string AppVer => App.Version;

    public string RevManifest => Math.Max(AppResourceManager.Version, 1).ToString(CultureInfo.InvariantCulture);

    /// <summary>The id of the latest request.</summary>
    public long RequestId => _lastRequestId ?? 0;

    /// <summary>"2" is one kind of phone, "1" everything else.</summary>
    public string PlatformId => "1";

    public string PlatformVer { get; } =
        OperatingSystem.IsWindows() || OperatingSystem.IsMacOS() ? Environment.OSVersion.Version.ToString(3) : "1";

    /// <summary>The device's model, in the characters that a header can hold.</summary>
    public string Model { get; } = string.Concat(PluginManager.DeviceModel.Where(c => c is >= ' ' and <= '~'));

    /// <summary>Nobody sets it, so the header goes out empty.</summary>
    public string ModifyHours { get; set; } = "";

    /// <summary>Makes this a device that the server has never seen.</summary>
    public void RenewUuid()
    {
        AppSaveDataManager.SetString(SAVE_KEY_UUID, DEFAULT_VALUE_UUID);
        (_uuid, PlayerId) = (LoadUuid(), "0");
    }

    /// <summary>
    /// "0" opens a run. From then on ids only rise, with the server's clock when that goes on and by one when it stands
    /// or steps back.
    /// </summary>
    private long NextRequestId()
    {
        var clock = (long)(AppUser.Date - DateTime.UnixEpoch).TotalMilliseconds;
        _lastRequestId = _lastRequestId is { } last ? Math.Max(clock, last + 1) : 0;
        return _lastRequestId.Value;
    }

    internal KeyValuePair<string, string>[] Build(int bodyLength, bool gzip) =>
    [
        new("Content-Length", bodyLength.ToString(CultureInfo.InvariantCulture)),
        new("X-App-Version", AppVer),
        new("X-Revision-Low", MasterCache.Low.Revision),
        new("X-Revision-Event", MasterCache.Event.Revision),
        new("X-Revision-Basic", RevBasic),
        new("X-Revision-Manifest", RevManifest),
        new("X-Platform-Id", PlatformId),
        new("X-Platform-Version", PlatformVer),
        new("X-Model", Model),
        new("X-Request-Id", NextRequestId().ToString(CultureInfo.InvariantCulture)),
        new("X-Cnonce", RequestNonce.Of(Uuid, RequestId).ToString(CultureInfo.InvariantCulture)),
        new("X-Uuid", Uuid),
        new("X-Player-Id", PlayerId),
        new("X-Modify-Hours", ModifyHours),
        new("Accept-Encoding", gzip ? "gzip" : "identity"),
        new("Content-Type", "application/x-msgpack"),
    ];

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
