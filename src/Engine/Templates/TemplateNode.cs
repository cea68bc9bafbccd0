using System.Numerics;

namespace K7.Engine.Templates;

/// <summary>
/// One scene object of a template as it lies in a file, with its components and all below it. The packer writes these
/// trees from the text files in the content folder; kits and styles are worked in by then.
/// </summary>
public sealed class TemplateNode
{
    public string Name = "";
    public bool IsActive = true;

    /// <summary>The layer's name, or nothing for the parent's.</summary>
    public string Layer = "";

    public Vector3 Position;

    /// <summary>Degrees about the three axes.</summary>
    public Vector3 Turn;

    public Vector3 Scale = Vector3.One;
    public float Alpha = 1;
    public List<TemplateComponent> Components = [];
    public List<TemplateNode> Children = [];

    public byte[] ToBytes()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        Write(writer);
        return stream.ToArray();
    }

    public static TemplateNode FromBytes(ReadOnlyMemory<byte> bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes.ToArray()));
        return Read(reader);
    }

    private void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(IsActive);
        writer.Write(Layer);
        foreach (var v in (ReadOnlySpan<Vector3>)[Position, Turn, Scale])
        {
            writer.Write(v.X);
            writer.Write(v.Y);
            writer.Write(v.Z);
        }
        writer.Write(Alpha);
        writer.Write7BitEncodedInt(Components.Count);
        foreach (var component in Components)
        {
            writer.Write(component.Type);
            writer.Write(component.IsEnabled);
            TemplateField.WriteAll(writer, [.. component.Fields]);
        }
        writer.Write7BitEncodedInt(Children.Count);
        foreach (var child in Children)
            child.Write(writer);
    }

    private static TemplateNode Read(BinaryReader reader)
    {
        var node = new TemplateNode
        {
            Name = reader.ReadString(),
            IsActive = reader.ReadBoolean(),
            Layer = reader.ReadString(),
            Position = ReadVector(reader),
            Turn = ReadVector(reader),
            Scale = ReadVector(reader),
            Alpha = reader.ReadSingle(),
        };
        for (var count = reader.Read7BitEncodedInt(); count > 0; count--)
            node.Components.Add(new TemplateComponent
            {
                Type = reader.ReadString(),
                IsEnabled = reader.ReadBoolean(),
                Fields = [.. TemplateField.ReadAll(reader)],
            });
        for (var count = reader.Read7BitEncodedInt(); count > 0; count--)
            node.Children.Add(Read(reader));
        return node;
    }

    private static Vector3 ReadVector(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
}
