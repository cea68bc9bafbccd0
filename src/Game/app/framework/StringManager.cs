using System.Globalization;

namespace TovarLib;

/// <summary>
/// Texts by number, from the compact tables of the framework. The numbers of a category lie in one range; some categories stay
/// for the whole run, the others come and go. The first manager is the one that counts.
/// </summary>
public sealed class StringManager : Component
{
    private static readonly PerGame<string> s_errorString = new(() => "");
    private static readonly PerGame<StringManager?> m_instance = new();

    private readonly List<StCategory> m_pCategoryList = [];
    private readonly SortedSet<int> m_sRequestList = [];
    private StCategoryHeader[] m_stCategoryHeaderArray = [];
    private bool m_bStaticGroup;
    private bool m_bLoadStatic;

    /// <summary>What was answered for the last number that no text has.</summary>
    public static string ERROR_STRING { get => s_errorString.Value; private set => s_errorString.Value = value; }

    /// <summary>The table that is read at the start and that says where each category lies. Dropped after use.</summary>
    public byte[]? StringDatabaseForInit { get; set; }

    /// <summary>Whether the table of the start was read.</summary>
    public bool IsAvailable { get; private set; }

    private readonly record struct StCategoryHeader(uint m_uAddress, bool m_bStatic);

    private sealed record StCategory(int m_enCategory, int m_uStartID, int m_uEndID, Dictionary<uint, string> m_stStrings);

    public static StringManager? GetInstance() => m_instance.Value.OrNone();

    /// <summary>Reads a category from a table laid out like that of the start.</summary>
    public void LoadCategory(int category, byte[] table)
    {
        if (category >= 0 && category < m_stCategoryHeaderArray.Length)
            m_sRequestList.Add(category);
        setFile(table);
    }

    public void ClearCategoryAt(int category) =>
        m_pCategoryList.RemoveAll(loaded => loaded.m_enCategory == category && !m_stCategoryHeaderArray[category].m_bStatic);

    public void ClearCategoryAll() =>
        m_pCategoryList.RemoveAll(loaded => !m_stCategoryHeaderArray[loaded.m_enCategory].m_bStatic);

    public bool IsExistCategory(uint id) => CategoryOf(id) is not null;

    public string getString(uint id) =>
        CategoryOf(id)?.m_stStrings.GetValueOrDefault(id)
        ?? (ERROR_STRING = string.Create(CultureInfo.InvariantCulture, $"LSE Error: {id}"));

    /// <summary>Lets the next table count as that of the start, unless there was one.</summary>
    public void loadSyncStaticGroup()
    {
        m_bStaticGroup |= !m_bLoadStatic;
        m_bLoadStatic = true;
    }

    public void setStaticGroup(bool isStatic) => m_bStaticGroup = isStatic;

    public bool isStaticGroup() => m_bStaticGroup;

    /// <summary>Frees the table that was read last. None is kept, so nothing is to do.</summary>
    public void releaseData()
    {
    }

    protected override void Wake() => m_instance.Value = m_instance.Value.OrNone() ?? this;

    protected override void Begin()
    {
        loadSyncStaticGroup();
        if (StringDatabaseForInit is not { } table)
            return;
        setFile(table);
        m_bStaticGroup = false;
        StringDatabaseForInit = null;
        IsAvailable = true;
    }

    protected override void Destroyed()
    {
        if (m_instance.Value == this)
            m_instance.Value = null;
        m_pCategoryList.Clear();
        IsAvailable = false;
    }

    private StCategory? CategoryOf(uint id) =>
        m_pCategoryList.Find(category => category.m_uStartID <= id && id <= category.m_uEndID);

    private void setFile(byte[] table)
    {
        if (table.Length == 0)
            return;
        var reader = new DataReader(table, table.Length);
        if (m_bStaticGroup)
            ReadDirectory(reader, table.Length);
        foreach (var category in m_sRequestList)
            if (!m_pCategoryList.Exists(loaded => loaded.m_enCategory == category))
                Load(category, reader, table.Length);
        m_sRequestList.Clear();
    }

    /// <summary>Notes where the categories lie, and asks for those that stay.</summary>
    private void ReadDirectory(DataReader reader, int size)
    {
        const int signatureAndVersion = 12, entry = 8;
        reader.Address = signatureAndVersion;
        m_stCategoryHeaderArray = new StCategoryHeader[Math.Clamp(reader.get32(), 0, size / entry)];
        var address = reader.Address + (uint)(m_stCategoryHeaderArray.Length * entry);
        for (var i = 0; i < m_stCategoryHeaderArray.Length; i++)
        {
            var length = reader.getU32();
            m_stCategoryHeaderArray[i] = new StCategoryHeader(address, reader.get32() != 0);
            address += length;
            if (m_stCategoryHeaderArray[i].m_bStatic)
                m_sRequestList.Add(i);
        }
    }

    private void Load(int category, DataReader reader, int size)
    {
        reader.Address = m_stCategoryHeaderArray[category].m_uAddress;
        var (start, end) = (reader.get32(), reader.get32());
        var texts = new Dictionary<uint, string>();
        for (var count = reader.get32(); count > 0 && reader.Address < size; count--)
            texts[reader.getU32()] = reader.getString("", reader.getU32()) ?? "";
        var place = m_pCategoryList.FindIndex(loaded => loaded.m_uStartID > end);
        m_pCategoryList.Insert(place < 0 ? m_pCategoryList.Count : place, new StCategory(category, start, end, texts));
    }
}
