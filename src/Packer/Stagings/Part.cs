using System.Numerics;

namespace K7.Packer.Stagings;

/// <summary>All that one role does in one scene.</summary>
internal sealed class Part(Role role)
{
    public Role Role { get; } = role;

    /// <summary>By the path below the role's object and the property.</summary>
    public OrderedDictionary<(string Path, string Property), Curve> Curves { get; } = [];

    /// <summary>By the name of the animator's object.</summary>
    public OrderedDictionary<string, ActList> Acts { get; } = [];

    public List<Record> Leads { get; } = [];

    public List<Happening> Happenings { get; } = [];

    public Curve CurveOf(string property, string path = "") =>
        Curves.TryGetValue((path, property), out var curve) ? curve : Curves[(path, property)] = new Curve();

    public ActList ActsOf(string part, double blend) =>
        Acts.TryGetValue(part, out var acts) ? acts : Acts[part] = new ActList(blend);

    public float ValueAt(string property, double time, string path = "") =>
        Curves.GetValueOrDefault((path, property))?.At(time) ?? float.NaN;

    public Vector3 PlaceAt(double time, string path = "") =>
        new(ValueAt("x", time, path), ValueAt("y", time, path), ValueAt("z", time, path));
}
