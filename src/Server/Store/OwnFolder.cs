using K7.Api;

namespace K7.Server.Store;

/// <summary>
/// Where a server that runs on its own keeps its players and keys, unless it is told another folder. A game keeps those of the
/// server inside it elsewhere, in "Server".
/// </summary>
public static class OwnFolder
{
    public static readonly string Place = Path.Combine(OfUser, "SharedServer");

    private static string OfUser => Path.Combine(Environment.GetFolderPath(
        Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "K7");

    /// <summary>
    /// Takes over what older servers kept in "server". On Windows and the Mac that is the game's "Server", too, and both need the
    /// players in it, so they are copied.
    /// </summary>
    /// <exception cref="StorageFault">The older folder is in use, or there is no room for a copy.</exception>
    public static void TakeOver() => TakeOver(Path.Combine(OfUser, "server"), Place);

    internal static void TakeOver(string older, string folder)
    {
        if (Directory.Exists(folder) || !Directory.Exists(older))
            return;
        // The folder comes into being whole.
        var beside = folder + ".new";
        try
        {
            using (FolderLock.Take(older))
            {
                // Another start may have been quicker. Only who holds the older folder may throw away what one has left.
                if (Directory.Exists(folder))
                    return;
                if (Directory.Exists(beside))
                    Directory.Delete(beside, recursive: true);
                using (FolderLock.Take(beside))
                    foreach (var file in Directory.GetFiles(older).Where(file => Path.GetFileName(file) != FolderLock.FileName))
                        File.Copy(file, Path.Combine(beside, Path.GetFileName(file)));
                VirusScanner.Outlast(() => Directory.Move(beside, folder));
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw StorageFault.Unwritable(beside, error);
        }
    }
}
