namespace K7.Api;

/// <summary>
/// On Windows a virus scanner may open a file that was just written. Until it lets go, nobody can move, replace or delete it.
/// </summary>
public static class VirusScanner
{
    private const int AccessDenied = unchecked((int)0x80070005), SharingViolation = unchecked((int)0x80070020);

    /// <summary>Moves or deletes a file. While somebody holds it, that is tried again for a good second.</summary>
    public static void Outlast(Action work) => Outlast(() =>
    {
        work();
        return true;
    });

    /// <summary>The same for opening one that nobody else may have open.</summary>
    public static T Outlast<T>(Func<T> work)
    {
        for (var pause = 10; ; pause *= 2)
        {
            try
            {
                return work();
            }
            catch (Exception e) when (
                OperatingSystem.IsWindows() && pause < 1000 && e.HResult is AccessDenied or SharingViolation)
            {
                Thread.Sleep(pause);
            }
        }
    }
}
