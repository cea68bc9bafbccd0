/*
 * Encodes values into one rented array, choosing the form of integers, strings and headers by
 * their size. MsgPackSerializer.Pack creates a writer, a record plan fills it by reference, and
 * Finish takes out the bytes and ends its use. Room comes from Reserve, directly or through
 * Tagged, and Reserve calls Grow when the array is too short. MessagePack has no end marks for
 * arrays and maps, so whoever writes a header must follow it with just as many values as it
 * announced.
 */
using System.Buffers;
using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Text;

namespace K7.Api.Codec;

/// <summary>Writes MessagePack into a pooled buffer that grows. Signed numbers never take an unsigned form.</summary>
/// <remarks>
/// Emitted code calls the small methods from a thousand places. Inlined there, they would take a third of a second to compile.
/// </remarks>
/// <param name="size">How much room to begin with.</param>
/// <param name="keyed">The record types to write with their keys, the others being bare arrays of values; null for all.</param>
internal ref struct MsgPackWriter(int size, IReadOnlySet<Type>? keyed)
{
    private delegate void Element<in T>(scoped ref MsgPackWriter writer, T value);

    /// <summary>
    /// The rented array may be longer than asked for and can hold leftovers of earlier use, so only
    /// the bytes below position count.
    /// </summary>
    private byte[] buffer = ArrayPool<byte>.Shared.Rent(size);
    private int position;

    public readonly bool IsKeyed(Type record) => keyed is null || keyed.Contains(record);

    /// <summary>What was written. The buffer goes back to the pool, so nothing can follow.</summary>
    public byte[] Finish()
    {
        var written = buffer.AsSpan(0, position).ToArray();
        ArrayPool<byte>.Shared.Return(buffer);
        // Once something was written, a further write fails in Grow, whose slice up to position no
        // longer fits, instead of changing an array that the pool may have lent to others.
        buffer = [];
        return written;
    }

    public void WriteNil() => Reserve(1)[0] = MsgPackCode.Nil;

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(int value)
    {
        // The low byte is the code itself: 5 gives 0x05, -1 gives 0xff and -32 gives 0xe0.
        if (value is >= -32 and <= 127)
            Reserve(1)[0] = (byte)value;
        else
            WriteLong(value);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(long value)
    {
        if (value is >= -32 and <= 127)
            Reserve(1)[0] = (byte)value;
        else
            WriteLong(value);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(uint value)
    {
        // An unsigned 200 takes cc c8, whereas the signed overloads write d1 00 c8, as 200 is
        // beyond a signed byte.
        if (value <= 127)
            Reserve(1)[0] = (byte)value;
        else if (value <= byte.MaxValue)
            Tagged(MsgPackCode.UInt8, 1)[0] = (byte)value;
        else if (value <= ushort.MaxValue)
            BinaryPrimitives.WriteUInt16BigEndian(Tagged(MsgPackCode.UInt16, 2), (ushort)value);
        else
            BinaryPrimitives.WriteUInt32BigEndian(Tagged(MsgPackCode.UInt32, 4), value);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(float value) => BinaryPrimitives.WriteSingleBigEndian(Tagged(MsgPackCode.Float32, 4), value);

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(int? value)
    {
        if (value is int number)
            Write(number);
        else
            WriteNil();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(uint? value)
    {
        if (value is uint number)
            Write(number);
        else
            WriteNil();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(long? value)
    {
        if (value is long number)
            Write(number);
        else
            WriteNil();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    public void Write(string? value)
    {
        if (value is null)
        {
            WriteNil();
            return;
        }
        // Bytes decide the header, not chars: sixteen é are 32 bytes and need Str8.
        var length = Encoding.UTF8.GetByteCount(value);
        if (length <= 31)
            Reserve(1)[0] = (byte)(MsgPackCode.FixStr + length);
        else if (length <= byte.MaxValue)
            Tagged(MsgPackCode.Str8, 1)[0] = (byte)length;
        else if (length <= ushort.MaxValue)
            BinaryPrimitives.WriteUInt16BigEndian(Tagged(MsgPackCode.Str16, 2), (ushort)length);
        else
            BinaryPrimitives.WriteInt32BigEndian(Tagged(MsgPackCode.Str32, 4), length);
        // Reserved only after the header is filled in, as Grow may replace the array.
        Encoding.UTF8.GetBytes(value, Reserve(length));
    }

    /// <summary>
    /// The type of the item picks the overload, so a null item comes out as nil, and the maps of
    /// arrays and of maps below come back to these methods.
    /// </summary>
    public void Write(int[]? value) => WriteArray(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(uint[]? value) => WriteArray(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(long[]? value) => WriteArray(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(long?[]? value) => WriteArray(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(string?[]? value) => WriteArray(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(Dictionary<int, int>? value) => WriteMap(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(Dictionary<int, string?>? value) => WriteMap(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(Dictionary<int, int[]?>? value) => WriteMap(value, static (scoped ref writer, item) => writer.Write(item));

    public void Write(Dictionary<int, Dictionary<int, int>?>? value) =>
        WriteMap(value, static (scoped ref writer, item) => writer.Write(item));

    public void WriteArrayHeader(int count)
    {
        // Up to 15 items fit the low four bits, 0x90 to 0x9f, while 16 become dc 00 10.
        if (count <= 15)
            Reserve(1)[0] = (byte)(MsgPackCode.FixArray + count);
        else
            WriteCount(MsgPackCode.Array16, MsgPackCode.Array32, count);
    }

    public void WriteMapHeader(int count)
    {
        // The count is of pairs, so twice as many values have to follow, each key before its
        // value.
        if (count <= 15)
            Reserve(1)[0] = (byte)(MsgPackCode.FixMap + count);
        else
            WriteCount(MsgPackCode.Map16, MsgPackCode.Map32, count);
    }

    /// <summary>Adds bytes that are MessagePack already.</summary>
    public void WriteRaw(byte[] bytes) => bytes.CopyTo(Reserve(bytes.Length));

    private void WriteLong(long value)
    {
        // Tries the widths from the narrowest up: -100 takes d0 9c and 1,000 takes d1 03 e8.
        if (value == (sbyte)value)
            Tagged(MsgPackCode.Int8, 1)[0] = (byte)value;
        else if (value == (short)value)
            BinaryPrimitives.WriteInt16BigEndian(Tagged(MsgPackCode.Int16, 2), (short)value);
        else if (value == (int)value)
            BinaryPrimitives.WriteInt32BigEndian(Tagged(MsgPackCode.Int32, 4), (int)value);
        else
            BinaryPrimitives.WriteInt64BigEndian(Tagged(MsgPackCode.Int64, 8), value);
    }

    private void WriteCount(byte code16, byte code32, int count)
    {
        if (count <= ushort.MaxValue)
            BinaryPrimitives.WriteUInt16BigEndian(Tagged(code16, 2), (ushort)count);
        else
            BinaryPrimitives.WriteInt32BigEndian(Tagged(code32, 4), count);
    }

    private void WriteArray<T>(T[]? array, Element<T> write)
    {
        if (array is null)
        {
            WriteNil();
            return;
        }
        WriteArrayHeader(array.Length);
        foreach (var item in array)
            write(ref this, item);
    }

    private void WriteMap<T>(Dictionary<int, T>? map, Element<T> write)
    {
        if (map is null)
        {
            WriteNil();
            return;
        }
        WriteMapHeader(map.Count);
        foreach ((var key, var item) in map)
        {
            Write(key);
            write(ref this, item);
        }
    }

    private Span<byte> Tagged(byte code, int length)
    {
        var room = Reserve(1 + length);
        room[0] = code;
        return room[1..];
    }

    private Span<byte> Reserve(int length)
    {
        // Moves position at once, so the caller must fill the whole span, and do it before the
        // next call, since Grow may hand the array back to the pool.
        if (buffer.Length - position < length)
            Grow(length);
        var room = buffer.AsSpan(position, length);
        position += length;
        return room;
    }

    private void Grow(int length)
    {
        // Doubling keeps copying rare, and the second operand serves a single large value: 512
        // bytes with 500 used and 2,000 to come ask for 2,500.
        var larger = ArrayPool<byte>.Shared.Rent(Math.Max(2 * buffer.Length, position + length));
        buffer.AsSpan(0, position).CopyTo(larger);
        // Given back only after the copy, as another thread may rent it at once.
        ArrayPool<byte>.Shared.Return(buffer);
        buffer = larger;
    }
}
