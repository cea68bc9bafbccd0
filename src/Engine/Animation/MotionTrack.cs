namespace K7.Engine.Animation;

/// <summary>
/// One value that moves: of the object at <paramref name="Path"/> below the animated one ("" for itself) the property
/// x, y, z, angle, scale, scaleX, scaleY, alpha or active, or a component's number as "Component.field".
/// </summary>
public sealed record MotionTrack(string Path, string Property, MotionKey[] Keys)
{
    internal void Write(BinaryWriter writer)
    {
        writer.Write(Path);
        writer.Write(Property);
        writer.Write7BitEncodedInt(Keys.Length);
        foreach (var key in Keys)
        {
            writer.Write(key.Time);
            writer.Write(key.Value);
            writer.Write((byte)key.Ease);
        }
    }

    internal static MotionTrack Read(BinaryReader reader)
    {
        var (path, property) = (reader.ReadString(), reader.ReadString());
        var keys = new MotionKey[reader.Read7BitEncodedInt()];
        for (var i = 0; i < keys.Length; i++)
            keys[i] = new MotionKey(reader.ReadSingle(), reader.ReadSingle(), (Ease)reader.ReadByte());
        return new MotionTrack(path, property, keys);
    }
}
