using K7.Engine.Assets;
using K7.Engine.Diagnostics;
using K7.Packer.Packing;

namespace K7.Game.Tests.assets;

using ErrorType = AppResource.ErrorType;

/// <summary>What can go wrong between the asset server and the player's disk, and that it ends well all the same.</summary>
public sealed class DownloadTests : AssetGame
{
    private const string Song = "sound/song.awb";

    private static readonly byte[] Bytes = MakeBytes(1_000_000, 1);

    public DownloadTests()
    {
        Serve(new PackedFile("Sound/Song.awb", Bytes));
        FetchManifest();
    }

    [Theory]
    [InlineData("the connection is cut", ErrorType.Web, Song + ".part")]
    [InlineData("the connection is cut, and the server always sends everything", ErrorType.Web, Song + ".part")]
    [InlineData("the file arrives damaged", ErrorType.Hash)]
    [InlineData("a page comes in place of the file", ErrorType.Hash)]
    [InlineData("the server has no such file", ErrorType.Web)]
    [InlineData("the disk is full", ErrorType.Storage)]
    public void No_fault_leaves_a_wrong_file(string fault, ErrorType error, params string[] left)
    {
        Begin(fault);
        string? heard = null;

        var request = Ask("Sound/Song.awb", path => heard = path);
        var shown = Shown();
        Assert.Equal((error, null), (shown, heard));
        Assert.Equal(left, FilesHere());
        Assert.Equal(error == ErrorType.Hash, request.IsDone);

        End();
        if (error == ErrorType.Hash)
        {
            // Only the way back to the title is left, where the server's list is fetched anew.
            Assert.False(Assets.IsManifestChecksum());
            Assets.AbortAll();
            request = Ask(Song, path => heard = path);
        }
        else
        {
            Assets.RetryOrder();
        }
        StepUntil(() => !AppResourceManager.IsDownload);
        Assert.Equal((true, false, Song), (request.IsDone, request.IsError, heard));
        Assert.Equal([Song], FilesHere());
        Assert.Equal(Bytes, File.ReadAllBytes(AppAssetManager.PathResource + Song));
    }

    private string? _shown;

    private ErrorType Shown()
    {
        var writer = Log.Writer;
        Log.Writer = line => { writer(line); foreach (var e in Enum.GetNames<ErrorType>()) if (line.StartsWith($"warning: {e}: ")) _shown = e; };
        try { StepUntil(() => _shown is not null); } finally { Log.Writer = writer; }
        return Enum.Parse<ErrorType>(_shown!);
    }

    private void Begin(string fault)
    {
        Switches.CutBodies = fault.Contains("cut");
        Switches.IgnoreRanges = fault.Contains("always");
        Switches.DamagedAsset = fault.Contains("damaged") ? ServerNames.Rename(Song) : null;
        if (fault.Contains("page"))
            File.WriteAllText(ServerFile(Song), "<html>Sorry!</html>");
        if (fault.Contains("no such"))
            File.Delete(ServerFile(Song));
        if (fault.Contains("disk"))
            PluginManager.FreeSpace = _ => Bytes.Length;
    }

    private void End()
    {
        Switches.CutBodies = false;
        Switches.DamagedAsset = null;
        PluginManager.FreeSpace = _ => Bytes.Length + 1;
        File.WriteAllBytes(ServerFile(Song), Bytes);
    }

    private static byte[] MakeBytes(int length, int seed)
    {
        var bytes = new byte[length];
        new Random(seed).NextBytes(bytes);
        return bytes;
    }
}
