/*
 * Converts objects to and from MessagePack by their public fields, either as maps keyed by field
 * name or as arrays by position. Read and Write deal with headers and nil, then hand each field to
 * a delegate that EmitReader or EmitWriter builds at first use. Where a field holds a record or an
 * array of records, the emitted code calls that type's own plan, so nested data is walked from
 * plan to plan.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace K7.Api.Codec;

/// <summary>
/// How records of one type go to and from MessagePack. There is one plan for a type, made at first use and shared by all threads.
/// It holds code emitted for the type's fields, so that values cost no reflection.
/// </summary>
internal sealed class RecordPlan<T> where T : class, new()
{
    public static readonly RecordPlan<T> Instance = new();

    private delegate void FieldReader(ref MsgPackReader reader, T record, int field);

    private delegate void FieldWriter(ref MsgPackWriter writer, T record, int field);

    /// <summary>
    /// The index in this array numbers a field everywhere: in keys, in the emitted switch and in
    /// the array form on the wire.
    /// </summary>
    private readonly FieldInfo[] fields;
    private readonly byte[][] keys;
    private readonly int memory;
    /// <summary>
    /// Null until the first Read. Threads that meet null together each emit an equivalent delegate,
    /// and the last one stored stays.
    /// </summary>
    private FieldReader? readField;
    private FieldWriter? writeField;

    /// <summary>
    /// Reflection promises no field order, so sorting fixes it, inherited fields included. In plain
    /// ordinal order '_' follows the digits; as a space it puts "a_b" before "a1". No other plan is
    /// touched here, so types may refer to each other.
    /// </summary>
    private RecordPlan()
    {
        // On the wire "_" comes before digits, and digits before letters.
        fields = [.. typeof(T).GetFields().OrderBy(field => field.Name.Replace('_', ' '), StringComparer.Ordinal)];
        keys = [.. fields.Select(field => KeyOf(field.Name))];
        memory = 16 + fields.Sum(field => MemoryOf(field.FieldType));
    }

    public T? Read(ref MsgPackReader reader)
    {
        if (reader.TryReadNil())
            return null;
        reader.Enter(memory);
        var record = new T();
        var read = readField ??= EmitReader();
        if (reader.TryOpenMap(out var count))
        {
            var field = -1;
            for (; count > 0; count--)
            {
                // The index after the last known key goes along as a hint for keys that come in
                // order. It equals keys.Length once the last field has been matched.
                var found = reader.MatchKey(keys, field + 1);
                if (found < 0)
                    reader.Skip();
                else if (!reader.TryReadNil())
                    read(ref reader, record, found);
                // An unknown key leaves the hint where it was.
                if (found >= 0)
                    field = found;
            }
        }
        else
        {
            count = reader.OpenArray();
            for (var field = 0; field < count; field++)
            {
                // Surplus elements are skipped; with a shorter array the remaining fields keep
                // their defaults.
                if (field >= keys.Length)
                    reader.Skip();
                else if (!reader.TryReadNil())
                    read(ref reader, record, field);
            }
        }
        return record;
    }

    public T?[] ReadArray(ref MsgPackReader reader)
    {
        var count = reader.OpenArray();
        if (count == 0)
            return [];
        // Counted before the array is allocated. 8L keeps the product from overflowing int, as 8 ×
        // 300,000,000 would.
        reader.Spend(24 + 8L * count);
        var records = new T?[count];
        for (var i = 0; i < records.Length; i++)
            records[i] = Read(ref reader);
        return records;
    }

    public void Write(ref MsgPackWriter writer, T? record)
    {
        if (record is null)
        {
            writer.WriteNil();
            return;
        }
        var write = writeField ??= EmitWriter();
        var keyed = writer.IsKeyed(typeof(T));
        if (keyed)
            writer.WriteMapHeader(keys.Length);
        else
            writer.WriteArrayHeader(keys.Length);
        // Null fields are written too, so the number of entries matches the header.
        for (var field = 0; field < keys.Length; field++)
        {
            if (keyed)
                writer.WriteRaw(keys[field]);
            write(ref writer, record, field);
        }
    }

    public void WriteArray(ref MsgPackWriter writer, T?[]? records)
    {
        if (records is null)
        {
            writer.WriteNil();
            return;
        }
        writer.WriteArrayHeader(records.Length);
        foreach (var record in records)
            Write(ref writer, record);
    }

    // switch (field) { case 0: record.a = reader.ReadInt32(); return; case 1: ... }
    private FieldReader EmitReader() => Emit<FieldReader>(typeof(MsgPackReader), (code, field) =>
    {
        var type = field.FieldType;
        var value = Nullable.GetUnderlyingType(type) ?? type;
        // Stfld needs the record on the stack beneath the value, so it is pushed first.
        code.Emit(OpCodes.Ldarg_1);
        if (PlanOf(type) is Type plan)
        {
            code.Emit(OpCodes.Ldsfld, plan.GetField(nameof(Instance))!);
            code.Emit(OpCodes.Ldarg_0);
            code.Emit(OpCodes.Call, plan.GetMethod(type.IsArray ? nameof(ReadArray) : nameof(Read))!);
        }
        else
        {
            // Single throws unless exactly one method fits, so a field of a new type needs its own
            // Read method, and two with the same return type break the first Read.
            code.Emit(OpCodes.Ldarg_0);
            // The reader has one Read method for each type of value that is no record.
            code.Emit(OpCodes.Call, typeof(MsgPackReader).GetMethods()
                .Single(method => method.ReturnType == value && method.Name.StartsWith("Read", StringComparison.Ordinal)));
        }
        // A long? field is read as long and then wrapped; nil never gets here, as Read has
        // consumed it.
        if (value != type)
            code.Emit(OpCodes.Newobj, type.GetConstructor([value])!);
        code.Emit(OpCodes.Stfld, field);
    });

    // switch (field) { case 0: writer.Write(record.a); return; case 1: ... }
    private FieldWriter EmitWriter() => Emit<FieldWriter>(typeof(MsgPackWriter), (code, field) =>
    {
        var type = field.FieldType;
        var plan = PlanOf(type);
        if (plan is not null)
            code.Emit(OpCodes.Ldsfld, plan.GetField(nameof(Instance))!);
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(OpCodes.Ldfld, field);
        code.Emit(OpCodes.Call, plan is null
            ? typeof(MsgPackWriter).GetMethod(nameof(MsgPackWriter.Write), [type])!
            : plan.GetMethod(type.IsArray ? nameof(WriteArray) : nameof(Write))!);
    });

    /// <summary>
    /// An index outside the switch falls through to the first Ret and does nothing.
    /// </summary>
    private TDelegate Emit<TDelegate>(Type stream, Action<ILGenerator, FieldInfo> emitField) where TDelegate : Delegate
    {
        Type[] parameters = [stream.MakeByRefType(), typeof(T), typeof(int)];
        var method = new DynamicMethod(typeof(T).Name, null, parameters, typeof(MsgPackCode).Module, skipVisibility: true);
        var code = method.GetILGenerator();
        Label[] cases = [.. fields.Select(_ => code.DefineLabel())];
        code.Emit(OpCodes.Ldarg_2);
        code.Emit(OpCodes.Switch, cases);
        code.Emit(OpCodes.Ret);
        for (var i = 0; i < fields.Length; i++)
        {
            code.MarkLabel(cases[i]);
            emitField(code, fields[i]);
            code.Emit(OpCodes.Ret);
        }
        return method.CreateDelegate<TDelegate>();
    }

    // The plan that reads and writes a field's values, when these are records or arrays of records.
    private static Type? PlanOf(Type field)
    {
        // UDeckBattleObject[] gives the plan of UDeckBattleObject, while int[], long?, string and
        // dictionaries give null and are left to the reader and writer themselves.
        var type = field.GetElementType() ?? field;
        return type.IsClass && !type.IsGenericType && type != typeof(string) ? typeof(RecordPlan<>).MakeGenericType(type) : null;
    }

    // The key as it stands in a body, header included.
    private static byte[] KeyOf(string name)
    {
        var writer = new MsgPackWriter(64, null);
        writer.Write(name);
        return writer.Finish();
    }

    /// <summary>
    /// Estimates a field's bytes in a 64-bit process. DeckBattleObject comes to 16 + 4 + 5 × 16 + 4
    /// = 104.
    /// </summary>
    private static int MemoryOf(Type field) =>
        field == typeof(long?) ? 16 : field == typeof(int) || field == typeof(uint) || field == typeof(float) ? 4 : 8;
}
