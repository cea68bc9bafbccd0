using Microsoft.Data.Sqlite;

namespace K7.Server.Store;

/// <summary>
/// Something is wrong with a data folder, which only its owner can mend. The message tells them what, and where.
/// </summary>
public sealed class StorageFault(string message, Exception? cause = null) : Exception(message, cause)
{
    private const int ReadOnly = 8, InputOutput = 10, Corrupt = 11, Full = 13, CantOpen = 14, NoDatabase = 26; // SQLite's codes

    internal static StorageFault Damaged(string file, Exception? cause = null) => new(
        $"{Path.GetFileName(file)} in {Path.GetDirectoryName(file)} is damaged or missing, and was left as it is. "
        + "Move that folder away first. Then put a copy in its place, or begin anew.", cause);

    internal static StorageFault Unwritable(string folder, Exception cause) =>
        new($"Nothing can be saved in {folder}. Make room on its disk, or allow writing there.", cause);

    /// <summary>What a failure at the file means for its owner; null when the fault is not the file's.</summary>
    internal static StorageFault? Of(Exception error, string file) => error switch
    {
        StorageFault fault => fault,
        SqliteException { SqliteErrorCode: Corrupt or NoDatabase } => Damaged(file, error),
        SqliteException { SqliteErrorCode: ReadOnly or InputOutput or Full or CantOpen } or IOException
            or UnauthorizedAccessException => Unwritable(Path.GetDirectoryName(file)!, error),
        _ => null,
    };
}
