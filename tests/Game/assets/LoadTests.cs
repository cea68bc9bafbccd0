/*
 * Follows templates and motions from download to loaded object and to their release. The
 * constructor serves a small set of files and fetches the box with what it needs; the tests then
 * load by path and tag. Tags own what is loaded: an object is shared between them and ends when
 * the last one lets go. Further tests cover loads beside the frames, a template that can't be
 * built, and a file altered on the disk.
 */
using K7.Engine.Animation;
using K7.Engine.Scene;
using K7.Engine.Templates;
using K7.Packer.Packing;
using static K7.Engine.Scene.Presence;

namespace K7.Game.Tests.assets;

/// <summary>From downloaded files to objects, and their end.</summary>
public sealed class LoadTests : AssetGame
{
    private const string Box = "Prefab/Box.prefab", Broken = "Prefab/Broken.prefab";

    public LoadTests()
    {
        // The animator's motions get a value of the kind "Nothing", from which no motions can be
        // built. The file itself is well formed, so it downloads normally and fails only when
        // loaded.
        TemplateField[] noKind = [new("is", TemplateValue.Of("Nothing"))];
        var broken = new TemplateNode
        {
            Components = { new() { Type = "Animator", Fields = { new("motions", TemplateValue.Of(noKind)) } } },
        };
        // Two templates that move by the same set of motions, and name each other.
        Serve(Template(Box, "Prefab/Lid"), Template("Prefab/Lid.prefab", "Prefab/Box"),
            new("Prefab/Sheet.motion", new MotionSet("Sheet", []).ToBytes()), new("Prefab/Sheet.asset", [1]), new(Broken, broken.ToBytes()));
        FetchManifest();
        // Asking for the box also brings the lid and the sheet, through Needs. Nothing needs the
        // broken template, so its test asks for it itself.
        Ask(Box);
        StepUntil(() => !AppResourceManager.IsDownload);
    }

    [Fact]
    public void A_path_needs_no_ending_and_an_unknown_one_fails_at_once()
    {
        Assert.True(AppResourceManager.IsDownloaded("Prefab/Box"));
        // Two files answer to this name, the motion and the asset, and both are here.
        Assert.True(Ask("Prefab/Sheet") is { IsDone: true, IsError: false });
        Assert.Same(Load("A"), AppResourceManager.Load<SceneObject>("Prefab/Box", "A"));

        var isTold = false;
        // The callback is called before Download returns, as no frame runs before the check.
        Assert.True(AppResourceManager.Download("Prefab/Crate", "A", _ => isTold = true) is { IsDone: true, IsError: true });
        Assert.True(isTold);
    }

    [Fact]
    public void A_file_that_everybody_gave_up_can_be_asked_for_again()
    {
        // Drops the files fetched by the constructor, so that the requests below have something to
        // download.
        foreach (var asset in Assets.Assets.Values)
            asset.Destroy();
        // The second also waits for the template of that name, which was asked for later.
        Ask("Prefab/Sheet.motion", tag: "A");
        Ask("Prefab/Sheet", tag: "B");
        // Both tags let go while their downloads are still open, the later one first.
        AppResourceManager.ReleaseTags("B");
        AppResourceManager.ReleaseTags("A");
        StepUntil(() => !AppResourceManager.IsDownload);

        // This request must start a download of its own or revive the old one, not wait for one
        // that was given up.
        var request = Ask("Prefab/Sheet.motion");
        StepUntil(() => request.IsDone);
        Assert.True(AppResourceManager.IsDownloaded("Prefab/Sheet.motion"));
    }

    [Fact]
    public void An_object_lives_as_long_as_any_tag_needs_it()
    {
        var box = Load("A");
        Assert.Same(box, Load("A"));
        Assert.Same(box, Load("B"));
        var motions = MotionsOf(box);

        // Tag A loaded the box twice and gives it up altogether here, but B still holds it.
        AppResourceManager.Release(box, "A");
        AppResourceManager.ReleaseTags("A");
        Assert.True(Alive(box));
        // The motions that the box uses are the shared object, not a copy. Letting go of C doesn't
        // end them, because the box still needs them.
        Assert.Same(motions, AppResourceManager.Load<MotionSet>("Prefab/Sheet.motion", "C"));
        AppResourceManager.ReleaseTags("C");
        AppResourceManager.ReleaseTags("B");
        Assert.False(Alive(box));
        // The box ended with its last tag and took its motions along, so a new load builds new
        // ones.
        Assert.NotSame(motions, MotionsOf(Load("A")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_load_beside_the_frames_ends_with_its_object_or_its_tag(bool isQueued)
    {
        var heard = new List<SceneObject?>();
        AppResourceManager.Request Begin(string tag) => isQueued
            ? AppResourceManager.LoadRequest<SceneObject>(heard.Add, Box, tag)
            : AppResourceManager.LoadAsync<SceneObject>(heard.Add, Box, tag);

        var (kept, dropped) = (Begin("A"), Begin("B"));
        Assert.False(kept.IsDone);
        // Dropping the tag ends its request at once, without an error and without a callback: only
        // the kept one is heard below.
        AppResourceManager.ReleaseTags("B");
        Assert.True(dropped is { IsDone: true, IsError: false });
        StepUntil(() => kept.IsDone);
        Assert.True(Alive(Assert.Single(heard)));

        // What is loaded is there at once.
        Assert.True(Begin("A").IsDone);
        // The second callback came during the call itself, with the same object.
        Assert.Same(heard[0], heard[1]);
    }

    [Fact]
    public void A_template_that_cannot_be_built_holds_up_no_other_load()
    {
        Ask(Broken);
        StepUntil(() => !AppResourceManager.IsDownload);
        var broken = AppResourceManager.LoadAsync<SceneObject>(null, Broken, "A");
        var behind = AppResourceManager.LoadAsync<SceneObject>(null, Box, "A");

        // The error comes out of a frame and so through StepUntil. The broken request must still
        // count as done afterwards, and the frames that follow must finish the one behind it.
        Assert.Throws<InvalidDataException>(() => StepUntil(() => broken.IsDone));
        StepUntil(() => broken.IsDone && behind.IsDone);
    }

    [Fact]
    public void A_file_spoilt_on_the_disk_is_never_loaded()
    {
        // A new run has nothing loaded, so the box must be read from the disk again.
        Restart();
        Assets.IsLocalOnly = false;
        var file = AppAssetManager.PathResource + Box.ToLowerInvariant();
        var bytes = File.ReadAllBytes(file);
        // Flips one bit and keeps the length, so only a check of the content can notice it.
        bytes[^1] ^= 1;
        File.WriteAllBytes(file, bytes);

        Assert.Null(AppResourceManager.Load<SceneObject>(Box, "A"));
        // The spoilt file is deleted and then counts as not downloaded, which is what the error
        // report says.
        Assert.False(File.Exists(file));
        Assert.Contains("未ダウンロードです: prefab/box.prefab", AppErrorReportManager.Read());
    }

    private static SceneObject Load(string tag) => AppResourceManager.Load<SceneObject>(Box, tag)!;

    /// <summary>
    /// Reads the field that the template filled, by the name under which templates know it.
    /// </summary>
    private static MotionSet MotionsOf(SceneObject box) =>
        (MotionSet)AuthoredFields.Find(typeof(Animator), "motions")!.GetValue(box.GetComponent<Animator>())!;

    private static PackedFile Template(string path, string other)
    {
        var template = new TemplateNode
        {
            Components = { new() { Type = "Animator", Fields = { new("motions", TemplateValue.Of("Prefab/Sheet")) } } },
        };
        // Needs tells the download what else to fetch. The other template is named only here, not
        // in the content, so two of them can name each other.
        return new PackedFile(path, template.ToBytes()) { Needs = ["Prefab/Sheet", other] };
    }
}
