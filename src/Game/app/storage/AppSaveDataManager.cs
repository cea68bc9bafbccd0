using System.Text;

namespace K7.Game;

/// <summary>
/// The player's options and the game's small notes to itself, in memory for the whole run and in three copies on the
/// disk. The start takes the newest sound copy; a save rewrites the other two, one after the other, so whatever goes
/// wrong in between leaves at least one whole copy. The first is written at once and outlives a crash of the game; the second
/// waits for the disk beside the frames, and outlives a cut of the power.
/// </summary>
public sealed class AppSaveDataManager : MonoSingleton<AppSaveDataManager>
{
    public const string StorageName = "SystemDump/";
    public const string FileNameA = "clashdump.dump";
    public const string FileNameB = "errordump.dump";
    public const string FileNameC = "warningdump.dump";

    private const int KeyLimit = 255;
    private const int StringLimit = 65535;
    private const string KeyUuid = "uuid";
    private const string NoUuid = "00000000-0000-0000-0000-000000000000";

    private static readonly TargetType[] Targets = [TargetType.A, TargetType.B, TargetType.C];

    private TargetType m_target;
    private AppSaveData m_value = new();
    private string? m_damagedFolder;
    private Task<bool> m_writing = Task.FromResult(true);

    private enum TargetType
    {
        A,
        B,
        C,
    }

    /// <summary>Where the copies lie when this start found some, and none of them sound. Otherwise nothing.</summary>
    public static string? DamagedFolder => Instance?.m_damagedFolder;

    public static void SetInt(string key, int value)
    {
        if (isKey(key))
            Instance?.m_value.SetInt(key, value);
    }

    public static void SetFloat(string key, float value)
    {
        if (isKey(key))
            Instance?.m_value.SetFloat(key, value);
    }

    public static void SetString(string key, string value)
    {
        if (isKey(key) && isString(value))
            Instance?.m_value.SetString(key, value);
    }

    public static int GetInt(string key, int def = 0) => Instance?.m_value.GetInt(key, def) ?? def;

    public static float GetFloat(string key, float def = 0) => Instance?.m_value.GetFloat(key, def) ?? def;

    public static string GetString(string key, string def = "") => Instance?.m_value.GetString(key, def) ?? def;

    public static void DeleteInt(string key) => Instance?.m_value.DeleteInt(key);

    public static void DeleteFloat(string key) => Instance?.m_value.DeleteFloat(key);

    public static void DeleteString(string key) => Instance?.m_value.DeleteString(key);

    public static bool IsInt(string key) => Instance is { } live && live.m_value.IsInt(key);

    public static bool IsFloat(string key) => Instance is { } live && live.m_value.IsFloat(key);

    public static bool IsString(string key) => Instance is { } live && live.m_value.IsString(key);

    /// <summary>Writes what changed since the last save. What is changed and never saved is lost with the run.</summary>
    public static void Save() => Instance?.save();

    public static void Load() => Instance?.load();

    /// <summary>Makes sure that all three copies know the device, whose id is the player's way back to their account.</summary>
    public static bool CheckUUID() => Instance is { } live && live.checkUUID();

    protected override void onAwake()
    {
        new AppDirectoryInfo(StorageName).Create();
        load();
    }

    protected override void onDestroy() => m_writing.Wait();

    private void load()
    {
        m_writing.Wait();
        DataPair? best = null;
        foreach (var target in Targets)
        {
            var pair = new DataPair(loadTarget(target), target);
            if (best?.data is not { } newest || pair.data?.saveCount > newest.saveCount)
                best = pair;
        }
        if (best?.data is { } data)
        {
            m_value = data;
            m_target = best.target;
            return;
        }
        m_value = new AppSaveData { IsRenew = true };
        m_target = TargetType.A;
        if (Targets.Select(fileOf).Where(file => file.Exists).ToArray() is [_, ..] damaged)
            m_damagedFolder = keepAside(damaged);
        else
            save();
    }

    /// <summary>The device's id may still be read from them by hand. Tells where they lie afterwards.</summary>
    private static string keepAside(AppFileInfo[] copies)
    {
        var aside = Enumerable.Range(1, int.MaxValue).Select(number => $"{StorageName}damaged-{number}/")
            .First(folder => !Directory.Exists(AppPath.GetPath(folder, AppPath.Type.Private)));
        if (AppPath.CreateDirectory(aside, AppPath.Type.Private))
            foreach (var copy in copies)
                copy.MoveTo(AppPath.GetPath(aside + copy.Name, AppPath.Type.Private));
        return copies[0].DirectoryName;
    }

    private void save()
    {
        if (!m_value.IsRenew && m_writing is not { IsCompleted: true, Result: false })
            return;
        m_value.saveCount++;
        var bytes = m_value.GetMemory();
        var copies = Targets.Where(target => target != m_target).Select(fileOf).ToArray();
        m_value.IsRenew = false;
        var isWritten = copies[0].Write(bytes, waitsForDisk: false);
        var before = m_writing;
        m_writing = Background.Run(async () =>
        {
            await before;
            // A virus scanner may have held the first one for a moment. After a failure the next copy may be the only good one
            // but the one that was loaded: it is left alone.
            return (isWritten || copies[0].Write(bytes)) && copies[1].Write(bytes);
        });
    }

    private bool checkUUID()
    {
        if (!isUUID(m_value))
            return false;
        m_writing.Wait();
        var bytes = m_value.GetMemory();
        return Targets.All(target => isUUID(loadTarget(target)) || fileOf(target).Write(bytes) && isUUID(loadTarget(target)));
    }

    private static bool isUUID(AppSaveData? data) => data?.GetString(KeyUuid, "") is not (null or "" or NoUuid);

    private static AppSaveData? loadTarget(TargetType target)
    {
        var data = new AppSaveData();
        return fileOf(target).Read() is { } bytes && data.SetMemory(bytes) ? data : null;
    }

    private static AppFileInfo fileOf(TargetType target) => new(StorageName + target switch
    {
        TargetType.A => FileNameA,
        TargetType.B => FileNameB,
        _ => FileNameC,
    });

    private static bool isKey(string key)
    {
        if (Encoding.UTF8.GetByteCount(key) < KeyLimit)
            return true;
        App.LogFatal("SaveDataKey Over:" + key);
        return false;
    }

    private static bool isString(string value)
    {
        if (Encoding.UTF8.GetByteCount(value) < StringLimit)
            return true;
        App.LogFatal("SaveDataString Over:" + value);
        return false;
    }

    private sealed record DataPair(AppSaveData? data, TargetType target);
}
