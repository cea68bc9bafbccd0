namespace K7.Engine.Animation;

/// <summary>
/// One value that moves: of the object at <paramref name="Path"/> below the animated one ("" for itself) the property
/// x, y, z, angle, angleX, angleY, scale, scaleX, scaleY, alpha or active, its widget's red, green or blue, or a
/// component's number as "Component.field".
/// </summary>
public sealed record MotionTrack(string Path, string Property, MotionKey[] Keys)
{
    /// <summary>The value at a moment, in seconds; before the first key and after the last one it stands still.</summary>
    public float ValueAt(float time)
    {
        if (Keys.Length == 0)
            return 0;
        var from = Keys[0];
        if (time <= from.Time)
            return from.Value;
        for (var i = 1; i < Keys.Length; i++)
        {
            var to = Keys[i];
            if (time < to.Time)
                return from.Value + (to.Value - from.Value) * to.Ease.At((time - from.Time) / (to.Time - from.Time));
            from = to;
        }
        return from.Value;
    }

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
