using K7.Engine.Assets;
using K7.Engine.Audio;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Play;
using K7.Play.Walking;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game.Tests.home;

/// <summary>What the walks through home and the screens behind the menu can't see.</summary>
public sealed class CollectionTests : IDisposable
{
    private readonly Session _session = new(GamePlatform.Headless());

    public CollectionTests() => Play("player collector; home");

    private Driver Player => _session.Driver;

    private static AppCueSheet HouseMusic => AppCueSheetManager.getCueSheet(AppBgmManager.GetNormalCueSheetName())!;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Every_piece_is_as_long_as_the_jukebox_says()
    {
        var pieces = SysMaster.Instance.m_music!;
        Fetch(pieces.SelectMany(piece => AppBgmManager.GetDownloadPath(piece.music_id)));
        Assert.All(pieces, piece => Assert.InRange(
            AppBgmManager.AddCueSheet(piece.music_id)!.getLength(AppBgmManager.GetNomalCueName(piece.music_id)) / 1000,
            piece.music_seconds - 1, piece.music_seconds));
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

    [Theory]
    [InlineData("rest", 200)]
    [InlineData("tap Items > 0 > Btn_Audio; play 1; tap Items > 1 > Btn_Audio; tap OK", 3)]
    [InlineData("tap Btn_Back; screen Menu_Top", 3)]
    public void A_piece_is_put_away_once_it_is_over(string end, double seconds)
    {
        Play("tap Menu; tap Btn_Jukebox; tap Items > 0 > Btn_Audio; tap OK; play 2");
        var piece = AppCueSheetManager.getCueSheet(AppBgmManager.GetCueSheetName(1));
        Assert.NotNull(piece);
        Play($"{end}; play {seconds}");
        Assert.Null(AppCueSheetManager.getCueSheet(AppBgmManager.GetCueSheetName(1)));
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
    public void The_places_play_in_turn_on_other_screens_and_after_a_restart_until_they_are_emptied()
    {
        Play("tap Menu; tap Btn_Jukebox; tap Btn_Favorite");
        Play("tap Place_3; tap music_1; tap OK; tap DialogMusicListScroll > Btn_Right");
        Play("tap Place_1; tap music_901; tap OK; tap DialogMusicListScroll > Btn_Right");
        Play("tap DialogSetMusic > Btn_Right; tap Btn_Back; screen Menu_Top; play 3");
        Assert.Equal([901], Heard());
        Play("tap Home; screen Mypage_Top; notices; play 110");
        Assert.Equal([1], Heard());
        Play("restart; home");
        Assert.Equal([901], Heard());
        Play("tap Menu; tap Btn_Jukebox; tap Btn_Favorite; tap Btn_Reset; tap DialogSetMusic > Btn_Right");
        Play("tap Btn_Back; screen Menu_Top; play 3");
        Assert.Empty(Heard());
        Assert.Equal(PlaybackState.Playing, HouseMusic.getCueState("11"));

        static int[] Heard() => [.. SysMaster.Instance.m_music!.Select(piece => piece.music_id).Where(id =>
            AppCueSheetManager.getCueSheet(AppBgmManager.GetCueSheetName(id))?.getCueState(AppBgmManager.GetNomalCueName(id))
                == PlaybackState.Playing)];
    }

    [Fact]
    public void The_music_follows_its_slider_and_comes_back_at_Cancel()
    {
        Play("tap Menu; tap Options; drag Slider_Music > Thumb by -400,0");
        Assert.Equal(0, HouseMusic.GetVolume());
        Play("tap Cancel; rest");
        Assert.Equal(0.5f, HouseMusic.GetVolume());
        Play("tap Options; drag Slider_Music > Thumb by 400,0; tap OK; restart; home");
        Assert.Equal(1, HouseMusic.GetVolume());
    }

    [Fact]
    public void Credits_whose_music_breaks_off_still_come_to_their_end()
    {
        Play("credits 1; play 2");
        AppCueSheetManager.RemoveCueSheet(true);
        Play("within 120: expect Tap to go on; play 1; tap at 0,0; screen Story_Main_Top");
    }

    [Fact]
    public void The_album_counts_a_card_once_more_in_full_bloom()
    {
        // The first two stages look alike and share a place. The full bloom has its own, grey while it was only a guest's.
        var before = Owned();
        (string Player, int More)[] cases = [("card 1020, card 1021", 1), ("met 1022", 1), ("card 1022", 2)];
        foreach (var (player, more) in cases)
        {
            Play($"player {player}; restart; home");
            Assert.Equal((before.Count + more, before.Of), Owned());
        }

        (int Count, int Of) Owned()
        {
            Play("tap Menu; tap Btn_Actors; screen Menu_MemberAlbum; rest");
            var counter = World.Current.Root.GetComponentInChildren<MenuAlbumMain>()!.Object.GetComponentsInChildren<Label>()
                .Single(label => label.Text.Contains('/')).Text.Split('/').Select(int.Parse).ToArray();
            return (counter[0], counter[1]);
        }
    }

    [Fact]
    public void Home_allocates_nothing_between_two_lines_while_its_banners_turn()
    {
        Player.Play(25);
        Assert.Equal(0, Player.Allocations(11));
    }

    [Fact]
    public void The_screens_allocate_nothing_at_rest()
    {
        Screen[] screens =
        [
            Screen.Menu_Top, Screen.Menu_Profile_User, Screen.Menu_Degree, Screen.Menu_Voice_Chara, Screen.Menu_Jukebox,
            Screen.Menu_MemberAlbum, Screen.Menu_IllustAlbum,
        ];
        Assert.All(screens, screen =>
        {
            AppSceneManager.Next(screen);
            Player.WaitForScreen(screen);
            Player.Play(3);
            Assert.Equal(0, Player.Allocations(1));
        });
    }

    private void Play(string steps) => new Script(_session).Run(steps, nameof(CollectionTests));

    private void Fetch(IEnumerable<string> paths)
    {
        var wait = new DownloadWait().Add(paths, Gallery.Tag);
        Player.WaitUntil(() => wait.IsDone, "the sounds", 60);
        Assert.False(wait.HasFailed);
    }
}
