using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace K7.Game;

/// <summary>
/// The values of the save store with the count of their saves, and the format in which one copy stands on the disk: a
/// header with the digest of all that follows, the count, then the integers, floats and texts. Writing one builds the
/// whole copy in memory.
/// </summary>
public sealed class AppSaveData : AppValue
{
    public const string CodeName = "TovarK7";

    private static readonly UTF8Encoding Strict = new(false, throwOnInvalidBytes: true);

    public uint saveCount;

    /// <summary>What is wrong with a copy.</summary>
    public enum Error
    {
        None,

        /// <summary>It ends too early.</summary>
        Size,

        /// <summary>Some bytes make no value.</summary>
        Value,

        HashSize,

        Hash,
    }

    /// <summary>One complete copy of the current values.</summary>
    public byte[] GetMemory()
    {
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(Encoding.UTF8.GetBytes(CodeName));
        writer.Write(App.SavedataVersion);
        writer.Write((ushort)SHA256.HashSizeInBytes);
        var digestAt = (int)file.Position;
        writer.Write(new byte[SHA256.HashSizeInBytes]);

        writer.Write(saveCount);
        Span<byte> number = stackalloc byte[4];
        writer.Write((ushort)m_ints.Count);
        foreach (var (key, value) in m_ints)
        {
            WriteKey(writer, key);
            BinaryPrimitives.WriteInt32LittleEndian(number, value);
            writer.Write(ProtectedBytes.Turn(number));
        }
        writer.Write((ushort)m_floats.Count);
        foreach (var (key, value) in m_floats)
        {
            WriteKey(writer, key);
            BinaryPrimitives.WriteSingleLittleEndian(number, value);
            writer.Write(ProtectedBytes.Turn(number));
        }
        writer.Write((ushort)m_strings.Count);
        foreach (var (key, value) in m_strings)
        {
            WriteKey(writer, key);
            var text = Encoding.UTF8.GetBytes(value);
            writer.Write((ushort)text.Length);
            writer.Write(ProtectedBytes.Turn(text));
        }

        var bytes = file.ToArray();
        SHA256.HashData(bytes.AsSpan(digestAt + SHA256.HashSizeInBytes), bytes.AsSpan(digestAt));
        return bytes;
    }

    /// <summary>Takes the values of one copy; false when it is not sound.</summary>
    public bool SetMemory(byte[] bytes) => setMemory(bytes) == Error.None;

    public Error setMemory(byte[] bytes)
    {
        var reader = new Reader(bytes);
        // Name and version are for people who look at the file: copies of other versions are read as well.
        reader.Take(Encoding.UTF8.GetByteCount(CodeName));
        reader.TakeUInt16();
        var digest = reader.Take(reader.TakeUInt16());
        if (reader.Error != Error.None)
            return reader.Error;
        if (digest.Length != SHA256.HashSizeInBytes)
            return Error.HashSize;
        if (!digest.SequenceEqual(SHA256.HashData(reader.Rest)))
            return Error.Hash;

        saveCount = reader.TakeUInt32();
        m_ints.Clear();
        for (var count = reader.TakeUInt16(); count > 0 && reader.Error == Error.None; count--)
            m_ints[reader.TakeText(reader.TakeByte())] = BinaryPrimitives.ReadInt32LittleEndian(reader.TakeNumber());
        m_floats.Clear();
        for (var count = reader.TakeUInt16(); count > 0 && reader.Error == Error.None; count--)
            m_floats[reader.TakeText(reader.TakeByte())] = BinaryPrimitives.ReadSingleLittleEndian(reader.TakeNumber());
        m_strings.Clear();
        for (var count = reader.TakeUInt16(); count > 0 && reader.Error == Error.None; count--)
            m_strings[reader.TakeText(reader.TakeByte())] = reader.TakeText(reader.TakeUInt16());
        IsRenew = false;
        return reader.Error;
    }

    private static void WriteKey(BinaryWriter writer, string key)
    {
        var text = Encoding.UTF8.GetBytes(key);
        writer.Write((byte)text.Length);
        writer.Write(ProtectedBytes.Turn(text));
    }

    /// <summary>Goes through the bytes of one copy. After the first failure it gives zeros and empty texts only.</summary>
    private ref struct Reader(ReadOnlySpan<byte> buf)
    {
        private static readonly byte[] Zeros = new byte[8];

        private ReadOnlySpan<byte> _rest = buf;

        public Error Error { get; private set; }

        public readonly ReadOnlySpan<byte> Rest => _rest;

        public ReadOnlySpan<byte> Take(int count)
        {
            if (Error == Error.None && _rest.Length < count)
                Error = Error.Size;
            if (Error != Error.None)
                return count <= Zeros.Length ? Zeros.AsSpan(0, count) : [];
            var taken = _rest[..count];
            _rest = _rest[count..];
            return taken;
        }

        public byte TakeByte() => Take(1)[0];

        public ushort TakeUInt16() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));

        public uint TakeUInt32() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));

        public ReadOnlySpan<byte> TakeNumber() => ProtectedBytes.Turn(Take(4));

        public string TakeText(int count)
        {
            try
            {
                var text = Take(count);
                return Error == Error.None ? Strict.GetString(ProtectedBytes.Turn(text)) : "";
            }
            catch (DecoderFallbackException)
            {
                Error = Error.Value;
                return "";
            }
        }
    }
}
