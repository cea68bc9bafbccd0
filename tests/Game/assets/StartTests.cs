/*
 * Runs the whole game from its start to the title and checks what is fetched, refused, repaired or
 * reported on the way. The base class has already begun a run when a test starts, so a test first
 * sets up the server or the disk and then drives the screens. Restart begins another run on the
 * same folders, which is how the tests see what one run leaves to the next. Change alters a file
 * on the server together with its manifest entry, and snapshots of FilesHere show what was fetched
 * in answer.
 */
using K7.Api;
using K7.Engine.Assets;
using K7.Engine.Scene;
using K7.Play;

namespace K7.Game.Tests.assets;

/// <summary>From the splash to the title, over everything that is fetched on the way.</summary>
public sealed class StartTests : StartedGame
{
    private const string Sounds = "sound/sound001/sound001_001_001.awb";
    private const string Texts = "string/strings.sqlite3";

    [Fact]
    public void Each_start_fetches_only_what_is_new()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        // The snapshot pairs each path with its write time and is the measure for the comparisons
        // below.
        var files = FilesHere();
        Assert.Contains(Sounds, files.Keys);
        Register();

        Restart();
        var hasDownloaded = false;
        // Every frame is looked at, since a download that begins and ends on the way would not
        // show at the title.
        World.Current.FrameBegins += () => hasDownloaded |= AppResourceManager.IsDownload;
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.False(hasDownloaded);

        Change(Sounds);
        Restart();
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        // Except compares path and time together, so a file fetched anew counts as different even
        // under its old name. Exactly one such file may turn up.
        Assert.Equal([Sounds], FilesHere().Except(files).Select(file => file.Key));

        // The way back to the top is a start, too.
        files = FilesHere();
        Change(Texts);
        AppSceneManager.JumpTop();
        Driver.WaitForScreen(AppScreen.ScreenType.DownloadShort_Top);
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.Equal([Texts], FilesHere().Except(files).Select(file => file.Key));
    }

    [Theory]
    [InlineData("is no list")]
    [InlineData("has a name of no possible length")]
    [InlineData("names a file outside the game's folders")]
    public void Nobody_comes_in_without_a_list_of_files(string fault)
    {
        // The good list is kept, because the test needs it again to show that Retry works once the
        // server is in order.
        var list = File.ReadAllBytes(OnServer(ServerNames.Manifest));
        // Folder and name join to "../escaped", which would lie beside the resource folder instead
        // of in it.
        var stranger = new AppManifestData { dirs = [".."], binarys = [new() { name = "escaped", size = 1 }] };
        // The first fault has no container around it. The other two are wrapped properly, so they
        // get as far as the reading of the payload.
        File.WriteAllBytes(OnServer(ServerNames.Manifest), fault switch
        {
            "is no list" => new byte[99],
            "has a name of no possible length" =>
                Container.Wrap(AssetKind.Manifest, [1, 0, 0, 0, 1, 0, 0, 0, 255, 255, 255, 255, 255, 255]),
            _ => Container.Wrap(AssetKind.Manifest, stranger.ToBytes()),
        });

        // The first Retry answers the failure of the start. After it the same bad list is met
        // again, so Retry has to come back and the screen has to stay.
        Driver.Tap("Retry");
        Driver.Play(1);
        Driver.WaitFor("Retry");
        Assert.Equal(AppScreen.ScreenType.DownloadShort_Top, AppSceneManager.CurrentScreen);

        File.WriteAllBytes(OnServer(ServerNames.Manifest), list);
        Driver.Tap("Retry");
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.False(AppResourceManager.IsLocalOnly);
    }

    [Fact]
    public void Saved_data_that_is_all_damaged_is_kept_and_told_before_anything_is_written()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Assert.True(AppSaveDataManager.CheckUUID());
        var folder = AppPath.GetPath(AppSaveDataManager.StorageName, AppPath.Type.Private);
        // All copies are spoiled, because a single good one could still be used in their place.
        foreach (var copy in Directory.GetFiles(folder))
            File.WriteAllText(copy, "torn");

        Restart();
        Driver.Play(10);
        Driver.WaitFor("Your saved data is damaged");
        // An empty folder at the moment of the message shows that the damaged copies were moved
        // away and that no new data has been written yet.
        Assert.Empty(Directory.GetFiles(folder));
        // The message names the folder that now holds the damaged copies. It is found as the one
        // text on the screen that is an existing directory.
        var aside = Play.Sight.Texts().Single(Directory.Exists);
        Assert.Equal(["torn", "torn", "torn"], Directory.GetFiles(aside).Select(File.ReadAllText));

        // With the damaged copies out of the way, the next start must reach the title without a
        // stop.
        Restart();
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
    }

    [Fact]
    public void Nobody_gets_past_the_title_while_the_id_of_the_device_cannot_be_saved()
    {
        // Work in the background has to be over before the folders are put in its way, and the
        // test fails if that takes more than a minute.
        Assert.True(Background.Wait(TimeSpan.FromMinutes(1)));
        // A folder in the place of the file that takes the new content: nothing can be written there.
        var folder = AppPath.GetPath(AppSaveDataManager.StorageName, AppPath.Type.Private);
        foreach (var copy in (string[])[AppSaveDataManager.FileNameA, AppSaveDataManager.FileNameB, AppSaveDataManager.FileNameC])
            Directory.CreateDirectory($"{folder}{copy}.new");
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Driver.Play(10);
        Driver.Tap("Screen");
        Driver.WaitFor("Your saved data could not be read or written.*");
        // The tap on the title must not have led to a registration, so the player's details are
        // still required.
        Assert.True(AppUser.IsRequiredPlayerInfo);
    }

    [Fact]
    public void The_loading_sign_makes_way_for_the_panel_of_a_download()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        AppLoading.On();
        AppDownloadProgress.SetProgress(new AppAssetOrder.Info { totalCount = 1, uiCount = 1 });
        Driver.WaitFor("Loading");
        // The sign and the panel take turns: at first only the sign is there, and once the panel
        // shows the sign must be gone.
        Assert.Null(Sight.Find("Downloading..."));
        Driver.WaitFor("Downloading...");
        Assert.Null(Sight.Find("Loading"));
        AppDownloadProgress.Off();
        // AppLoading was never switched off, so the sign returns as soon as the panel goes.
        Driver.WaitFor("Loading");
    }

    [Fact]
    public void An_old_version_is_sent_to_the_store()
    {
        (Switches.Operation, Switches.Status) = ("api/info/basic", enStatusCode.RequiredNewestVersion);
        Driver.Tap("Top");
        Driver.WaitFor("Update");
        // The server would answer normally from here on. The game must still stay where it is and
        // download nothing, even with two seconds to go on in.
        Switches.Status = null;
        Driver.Play(2);
        Assert.Equal(AppScreen.ScreenType.DownloadShort_Top, AppSceneManager.CurrentScreen);
        Assert.False(AppResourceManager.IsDownload);
    }

    [Fact]
    public void What_the_server_refuses_can_be_tried_again()
    {
        (Switches.Operation, Switches.Status) = ("api/info/config", enStatusCode.InternalServerError);
        Driver.Tap("Top");
        Driver.Play(1);
        // The refusal has to bring "Top" back. The second tap then meets a server that answers.
        Driver.WaitFor("Top");
        Switches.Status = null;
        Driver.Tap("Top");
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
    }

    [Fact]
    public void A_report_of_the_last_run_is_sent_once()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        Register();
        AppErrorReportManager.Write("It broke.", true);
        Restart();
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        // Neither a report waiting to be sent nor its file may remain, or the next start would
        // have something to send again.
        Assert.False(AppErrorReportManager.IsSend || AppPath.ExistsPrivate(AppErrorReportManager.PathFile));
    }

    [Fact]
    public void Everything_can_be_fetched_at_once_and_some_of_it_anew()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        var all = DownloadAllManager.Instance!;
        all.InAllCheckDialog("Title");
        Driver.WaitFor("Confirm Batch Download");
        Driver.Tap("OK");
        // The whole content is fetched here, which takes longer than an ordinary start, so the
        // wait is given 180 seconds.
        Driver.WaitForScreen(AppScreen.ScreenType.DownloadShort_Top, seconds: 180);
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        var files = FilesHere();
        // Every file in the manifest must have arrived. Files beyond the manifest would not fail
        // this check.
        Assert.Empty(AppResourceManager.AssetManager!.Assets.Keys.Except(files.Keys));

        // Folders that the server names go, and what the title needs of them comes again.
        AppResourceManager.IsCacheClear = true;
        AppSceneManager.JumpTop();
        Driver.WaitForScreen(AppScreen.ScreenType.DownloadShort_Top);
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        var left = FilesHere();
        // A later write time proves that the sound was deleted or overwritten and fetched again;
        // its mere presence would not.
        Assert.True(left[Sounds] > files[Sounds]);
        // Files in the kept folders must have the same names and times as before. Both sides are
        // sorted because dictionaries promise no order.
        Assert.Equal(files.Where(IsKept).OrderBy(file => file.Key), left.Where(IsKept).OrderBy(file => file.Key));

        // The movie is fetched anew and played, and its screen gives way to the next.
        AppSceneManager.Next(AppScreen.ScreenType.Title_Movie_Game,
            new KeyValuePair<string, object?>("nextScreen", AppScreen.ScreenType.Title_Support));
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Support, 120);

        static bool IsKept(KeyValuePair<string, DateTime> file) =>
            file.Key.StartsWith("prefab/ui/") || file.Key.StartsWith("string/");
    }

    private void Register()
    {
        // Null means that no answer has come yet. The callback sets the status, which lets the
        // wait end on a refusal too, and the assertion then shows it.
        enStatusCode? registered = null;
        SysRequestPlayer.Register("Ann", "Robin", null, status => registered = status);
        Driver.WaitUntil(() => registered is not null, "the registration");
        Assert.Equal(enStatusCode.OK, registered);
    }

    /// <summary>Puts another file in the place of one of the server's, and lists it.</summary>
    private void Change(string path)
    {
        Container.TryOpen(File.ReadAllBytes(OnServer(ServerNames.Manifest)), out _, out var payload);
        var manifest = AppManifestData.FromBytes(payload);
        // A path is put together from the entry's folder and its name. Single fails if the
        // manifest lists the path twice or not at all.
        var entry = manifest.binarys.Single(file => $"{manifest.dirs[file.dirId]}/{file.name}" == path);
        var bytes = File.ReadAllBytes(ServerFile(path));
        // One flipped bit in the last byte leaves the size as it was, so the content differs only
        // in its checksum.
        bytes[^1] ^= 1;
        File.WriteAllBytes(ServerFile(path), bytes);
        // The checksum is taken from the altered bytes and has to be in the entry before the
        // manifest is packed, or the game would be offered a file that doesn't match its listing.
        entry.checksum = Fnv64.Of(bytes);
        manifest.version++;
        File.WriteAllBytes(OnServer(ServerNames.Manifest), Container.Wrap(AssetKind.Manifest, manifest.ToBytes()));
    }
}
