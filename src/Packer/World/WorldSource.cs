using K7.Packer.Text;

namespace K7.Packer.World;

/// <summary>
/// All that is written in content/world. How it is spread over files is up to the writers; here it is sorted by kind and number.
/// </summary>
public sealed class WorldSource
{
    private readonly ILookup<string, Thing> _things;

    private WorldSource(IEnumerable<Thing> things) => _things = things.ToLookup(thing => thing.Kind);

    public static WorldSource Read(string folder) => new(Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories)
        .Order(StringComparer.Ordinal).SelectMany(file => Thing.Read(file, File.ReadAllText(file))));

    /// <summary>All things of a kind by their numbers, no two of which are the same.</summary>
    public Thing[] All(string kind)
    {
        var things = _things[kind].OrderBy(thing => thing.Number).ToArray();
        for (var i = 0; i < things.Length; i++)
            if (i > 0 && things[i - 1].Number == things[i].Number)
                throw things[i].Error($"Another {kind} has the number {things[i].Number} already.");
            else
                things[i].Touch();
        return things;
    }

    /// <summary>Things of a kind as they were written; for those without a number.</summary>
    public IEnumerable<Thing> InOrder(string kind) => _things[kind].Select(thing => thing.Touch());

    public Thing The(string kind) => InOrder(kind).FirstOrDefault()
        ?? throw new InvalidDataException($"The world says nothing about \"{kind}\".");

    /// <summary>Finds a thing by the name that others use.</summary>
    public Thing Find(Thing asker, string kind, string name) => _things[kind].FirstOrDefault(thing => thing.Name == name)?.Touch()
        ?? throw asker.Error($"There is no {kind} \"{name}\".");

    /// <summary>With which face something is said, as its writer wants it.</summary>
    public IEnumerable<(string Face, string Words, Thing Line)> Faces =>
        _things.SelectMany(group => group).SelectMany(thing => thing.Faces);

    public ContentException? FirstLeftover() => _things.SelectMany(group => group)
        .SelectMany(thing => thing.Leftovers()).FirstOrDefault();
}
