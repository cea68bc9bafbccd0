namespace K7.Api.Codec;

/// <summary>Takes packed records apart by member and puts them together again, without reading what the members hold.</summary>
public static class PackedRecord
{
    /// <exception cref="MsgPackException">The bytes are no record written with its keys.</exception>
    public static Dictionary<string, byte[]> Split(ReadOnlySpan<byte> record)
    {
        var reader = new MsgPackReader(record);
        if (!reader.TryOpenMap(out var count))
            throw new MsgPackException("A record with keys was expected.");
        var members = new Dictionary<string, byte[]>(count);
        for (; count > 0; count--)
        {
            var name = reader.ReadString();
            var start = reader.Position;
            reader.Skip();
            members[name] = record[start..reader.Position].ToArray();
        }
        return members;
    }

    public static byte[] Join(IReadOnlyCollection<KeyValuePair<string, byte[]>> members)
    {
        var writer = new MsgPackWriter(members.Sum(member => member.Key.Length + member.Value.Length) + 64, null);
        writer.WriteMapHeader(members.Count);
        foreach ((var name, var value) in members)
        {
            writer.Write(name);
            writer.WriteRaw(value);
        }
        return writer.Finish();
    }
}
