namespace K7.Api.Codec;

/// <summary>Turns records of one type into MessagePack and back.</summary>
public abstract class MsgPackSerializer
{
    public abstract Type RecordType { get; }

    /// <summary>The record as MessagePack. It has to be of <see cref="RecordType"/>.</summary>
    public abstract byte[] Pack(object? record);

    /// <summary>The record that the bytes hold, or null when they hold nil.</summary>
    public abstract object? Unpack(ReadOnlySpan<byte> bytes);
}

/// <inheritdoc/>
public sealed class MsgPackSerializer<T> : MsgPackSerializer where T : class, new()
{
    private static readonly MsgPackSerializer<T> Instance = new();

    public override Type RecordType => typeof(T);

    public static MsgPackSerializer<T> GetSerializer() => Instance;

    public override byte[] Pack(object? record) => Pack((T?)record);

    public override object? Unpack(ReadOnlySpan<byte> bytes) => UnpackRecord(bytes);

    public byte[] Pack(T? record) => throw new NotImplementedException();

    public T? UnpackRecord(ReadOnlySpan<byte> bytes) => throw new NotImplementedException();
}
