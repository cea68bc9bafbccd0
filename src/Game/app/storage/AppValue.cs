namespace K7.Game;

/// <summary>
/// Values under names, of four kinds. The kinds are kept apart: the same name may stand for a number and for a text. A
/// value set to what it already is changes nothing, so callers set and save as often as they like.
/// </summary>
public class AppValue
{
    private const float SameFloat = 0.001f;

    protected readonly Dictionary<string, int> m_ints = [];
    protected readonly Dictionary<string, float> m_floats = [];
    protected readonly Dictionary<string, string> m_strings = [];
    protected readonly Dictionary<string, object> m_objects = [];

    private bool m_isRenew;

    /// <summary>Whether anything changed since the last save.</summary>
    public bool IsRenew
    {
        get => m_isRenew;
        set => m_isRenew = value;
    }

    public void SetInt(string key, int value) => Set(m_ints, key, value, static (a, b) => a == b);

    public void SetFloat(string key, float value) => Set(m_floats, key, value, static (a, b) => Math.Abs(a - b) <= SameFloat);

    public void SetString(string key, string value) => Set(m_strings, key, value, static (a, b) => a == b);

    public void SetObject(string key, object value) => Set(m_objects, key, value, ReferenceEquals);

    public int GetInt(string key, int def) => m_ints.GetValueOrDefault(key, def);

    public float GetFloat(string key, float def) => m_floats.GetValueOrDefault(key, def);

    public string GetString(string key, string def) => m_strings.GetValueOrDefault(key, def);

    public object? GetObject(string key, object? def) => m_objects.TryGetValue(key, out var value) ? value : def;

    public bool IsInt(string key) => m_ints.ContainsKey(key);

    public bool IsFloat(string key) => m_floats.ContainsKey(key);

    public bool IsString(string key) => m_strings.ContainsKey(key);

    public bool IsObject(string key) => m_objects.ContainsKey(key);

    public void DeleteInt(string key) => m_isRenew |= m_ints.Remove(key);

    public void DeleteFloat(string key) => m_isRenew |= m_floats.Remove(key);

    public void DeleteString(string key) => m_isRenew |= m_strings.Remove(key);

    public void DeleteObject(string key) => m_isRenew |= m_objects.Remove(key);

    public void Clear()
    {
        m_ints.Clear();
        m_floats.Clear();
        m_strings.Clear();
        m_objects.Clear();
        m_isRenew = true;
    }

    /// <summary>Takes over what the other has and this one lacks.</summary>
    public void Merge(AppValue other)
    {
        Add(m_ints, other.m_ints);
        Add(m_floats, other.m_floats);
        Add(m_strings, other.m_strings);
        Add(m_objects, other.m_objects);
    }

    private void Set<T>(Dictionary<string, T> map, string key, T value, Func<T, T, bool> isSame)
    {
        if (map.TryGetValue(key, out var old) && isSame(old, value))
            return;
        map[key] = value;
        m_isRenew = true;
    }

    private void Add<T>(Dictionary<string, T> map, Dictionary<string, T> others)
    {
        foreach (var (key, value) in others)
            m_isRenew |= map.TryAdd(key, value);
    }
}
