namespace K7.Api.Codec;

/// <summary>
/// Turns records of one type into MessagePack and back. The work lies in plans made once for each record type, so a serializer
/// costs nothing to get, and any number of threads can use it.
/// </summary>
public abstract class MsgPackSerializer
{
    public abstract Type RecordType { get; }

    /// <summary>The record as MessagePack. It has to be of <see cref="RecordType"/>.</summary>
    public abstract byte[] Pack(object? record);

    /// <summary>The record at the start of the bytes, or null when that is nil.</summary>
    /// <exception cref="MsgPackException">The bytes hold no such record.</exception>
    public abstract object? Unpack(ReadOnlySpan<byte> bytes);
}

/// <inheritdoc/>
public sealed class MsgPackSerializer<T> : MsgPackSerializer where T : class, new()
{
    private static readonly MsgPackSerializer<T> Shared = new(null);

    private readonly IReadOnlySet<Type>? keyed;
    private int lastLength = 512;

    internal MsgPackSerializer(IReadOnlySet<Type>? keyed) => this.keyed = keyed;

    public override Type RecordType => typeof(T);

    public static MsgPackSerializer<T> GetSerializer() => Shared;

    public override byte[] Pack(object? record)
    {
        var root = (T?)record;
        var writer = new MsgPackWriter(lastLength, keyed);
        RecordPlan<T>.Instance.Write(ref writer, root);
        var bytes = writer.Finish();
        lastLength = bytes.Length;
        return bytes;
    }

    public override T? Unpack(ReadOnlySpan<byte> bytes)
    {
        var reader = new MsgPackReader(bytes);
        return RecordPlan<T>.Instance.Read(ref reader);
    }
}
