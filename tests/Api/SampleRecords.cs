/*
 * Builds a record by reflection, going down through its public fields and drawing each value by
 * the field's type, name and row. All draws come from one shared random sequence, so a result
 * depends on the seed and on everything made before it.
 */
using System.Reflection;

namespace K7.Api.Samples;

/// <summary>Fills records of any type with plausible values, always the same for the same seed.</summary>
public sealed class SampleRecords(int seed)
{
    private readonly Random random = new(seed);

    /// <summary>How many rows an array gets, by the name of its field.</summary>
    public Func<string, int> Rows { get; init; } = _ => 2;

    /// <summary>How many of a hundred values that may be null are.</summary>
    public int Nulls { get; init; } = 20;

    public T Make<T>() => (T)Make(typeof(T), "", 0)!;

    public object Make(Type record) => Make(record, "", 0)!;

    private object? Make(Type type, string name, int row)
    {
        if (type == typeof(int))
            return Number(name, row);
        if (type == typeof(uint))
            return (uint)Number(name, row);
        if (type == typeof(long))
            return (long)Number(name, row);
        if (type == typeof(float))
            return random.Next(1000) / 10f;
        if (type == typeof(string))
            return Text(name, row);
        if (Nullable.GetUnderlyingType(type) is Type value)
            return Make(value, name, row);
        // Elements get their index as row. They are never null themselves; only fields of records
        // can be.
        if (type.GetElementType() is Type element)
        {
            var array = Array.CreateInstance(element, Rows(name));
            for (var i = 0; i < array.Length; i++)
                array.SetValue(Make(element, name, i), i);
            return array;
        }
        var record = Activator.CreateInstance(type)!;
        if (record is System.Collections.IDictionary map)
        {
            // Keys are boxed ints, so only maps with int keys can be filled. The key serves as the
            // row of its value.
            for (var key = 1; key <= 4; key++)
                map[key] = Make(type.GenericTypeArguments[1], name, key);
            return record;
        }
        foreach (var field in type.GetFields())
        {
            var canBeNull = !field.FieldType.IsValueType || Nullable.GetUnderlyingType(field.FieldType) is not null;
            // With Nulls at 0 nothing stays null. A type that contains itself ends only at a null
            // or an array without rows.
            if (!canBeNull || random.Next(100) >= Nulls)
                field.SetValue(record, Make(field.FieldType, field.Name, row));
        }
        return record;
    }

    /// <summary>
    /// Ids differ between rows: row 0 gives 1 or 1001, row 1 gives 2 or 1002. Other numbers are
    /// mostly below 100, with a quarter drawn from up to 99,999, so short and long encodings both
    /// occur.
    /// </summary>
    private int Number(string name, int row) =>
        name.EndsWith("_flag") ? random.Next(2) :
        name.EndsWith("_no") || name.EndsWith("_id") ? 1 + row + random.Next(2) * 1000 :
        random.Next(4) == 0 ? random.Next(100_000) : random.Next(100);

    /// <summary>
    /// Months wrap after twelve rows: row 13 gives 2026-02-01 00:00:00.
    /// </summary>
    private static string Text(string name, int row) =>
        name.EndsWith("_date") ? $"2026-{1 + row % 12:00}-01 00:00:00" : $"{name} {row}";
}
