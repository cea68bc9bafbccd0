namespace K7.Game;

/// <summary>
/// The four places where the game's files lie. The paths are made once for the run's settings; asking costs an addition
/// of two texts at most.
/// </summary>
public static class AppPath
{
    private const string FolderName = "/TovarCoK7/";

    private static readonly PerGame<Places> OwnPlaces = new(() => new(GameSettings.Current));

    public enum Type
    {
        /// <summary>The program's own folder.</summary>
        Root,

        /// <summary>The files that come with the program.</summary>
        Local,

        /// <summary>What the game keeps.</summary>
        Private,

        /// <summary>What the game may lose.</summary>
        Cache,
    }

    public static string Private => GetPath(Type.Private);

    /// <summary>The place's path, ending with "/"; empty for a value that names none.</summary>
    public static string GetPath(Type type)
    {
        var roots = Roots().Paths;
        return (uint)type < roots.Length ? roots[(int)type] : "";
    }

    public static string GetPath(string path, Type type) => GetPath(type) + path;

    public static bool Exists(string path, Type type) => File.Exists(GetPath(path, type));

    public static bool ExistsRoot(string path) => Exists(path, Type.Root);

    public static bool ExistsLocal(string path) => Exists(path, Type.Local);

    public static bool ExistsPrivate(string path) => Exists(path, Type.Private);

    public static bool ExistsCache(string path) => Exists(path, Type.Cache);

    public static bool CreateDirectory(string path, Type type)
    {
        try
        {
            CreateOwn(GetPath(path, type));
            return true;
        }
        catch (Exception e) when (IsStorageFailure(e))
        {
            Log.Warning(e.Message);
            return false;
        }
    }

    /// <summary>
    /// The full path of what a text from outside names below one of the game's folders: a list of files, an address in
    /// the master data. Nothing when that would lie anywhere else.
    /// </summary>
    public static string? Resolve(string folder, string path)
    {
        if (path.Length == 0 || Path.IsPathRooted(path) || path.Contains("..") || path.Contains(':') || path.Contains('\0'))
            return null;
        var root = Path.GetFullPath(folder);
        return Path.GetFullPath(folder + path) is var full && full.Length > root.Length
            && full.StartsWith(root, StringComparison.Ordinal)
            ? folder + path
            : null;
    }

    /// <summary>Whether a text from outside is a name alone, which leads to no other folder.</summary>
    public static bool IsName(string text) => text.Length > 0 && !text.AsSpan().ContainsAny("/\\:\0") && !text.Contains("..");

    /// <summary>Whether a full path lies in a folder that the game writes to.</summary>
    public static bool IsOwn(string fullPath)
    {
        // The file system names files with its own separators.
        var file = Path.GetFullPath(fullPath);
        foreach (var type in (ReadOnlySpan<Type>)[Type.Private, Type.Cache])
            if (Path.GetFullPath(GetPath(type)) is var folder && file.StartsWith(folder, StringComparison.Ordinal)
                && Resolve(folder, file[folder.Length..]) is not null)
                return true;
        return false;
    }

    /// <summary>Leaves a file or folder out of the device's backups. Desktop systems let the player choose that.</summary>
    public static void SetNoBackupFlag(string path)
    {
    }

    /// <summary>Makes the folder with its parents, for this user alone: the saves hold what identifies the player.</summary>
    internal static void CreateOwn(string fullPath)
    {
        if (OperatingSystem.IsWindows())
        {
            Directory.CreateDirectory(fullPath);
            return;
        }
        const UnixFileMode own = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        Directory.CreateDirectory(fullPath, own);
        // Folders that were there already keep their rights, but for the game's own top folder.
        if (fullPath == GetPath(Type.Private))
            File.SetUnixFileMode(fullPath, own);
    }

    internal static bool IsStorageFailure(Exception e) =>
        e is IOException or UnauthorizedAccessException or NotSupportedException or ArgumentException;

    private static Places Roots()
    {
        ref var places = ref OwnPlaces.Value;
        return places.Settings == GameSettings.Current ? places : places = new Places(GameSettings.Current);
    }

    private sealed class Places(GameSettings settings)
    {
        public readonly GameSettings Settings = settings;

        public readonly string[] Paths =
        [
            Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory) + "/",
            Path.Combine(settings.ContentFolder, "builtin") + "/",
            PluginManager.GetFileDir() + FolderName,
            PluginManager.GetCacheDir() + FolderName,
        ];
    }
}
