using K7.Api;
using K7.Engine.Assets;
using K7.Engine.Scene;

namespace K7.Game.Tests.assets;

/// <summary>From the splash to the title, over everything that is fetched on the way.</summary>
public sealed class StartTests : StartedGame
{
    private const string Sounds = "sound/sound001/sound001_001_001.awb";

    [Fact]
    public void Each_start_fetches_only_what_is_new()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        var files = FilesHere();
        Assert.Contains(Sounds, files.Keys);
        enStatusCode? registered = null;
        SysRequestPlayer.Register("Ann", "Izumi", status => registered = status);
        Driver.WaitUntil(() => registered is not null, "the registration");

        Restart();
        var hasDownloaded = false;
        World.Current.FrameBegins += () => hasDownloaded |= AppResourceManager.IsDownload;
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.Equal((enStatusCode.OK, false), (registered, hasDownloaded));

        Change(Sounds);
        Restart();
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.Equal([Sounds], FilesHere().Except(files).Select(file => file.Key));
    }

    [Theory]
    [InlineData("is no list")]
    [InlineData("names a file outside the game's folders")]
    public void Nobody_comes_in_without_a_list_of_files(string fault)
    {
        var list = File.ReadAllBytes(OnServer(ServerNames.Manifest));
        var stranger = new AppManifestData { dirs = [".."], binarys = [new() { name = "escaped", size = 1 }] };
        File.WriteAllBytes(OnServer(ServerNames.Manifest),
            fault == "is no list" ? new byte[99] : Container.Wrap(AssetKind.Manifest, stranger.ToBytes()));

        Driver.Tap("Retry");
        Driver.Play(1);
        Driver.WaitFor("Retry");
        Assert.Equal(AppScreen.ScreenType.DownloadShort_Top, AppSceneManager.CurrentScreen);

        File.WriteAllBytes(OnServer(ServerNames.Manifest), list);
        Driver.Tap("Retry");
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.False(AppResourceManager.IsLocalOnly);
    }

    /// <summary>Puts another file in the place of one of the server's, and lists it.</summary>
    private void Change(string path)
    {
        Container.TryOpen(File.ReadAllBytes(OnServer(ServerNames.Manifest)), out _, out var payload);
        var manifest = AppManifestData.FromBytes(payload);
        var entry = manifest.binarys.Single(file => $"{manifest.dirs[file.dirId]}/{file.name}" == path);
        var bytes = File.ReadAllBytes(ServerFile(path));
        bytes[^1] ^= 1;
        File.WriteAllBytes(ServerFile(path), bytes);
        entry.checksum = Fnv64.Of(bytes);
        manifest.version++;
        File.WriteAllBytes(OnServer(ServerNames.Manifest), Container.Wrap(AssetKind.Manifest, manifest.ToBytes()));
    }
}
