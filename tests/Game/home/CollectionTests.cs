using K7.Engine.Assets;
using K7.Engine.Platform;
using K7.Play;
using K7.Play.Walking;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game.Tests.home;

/// <summary>What the walks through titles, voices, jukebox and albums can't see.</summary>
[Collection("World")]
public sealed class CollectionTests : IDisposable
{
    private readonly Session _session = new(GamePlatform.Headless());

    public CollectionTests() => new Script(_session).Run("player collector; home", nameof(CollectionTests));

    private Driver Player => _session.Driver;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Every_piece_is_as_long_as_the_jukebox_says()
    {
        var pieces = SysMaster.Instance.m_music!;
        Fetch(pieces.SelectMany(piece => AppBgmManager.GetDownloadPath(piece.music_id)));
        Assert.Equal(
            string.Join(' ', pieces.Select(piece =>
                AppBgmManager.AddCueSheet(piece.music_id)!.getLength(AppBgmManager.GetNomalCueName(piece.music_id)) / 1000)),
            string.Join(' ', pieces.Select(piece => piece.music_seconds)));
    }

    [Fact]
    public void Every_line_is_in_the_sheet_of_its_year()
    {
        var lines = SysMaster.Instance.m_voice!.Select(voice => (Voice: voice, Sheet: SysSound.GetMyPageVoice(voice))).ToList();
        Fetch(lines.Select(line => line.Sheet).Distinct()
            .SelectMany(sheet => new[] { sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath }));
        Assert.All(lines, line => Assert.True(AppCueSheetManager
            .addCueSheetList(line.Sheet.cueSheetName, false, line.Sheet.cueSheetPath, null)
            ?.IsCueName($"{line.Voice.queue_name}")));
    }

    [Fact]
    public void The_gallery_opened_on_a_member_leads_back_to_their_team()
    {
        AppSceneMenuVoice.Next(32);
        Player.WaitFor("It's getti…");
        Player.Tap("Btn_Back");
        Player.Tap("Silas");
        Player.WaitFor("The days g…");
    }

    [Fact]
    public void A_piece_that_is_cancelled_on_its_way_does_not_play_when_it_arrives()
    {
        AppSceneManager.Next(Screen.Menu_Jukebox);
        Player.WaitForScreen(Screen.Menu_Jukebox);
        Action<bool>? arrived = null;
        List<string> told = [];
        MenuJukeboxDialogManager.Instance!.InDialogMusicDownload(
            1, (_, after) => arrived = after, () => told.Add("cancel"), _ => told.Add("play"));
        Player.Tap("OK");
        Player.Tap("Cancel");
        arrived!(false);
        Player.Play(1);
        Assert.Equal(["cancel"], told);
    }

    [Fact]
    public void A_line_whose_sheet_arrives_damaged_leads_back_to_the_title()
    {
        _session.Switches.DamagedAsset = ServerNames.Rename("sound/sound008/sound008_101_002.acb");
        AppSceneMenuVoice.Next(2);
        Player.Tap("The letter…");
        Player.WaitFor("A downloaded file was damaged*", 60);
        _session.Switches.DamagedAsset = null;
        Player.Tap("Top");
        Player.WaitForScreen(Screen.Title_Top);
    }

    [Fact]
    public void The_screens_allocate_nothing_at_rest()
    {
        Screen[] screens =
            [Screen.Menu_Degree, Screen.Menu_Voice_Chara, Screen.Menu_Jukebox, Screen.Menu_MemberAlbum, Screen.Menu_IllustAlbum];
        Assert.All(screens, screen =>
        {
            AppSceneManager.Next(screen);
            Player.WaitForScreen(screen);
            Player.Play(3);
            var before = GC.GetAllocatedBytesForCurrentThread();
            Player.Play(1);
            Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        });
    }

    private void Fetch(IEnumerable<string> paths)
    {
        var wait = new DownloadWait().Add(paths, Gallery.Tag);
        Player.WaitUntil(() => wait.IsDone, "the sounds", 60);
        Assert.False(wait.HasFailed);
    }
}
