namespace K7.Api.Codec;

/// <summary>The first byte of a value tells its kind. The Fix codes carry a small number or length in their low bits.</summary>
internal static class MsgPackCode
{
    public const byte FixIntMax = 0x7f, FixMap = 0x80, FixArray = 0x90, FixStr = 0xa0;
    public const byte Nil = 0xc0, False = 0xc2, True = 0xc3;
    public const byte Bin8 = 0xc4, Bin16 = 0xc5, Bin32 = 0xc6, Ext8 = 0xc7, Ext16 = 0xc8, Ext32 = 0xc9;
    public const byte Float32 = 0xca, Float64 = 0xcb, UInt8 = 0xcc, UInt16 = 0xcd, UInt32 = 0xce, UInt64 = 0xcf;
    public const byte Int8 = 0xd0, Int16 = 0xd1, Int32 = 0xd2, Int64 = 0xd3, FixExt1 = 0xd4, FixExt16 = 0xd8;
    public const byte Str8 = 0xd9, Str16 = 0xda, Str32 = 0xdb, Array16 = 0xdc, Array32 = 0xdd, Map16 = 0xde, Map32 = 0xdf;
    public const byte NegativeFixInt = 0xe0;
}
