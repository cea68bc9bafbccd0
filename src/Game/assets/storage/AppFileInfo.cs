using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using K7.Api;

namespace K7.Game;

/// <summary>
/// One file below one of the game's folders. Making one only asks whether the file exists. Whole files are read and
/// written here; a write either replaces the file completely or leaves it as it was.
/// </summary>
public class AppFileInfo
{
    private readonly string m_current;
    private readonly FileInfo m_info;
    private bool m_isClearBackup;

    public AppFileInfo(string path) : this(path, AppPath.Type.Private)
    {
    }

    public AppFileInfo(string path, AppPath.Type type) : this(new FileInfo(AppPath.GetPath(path, type)), AppPath.GetPath(type)) =>
        m_isClearBackup = !m_info.Exists;

    public AppFileInfo(FileInfo info, string current)
    {
        m_info = info;
        m_current = current;
        m_isClearBackup = true;
    }

    public bool Exists => File.Exists(FullName);

    public string Name => m_info.Name;

    public string FullName => m_info.FullName;

    public long Length
    {
        get
        {
            m_info.Refresh();
            return m_info.Length;
        }
    }

    public string DirectoryName => m_info.DirectoryName ?? "";

    public AppDirectoryInfo? Directory => m_info.Directory is { } directory ? new AppDirectoryInfo(directory, m_current) : null;

    public FileStream OpenRead() => new(FullName, FileMode.Open, FileAccess.Read, FileShare.Read);

    /// <summary>Opens the file for writing over what it holds. Who writes less than that sets the length.</summary>
    public FileStream Create()
    {
        var stream = new FileStream(FullName, FileMode.OpenOrCreate, FileAccess.Write);
        clearBackup();
        return stream;
    }

    /// <summary>As <see cref="Create"/>, and makes the folder when it is missing.</summary>
    public FileStream OpenWrite()
    {
        AppPath.CreateOwn(DirectoryName);
        return Create();
    }

    public void Delete()
    {
        File.Delete(FullName);
        m_isClearBackup = true;
    }

    /// <summary>The copy, or nothing when it could not be made.</summary>
    public AppFileInfo? CopyTo(string dest, bool overwrite)
    {
        try
        {
            if (!Exists)
                return null;
            var copy = new AppFileInfo(m_info.CopyTo(dest, overwrite), m_current);
            copy.clearBackup();
            return copy;
        }
        catch (IOException)
        {
            return null;
        }
    }

    public void MoveTo(string dest)
    {
        try
        {
            m_info.MoveTo(dest);
            m_isClearBackup = true;
            clearBackup();
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
        }
    }

    /// <summary>
    /// Replaces the file's content. The new content is on the disk before it takes the old one's place, so a full disk,
    /// a kill or a power cut leaves a whole file, old or new.
    /// </summary>
    /// <param name="waitsForDisk">Without it a cut of the power may still spoil the file, but no frame is held up.</param>
    public bool Write(ReadOnlySpan<byte> bytes, bool waitsForDisk = true)
    {
        var beside = FullName + ".new";
        try
        {
            AppPath.CreateOwn(DirectoryName);
            using (var stream = new FileStream(beside, FileMode.Create, FileAccess.Write))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: waitsForDisk);
            }
            if (waitsForDisk)
                VirusScanner.Outlast(() => File.Move(beside, FullName, overwrite: true));
            else
                File.Move(beside, FullName, overwrite: true);
            m_isClearBackup = true;
            clearBackup();
            return true;
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning($"{FullName} is not written: {e.Message}");
            Discard(beside);
            return false;
        }
    }

    /// <summary>The whole content, or nothing when there is none to be had.</summary>
    public byte[]? Read()
    {
        try
        {
            return Exists ? File.ReadAllBytes(FullName) : null;
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            Log.Warning(e.Message);
            return null;
        }
    }

    /// <summary>The content with its MD5 digest, as 32 lower-case hexadecimal digits.</summary>
    public byte[]? ReadMD5([NotNullIfNotNull("return")] out string? hash)
    {
        var bytes = Read();
        hash = bytes is null ? null : Convert.ToHexStringLower(MD5.HashData(bytes));
        return bytes;
    }

    private void clearBackup()
    {
        if (!m_isClearBackup)
            return;
        m_isClearBackup = false;
        AppPath.SetNoBackupFlag(FullName);
    }

    private static void Discard(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception e) when (AppPath.IsStorageFailure(e))
        {
            // The next write goes over it.
        }
    }
}
