using K7.Packer.Art;

namespace K7.Packer.Packing;

/// <summary>What is drawn: the sheets of the user interface.</summary>
public static partial class ContentJobs
{
    static partial void AddArt(List<Job> jobs, ContentFolder content)
    {
        if (!Directory.Exists(content.FullPath("art/ui")))
            return;
        var folder = new Lazy<ArtFolder>(() => new ArtFolder(content.FullPath("art")));
        var code = CodeDigest.OfPackages + CodeDigest.Of("Packer/Art", "Engine/Assets");
        // Sheets borrow from each other, so one digest covers them all.
        var digest = content.Digest(content.Under("art/ui").Append(Palette), code);
        foreach (var sheet in content.Under("art/ui").Where(file => file.Count(c => c == '/') == 3).Select(file => file.Split('/')[2]).Distinct())
            jobs.Add(new Job($"sheet {sheet}", digest,
                () => [new PackedFile($"UI/{sheet}.atlas", SheetBuilder.Build(new UiArt(folder.Value).Draw(sheet)).ToBytes())]));
    }
}
