/*
 * Decodes one MessagePack body in a single forward pass, with position as the cursor and allowance
 * as a budget of memory. MsgPackSerializer.Unpack makes a reader and passes it by reference to a
 * record plan, while PackedRecord.Split cuts out members with Skip and Position. Codes are looked
 * at with Peek, payloads are fetched with Take, and Spend is called before memory is allocated.
 * Bad input ends in Fail, which throws and doesn't wind the cursor back. Pass the reader by ref: a
 * copy would move its own cursor and spend its own allowance.
 */
using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Text;

namespace K7.Api.Codec;

/// <summary>
/// Reads values off a MessagePack body. The body may come from anywhere: every length is checked against the bytes that are left,
/// and what gets allocated stays in proportion to the body.
/// </summary>
internal ref struct MsgPackReader(ReadOnlySpan<byte> bytes)
{
    /// <summary>
    /// Takes the reader by ref, which Func cannot, so that reading an item moves the cursor of the
    /// reader that called it.
    /// </summary>
    private delegate T Element<T>(scoped ref MsgPackReader reader);

    // The densest honest body, records of one small number without keys, takes 16 bytes of memory for each of its own.
    private const int MemoryPerByte = 16;
    private const int MemoryAtLeast = 64 * 1024;

    private readonly ReadOnlySpan<byte> bytes = bytes;
    private int position;
    /// <summary>
    /// The flat part lets small bodies pay fixed costs such as the 128 for a map: a body of 1,000
    /// bytes may spend 65,536 + 16,000 = 81,536. Nothing spent is given back.
    /// </summary>
    private long allowance = MemoryAtLeast + (long)MemoryPerByte * bytes.Length;

    /// <summary>How many bytes have been read.</summary>
    public readonly int Position => position;

    /// <summary>Asked before a record is read, which may hold others that hold others.</summary>
    public void Enter(int memory)
    {
        // Memory and stack are separate limits: a chain of small records could stay within its
        // allowance and still overflow the stack, which .NET cannot catch. The probe turns that
        // into an ordinary MsgPackException.
        Spend(memory);
        if (!RuntimeHelpers.TryEnsureSufficientExecutionStack())
            Fail("The records are nested too deep.");
    }

    /// <summary>Books memory about to be allocated.</summary>
    public void Spend(long memory)
    {
        allowance -= memory;
        if (allowance < 0)
            Fail("The record would grow out of proportion to its bytes.");
    }

    /// <summary>Steps over a nil, if that is what comes next.</summary>
    public bool TryReadNil()
    {
        // Anything but nil leaves the cursor alone, so the caller can go on to read the value. The
        // typed readers below refuse nil, so a field that may be null has to be asked about here
        // first.
        if (Peek() != MsgPackCode.Nil)
            return false;
        position++;
        return true;
    }

    public int ReadInt32()
    {
        // The cast drops the upper 32 bits, and the comparison shows whether they mattered:
        // 3,000,000,000 turns into -1,294,967,296 and is refused.
        var value = ReadInt64();
        if (value != (int)value)
            Fail("A number is too large for its field.");
        return (int)value;
    }

    public uint ReadUInt32()
    {
        // The comparison keeps out negative numbers too, as -1 would turn into 4,294,967,295.
        var value = ReadInt64();
        if (value != (uint)value)
            Fail("A number is too large for its field.");
        return (uint)value;
    }

    public long ReadInt64()
    {
        var code = Peek();
        position++;
        // The one-byte forms hold the number in the code itself: 0x05 is 5, and read as a signed
        // byte 0xe0 is -32 and 0xff is -1.
        if (code <= MsgPackCode.FixIntMax)
            return code;
        if (code >= MsgPackCode.NegativeFixInt)
            return (sbyte)code;
        switch (code)
        {
            case MsgPackCode.UInt8:
                return Take(1)[0];
            case MsgPackCode.UInt16:
                return BinaryPrimitives.ReadUInt16BigEndian(Take(2));
            case MsgPackCode.UInt32:
                return BinaryPrimitives.ReadUInt32BigEndian(Take(4));
            case MsgPackCode.Int8:
                return (sbyte)Take(1)[0];
            case MsgPackCode.Int16:
                return BinaryPrimitives.ReadInt16BigEndian(Take(2));
            case MsgPackCode.Int32:
                return BinaryPrimitives.ReadInt32BigEndian(Take(4));
            case MsgPackCode.Int64:
                return BinaryPrimitives.ReadInt64BigEndian(Take(8));
            case MsgPackCode.UInt64:
                var value = BinaryPrimitives.ReadUInt64BigEndian(Take(8));
                if (value > long.MaxValue)
                    Fail("A number is too large for its field.");
                return (long)value;
            default:
                Fail("A number was expected.");
                return 0;
        }
    }

    public float ReadSingle()
    {
        // A double is narrowed and may lose digits. Integer codes are refused, even where a whole
        // number would do.
        var code = Peek();
        position++;
        if (code == MsgPackCode.Float32)
            return BinaryPrimitives.ReadSingleBigEndian(Take(4));
        if (code == MsgPackCode.Float64)
            return (float)BinaryPrimitives.ReadDoubleBigEndian(Take(8));
        Fail("A float was expected.");
        return 0;
    }

    public string ReadString()
    {
        var text = ReadStringBytes();
        if (text.Length == 0)
            return "";
        // UTF-8 never has fewer bytes than the string has chars, so two bytes of memory for each
        // byte read is an upper bound.
        Spend(24 + 2L * text.Length);
        return Encoding.UTF8.GetString(text);
    }

    /// <summary>
    /// A nil item stays at the default of its type: 0 here and in the other plain number arrays,
    /// null in the long? and string arrays.
    /// </summary>
    public int[] ReadInt32Array() => ReadArray(static (scoped ref reader) => reader.ReadInt32(), sizeof(int));

    public uint[] ReadUInt32Array() => ReadArray(static (scoped ref reader) => reader.ReadUInt32(), sizeof(uint));

    public long[] ReadInt64Array() => ReadArray(static (scoped ref reader) => reader.ReadInt64(), sizeof(long));

    /// <summary>
    /// A long? takes 16 bytes with its flag, just what a one-byte item adds to the allowance.
    /// </summary>
    public long?[] ReadNullableInt64Array() =>
        ReadArray<long?>(static (scoped ref reader) => reader.ReadInt64(), 2 * sizeof(long));

    public string?[] ReadStringArray() => ReadArray<string?>(static (scoped ref reader) => reader.ReadString(), sizeof(long));

    public Dictionary<int, int> ReadInt32Map() => ReadMap(static (scoped ref reader) => reader.ReadInt32());

    public Dictionary<int, string?> ReadStringMap() => ReadMap<string?>(static (scoped ref reader) => reader.ReadString());

    public Dictionary<int, int[]?> ReadInt32ArrayMap() => ReadMap<int[]?>(static (scoped ref reader) => reader.ReadInt32Array());

    public Dictionary<int, Dictionary<int, int>?> ReadInt32MapMap() =>
        ReadMap<Dictionary<int, int>?>(static (scoped ref reader) => reader.ReadInt32Map());

    /// <summary>The number of items that follow.</summary>
    public int OpenArray()
    {
        var code = Peek();
        position++;
        uint count = 0;
        if (code is >= MsgPackCode.FixArray and < MsgPackCode.FixStr)
            count = (uint)(code - MsgPackCode.FixArray);
        else if (code == MsgPackCode.Array16)
            count = BinaryPrimitives.ReadUInt16BigEndian(Take(2));
        else if (code == MsgPackCode.Array32)
            count = BinaryPrimitives.ReadUInt32BigEndian(Take(4));
        else
            Fail("An array was expected.");
        // An item takes at least one byte, so a header that claims four billion items in a short
        // body fails here, before anything is allocated.
        return Within(count, 1);
    }

    /// <summary>The number of key and value pairs that follow, if a map comes next.</summary>
    public bool TryOpenMap(out int count)
    {
        // On false nothing has been consumed, so the caller can still read the value as something
        // else, such as an array.
        var code = Peek();
        if (code is >= MsgPackCode.FixMap and < MsgPackCode.FixArray)
        {
            position++;
            count = Within((uint)(code - MsgPackCode.FixMap), 2);
            return true;
        }
        if (code is MsgPackCode.Map16 or MsgPackCode.Map32)
        {
            position++;
            var isShort = code == MsgPackCode.Map16;
            var pairs = isShort ? BinaryPrimitives.ReadUInt16BigEndian(Take(2)) : BinaryPrimitives.ReadUInt32BigEndian(Take(4));
            count = Within(pairs, 2);
            return true;
        }
        count = 0;
        return false;
    }

    /// <summary>
    /// Which of the keys comes next, or -1 for a stranger. Keys mostly come in order, so the expected one is tried first, by its
    /// bytes with the string's header.
    /// </summary>
    public int MatchKey(byte[][] keys, int expected)
    {
        // The header holds the length, so a key can't match a longer name that starts with it: id
        // is a2 69 64, while ids begins with a3.
        if (expected < keys.Length && bytes[position..].StartsWith(keys[expected]))
        {
            position += keys[expected].Length;
            return expected;
        }
        var name = ReadStringBytes();
        // The search goes round from the expected key: with five keys and 3 expected it tries 3,
        // 4, 0, 1, 2. The cursor now stands at the value, which the caller must read or, on -1,
        // skip.
        for (int tried = 0, key = expected; tried < keys.Length; tried++, key++)
        {
            if (key >= keys.Length)
                key = 0;
            // Only the text is compared. The cut takes two bytes off a key with a Str8 header and
            // one off the fix form, so keys must have one of these two.
            if (name.SequenceEqual(keys[key].AsSpan(keys[key][0] == MsgPackCode.Str8 ? 2 : 1)))
                return key;
        }
        return -1;
    }

    /// <summary>Steps over a value with all it holds, however deep that goes.</summary>
    public void Skip()
    {
        // Counts the values still owed instead of recursing, so depth costs no stack. For 82 01 02
        // 03 04 the map turns 1 into 5, the loop takes off 1, and the four numbers bring it to 0.
        // A count that is too high ends at Peek, since each turn uses up at least one byte.
        for (long values = 1; values > 0; values--)
        {
            var code = Peek();
            position++;
            switch (code)
            {
                // The order of the first cases matters: each upper bound relies on the lower codes
                // having been caught above it.
                case <= MsgPackCode.FixIntMax or >= MsgPackCode.NegativeFixInt:
                    break;
                case < MsgPackCode.FixArray:
                    values += 2 * (code - MsgPackCode.FixMap);
                    break;
                case < MsgPackCode.FixStr:
                    values += code - MsgPackCode.FixArray;
                    break;
                case < MsgPackCode.Nil:
                    Take(code - MsgPackCode.FixStr);
                    break;
                case MsgPackCode.Nil or MsgPackCode.False or MsgPackCode.True:
                    break;
                case MsgPackCode.Int8 or MsgPackCode.UInt8:
                    Take(1);
                    break;
                case MsgPackCode.Int16 or MsgPackCode.UInt16:
                    Take(2);
                    break;
                case MsgPackCode.Int32 or MsgPackCode.UInt32 or MsgPackCode.Float32:
                    Take(4);
                    break;
                case MsgPackCode.Int64 or MsgPackCode.UInt64 or MsgPackCode.Float64:
                    Take(8);
                    break;
                case MsgPackCode.Str8 or MsgPackCode.Bin8:
                    Take(Take(1)[0]);
                    break;
                case MsgPackCode.Str16 or MsgPackCode.Bin16:
                    Take(BinaryPrimitives.ReadUInt16BigEndian(Take(2)));
                    break;
                case MsgPackCode.Str32 or MsgPackCode.Bin32:
                    Take(BinaryPrimitives.ReadUInt32BigEndian(Take(4)));
                    break;
                case MsgPackCode.Ext8:
                    // The extra byte is the extension's type, which its length leaves out.
                    Take(1 + Take(1)[0]);
                    break;
                case MsgPackCode.Ext16:
                    Take(1 + BinaryPrimitives.ReadUInt16BigEndian(Take(2)));
                    break;
                case MsgPackCode.Ext32:
                    // The long keeps the largest length, 4,294,967,295, from wrapping to 0 when 1
                    // is added.
                    Take(1L + BinaryPrimitives.ReadUInt32BigEndian(Take(4)));
                    break;
                case >= MsgPackCode.FixExt1 and <= MsgPackCode.FixExt16:
                    // The data doubles from code to code: 0xd4 has 1 byte, 0xd6 has 4 and 0xd8 has
                    // 16.
                    Take(1 + (1 << (code - MsgPackCode.FixExt1)));
                    break;
                case MsgPackCode.Array16:
                    values += BinaryPrimitives.ReadUInt16BigEndian(Take(2));
                    break;
                case MsgPackCode.Array32:
                    values += BinaryPrimitives.ReadUInt32BigEndian(Take(4));
                    break;
                case MsgPackCode.Map16:
                    values += 2 * BinaryPrimitives.ReadUInt16BigEndian(Take(2));
                    break;
                case MsgPackCode.Map32:
                    values += 2L * BinaryPrimitives.ReadUInt32BigEndian(Take(4));
                    break;
                default:
                    Fail("No value begins like this.");
                    break;
            }
        }
    }

    private T[] ReadArray<T>(Element<T> read, int size)
    {
        var count = OpenArray();
        if (count == 0)
            return [];
        Spend(24 + (long)size * count);
        var array = new T[count];
        for (var i = 0; i < count; i++)
        {
            if (!TryReadNil())
                array[i] = read(ref this);
        }
        return array;
    }

    private Dictionary<int, T> ReadMap<T>(Element<T> read)
    {
        if (!TryOpenMap(out var count))
            Fail("A map was expected.");
        // A pair has at least two bytes, which earn 32, as much as is booked for it here. What the
        // items allocate is booked by their own readers.
        Spend(128 + 32L * count);
        var map = new Dictionary<int, T>(count);
        for (; count > 0; count--)
        {
            var key = ReadInt32();
            // A key that comes twice keeps its last value.
            map[key] = TryReadNil() ? default! : read(ref this);
        }
        return map;
    }

    /// <summary>
    /// Returns a slice of the body without copying it, so MatchKey can compare names without
    /// allocating.
    /// </summary>
    private ReadOnlySpan<byte> ReadStringBytes()
    {
        var code = Peek();
        position++;
        if (code is >= MsgPackCode.FixStr and < MsgPackCode.Nil)
            return Take(code - MsgPackCode.FixStr);
        if (code == MsgPackCode.Str8)
            return Take(Take(1)[0]);
        if (code == MsgPackCode.Str16)
            return Take(BinaryPrimitives.ReadUInt16BigEndian(Take(2)));
        if (code == MsgPackCode.Str32)
            return Take(BinaryPrimitives.ReadUInt32BigEndian(Take(4)));
        Fail("A string was expected.");
        return default;
    }

    private readonly byte Peek()
    {
        if ((uint)position >= (uint)bytes.Length)
            Fail("The bytes end too early.");
        return bytes[position];
    }

    private ReadOnlySpan<byte> Take(long count)
    {
        // A length can reach 4,294,967,296 here, so it is compared as a long. Past the check it
        // fits an int.
        if (count > bytes.Length - position)
            Fail("The bytes end too early.");
        var taken = bytes.Slice(position, (int)count);
        position += (int)count;
        return taken;
    }

    // A count of values is sound when each can have its least number of bytes.
    private readonly int Within(uint count, int bytesEach)
    {
        if ((long)count * bytesEach > bytes.Length - position)
            Fail("The bytes end too early.");
        return (int)count;
    }

    [DoesNotReturn]
    private static void Fail(string message) => throw new MsgPackException(message);
}
