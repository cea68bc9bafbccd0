using K7.Engine.Assets;
using K7.Game;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace TovarLib;

/// <summary>
/// The game's texts, by category and id. The database that comes with the program is installed once for each version and
/// serves until a newer one was downloaded. Categories are loaded side by side on worker threads; a look-up decodes one text.
/// </summary>
public sealed class FixedStringManager : Component
{
    private static readonly PerGame<IsStringVersionState> s_stringVersionState = new();

    public const string SaveKeyStringVersion = "SaveKeyStringVersion";
    public const string DatabaseFileName = "strings.sqlite3";

    /// <summary>Bytes that stay free on the disk beside the installed database.</summary>
    public const long SecureSqliteStorage = 2097152;

    /// <summary>Folders of the downloaded and of the installed database.</summary>
    public const string StoragePath = "Asset/resource/string";
    public const string OriginalStoragePath = "Asset/resource/stringoriginal";

    private const string SQL_GET_CATEGORY = "SELECT id, jpn FROM strings WHERE category = ?1 ORDER BY id";

    private static readonly PerGame<FixedStringManager?> s_instance = new();

    private readonly Lock m_lockerMappedStringTable = new();
    private readonly Lock m_lockerCategoryLoadingThreadDict = new();
    private readonly Dictionary<Category, Dictionary<int, string>> m_mappedStringTable = [];
    private readonly Dictionary<Category, Task> m_categoryLoadingThreadDict = [];
    private volatile SqliteAccessor? m_database;
    private volatile bool m_isStopped;

    /// <summary>How the installation of the database ended.</summary>
    public enum IsStringVersionState
    {
        Success,
        StorageError,
        StringCopyError,
        AccessError,
    }

    public static FixedStringManager? Instance => s_instance.Value.OrNone();

    public static IsStringVersionState StringVersionState
    {
        get => s_stringVersionState.Value;
        private set => s_stringVersionState.Value = value;
    }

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
        if (!Prepared)
        {
            App.LogError($"No text database to load {category} from");
            return;
        }
        lock (m_lockerCategoryLoadingThreadDict)
            if (!m_categoryLoadingThreadDict.ContainsKey(category) && !isMapped(category))
                m_categoryLoadingThreadDict.Add(category, Background.Run(() => load(category)));
    }

    public bool IsLoaded(Category category)
    {
        lock (m_lockerCategoryLoadingThreadDict)
            if (m_categoryLoadingThreadDict.ContainsKey(category))
                return false;
        return isMapped(category);
    }

    /// <summary>The text, or nothing when its category isn't loaded or has no such text.</summary>
    public string? GetString(Category category, int enumString)
    {
        if (!IsLoaded(category))
        {
            Log.Missing("text category", $"{category}, asked for text {enumString} before it was loaded");
            return null;
        }
        string? stored;
        lock (m_lockerMappedStringTable)
            if (!m_mappedStringTable.TryGetValue(category, out var table) || !table.TryGetValue(enumString, out stored))
                stored = null;
        if (stored is not null)
            return ScrambledText.Decode(stored);
        Log.Missing("text", $"{category} {enumString}");
        return null;
    }

    /// <summary>Whether a loaded category has the text, for those who can do without it.</summary>
    public bool Has(Category category, int enumString)
    {
        lock (m_lockerMappedStringTable)
            return m_mappedStringTable.TryGetValue(category, out var table) && table.ContainsKey(enumString);
    }

    public void UnloadCategory(Category category)
    {
        if (!IsLoaded(category))
            return;
        lock (m_lockerMappedStringTable)
            m_mappedStringTable.Remove(category);
    }

    public void Unload()
    {
        lock (m_lockerMappedStringTable)
            m_mappedStringTable.Clear();
    }

    protected override void Wake()
    {
        if (Alive(s_instance.Value))
        {
            App.Assert("FixedStringManager's Instance overlapped!");
            return;
        }
        s_instance.Value = this;
        StringVersionState = install();
        LoadDB();
    }

    protected override void Destroyed()
    {
        if (s_instance.Value != this)
            return;
        s_instance.Value = null;
        m_isStopped = true;
        Task[] loading;
        lock (m_lockerCategoryLoadingThreadDict)
            loading = [.. m_categoryLoadingThreadDict.Values];
        Task.WaitAll(loading);
        Unload();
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

    private bool isMapped(Category category)
    {
        lock (m_lockerMappedStringTable)
            return m_mappedStringTable.ContainsKey(category);
    }

    private void load(Category category)
    {
        // A category without readable rows counts as loaded and is empty: whoever waits for it goes on.
        var table = new Dictionary<int, string>();
        try
        {
            var name = FixedStringAppCategory.GetCategoryAsString(category) ?? "";
            var rows = m_database?.ExecuteQuery(SQL_GET_CATEGORY, name) ??
                accessor(OriginalStoragePath).ExecuteQuery(SQL_GET_CATEGORY, name);
            foreach (var row in rows?.m_records ?? [])
                if (row.GetValueOrDefault("id") is int id && row.GetValueOrDefault("jpn") is string text)
                    table[id] = text;
        }
        finally
        {
            if (!m_isStopped)
                lock (m_lockerMappedStringTable)
                    m_mappedStringTable[category] = table;
            lock (m_lockerCategoryLoadingThreadDict)
                m_categoryLoadingThreadDict.Remove(category);
        }
    }
}
