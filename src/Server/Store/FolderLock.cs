using K7.Api;

namespace K7.Server.Store;

/// <summary>Keeps a data folder for one program at a time. The system gives it back however that program ends.</summary>
public static class FolderLock
{
    public const string FileName = "lock";

    /// <summary>
    /// Makes the folder if need be, for the user's own account alone, and holds it until the result is disposed.
    /// </summary>
    /// <exception cref="StorageFault">Another program has it, or it can't be written to.</exception>
    public static IDisposable Take(string folder)
    {
        folder = Path.GetFullPath(folder);
        var file = Path.Combine(folder, FileName);
        try
        {
            if (OperatingSystem.IsWindows())
                Directory.CreateDirectory(folder);
            else
                Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            var held = VirusScanner.Outlast(() => new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
            if (LocksParts(file + ".try"))
                return held;
            held.Dispose();
            throw new StorageFault($"The drive of {folder} can't lock files; choose a data folder on another one.");
        }
        catch (IOException error) when (IsTaken(error))
        {
            throw new StorageFault($"K7 is already running on {folder}; close it first, or choose another data folder.", error);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw StorageFault.Unwritable(folder, error);
        }
    }

    // A database locks parts of its file. Some drives on a network can't, and it would try for minutes.
    private static bool LocksParts(string file)
    {
        if (!OperatingSystem.IsLinux())
            return true;
        using var trial =
            new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite, 1, FileOptions.DeleteOnClose);
        try
        {
            trial.Lock(0, 1);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    // A sharing violation on Windows; elsewhere the system's number for "would block".
    private static bool IsTaken(IOException error) =>
        error.HResult == (OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsLinux() ? 11 : 35);
}
