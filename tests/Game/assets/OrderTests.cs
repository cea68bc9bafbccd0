/*
 * Puts several requests for one file, and leftovers on the disk, against the resource manager's
 * downloads. The constructor serves a single packed file and fetches the manifest, which has to
 * come before any test asks for the song. Most tests then start requests, move the game on with
 * Step or StepUntil, and look at the callbacks or at the disk. The last test does without requests
 * and lets two threads meet at one asset.
 */
using K7.Packer.Packing;

namespace K7.Game.Tests.assets;

/// <summary>Several who want the same file, and files that lie there from before.</summary>
public sealed class OrderTests : AssetGame
{
    private const string Song = "sound/song.awb";

    /// <summary>
    /// The content has to be long enough that a download is still running after one Step, as the
    /// first test asserts. Each byte holds the low eight bits of i * i &gt;&gt; 3, so 10 gives 100
    /// &gt;&gt; 3 = 12.
    /// </summary>
    private static readonly byte[] Bytes = [.. Enumerable.Range(0, 500_000).Select(i => (byte)(i * i >> 3))];

    public OrderTests()
    {
        Serve(new PackedFile(Song, Bytes));
        FetchManifest();
    }

    [Fact]
    public void Two_who_want_one_file_share_its_download()
    {
        var heard = new List<string>();
        var (first, left, last) =
            (Ask(Song, _ => heard.Add("first")), Ask(Song, _ => heard.Add("left"), "Other"), Ask(Song, _ => heard.Add("last")));
        Step();
        // The release comes while the shared download runs. It must end the request tagged "Other"
        // alone, with Abort and without its callback, so "left" is missing from what was heard.
        AppResourceManager.ReleaseTags("Other");
        Assert.Equal((true, AppResource.ErrorType.Abort, false), (left.IsDone, left.errorType, first.IsDone));
        StepUntil(() => first.IsDone && last.IsDone);
        Assert.Equal(["first", "last"], heard);
    }

    [Fact]
    public void Two_who_save_to_one_file_do_not_spoil_it()
    {
        var file = new AppFileInfoCache("banner/1.png");
        var url = AppAssetManager.Url + AppAssetOrder.GetRename(Song);
        var first = AppResourceManager.DownloadUrlNoUI(url, file.FullName, "Test")!;
        Step();
        var second = AppResourceManager.DownloadUrlNoUI(url, file.FullName, "Test")!;
        StepUntil(() => first.IsDone && second.IsDone);
        Assert.Equal(Bytes, file.Read());

        // An error page is no picture, and an address can't choose any place on the disk.
        var missing = AppResourceManager.DownloadUrlNoUI(url + "x", file.FullName + "x", "Test")!;
        var stray = AppResourceManager.DownloadUrlNoUI(url, file.FullName + "/../../../x", "Test")!;
        StepUntil(() => missing.IsDone && stray.IsDone);
        Assert.True(missing.IsError && stray.IsError);
        // With 1.png as the only file, neither the failed requests nor the two finished ones have
        // left anything else in the folder.
        Assert.Equal(["1.png"], Directory.GetFiles(file.DirectoryName).Select(Path.GetFileName));
    }

    [Fact]
    public void What_a_killed_game_left_is_fetched_anew()
    {
        Directory.CreateDirectory(AppAssetManager.PathResource + "sound");
        File.WriteAllBytes(AppAssetManager.PathResource + Song, Bytes[..1000]);
        // The partial file is wrong in both content and length: reversed, with one byte more than
        // the 500,000 expected. Going on from it could not give the right bytes.
        File.WriteAllBytes(AppAssetManager.PathResource + Song + ".part", [.. Bytes.Reverse(), 1]);

        var request = Ask(Song);
        StepUntil(() => request.IsDone);
        Assert.Equal([Song], FilesHere());
        Assert.Equal(Bytes, File.ReadAllBytes(AppAssetManager.PathResource + Song));
    }

    [Fact]
    public async Task What_arrives_while_somebody_looks_for_it_stays()
    {
        var asset = Assets.getAsset(Song)!;
        var copy = AppAssetManager.PathPrivate + "copy";
        Directory.CreateDirectory(Path.GetDirectoryName(asset.FullName)!);
        for (var i = 0; i < 500; i++)
        {
            asset.Destroy();
            File.WriteAllBytes(copy, Bytes);
            using var arrived = new CancellationTokenSource();
            var looking = Task.Run(() =>
            {
                // Verify is called over and over while the file is being accepted, and may fail
                // until then. The two meet at a different moment each time, hence the 500 rounds,
                // each beginning without the asset's file.
                while (!arrived.IsCancellationRequested && !asset.Verify())
                {
                }
            });
            asset.Accept(copy);
            arrived.Cancel();
            await looking;
            Assert.True(asset.Verify());
        }
    }
}
