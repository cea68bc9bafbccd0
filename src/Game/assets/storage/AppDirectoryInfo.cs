namespace K7.Game;

/// <summary>One folder below one of the game's own. Making one touches nothing on the disk.</summary>
public sealed class AppDirectoryInfo
{
    private readonly string m_current;
    private readonly DirectoryInfo m_info;

    public AppDirectoryInfo(string path) : this(path, AppPath.Type.Private)
    {
    }

    public AppDirectoryInfo(string path, AppPath.Type type)
        : this(new DirectoryInfo(AppPath.GetPath(path, type)), AppPath.GetPath(type))
    {
    }

    public AppDirectoryInfo(DirectoryInfo info, string current)
    {
        m_info = info;
        m_current = current;
    }

    public DirectoryInfo Info => m_info;

    public bool Exists => Directory.Exists(FullName);

    public string Name => m_info.Name;

    public string FullName => m_info.FullName;

    public AppDirectoryInfo? Parent => m_info.Parent is { } parent ? new AppDirectoryInfo(parent, m_current) : null;

    /// <summary>Makes the folder with its parents when it is missing; false when that fails.</summary>
    public bool Create()
    {
        if (Exists)
            return true;
        try
        {
            AppPath.CreateOwn(FullName);
            clearBackup();
            return true;
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
            return false;
        }
    }

    public AppDirectoryInfo CreateSubdirectory(string path)
    {
        var below = new AppDirectoryInfo(new DirectoryInfo(Path.Combine(FullName, path)), m_current);
        AppPath.CreateOwn(below.FullName);
        below.clearBackup();
        return below;
    }

    public void Delete() => Directory.Delete(FullName);

    public void Delete(bool recursive) => Directory.Delete(FullName, recursive);

    public AppDirectoryInfo[] GetDirectories() => GetDirectories("*");

    public AppDirectoryInfo[] GetDirectories(string pattern) =>
        Array.ConvertAll(m_info.GetDirectories(pattern), found => new AppDirectoryInfo(found, m_current));

    public AppFileInfo[] GetFiles() => GetFiles("*");

    public AppFileInfo[] GetFiles(string pattern) =>
        Array.ConvertAll(m_info.GetFiles(pattern), found => new AppFileInfo(found, m_current));

    public void MoveTo(string dest)
    {
        m_info.MoveTo(dest);
        clearBackup();
    }

    /// <summary>Marks the folder and those above it, up to the game's own.</summary>
    private void clearBackup()
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(m_current));
        for (var at = m_info; at is not null && Path.TrimEndingDirectorySeparator(at.FullName) != root; at = at.Parent)
            AppPath.SetNoBackupFlag(at.FullName);
    }
}
