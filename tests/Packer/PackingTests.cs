/*
 * Packs a content folder in a temporary directory and looks at three things: which jobs ran, which
 * files lie in the output, and which errors were told. The constructor writes the folder anew for
 * each test, Write changes it, and Pack runs a new ContentPacker over it. Since no packer outlives
 * its run, what is known of earlier runs can only come from the disk. The tests therefore depend
 * on the order of their steps: each Pack is measured against the output the one before it left.
 */
using System.Text;
using K7.Engine.Assets;
using K7.Packer.Packing;

namespace K7.Packer.Tests;

/// <summary>A small content folder, packed again and again while things in it change.</summary>
public sealed class PackingTests : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("k7-packing").FullName;

    public PackingTests()
    {
        // The list asks for First.prefab under "Asset/", and boot.prefab under its plain name.
        // FilesLieWhereTheListSays rests on that difference.
        Write("builtin.txt", "boot.prefab\nUI/*\nAsset/Prefab/First.prefab");
        Write("style.txt", "big 24");
        Write("kits/test.kit", "piece text\n  Label Text type=$big");
        // boot.prefab uses no text piece and First.prefab does, and First.prefab names the motions
        // of Sheet. The tests below count on these ties.
        Write("boot.prefab", "object");
        Write("Prefab/First.prefab", "text\n  + Animator motions=Prefab/Sheet");
        Write("Prefab/Sheet.motion", "In 0.2\n  alpha 0 1");
    }

    public void Dispose() => Directory.Delete(_root, recursive: true);

    [Fact]
    public void OnlyWhatChangedIsPackedAgain()
    {
        Assert.Contains("boot.prefab", Pack());
        Assert.Empty(Pack());

        Write("boot.prefab", "object\n  object New");
        Assert.Equal(["boot.prefab"], Pack());

        // A change in a kit packs both prefabs again, even boot.prefab, which has no text in it.
        // Sheet.motion is left alone. "Prefab" stands before "boot" because ordinal order puts
        // capitals first.
        Write("kits/test.kit", "piece text\n  Label Text type=(2*$big)");
        Assert.Equal(["Prefab/First.prefab", "boot.prefab"], Pack());
    }

    [Fact]
    public void OnlyWhatLookedAtADrawingIsDrawnAgain()
    {
        Write("art/palette.txt", "ink #000000");
        Write("art/ui/signs.svg", Svg("<g id='dot'><circle r='3'/></g><g id='bar'><rect width='3' height='1'/></g>"));
        Write("art/ui/a/Dot.svg", Svg("<part name='ui/signs#dot'/>"));
        Write("art/ui/b/Bar.svg", Svg("<part name='ui/signs#bar'/>"));
        Assert.Equal(["sheet a", "sheet b"], Sheets());

        // The drawing file changes as a whole, but only dot looks different: bar is the same and
        // nobody uses new yet. So sheet a is drawn again and sheet b is not.
        Write("art/ui/signs.svg",
            Svg("<g id='dot'><circle r='4'/></g><g id='bar'><rect width='3' height='1'/></g><g id='new'/>"));
        Assert.Equal(["sheet a"], Sheets());

        // A drawing added to folder b changes that folder's sheet only, although it looks into the
        // same signs.svg as folder a.
        Write("art/ui/b/Other.svg", Svg("<part name='ui/signs#new'/>"));
        Assert.Equal(["sheet b"], Sheets());
        Assert.Empty(Sheets());

        // Each call packs at once; only the filter waits until the result is read. Other jobs of
        // the run are dropped from the answer.
        IEnumerable<string> Sheets() => Pack(out _).Where(job => job.StartsWith("sheet", StringComparison.Ordinal));

        static string Svg(string inside) => $"<svg width='8' height='8'>{inside}</svg>";
    }

    [Fact]
    public void FilesLieWhereTheListSays()
    {
        Pack();
        Assert.True(Exists("builtin/boot.prefab"));
        Assert.True(Exists("builtin/Asset/Prefab/First.prefab"));
        Assert.True(Exists(Served("prefab/first.prefab")));

        // Another list moves them without packing them; what is gone from the content goes from the output.
        Write("builtin.txt", "Prefab/*");
        File.Delete(Path.Combine(_root, "content/Prefab/Sheet.motion"));
        // Deleting the sheet doesn't pack First.prefab again, although that prefab names it.
        Assert.Empty(Pack());
        Assert.False(Exists("builtin/boot.prefab"));
        Assert.True(Exists(Served("boot.prefab")));
        Assert.True(Exists("builtin/Prefab/First.prefab"));
        Assert.False(Exists(Served("prefab/first.prefab")));
        Assert.False(Exists(Served("prefab/sheet.motion")));
    }

    [Fact]
    public void TheManifestListsWhatTheServerHas()
    {
        Pack();
        var manifest = ReadManifest();
        // A key is put together from the folder table and the asset's own name. boot.prefab is
        // missing because the list keeps it in builtin. The dependency 1 of First.prefab is the
        // place of prefab/sheet.motion in this same list.
        var keys = manifest.assets.Select(asset => $"{manifest.dirs[asset.dirId]}/{asset.name}").ToArray();
        Assert.Equal(["prefab/first.prefab", "prefab/sheet.motion"], keys);
        Assert.Equal([1u], manifest.assets[0].dependencies);
        // Checksum and size are those of the served file as it lies on the disk, so any change to
        // the written bytes must reach the manifest too.
        var file = File.ReadAllBytes(Path.Combine(_root, "out", Served(keys[0])));
        Assert.Equal((Fnv64.Of(file), (uint)file.Length), (manifest.assets[0].checksum, manifest.assets[0].size));

        var version = manifest.version;
        Pack();
        Assert.Equal(version, ReadManifest().version);
        Write("Prefab/Sheet.motion", "In 0.3\n  alpha 0 1");
        Pack();
        Assert.NotEqual(version, ReadManifest().version);
    }

    [Fact]
    public void TheVersionChangesWhenGameAndServerNoLongerFit()
    {
        Write("System/version.asset", "verAndroid\n  appVersion major=1 minor=0 maintenance=$build");
        Write("texts/categories.txt", "1 Title The first screen");
        Write("texts/Title.txt", "Ti_Begin 7 Begin");
        Write("../src/Api/Reply.cs", "int status;");
        // Holds each build seen so far. Add answers false for a known one, so every step of the
        // loop must give a build that differs from all before it, not just from the last.
        var known = new HashSet<string> { Build() };

        // Only the wording changes here and the build stays. In the loop the name Ti_Begin becomes
        // Ti_Start, and that makes a new one. The changes add up, as nothing is put back in
        // between.
        Write("texts/Title.txt", "Ti_Begin 7 Let's begin!");
        Assert.Contains(Build(), known);
        foreach (var (file, text) in new[]
        {
            ("texts/Title.txt", "Ti_Start 7 Begin"), ("Prefab/First.prefab", "text"), ("../src/Api/Reply.cs", "long status;"),
        })
        {
            Write(file, text);
            Assert.True(known.Add(Build()), file);
        }

        string Build()
        {
            Pack();
            return File.ReadAllText(Path.Combine(_root, "out/server/build"));
        }
    }

    [Fact]
    public void OneSlipKeepsNothingElseBack()
    {
        Pack();
        Write("boot.prefab", "object\n  nonsense");
        Write("Prefab/Sheet.motion", "In 0.3\n  alpha 0 1");
        // The job that failed is missing from what was done, while the sheet changed along with it
        // is packed as usual.
        Assert.Equal(["Prefab/Sheet.motion"], Pack(out var errors));
        Assert.EndsWith(
            "boot.prefab(2): error: There is no piece \"nonsense\". There are: +, column, else, for, if, object, " +
            "row, slot, text.", Assert.Single(errors));

        // It is told until it is mended, and the last good file stays.
        Pack(out errors);
        Assert.Single(errors);
        Assert.True(Exists("builtin/boot.prefab"));
    }

    /// <summary>Whoever breaks off while other content is packed may go back to the content before.</summary>
    [Fact]
    public void ARunThatIsBrokenOffLeavesNothingThatSeemsDone()
    {
        // These jobs are made by hand, with a version of their own, and "*" ships every file in
        // builtin. A job's version is also the text of its file, so the file tells which run wrote
        // it.
        string Out(string folder) => Path.Combine(_root, folder);
        void Run(string folder, params Job[] jobs) => new ContentPacker(Out(folder), new Shipping("*")).Run(jobs);
        static Job Make(string name, string version, Action? then = null) => new(name, version, () => Files(name, version, then));
        static IEnumerable<PackedFile> Files(string name, string version, Action? then)
        {
            // The action runs only when the packer asks for the next file, after it has taken this
            // one. The copy made there thus catches the new file already written and the run not
            // yet finished.
            yield return new PackedFile($"{name}.txt", Encoding.UTF8.GetBytes(version));
            then?.Invoke();
        }

        Job[] before = [Make("changed", "old"), Make("gone", "old"), Make("same", "old")];
        Run("out", before);
        // What lies there in the middle of the run is what a killed one leaves.
        Run("out", Make("changed", "new", () => Copy(Out("out"), Out("killed"))), Make("same", "old"));
        Assert.Equal("new", File.ReadAllText(Out("killed/builtin/changed.txt")));

        // Both jobs the broken run had touched must be put right: "changed" is made again although
        // its old version was packed once before, and "gone" must be there although the broken run
        // no longer listed it.
        Run("killed", before);
        Assert.All(before, job => Assert.Equal("old", File.ReadAllText(Out($"killed/builtin/{job.Name}.txt"))));
        Assert.False(Exists("builtin/gone.txt"));
    }

    /// <summary>
    /// The folder of a path stays readable and the rest is replaced. A path without a folder, such
    /// as abc, becomes the folder itself.
    /// </summary>
    [Theory]
    [InlineData("x/abc", "x/72907f01e15028987d3c3fd2964fd6b0")]
    [InlineData("abc", "abc/7ed4421df88cecd9988f090080b2e904")]
    public void ServerNamesHideThePath(string path, string name) => Assert.Equal(name, ServerNames.Rename(path));

    private IEnumerable<string> Pack() => Pack(out _);

    /// <summary>
    /// The list of builtin files is read from the content each time, so a test changes the shipping
    /// by writing builtin.txt. Errors and finished jobs are taken after Run, and the jobs are
    /// sorted so that tests need not know the order of work.
    /// </summary>
    private IEnumerable<string> Pack(out IReadOnlyCollection<string> errors)
    {
        var content = new ContentFolder(Path.Combine(_root, "content"));
        var packer = new ContentPacker(Path.Combine(_root, "out"), new Shipping(content.Text("builtin.txt")));
        packer.Run(ContentJobs.List(content, packer));
        errors = packer.Errors;
        return packer.Done.Order(StringComparer.Ordinal);
    }

    /// <summary>
    /// The manifest lies in a container like other packed files, so its payload has to be unwrapped
    /// before it can be read.
    /// </summary>
    private AppManifestData ReadManifest()
    {
        Assert.True(Container.TryOpen(
            File.ReadAllBytes(Path.Combine(_root, "out/assets", ServerNames.Manifest)), out _, out var payload));
        return AppManifestData.FromBytes(payload);
    }

    private static string Served(string key) => "assets/" + ServerNames.Resources + ServerNames.Rename(key);

    private bool Exists(string file) => File.Exists(Path.Combine(_root, "out", file));

    /// <summary>
    /// Used while a packer is still at work in the source folder, which is why the file named lock
    /// is passed over.
    /// </summary>
    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            if (Path.GetFileName(file) != "lock")
                File.Copy(file, copy);
        }
    }

    /// <summary>
    /// The path starts at the content folder, so "../src/Api/Reply.cs" lands beside it. A file that
    /// is there already is overwritten.
    /// </summary>
    private void Write(string file, string text)
    {
        var path = Path.Combine(_root, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
