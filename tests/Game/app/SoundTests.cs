/*
 * Plays silent cues through the sound managers and checks their states, times and callbacks as
 * frames pass. Load writes a sheet to the test's folder and registers it; the tests then play from
 * it directly, through a button's click, or through the components that motions use. Time moves
 * only with Step and Wait, so a state read straight after a play is still Preparing.
 */
using K7.Engine.Audio;
using K7.Engine.Input;
using K7.Engine.Scene;

namespace K7.Game.Tests.app;

public sealed class SoundTests : PlayedGame
{
    [Fact]
    public void A_cue_ends_with_its_last_play_and_never_after_its_sheet()
    {
        var sheet = Load("Sound012/Sound012_001_001", "se_d01", "loop");
        var ends = 0;

        // A cue lasts two seconds. The second play starts at 1, so at 2.5 the first is over but
        // the cue still sounds until 3, and at 3.5 the callback has been called once for both.
        sheet.play("se_d01", () => ends++);
        Wait(1);
        sheet.play("se_d01", null);
        Wait(1.5);
        Assert.Equal(0, ends);
        Wait(1);
        Assert.Equal(1, ends);

        // The cue is silent by now, so the callback is called at once instead of waiting for a
        // play.
        sheet.setPlayEndFunc("se_d01", () => ends++);
        Assert.Equal(2, ends);
        sheet.play("loop", () => ends++);
        // Removing the sheet stops the loop without calling its callback, so the count stays at 2,
        // and a later play on the old object yields Removed.
        AppCueSheetManager.removeCueSheet(sheet.cueSheetName);
        Step(3);
        Assert.Equal((2, PlaybackState.Removed), (ends, sheet.play("loop", null).State));
    }

    [Fact]
    public void Settings_hold_for_what_is_played_next()
    {
        var sheet = Load("Sound012/Sound012_001_001", "loop");
        // The seek is given in seconds and getTime answers in milliseconds, hence 30000 below.
        sheet.setSeek(30);
        sheet.setFadeOutTime(30);
        sheet.play("loop", null);
        Assert.Equal(30000, sheet.getTime("loop"));
        sheet.setFadeOutTime(0);

        // The playback keeps the fade that was set before it began, although the setting is 0 by
        // now. The 30 asked for ends about ten seconds after the stop: still playing at 9.9, gone
        // at 10.1.
        sheet.stop("loop", false);
        Wait(9.9);
        Assert.Equal(PlaybackState.Playing, sheet.getCueState("loop"));
        Wait(0.2);
        Assert.Equal(PlaybackState.Removed, sheet.getCueState("loop"));

        // The seek held for one play only, so this one starts at 0, where the pause then keeps it.
        sheet.play("loop", null);
        Assert.Equal(0, sheet.getTime("loop"));
        sheet.pause("loop");
        Wait(1);
        Assert.Equal((true, 0), (sheet.isPaused("loop"), sheet.getTime("loop")));
    }

    [Fact]
    public void Common_sheets_stay_until_everything_goes()
    {
        AppSaveDataManager.SetInt(SysOption.localKeyJukebox2, 7);
        string[] names = [.. new[] { (1, 1, 1), (3, 1, 1), (7, 1, 5), (7, 1, 7), (8, 2, 41) }
            .Select(sheet => SysSound.getCueSheetInfo(sheet.Item1, sheet.Item2, sheet.Item3))
            .Select(info => Load(info.cueSheetPath, "1").cueSheetName)];

        // With 7 stored above, only names[2], the sheet of (7, 1, 5), goes; (7, 1, 7) stays with
        // the others until the call with true.
        AppCueSheetManager.RemoveCueSheet(false);
        Assert.Equal(
            [names[0], names[1], names[3], names[4]], names.Where(name => AppCueSheetManager.getCueSheet(name) is not null));
        AppCueSheetManager.RemoveCueSheet(true);
        Assert.DoesNotContain(names, name => AppCueSheetManager.getCueSheet(name) is not null);
    }

    [Fact]
    public void A_click_sounds_before_it_does_something_unless_the_button_is_off()
    {
        var sheet = Load("Sound001/Sound001_001_001", "1", "2", "3", "4");
        var heard = new List<PlaybackState>();
        var button = new SceneObject("Button");
        var collider = button.AddComponent<BoxCollider>();
        AppClickSoundEventOk.Get(button).Clicked += _ => heard.Add(sheet.getCueState("2"));
        Step();

        // Calling Clicked directly skips the search for what lies under the pointer. With the
        // collider off the handler still runs but no cue starts; with it on, the cue is already
        // Preparing when the handler looks.
        collider.Enabled = false;
        button.GetComponent<TouchListener>()!.Clicked!(button);
        collider.Enabled = true;
        button.GetComponent<TouchListener>()!.Clicked!(button);

        Assert.Equal([PlaybackState.Removed, PlaybackState.Preparing], heard);
    }

    [Theory]
    [InlineData("012_001_001@se_d01", true)]
    [InlineData("012_001_001", false)]
    [InlineData("012_001_001@se_d01@", false)]
    [InlineData("012_001_002@se_d01", false)]
    public void Motions_name_a_cue_by_its_code(string code, bool sounds)
    {
        var sheet = Load("Sound012/Sound012_001_001", "se_d01");
        Managers.AddComponent<SoundOrderPlayerSe>().PlayOrderSe(code);
        Assert.Equal(sounds, sheet.getCueState("se_d01") != PlaybackState.Removed);
    }

    [Fact]
    public void Motions_load_the_standard_sheet_that_they_need()
    {
        var player = Managers.AddComponent<AppAnimationSoundHelperCardSe>();
        // No such sheet is on the device yet, so the call must pass quietly. The same call works
        // once the file exists, which shows that the failure isn't remembered.
        player.PlaySeCardSe(AppSound.CardSeCue.CardGet);
        Assert.Null(AppCueSheetManager.getCueSheet(AppSound.CardSeCueSheetName));

        AddSheet(AppSound.CardSeCueSheetPath, AppSound.CardSeCueName);
        player.PlaySeCardSe(AppSound.CardSeCue.CardGet);
        Assert.Equal(
            PlaybackState.Preparing, AppCueSheetManager.getCueSheet(AppSound.CardSeCueSheetName)!.getCueState("se_card03"));
        AppAnimationSoundManager.RemoveCueSheet();
        Assert.Null(AppCueSheetManager.getCueSheet(AppSound.CardSeCueSheetName));
    }

    /// <summary>
    /// The file must be written before the sheet is added. AddSheet returns the path behind its
    /// first slash as the sheet's name: "Sound012/Sound012_001_001" becomes "Sound012_001_001".
    /// </summary>
    private static AppCueSheet Load(string path, params string[] cues) =>
        AppCueSheetManager.addCueSheetList(AddSheet(path, cues), false, path, null)!;
}
