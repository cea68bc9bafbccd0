namespace K7.Engine.Animation;

/// <summary>
/// The motions that an animated object knows, by the names that code plays them by: In, Out, On, Off. Written as text in
/// the content folder, shared by all objects that move alike.
/// </summary>
public sealed class MotionSet(string name, Motion[] motions)
{
    private readonly Motion[] _all = motions;
    private readonly Dictionary<string, Motion> _motions = motions.ToDictionary(motion => motion.Name);

    public string Name { get; } = name;

    /// <summary>The first one plays by itself when the object comes alive.</summary>
    public IReadOnlyList<Motion> Motions => _all;

    /// <summary>The motion of that name; one called "*_In" serves for every name that ends so, and "In_*" likewise.</summary>
    public Motion? Find(string name)
    {
        if (_motions.TryGetValue(name, out var named))
            return named;
        foreach (var motion in _all)
            if (motion.Name.StartsWith('*') && name.AsSpan().EndsWith(motion.Name.AsSpan(1))
                || motion.Name.EndsWith('*') && name.AsSpan().StartsWith(motion.Name.AsSpan()[..^1]))
                return motion;
        return null;
    }

    /// <summary>The motion whose name has the hash that <see cref="Animator.HashOf"/> gives.</summary>
    public Motion? Find(int hash)
    {
        foreach (var motion in _all)
            if (Animator.HashOf(motion.Name) == hash)
                return motion;
        return null;
    }

    /// <summary>The same motions, except that another one goes by that name.</summary>
    public MotionSet With(string name, Motion motion) =>
        new(Name, Array.ConvertAll(_all, own => own.Name == name ? motion with { Name = name } : own));

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Name);
        writer.Write7BitEncodedInt(Motions.Count);
        foreach (var motion in Motions)
            motion.Write(writer);
        return stream.ToArray();
    }

    public static MotionSet FromBytes(ReadOnlyMemory<byte> bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes.ToArray()));
        var name = reader.ReadString();
        var motions = new Motion[reader.Read7BitEncodedInt()];
        for (var i = 0; i < motions.Length; i++)
            motions[i] = Motion.Read(reader);
        return new MotionSet(name, motions);
    }
}
