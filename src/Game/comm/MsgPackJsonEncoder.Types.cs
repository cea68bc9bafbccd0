/*
 * Sorts the first byte of a MessagePack value into its kind by fixed ranges and single codes. The
 * ranges do not overlap: each byte answers to exactly one of these tests, except 0xc1, which
 * answers to none. The parse method does not call them but has the same limits in its own switch,
 * so the two must agree.
 */
namespace K7.Game.Comm;

// What the first byte of a value says that it is.
public static partial class MsgPackJsonEncoder
{
    /// <summary>
    /// The byte is itself the number, 0 to 127.
    /// </summary>
    public static bool IsPositiveFixint(byte type) => type <= 0x7f;
    /// <summary>
    /// The low four bits hold the count of pairs: 0x82 begins a map of two.
    /// </summary>
    public static bool IsFixmap(byte type) => type is >= 0x80 and <= 0x8f;
    public static bool IsFixarray(byte type) => type is >= 0x90 and <= 0x9f;
    /// <summary>
    /// The low five bits hold the length in bytes, not characters, so 31 at most.
    /// </summary>
    public static bool IsFixstr(byte type) => type is >= 0xa0 and <= 0xbf;
    public static bool IsNil(byte type) => type == 0xc0;
    public static bool IsFalse(byte type) => type == 0xc2;
    public static bool IsTrue(byte type) => type == 0xc3;
    public static bool IsBin8(byte type) => type == 0xc4;
    public static bool IsBin16(byte type) => type == 0xc5;
    public static bool IsBin32(byte type) => type == 0xc6;
    public static bool IsExt8(byte type) => type == 0xc7;
    public static bool IsExt16(byte type) => type == 0xc8;
    public static bool IsExt32(byte type) => type == 0xc9;
    public static bool IsFloat32(byte type) => type == 0xca;
    public static bool IsFloat64(byte type) => type == 0xcb;
    public static bool IsUint8(byte type) => type == 0xcc;
    public static bool IsUint16(byte type) => type == 0xcd;
    public static bool IsUint32(byte type) => type == 0xce;
    public static bool IsUint64(byte type) => type == 0xcf;
    public static bool IsInt8(byte type) => type == 0xd0;
    public static bool IsInt16(byte type) => type == 0xd1;
    public static bool IsInt32(byte type) => type == 0xd2;
    public static bool IsInt64(byte type) => type == 0xd3;
    public static bool IsFixext1(byte type) => type == 0xd4;
    public static bool IsFixext2(byte type) => type == 0xd5;
    public static bool IsFixext4(byte type) => type == 0xd6;
    public static bool IsFixext8(byte type) => type == 0xd7;
    public static bool IsFixext16(byte type) => type == 0xd8;
    public static bool IsStr8(byte type) => type == 0xd9;
    public static bool IsStr16(byte type) => type == 0xda;
    public static bool IsStr32(byte type) => type == 0xdb;
    public static bool IsArray16(byte type) => type == 0xdc;
    public static bool IsArray32(byte type) => type == 0xdd;
    public static bool IsMap16(byte type) => type == 0xde;
    public static bool IsMap32(byte type) => type == 0xdf;
    /// <summary>
    /// Read as a signed byte, this is the number itself: 0xe0 is -32 and 0xff is -1.
    /// </summary>
    public static bool IsNegativeFixint(byte type) => type >= 0xe0;
}
