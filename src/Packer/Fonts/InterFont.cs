using System.Reflection;

namespace K7.Packer.Fonts;

/// <summary>
/// The game's typeface, taken out of the package that carries it. The package keeps its files in one resource stream:
/// the index's length, then the index (a version, a count, and each file's name, offset and size), then the files.
/// </summary>
public static class InterFont
{
    private static readonly (string Name, int Weight)[] Weights =
        [("Thin", 100), ("Light", 300), ("Regular", 400), ("Medium", 500), ("SemiBold", 600), ("Bold", 700)];

    /// <summary>All weights, from the thinnest to the boldest, each as a TrueType file.</summary>
    public static IReadOnlyList<(int Weight, byte[] File)> Load()
    {
        using var stream = Assembly.Load("Avalonia.Fonts.Inter").GetManifestResourceStream("!AvaloniaResources")
            ?? throw new InvalidDataException("The font's package has no resource stream.");
        using var reader = new BinaryReader(stream);
        var filesStart = reader.ReadInt32() + sizeof(int);
        var version = reader.ReadInt32();
        if (version != 2)
            throw new InvalidDataException($"The font's package has index version {version}, not 2.");
        var files = new Dictionary<string, (int Offset, int Size)>();
        for (var count = reader.ReadInt32(); count > 0; count--)
            files[reader.ReadString()] = (reader.ReadInt32(), reader.ReadInt32());

        var faces = new List<(int, byte[])>();
        foreach (var (name, weight) in Weights)
        {
            if (!files.TryGetValue($"/Assets/Inter-{name}.ttf", out var file))
                throw new InvalidDataException($"The font's package lacks the weight {name}.");
            stream.Position = filesStart + file.Offset;
            faces.Add((weight, reader.ReadBytes(file.Size)));
        }
        return faces;
    }
}
