using K7.Engine.Diagnostics;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game.Tests.ui;
using K7.Play;
using K7.Play.Walking;

namespace K7.Game.Tests.story;

/// <summary>Whole episodes, in the viewer.</summary>
public sealed class StoryPlayerTests(ShownGame game) : ShownTest(game)
{
    private static StoryEngine Hub => StoryEngine.Instance!;

    [Fact]
    public void Back_shows_every_page_as_it_was()
    {
        var pages = new List<string>();
        var reader = View("test_rehearsal");
        reader.Read(() => Driver.Find("The last cue is the lights.") is not null, look: () =>
        {
            if (Hub.scenarioPlayer.CurrentCommand!.IsHistory())
                pages.Add(Page());
        });

        for (var i = pages.Count - 2; i >= 0; i--)
        {
            Hub.historyManager.RestoreHistory();
            Assert.Equal(pages[i], Page());
            Assert.True(i == 0 || Hub.storyUIManager.isMenuBar, $"No way further back from {pages[i]}");
            var light = Light();
            // As when the controls come back after Hide
            Hub.story3DMain.storyChrMainList.ForEach(chara => chara.LoadGreyedOut());
            Assert.Equal(light, Light());
        }
        Assert.False(Hub.storyUIManager.isBackBtn || Hub.storyUIManager.isHistoryLog);
        reader.Read(() => false);
    }

    [Theory]
    [InlineData(SysOption.OptionTextSpeed.Normal, 0.02, 4)]
    [InlineData(SysOption.OptionTextSpeed.Fast, 0.02, 6)]
    [InlineData(SysOption.OptionTextSpeed.Fast, 0.1, 12)]
    public void The_option_says_how_soon_a_letter_comes_and_a_frame_brings_one_at_most(
        SysOption.OptionTextSpeed speed, double frame, int letters)
    {
        var label = BeginFirstLine(speed);
        var before = label.VisibleCharacters;
        Player.Stride = frame;
        Player.Play(12 * frame);
        Player.Stride = Driver.FrameSeconds;
        Assert.Equal(letters, label.VisibleCharacters - before);
    }

    [Fact]
    public void At_full_speed_a_line_comes_whole() =>
        Assert.Equal(int.MaxValue, BeginFirstLine(SysOption.OptionTextSpeed.Bulk).VisibleCharacters);

    [Fact]
    public void The_rehearsal_uses_every_command()
    {
        View("test_rehearsal");
        // An episode has only one ending.
        Assert.Equal(["StoryContinue", "StoryEnd"],
            StoryCreateCommand.Keys.Except(Hub.dataLoader.scenarioDatas!.mScenarioDataList!.Select(StoryCreateCommand.getKey)));
    }

    [Theory]
    [InlineData("That's not the machine*")]
    [InlineData("Row B*")]
    [InlineData("Read by 4")]
    [InlineData("Liked by 1,200")]
    public void A_page_that_waits_allocates_nothing(string page)
    {
        View("test_rehearsal").Read(() => Driver.Find(page) is not null);
        Player.Play(12);
        Assert.Equal(0, Player.Allocations(2));
    }

    [Fact]
    public void Whoever_calms_down_makes_their_usual_face_again()
    {
        View("main_001_002").Read(() => Driver.Find("One penny a year.") is not null);
        Assert.Equal("face_01", Hub.story3DMain.storyChrMainList.Single(chara => chara.Object.Name == "juniper_stand").Face);
    }

    [Fact]
    public void Every_episode_plays_to_its_end_and_its_texts_fit()
    {
        const string ending = "_scenario.asset";
        var faults = new List<string>();
        var unmet = StoryCreateCommand.Keys.ToHashSet();
        foreach (var path in AppResourceManager.AssetManager!.Assets.Keys.Where(path => path.EndsWith(ending)).ToArray())
        {
            var key = Path.GetFileName(path)[..^ending.Length];
            Log.Forget();
            var reader = View(key);
            if (!key.StartsWith("test_"))
                unmet.ExceptWith(Hub.dataLoader.scenarioDatas!.mScenarioDataList!.Select(StoryCreateCommand.getKey));
            reader.Read(() => false, answer: 3, look: () => faults.AddRange(World.Current.Root.GetComponentsInChildren<Label>()
                .Where(label => label.Text != "" && label.Object.WorldAlpha > 0
                    && label.Layout!.TypeSize < label.TypeSize * 0.75f)
                .Select(label => $"{key}: no room for {label.Text}")));
            faults.AddRange(Log.MissingThings.Select(thing => $"{key}: {thing}"));
        }
        faults.AddRange(unmet.Select(command => $"No listed episode uses {command}."));
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    private Reader View(string key)
    {
        Gallery.Clear();
        var reader = new Reader(Player);
        reader.View(key);
        return reader;
    }

    private Label BeginFirstLine(SysOption.OptionTextSpeed speed)
    {
        AppSaveDataManager.SetFloat(SysOption.localKeyTextSpeed, (float)speed);
        View("test_rehearsal").Read(() => true);
        Hub.animationManager.StoryInputTouch();
        Player.WaitUntil(() => Hub.storyMain.windowUILabel.Text != "", "the first line");
        AppSaveDataManager.SetFloat(SysOption.localKeyTextSpeed, (float)SysOption.OptionTextSpeed.Normal);
        return Hub.storyMain.windowUILabel;
    }

    /// <summary>Who stands in the light, and who in front.</summary>
    private static string Light() => string.Join('\n', Hub.story3DMain.storyChrMainList.Where(chara => chara.Object.ActiveSelf)
        .Select(chara => $"{chara.Object.Name} {chara.spriteRenderer.Color} {chara.Object.LocalPosition.Z}"));

    /// <summary>All that is seen and heard once things have come to rest.</summary>
    private string Page()
    {
        Player.Play(2.5);
        var stage = Hub.story3DMain;
        return string.Join('\n',
        [
            .. Driver.Texts().Except(["Back", "Log", "Auto", "Skip", "Hide"]).Order(),
            .. stage.Object.GetComponentsInChildren<StoryView>().Where(view => view.Object.Alpha > 0).Select(view =>
                $"{view.Object.Name} {view.Object.LocalPosition.X:0} {view.Object.LocalPosition.Y:0} {view.Object.LocalAngle:0} "
                + (view is StoryChrMain chara ? chara.Face : $"{view.Renderer?.Color}")
                + (view.Renderer is Picture { Texture: not { IsDisposed: false } } ? " blank" : "")).Order(),
            $"{stage.storyEffectSpeedLine?.ActiveSelf == true} {stage.storyEffectCornerFilter?.ActiveSelf == true}",
            .. Hub.currentCueList.Values.Where(sound => sound.soundType == StorySetting.kSoundBgm)
                .Select(music => $"{music.cueName} {music.isLoop}"),
        ]);
    }
}
