using System.Text;
using K7.Engine.Assets;
using K7.Engine.Templates;
using K7.Packer.Data;
using K7.Packer.Fonts;
using K7.Packer.Motions;
using K7.Packer.Templates;
using K7.Packer.Voices;
using K7.Packer.World;
using K7.Packer.World.Pictures;

namespace K7.Packer.Packing;

/// <summary>Everything that is made from the content folder, as a list of jobs.</summary>
public static partial class ContentJobs
{
    private const string Palette = "art/palette.txt";
    private const string Style = "style.txt";
    private const string SmallFigure = "art/members/small.txt";

    public static IReadOnlyCollection<Job> List(ContentFolder content, ContentPacker packer)
    {
        var jobs = new List<Job>();
        var world = content.Under("world").Any() ? WorldContent.Read(content.Root) : null;
        var voices = VoiceBook.Read(content, world?.Names);
        var easel = new Easel(content, packer);
        // The longest go first.
        AddSound(jobs, content, packer, voices);
        AddArt(jobs, content, easel, world?.Looks);
        AddTextDatabase(jobs, content);
        AddPages(jobs, content);
        AddWritten(jobs, content, packer, easel, voices, world);
        jobs.Add(
            new Job("font", content.Digest([], CodeDigest.OfPackages("Inter"), CodeDigest.Of("Packer/Fonts", "Engine/Assets")),
            () => [new PackedFile("UI/Font/Inter.font", new FontData(InterFont.Load()).ToBytes())]));
        if (world is not null)
        {
            AddWorld(jobs, content, easel, voices, world);
            AddStories(jobs, content, easel, voices, world);
        }
        return jobs;
    }

    static partial void AddTextDatabase(List<Job> jobs, ContentFolder content);

    static partial void AddPages(List<Job> jobs, ContentFolder content);

    /// <summary>What a person writes as text: templates, motions, data. All may use the style, and templates the kits.</summary>
    private static void AddWritten(
        List<Job> jobs, ContentFolder content, ContentPacker packer, Easel easel, VoiceBook voices, WorldContent? world)
    {
        var styleFiles = content.Files.Where(file => file is Palette or Style).ToArray();
        var kits = new Lazy<Kits>(() => ReadKits(content));
        AddMovies(jobs, content, easel, kits, world?.Looks);
        var sprites = new Lazy<SpriteIndex>(() => ReadSheets(packer));
        var styleDigest = content.Digest(styleFiles, CodeDigest.Of("Packer/Text"));
        // The engine's components and the sheets are part of what a template is checked against.
        var templateDigest = content.Digest(KitFiles(content).Concat(content.Under("art/ui")).Append(SmallFigure)
            .Where(content.Files.Contains), styleDigest, CodeDigest.Of("Packer/Templates", "Engine"));
        AddStagings(jobs, content, kits, sprites, templateDigest, voices);
        if (world is not null)
            AddDisplayCheck(jobs, content, kits, templateDigest, world);
        var recordDigest = styleDigest + CodeDigest.Of("Packer/Motions", "Packer/Data", "Engine/Animation", "Engine/Templates");
        AddVersion(jobs, content, kits, recordDigest);
        foreach (var file in content.Files.Where(file => file != Version))
        {
            Func<string, PackedFile>? make = Path.GetExtension(file) switch
            {
                ".prefab" =>
                    text => Pack(file, new TemplateCompiler(kits.Value, sprites.Value).Compile(content.FullPath(file), text)),
                ".motion" => text =>
                    new PackedFile(file, new MotionCompiler(kits.Value.Style).Compile(content.FullPath(file), text).ToBytes()),
                ".shader" => text => new PackedFile(file, Encoding.UTF8.GetBytes(text)),
                ".asset" => text => Pack(file, new DataCompiler(kits.Value.Style).Compile(content.FullPath(file), text)),
                _ => null,
            };
            if (make is null)
                continue;
            var isTemplate = file.EndsWith(".prefab", StringComparison.Ordinal);
            jobs.Add(new Job(
                file, content.Digest([file], isTemplate ? templateDigest : recordDigest), () => [make(content.Text(file))])
            { IsLast = isTemplate });
        }
    }

    private static SpriteIndex ReadSheets(ContentPacker packer)
    {
        var sprites = new SpriteIndex();
        foreach (var (path, payload) in packer.Packed(AssetKind.Atlas))
            sprites.Add(AssetEndings.Strip(path), [.. AtlasData.PagesOf(payload).SelectMany(page => page.Sprites)]);
        return sprites;
    }

    private static IEnumerable<string> KitFiles(ContentFolder content) =>
        content.Under("kits").Where(file => file.EndsWith(".kit", StringComparison.Ordinal));

    internal static Kits ReadKits(ContentFolder content)
    {
        var kits = new Kits();
        if (content.Files.Contains(Palette))
            kits.AddPalette(content.FullPath(Palette), content.Text(Palette));
        if (content.Files.Contains(Style))
            kits.AddStyle(content.FullPath(Style), content.Text(Style));
        foreach (var file in KitFiles(content))
            kits.AddKit(content.FullPath(file), content.Text(file));
        if (content.Files.Contains(SmallFigure))
            kits.AddKit(content.FullPath(SmallFigure), SmallKit.Write(content.Text(SmallFigure)));
        return kits;
    }

    internal static PackedFile Pack(string file, TemplateNode template) =>
        new(file, template.ToBytes()) { Needs = NamedAssets(template) };

    internal static PackedFile Pack(string file, TemplateField[] record)
    {
        using var stream = new MemoryStream();
        using (var writer = new BinaryWriter(stream))
            TemplateField.WriteAll(writer, record);
        return new PackedFile(file, stream.ToArray());
    }

    /// <summary>All texts in a template that may be paths of assets, without endings.</summary>
    private static HashSet<string> NamedAssets(TemplateNode node)
    {
        var found = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        Visit(node);
        return found;

        void Visit(TemplateNode at)
        {
            foreach (var component in at.Components)
                foreach (var field in component.Fields)
                    Collect(field.Value);
            at.Children.ForEach(Visit);
        }

        void Collect(in TemplateValue value)
        {
            if (value.Text.Contains('/') && !value.Text.Contains(' '))
                found.Add(AssetEndings.Strip(value.Text));
            foreach (var item in value.Items)
                Collect(item);
            foreach (var field in value.Fields)
                Collect(field.Value);
        }
    }
}
