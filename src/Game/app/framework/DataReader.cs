using System.Buffers.Binary;
using System.Text;

namespace TovarLib;

/// <summary>Reads little-endian numbers and texts one after the other. Behind the end there is nothing but zeros.</summary>
public sealed class DataReader(byte[] buf, int size, uint address = 0)
{
    private const uint LongestText = 1023;

    /// <summary>Where the next value is read.</summary>
    public uint Address { get; set; } = address;

    public byte getU8() => (byte)getUByte(1);

    public ushort getU16() => (ushort)getUByte(2);

    public uint getU32() => getUByte(4);

    public sbyte get8() => (sbyte)getUByte(1);

    public short get16() => (short)getUByte(2);

    public int get32() => (int)getUByte(4);

    public int getByte(int count) => (int)getUByte(count);

    /// <summary>A number of 1, 2 or 4 bytes.</summary>
    public uint getUByte(int count)
    {
        if (Address >= size || count is not (1 or 2 or 4))
            return 0;
        if (Address + count > size)
        {
            Address = (uint)size;
            return 0;
        }
        var bytes = buf.AsSpan((int)Address, count);
        Address += (uint)count;
        return count switch
        {
            1 => bytes[0],
            2 => BinaryPrimitives.ReadUInt16LittleEndian(bytes),
            _ => BinaryPrimitives.ReadUInt32LittleEndian(bytes),
        };
    }

    /// <summary>So many characters of two bytes behind the prefix; nothing when there are too many of them.</summary>
    public string? getString(string? prefix, uint count)
    {
        if (prefix is null || count > LongestText)
            return null;
        var text = new StringBuilder(prefix);
        for (; count > 0; count--)
            text.Append(getU16() is var unit && char.IsSurrogate((char)unit) ? '\uFFFD' : (char)unit);
        return text.ToString();
    }
}
