/*
 * Turns MessagePack bytes into readable text by walking them once from front to back.
 * MsgPackToJson starts the walk, and parse picks the kind of value by its first byte; Map and
 * Array call parse again for what they contain. Each helper takes an index and returns the one
 * after what it has read, so a wrong step in one garbles all that follows.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace K7.Game.Comm;

/// <summary>
/// Writes MessagePack as text to look at. It resembles JSON, but texts are not escaped, binary data becomes a run of
/// digits, and extensions leave their place empty.
/// </summary>
public static partial class MsgPackJsonEncoder
{
    /// <summary>The text of the first value; empty for nothing.</summary>
    public static string MsgPackToJson(byte[]? msgPackBin)
    {
        if (msgPackBin is null)
            return "";
        var text = new StringBuilder(1024);
        // The returned index is dropped, so bytes after the first value are ignored. An empty
        // array throws, unlike null.
        parse(msgPackBin, 0, text);
        return text.ToString();
    }

    /// <summary>
    /// Appends the value that begins at the index and returns where the next one begins. Fails when the bytes end
    /// inside it.
    /// </summary>
    public static int parse(byte[] msgPackBin, int currentIndex, StringBuilder sb)
    {
        // Each level of nesting is a further call, and a single byte such as 0x91 opens one. This
        // throws an exception that can be caught, where a stack overflow would end the process.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        var code = msgPackBin[currentIndex];
        var at = currentIndex + 1;
        // The order matters: a case with only an upper bound relies on those above it having taken
        // the lower codes.
        switch (code)
        {
            case <= 0x7f:
                sb.Append(code);
                return at;
            case <= 0x8f:
                return Map(msgPackBin, at, code & 0x0f, sb);
            case <= 0x9f:
                return Array(msgPackBin, at, code & 0x0f, sb);
            case <= 0xbf:
                return Text(msgPackBin, at, code & 0x1f, sb);
            case 0xc0:
                sb.Append("null");
                return at;
            case 0xc1:
                return at;
            case 0xc2:
                sb.Append("false");
                return at;
            case 0xc3:
                sb.Append("true");
                return at;
            case <= 0xc6:
                // The code gives the width of the length field: 0xc4, 0xc5 and 0xc6 make 1, 2 and
                // 4 bytes.
                at = Length(msgPackBin, at, 1 << (code - 0xc4), out var size);
                foreach (var octet in msgPackBin.AsSpan(at, size))
                    sb.Append(octet);
                return at + size;
            case <= 0xc9:
                at = Length(msgPackBin, at, 1 << (code - 0xc7), out size);
                // The span is taken only to fail when the bytes run out. The extra 1 is the type
                // byte, which the size does not count.
                return at + msgPackBin.AsSpan(at, 1 + size).Length;
            case 0xca:
                var single = BinaryPrimitives.ReadSingleBigEndian(msgPackBin.AsSpan(at));
                sb.Append(single.ToString("0.0########", CultureInfo.InvariantCulture));
                return at + 4;
            case 0xcb:
                var number = BinaryPrimitives.ReadDoubleBigEndian(msgPackBin.AsSpan(at));
                sb.Append(number.ToString("0.0################", CultureInfo.InvariantCulture));
                return at + 8;
            case <= 0xcf:
                size = 1 << (code - 0xcc);
                sb.Append(Bits(msgPackBin, at, size));
                return at + size;
            case <= 0xd3:
                size = 1 << (code - 0xd0);
                var unused = 64 - 8 * size;
                // Moves the sign bit to the top and back again, which fills the upper bits with
                // it: for the single byte 0xfe, shifting by 56 both ways gives -2.
                sb.Append((long)(Bits(msgPackBin, at, size) << unused) >> unused);
                return at + size;
            case <= 0xd8:
                return at + msgPackBin.AsSpan(at, 1 + (1 << (code - 0xd4))).Length;
            case <= 0xdb:
                at = Length(msgPackBin, at, 1 << (code - 0xd9), out size);
                return Text(msgPackBin, at, size, sb);
            case <= 0xdd:
                // Arrays and maps have no form with a one-byte count, so the widths start at 2.
                at = Length(msgPackBin, at, 2 << (code - 0xdc), out size);
                return Array(msgPackBin, at, size, sb);
            case <= 0xdf:
                at = Length(msgPackBin, at, 2 << (code - 0xde), out size);
                return Map(msgPackBin, at, size, sb);
            default:
                sb.Append((sbyte)code);
                return at;
        }
    }

    private static int Map(byte[] bytes, int at, int count, StringBuilder sb)
    {
        sb.Append('{');
        for (var i = 0; i < count; i++)
        {
            at = parse(bytes, at, i == 0 ? sb : sb.Append(','));
            // Keys go through parse like values, so a key that is a number appears without quotes.
            at = parse(bytes, at, sb.Append(':'));
        }
        sb.Append('}');
        return at;
    }

    private static int Array(byte[] bytes, int at, int count, StringBuilder sb)
    {
        sb.Append('[');
        for (var i = 0; i < count; i++)
            at = parse(bytes, at, i == 0 ? sb : sb.Append(','));
        sb.Append(']');
        return at;
    }

    private static int Text(byte[] bytes, int at, int size, StringBuilder sb)
    {
        sb.Append('"').Append(Encoding.UTF8.GetString(bytes, at, size)).Append('"');
        return at + size;
    }

    private static int Length(byte[] bytes, int at, int width, out int length)
    {
        // A length above 2147483647 throws an OverflowException here instead of turning negative.
        length = checked((int)Bits(bytes, at, width));
        return at + width;
    }

    private static ulong Bits(byte[] bytes, int at, int width)
    {
        // The highest byte comes first: 0x01 0x2c gives 1 * 256 + 44 = 300.
        var bits = 0ul;
        foreach (var octet in bytes.AsSpan(at, width))
            bits = bits << 8 | octet;
        return bits;
    }
}
