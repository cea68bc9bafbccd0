using K7.Engine.Assets;
using K7.Game;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace TovarLib;

/// <summary>
/// The game's texts, by category and id. The database that comes with the program is installed once for each version and
/// serves until a newer one was downloaded. Categories are read side by side, beside the frames; a look-up decodes one text.
/// </summary>
public sealed class FixedStringManager : Component
{
    public const string SaveKeyStringVersion = "SaveKeyStringVersion";
    public const string DatabaseFileName = "strings.sqlite3";

    /// <summary>Bytes that stay free on the disk beside the installed database.</summary>
    public const long SecureSqliteStorage = 2097152;

    /// <summary>Folders of the downloaded and of the installed database.</summary>
    public const string StoragePath = "Asset/resource/string";
    public const string OriginalStoragePath = "Asset/resource/stringoriginal";

    private const string SQL_GET_CATEGORY = "SELECT id, jpn FROM strings WHERE category = ?1 ORDER BY id";

    private static FixedStringManager? s_instance;

    /// <summary>The texts by id as they are stored, of the categories that are loaded or on their way.</summary>
    private readonly Dictionary<Category, Task<Dictionary<int, string>>> m_mappedStringTable = [];
    private SqliteAccessor? m_database;

    /// <summary>How the installation of the database ended.</summary>
    public enum IsStringVersionState
    {
        Success,
        StorageError,
        StringCopyError,
        AccessError,
    }

    public static FixedStringManager? Instance => s_instance.OrNone();

    public static IsStringVersionState StringVersionState { get; private set; }

    /// <summary>Whether a database is installed for this version of the game.</summary>
    public static bool IsStringVersion => AppSaveDataManager.IsString(SaveKeyStringVersion);

    public bool Prepared => m_database is { Executable: true };

    /// <summary>Opens the downloaded database when there is a sound one, else the installed one.</summary>
    public void LoadDB()
    {
        var database = AppResourceManager.IsLocalOnly ? null : accessor(StoragePath);
        m_database = database is not null && isSound(database) ? database : accessor(OriginalStoragePath);
    }

    /// <summary>Begins to load a category, unless it is loaded or on its way. Ask <see cref="IsLoaded"/> once a frame.</summary>
    public void LoadCategoryAsync(Category category)
    {
        if (m_database is not { Executable: true } database)
            App.LogError($"No text database to load {category} from");
        else if (!m_mappedStringTable.ContainsKey(category))
            m_mappedStringTable.Add(category, Background.Run(() => load(database, category)));
    }

    public bool IsLoaded(Category category) => m_mappedStringTable.GetValueOrDefault(category) is { IsCompleted: true };

    /// <summary>The text, or nothing when its category isn't loaded or has no such text.</summary>
    public string? GetString(Category category, int enumString)
    {
        if (!IsLoaded(category))
        {
            Log.Missing("text category", $"{category}, asked for text {enumString} before it was loaded");
            return null;
        }
        if (find(category, enumString) is { } stored)
            return ScrambledText.Decode(stored);
        Log.Missing("text", $"{category} {enumString}");
        return null;
    }

    /// <summary>Whether a loaded category has the text, for those who can do without it.</summary>
    public bool Has(Category category, int enumString) => find(category, enumString) is not null;

    /// <summary>One that is still on its way stays.</summary>
    public void UnloadCategory(Category category)
    {
        if (IsLoaded(category))
            m_mappedStringTable.Remove(category);
    }

    public void Unload()
    {
        foreach (var category in m_mappedStringTable.Keys.ToArray())
            UnloadCategory(category);
    }

    protected override void Wake()
    {
        if (Alive(s_instance))
        {
            App.Assert("FixedStringManager's Instance overlapped!");
            return;
        }
        s_instance = this;
        StringVersionState = install();
        LoadDB();
    }

    protected override void Destroyed()
    {
        if (s_instance != this)
            return;
        s_instance = null;
        Task.WaitAll(m_mappedStringTable.Values);
        m_mappedStringTable.Clear();
    }

    /// <summary>Copies the program's database into the player's folder, unless this version has and the copy is sound.</summary>
    private static IsStringVersionState install()
    {
        if (AppSaveDataManager.GetString(SaveKeyStringVersion, "") == App.Version && isSound(accessor(OriginalStoragePath)))
            return IsStringVersionState.Success;
        if (IsStringVersion)
        {
            AppSaveDataManager.DeleteString(SaveKeyStringVersion);
            AppSaveDataManager.Save();
        }
        var packaged = new AppFileInfo(DatabaseFileName, AppPath.Type.Local);
        if (packaged.Read() is not { } bytes)
        {
            App.Assert("file not found:" + packaged.FullName);
            return IsStringVersionState.StringCopyError;
        }
        if (!new AppFileInfo($"{OriginalStoragePath}/{DatabaseFileName}").Write(bytes))
        {
            var isFull = PluginManager.GetStorageEmpty() is >= 0 and var free && free < bytes.Length + SecureSqliteStorage;
            App.Assert((isFull ? "storage full" : "file copy error:") + packaged.FullName);
            return isFull ? IsStringVersionState.StorageError : IsStringVersionState.AccessError;
        }
        if (!isSound(accessor(OriginalStoragePath)))
        {
            App.Assert("file damaged:" + packaged.FullName);
            return IsStringVersionState.StringCopyError;
        }
        AppSaveDataManager.SetString(SaveKeyStringVersion, App.Version);
        AppSaveDataManager.Save();
        return IsStringVersionState.Success;
    }

    private static SqliteAccessor accessor(string folder) => new(DatabaseFileName, AppPath.Private + folder);

    /// <summary>Whether all of the database can be read and has the texts in their places. Takes some milliseconds.</summary>
    private static bool isSound(SqliteAccessor database) =>
        database.ExecuteQuery("PRAGMA quick_check(1)") is { RecordCount: 1 } answer && answer.GetRecord(0).ContainsValue("ok") &&
        database.ExecuteQuery("SELECT id, category, jpn FROM strings LIMIT 1") is not null;

    /// <summary>Runs on another thread. Without readable rows the category is empty: whoever waits for it goes on.</summary>
    private static Dictionary<int, string> load(SqliteAccessor database, Category category)
    {
        var name = FixedStringAppCategory.GetCategoryAsString(category) ?? "";
        var rows = database.ExecuteQuery(SQL_GET_CATEGORY, name) ??
            accessor(OriginalStoragePath).ExecuteQuery(SQL_GET_CATEGORY, name);
        var table = new Dictionary<int, string>();
        foreach (var row in rows?.m_records ?? [])
            if (row.GetValueOrDefault("id") is int id && row.GetValueOrDefault("jpn") is string text)
                table[id] = text;
        return table;
    }

    private string? find(Category category, int enumString) =>
        m_mappedStringTable.GetValueOrDefault(category) is { IsCompletedSuccessfully: true, Result: var table }
            ? table.GetValueOrDefault(enumString)
            : null;
}
