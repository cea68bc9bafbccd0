/*
 * Follows the manifest through its life: fetched from the server, kept on the disk for the next
 * run, replaced by a newer one, or thrown away. Each test serves files or writes a manifest by
 * hand, restarts the run where the kept copy matters, and reads the version, the checksum state
 * and the files on the disk. A version of 0 means that no list is in use.
 */
using K7.Engine.Assets;
using K7.Packer.Packing;

namespace K7.Game.Tests.assets;

/// <summary>The server's list of files: taken over, kept for the next run, replaced, and refused.</summary>
public sealed class CatalogueTests : AssetGame
{
    /// <summary>
    /// Served with the same bytes both times, so its downloaded copy must survive the new list.
    /// </summary>
    private static readonly PackedFile Same = new("Img/same.bin", "same"u8.ToArray());

    [Fact]
    public void A_new_list_costs_only_what_changed()
    {
        Serve(Same, new("Img/changed.bin", "old"u8.ToArray()), new("Img/gone.bin", "gone"u8.ToArray()));
        FetchManifest();
        var version = AppResourceManager.Version;
        Fetch("Img/Same.bin", "Img/changed.bin", "Img/gone.bin");

        // The next run has the list, and all files.
        Restart();
        Assert.Equal((version, true), (AppResourceManager.Version, Assets.IsManifestChecksum()));
        // No frame has run since the restart, so these can only be done because the files on the
        // disk were accepted.
        Assert.True(Ask("Img/same.bin").IsDone && Ask("Img/changed.bin").IsDone && Ask("Img/gone.bin").IsDone);

        Serve(Same, new("Img/changed.bin", "new"u8.ToArray()));
        AppResourceManager.DeleteSaveData();
        FetchManifest();
        Assert.NotEqual(version, AppResourceManager.Version);
        // Taking over the new list deletes the outdated changed.bin and the unlisted gone.bin.
        // Names on the disk are in lower case, however they were asked for.
        Assert.Equal(["img/same.bin"], FilesHere());
        // The new list doesn't know this path, so the request fails at once without asking the
        // server.
        Assert.True(AppResourceManager.Download("Img/gone.bin", "Test") is { IsDone: true, IsError: true });
        Fetch("Img/changed.bin");
        Assert.Equal("new", File.ReadAllText(AppAssetManager.PathResource + "img/changed.bin"));
    }

    [Theory]
    [InlineData("../../escaped", "file")]
    [InlineData("/tmp/escaped", "file")]
    [InlineData("C:/escaped", "file")]
    [InlineData("", "..")]
    [InlineData("img", "../../file")]
    public void A_list_that_can_not_be_trusted_is_none(string dir, string name)
    {
        // Folder and name together would lead out of the folder for downloads, or be no file name:
        // "img" with "../../file" climbs one level above it.
        var manifest = new AppManifestData
        {
            dirs = [dir],
            binarys = [new() { name = name, size = 1 }],
        };
        Directory.CreateDirectory(Path.GetDirectoryName(OnServer(ServerNames.Manifest))!);
        // Written past the packer but wrapped as a proper manifest, so that it is refused for its
        // paths and not for its form.
        File.WriteAllBytes(OnServer(ServerNames.Manifest), Container.Wrap(AssetKind.Manifest, manifest.ToBytes()));
        FetchManifest();

        Assert.Equal(
            (0u, true, false), (AppResourceManager.Version, AppResourceManager.IsLocalOnly, Assets.IsManifestChecksum()));
        Assert.Empty(Assets.Assets);
    }

    [Theory]
    [InlineData("altered")]
    [InlineData("missing")]
    [InlineData("its note is lost")]
    public void A_kept_list_must_be_the_one_that_was_kept(string fault)
    {
        Serve(Same);
        FetchManifest();
        // The list lies in this file, and its checksum apart from it in the save data. Each case
        // breaks one of the two.
        var kept = AppAssetManager.PathPrivate + "manifest";
        if (fault == "altered")
            File.AppendAllText(kept, " ");
        else if (fault == "missing")
            File.Delete(kept);
        else
            AppSaveDataManager.SetString("ManifestChecksum", "None");
        // The next run reads the save data from the disk.
        AppSaveDataManager.Save();

        Restart();
        // The list is dropped and its file is gone in all three cases, so that the next fetch
        // starts afresh.
        Assert.Equal((0u, false, false), (AppResourceManager.Version, Assets.IsManifestChecksum(), File.Exists(kept)));
        FetchManifest();
        Assert.NotEqual(0u, AppResourceManager.Version);
    }

    private void Fetch(params string[] paths)
    {
        // Asks for all paths before the first frame, so the downloads are under way together.
        var requests = Array.ConvertAll(paths, path => Ask(path));
        StepUntil(() => !AppResourceManager.IsDownload);
        Assert.All(requests, request => Assert.True(request is { IsDone: true, IsError: false }));
    }
}
