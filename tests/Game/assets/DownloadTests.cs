/*
 * Breaks downloads in a started game and checks the message, the answer and the files that remain.
 * Faults are made on the server through Switches or by changing its files, and on the player's
 * side through PluginManager.FreeSpace. The main test then repairs everything, taps the answer and
 * expects the exact bytes; the others cover a second fault during an open question and a server
 * that never answers.
 */
using System.Net;
using System.Net.Sockets;
using K7.Engine.Assets;
using K7.Play;

namespace K7.Game.Tests.assets;

/// <summary>
/// What can go wrong between the asset server and the player's disk. The player is asked, the answer works, and no wrong file is
/// ever left in its place.
/// </summary>
public sealed class DownloadTests : StartedGame
{
    private const string Song = "sound/sound007/sound007_001_001.awb";

    private const string Failed = "The download failed. Please check your connection and try again.";
    private const string Damaged = "A downloaded file was damaged. Please go back to the title screen, and we'll fetch it again.";
    private const string Full = "There isn't enough free space on your disk. Please make some room and try again.";

    [Theory]
    [InlineData("the connection is cut", Failed, "Retry")]
    [InlineData("the connection is cut", Failed, "Top")]
    [InlineData("the connection is cut, and the server sends all again", Failed, "Retry")]
    [InlineData("the server has no such file", Failed, "Top")]
    [InlineData("the disk is full", Full, "Retry")]
    [InlineData("the file arrives damaged", Damaged, "Top")]
    [InlineData("a page comes in place of the file", Damaged, "Top")]
    public void Every_fault_ends_well(string fault, string message, string answer)
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        // Kept to restore the server's file later, to compare the result, and to measure the free
        // space.
        var bytes = File.ReadAllBytes(ServerFile(Song));
        // The words of the case choose the faults, so changing its text changes the test. "the
        // connection is cut, and the server sends all again" sets both CutBodies and IgnoreRanges.
        Switches.CutBodies = fault.Contains("cut");
        Switches.IgnoreRanges = fault.Contains("all again");
        Switches.DamagedAsset = fault.Contains("damaged") ? ServerNames.Rename(Song) : null;
        if (fault.Contains("no such"))
            File.Delete(ServerFile(Song));
        if (fault.Contains("page"))
            File.WriteAllText(ServerFile(Song), "<html>Sorry!</html>");
        // Room for exactly the file's size is too little. One byte more, as set further down, is
        // enough.
        if (fault.Contains("disk"))
            PluginManager.FreeSpace = folder => folder == GameSettings.Current.DataFolder ? bytes.Length : long.MaxValue;

        var isHere = false;
        AppResourceManager.Download(Song, "Test", _ => isHere = true);
        Driver.WaitFor(answer);
        Assert.Contains(message, Driver.Texts());
        // At the time of the question, neither the callback nor a file under the final name may
        // exist.
        Assert.False(isHere || FilesHere().ContainsKey(Song));

        // IgnoreRanges stays as it was, so in that case the retry after the cut gets the whole
        // file again instead of the missing rest.
        Switches.CutBodies = false;
        Switches.DamagedAsset = null;
        PluginManager.FreeSpace = _ => bytes.Length + 1;
        File.WriteAllBytes(ServerFile(Song), bytes);
        Driver.Tap(answer);
        // Going to the title gives up the request: its callback stays silent even after the files
        // were fetched anew, and the song must be asked for again. Retry goes on with the same
        // request.
        if (answer == "Top")
        {
            Driver.WaitForScreen(AppScreen.ScreenType.DownloadLong);
            Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
            Assert.False(isHere);
            AppResourceManager.Download(Song, "Test", _ => isHere = true);
        }
        Driver.WaitUntil(() => isHere, "the file");
        Assert.Equal(bytes, File.ReadAllBytes(AppAssetManager.PathResource + Song));
        // A part file left over would mean that the download wasn't finished or cleared away.
        Assert.DoesNotContain(FilesHere().Keys, file => file.EndsWith(".part"));
    }

    [Fact]
    public void A_damaged_file_is_told_after_the_question_that_is_open()
    {
        const string other = "sound/sound007/sound007_001_002.awb";
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        var bytes = File.ReadAllBytes(ServerFile(other));
        // The missing file opens the first question, which must still be open when the damaged
        // song arrives.
        File.Delete(ServerFile(other));
        AppResourceManager.Download(other, "Test", null);
        Driver.WaitFor("Retry");
        Switches.DamagedAsset = ServerNames.Rename(Song);
        AppResourceManager.Download(Song, "Test", null);
        Driver.Play(2);
        // The damage has had two seconds to show itself, but the open question keeps its place.
        // Its answer below lets the next message through.
        Assert.Contains(Failed, Driver.Texts());

        File.WriteAllBytes(ServerFile(other), bytes);
        Driver.Tap("Retry");
        Driver.WaitFor(Damaged);
    }

    [Fact]
    public void Silence_ends_by_itself()
    {
        Driver.WaitForScreen(AppScreen.ScreenType.Title_Top);
        // Port 0 lets the system choose a free one. The listener takes connections but never reads
        // or answers, so only a timeout can end the requests.
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        var url = $"http://{silent.LocalEndpoint}/";
        var picture = AppResourceManager.DownloadUrlNoUI(url, new AppFileInfoCache("a").FullName, "Test")!;
        AppResourceManager.DownloadUrl(url, new AppFileInfoCache("b").FullName, "Test");

        // The request without UI is still waiting after 4.5 seconds and has timed out by 5.5, with
        // no message. The one with UI has told the player by 11.5.
        Play(4.5);
        Assert.False(picture.IsDone);
        Play(1);
        Assert.Equal(AppResource.ErrorType.TimeOut, picture.errorType);
        Assert.DoesNotContain(Failed, Driver.Texts());
        Play(6);
        Assert.Contains(Failed, Driver.Texts());

        // Gives the game its seconds in frames of a tenth, without waiting for a clock.
        void Play(double seconds)
        {
            for (var second = 0.0; second < seconds; second += 0.1)
                Driver.Game.Frame(0.1);
        }
    }
}
