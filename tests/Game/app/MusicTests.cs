/*
 * Plays short scripts of requests to AppBgmManager and checks which cues are heard, for how many
 * seconds, and which music stays loaded. One_piece_plays_at_a_time first adds the sheets and
 * stores the favourites, because these decide what a request starts, then passes each request to
 * Do and reads the outcome through Playing and SheetOf. A second test checks which files a music
 * needs to be downloaded.
 */
using System.Globalization;
using K7.Engine.Audio;

namespace K7.Game.Tests.app;

public sealed class MusicTests : PlayedGame
{
    /// <summary>
    /// The music whose sheets each case adds. 99 isn't among them, so asking for it plays nothing,
    /// and as a favourite it is passed over.
    /// </summary>
    private static readonly int[] OnDevice = [5, 7, 12];

    /// <summary>
    /// The favourites, what is asked for, and then: what plays with its seconds ("11" is a piece of the house, "m5_1" a cue of
    /// music 5), and which music is still loaded.
    /// </summary>
    public static readonly TheoryData<string, string, string, string> Requests = new()
    {
        { "", "basic 11, wait 1, basic 11, wait 5", "11@6", "" },
        { "", "basic 11, wait 1, basic 2, wait 0.2", "2@0.2 11@1.2", "" },
        { "", "basic 11, wait 1, basic 2, wait 1", "2@1", "" },
        { "", "basic 11, wait 1, stop, wait 1", "", "" },
        { "", "music 5, wait 4.5", "m5_1@0.5", "m5" },
        { "", "music 5, wait 1, music 5, wait 1.2", "m5_1@1.2", "m5" },
        { "", "music 5, wait 1, taste 5, wait 1.2", "m5_2@1.2", "m5" },
        { "", "music 5, wait 1, music 7, wait 3.2", "m7_1@1.2", "m7" },
        { "", "music 5, wait 1, leave, wait 1", "", "" },
        { "", "music 99, wait 1", "", "" },
        { "", "music 5, reset, basic 11, wait 1", "11@1", "" },
        { "12,0,7", "basic 11, wait 2.5", "m7_1@0.5", "m7 m12" },
        { "12,0,7", "music 5, wait 4.5", "m12_1@0.5", "m7 m12" },
        { "12,0,7", "basic 11, wait 2.5, force 11, wait 1, basic 11, wait 1.2", "m7_1@1.2", "m7 m12" },
        { "12,0,7", "basic 11, wait 1, leave, wait 0.2", "m12_1@1.2", "m12" },
        { "99,7,0", "basic 11, wait 2.5", "m7_1@0.5", "m7" },
        { "99,0,0", "basic 11, wait 1, basic 11, wait 1", "11@2", "" },
        { "12,0,0", "basic 11, wait 1, favourites 0, music 5, wait 1.2", "m5_1@1.2", "m5" },
    };

    [Theory, MemberData(nameof(Requests))]
    public void One_piece_plays_at_a_time(string favourites, string requests, string plays, string loaded)
    {
        AddSheet("Sound003/Sound003_001_001", [.. Enumerable.Range(1, 11).Select(cue => $"{cue}")]);
        foreach (var id in OnDevice)
            AddSheet(AppBgmManager.GetCueSheetPath(id), AppBgmManager.GetNomalCueName(id), AppBgmManager.GetRustlCueName(id));
        Choose(favourites);

        // A request without a value, such as "stop", gets "0", so that Do can parse a number for
        // each.
        foreach (var request in requests.Split(", ").Select(request => request.Split(' ')))
            Do(request[0], request.ElementAtOrDefault(1) ?? "0");

        Assert.Equal(plays, Playing());
        // Listed in the order of OnDevice, not in the order of loading.
        Assert.Equal(loaded, string.Join(' ', OnDevice.Where(id => SheetOf(id) is not null).Select(id => $"m{id}")));
    }

    [Fact]
    public void Music_that_has_no_stream_file_comes_with_that_of_the_house()
    {
        Assert.Equal(
            ["Sound/Sound007/Sound007_001_012.acb", "Sound/Sound007/Sound007_001_012.awb"], AppBgmManager.GetDownloadPath(12));
        Assert.Equal(
            ["Sound/Sound007/Sound007_001_905.acb", "Sound/Sound003/Sound003_001_001.acb", "Sound/Sound003/Sound003_001_001.awb"],
            AppBgmManager.GetDownloadPath(905));
    }

    /// <summary>
    /// Null as long as the music's sheet isn't loaded, which is how the test tells what is.
    /// </summary>
    private static AppCueSheet? SheetOf(int id) => AppCueSheetManager.getCueSheet(AppBgmManager.GetCueSheetName(id));

    private static void Choose(string favourites)
    {
        string[] keys = [SysOption.localKeyJukebox1, SysOption.localKeyJukebox2, SysOption.localKeyJukebox3];
        // The zeros fill up a short list, and Zip drops those beyond the three keys: "0" stores 0,
        // 0, 0 and "12,0,7" is stored as it is. An empty text also means 0, no favourite.
        foreach (var (key, id) in keys.Zip(favourites.Split(',').Concat(["0", "0", "0"])))
            AppSaveDataManager.SetInt(key, id == "" ? 0 : int.Parse(id, CultureInfo.InvariantCulture));
    }

    private void Do(string request, string value)
    {
        var number = double.Parse(value, CultureInfo.InvariantCulture);
        var id = (int)number;
        switch (request)
        {
            case "wait":
                Wait(number);
                break;
            case "basic":
                AppBgmManager.PlayStart((AppBgmManager.BgmType)id, false);
                break;
            case "force":
                // True plays the piece of the house even where favourites are chosen.
                AppBgmManager.PlayStart((AppBgmManager.BgmType)id, true);
                break;
            case "music":
                AppBgmManager.PlayStart(AppBgmManager.GetCueSheetName(id));
                break;
            case "taste":
                // Names the music's second cue, which is heard as "m5_2", where "music" leaves the
                // choice of cue to the manager.
                AppBgmManager.PlayStart(
                    AppBgmManager.GetCueSheetName(id), AppBgmManager.GetRustlCueName(id), AppBgmManager.GetCueSheetPath(id));
                break;
            case "stop":
                AppBgmManager.PlayStop();
                break;
            case "leave":
                AppBgmManager.PlayStop("any");
                break;
            case "favourites":
                // Changes only the stored options; what is playing isn't told, and the next
                // request finds the new choice.
                Choose(value);
                break;
            case "reset":
                // The sheets go first and the manager's own state after them, so that a later
                // request starts afresh.
                AppCueSheetManager.RemoveCueSheet(true);
                AppBgmManager.BgmReset();
                break;
        }
    }

    /// <summary>All that is heard, the newest first, each with its seconds.</summary>
    private static string Playing()
    {
        var house = AppCueSheetManager.getCueSheet(AppBgmManager.GetNormalCueSheetName());
        // Cues of the house keep their names, while "jukebox" in the others is shortened to "m",
        // as the expected texts have it.
        var cues = (house?.GetCueNameList() ?? []).Select(cue => (Name: cue, Sheet: house!, Cue: cue))
            .Concat(OnDevice.Where(id => SheetOf(id) is not null).SelectMany(id => SheetOf(id)!.GetCueNameList()!
                .Select(cue => (Name: cue.Replace("jukebox", "m"), Sheet: SheetOf(id)!, Cue: cue))));
        // Rounds milliseconds to tenths of a second, so 1216 becomes 1.2 and a frame more or less
        // doesn't matter. The fewest seconds come first, which puts the newest cue in front.
        return string.Join(' ', cues.Where(cue => cue.Sheet.getCueState(cue.Cue) == PlaybackState.Playing)
            .Select(cue => (cue.Name, Seconds: Math.Floor(cue.Sheet.getTime(cue.Cue) / 100.0 + 0.5) / 10))
            .OrderBy(cue => cue.Seconds)
            .Select(cue => string.Create(CultureInfo.InvariantCulture, $"{cue.Name}@{cue.Seconds}")));
    }
}
