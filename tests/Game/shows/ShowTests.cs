/*
 * Drives shows from the cast screen on in a headless session, often after bending the loaded show
 * table or the player's data. The constructor opens the cast screen of the first show, and Fetch
 * relies on that screen's singleton to run its downloads. Table hands out the asset that the game
 * itself will read, so a change to it has to be made before Btn_Start is tapped. The longest test
 * goes through the shows one by one and measures their balloons against the camera and the
 * buttons.
 */
using System.Numerics;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Play;
using K7.Play.Walking;
using Kind = K7.Game.kPerformanceDownloadType;

namespace K7.Game.Tests.shows;

/// <summary>Shows whose files are not as they should be, and what else the walks can't see.</summary>
public sealed class ShowTests : IDisposable
{
    private const string Tag = nameof(ShowTests);

    private readonly Session _session = new(GamePlatform.Headless());

    public ShowTests() =>
        Play("player originals 1, set u_item.item_id=13.num 5; home; cast 1; tap Original Cast; tap Close");

    /// <summary>The first show's table. It stays loaded, so the game meets what a test makes of it.</summary>
    private static PerformanceDownloadScriptableObject Table => new PerformanceData(1, (int[]?)null, Tag).Asset.Asset!;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void A_file_that_the_asset_server_lacks_costs_no_ticket()
    {
        // One path that leads to no asset is enough to make the download fail; the five tickets
        // set by the constructor must still be five afterwards.
        Table.placeList[0].dataList[0].resourcePath = "Prefab/UI/ShowMain/Lost.prefab";
        Play("allow missing asset; tap Btn_Start; tap Yes; expect The Show Can't Begin; tap Close");
        Play("expect player u_item.item_id=13.num = 5; expect touchable Btn_Start");
    }

    [Fact]
    public void A_show_without_a_director_goes_to_its_end()
    {
        // The group is dropped from the table, so the show starts with nothing to direct it and
        // must still reach its result.
        Table.placeList = Array.FindAll(Table.placeList, group => group.type != Kind.TimelineDirectorAll);
        Play("tap Btn_Start; tap Yes; screen Acting_Performance_Game; tap TouchScreen; expect First Performance!");
    }

    [Fact]
    public void Every_actor_has_a_figure_and_a_voice_in_every_show()
    {
        // One card stands for its character; three character types are left out.
        var actors = SysMaster.Instance.m_card!.DistinctBy(card => card.chara_id)
            .Where(card => (Sys.CharaType)SysMaster.GetCharaObject(card.chara_id)!.chara_type
                is not (Sys.CharaType.ExpOthers or Sys.CharaType.SkillOthers or Sys.CharaType.SellOthers));
        // The same card fills all six places, so the actor is tried in each of them.
        foreach (var show in SysMaster.Instance.m_program_theater!)
            foreach (var card in actors.Select(card => card.card_id))
                Fetch(show.theater_id, [.. Enumerable.Repeat(card, 6)]);
    }

    [Fact]
    public void A_bloomed_card_wears_the_ribbon_and_is_preferred_for_its_part()
    {
        // Sorted by id, so that the last is the one given to the player; the list is taken before
        // the restart builds the screen anew.
        var stages = PerformanceUnitSelManager.Instance!.Data.castFormalList![0].Order().ToList();
        Play($"player card {stages[^1]}; restart; home; cast 1; tap Original Cast; tap Close");
        Play("expect Plate1 > Ribbon_Original; expect Ctrl_AllOriginal; tap Btn_Start; tap Yes");
        Play($"expect player u_deck_theater.deck_no=1.card_id_1 = {stages[^1]}");
        Assert.Equal(2 * 3, stages.Count); // two cards of hers, each in all its stages
    }

    [Fact]
    public void A_lesson_has_its_third_flower_when_all_is_learned()
    {
        Play("player learned 1 1 99, learned 1 2 100; restart; home; programs; tap program_id = 1; expect Lesson2");
        // A lesson learned to 99 shows two flowers and one learned to 100 shows three.
        Assert.Equal([2, 3], new[] { "Lesson1", "Lesson2" }.Select(lesson => Driver.Find(lesson)!
            .GetComponentsInChildren<Sprite>().Count(sprite => sprite.SpriteName == ActingModeSelectItem.OnFlowerName)));
    }

    [Theory]
    [InlineData("expect Ctrl_AllOriginal")]
    [InlineData("tap Btn_Back; expect Lesson1")]
    [InlineData("tap Btn_Back; tap Btn_Back; expect Tab_Main")]
    [InlineData("tap Btn_Start; tap Yes; tap Btn_Pause")]
    [InlineData("tap Btn_Start; tap Yes; tap Btn_Speed; within 40: expect touchable TouchScreen")]
    public void A_screen_at_rest_allocates_nothing(string steps)
    {
        // Long enough for each of the title bar's texts to have had its turn.
        Play($"{steps}; play 35");
        Assert.Equal(0, _session.Driver.Allocations(10));
    }

    /// <summary>Balloons follow their figures wherever they go, so it is the staging that keeps them in sight.</summary>
    [Fact]
    public void What_is_said_is_neither_cut_nor_under_a_button_once_the_camera_has_come()
    {
        // The bad lines are gathered over all the shows, so that one failure names them together.
        var (cast, bad) = (SysMaster.Instance.m_card!.Take(6).Select(card => card.card_id).ToArray(), new List<string>());
        foreach (var show in SysMaster.Instance.m_program_theater!)
        {
            if (show.theater_id != 1) // its cast screen is open
                AppSceneManager.Next(AppScreen.ScreenType.Acting_Performance_Top,
                    new(ActingUtil.Key_program_id, show.program_id), new(ActingUtil.Key_theater_id, show.theater_id));
            Play("expect no changing; expect Btn_Oricast");
            // The files must be here before the show's screen is entered, since the cast screen's
            // start button is passed over.
            Fetch(show.theater_id, cast);
            AppSceneManager.Next(AppScreen.ScreenType.Acting_Performance_Game, new(ActingUtil.Key_program_id, show.program_id),
                new(ActingUtil.Key_theater_id, show.theater_id), new(AppScenePerformance.Key_cardIdList, cast));
            _session.Driver.WaitFor("Btn_Pause");
            var frames = new Dictionary<string, int>();
            // 580 steps of 0.1 seconds play 58 seconds.
            for (var time = 0; time < 580; time++)
            {
                _session.Driver.Play(0.1);
                // A line is judged from its eleventh sighting, about a second in, which gives the
                // camera time to come. The count goes by text, so a line that returns goes on from
                // its earlier count.
                foreach (var balloon in World.Current.Root.GetComponentsInChildren<BalloonScript>())
                    if (balloon.ctrlBalloonUILabel!.Text is var line
                        && (frames[line] = frames.GetValueOrDefault(line) + 1) > 10 && !IsClear(balloon.ctrlBalloonBaseUISprite!))
                        bad.Add($"{show.theater_id}: {line}");
            }
            // Without this a show in which no balloon appeared would pass.
            Assert.NotEmpty(frames);
        }
        Assert.Empty(bad.Distinct());

        static bool IsClear(Widget shape)
        {
            var (min, max) = Corners(shape);
            var camera = Stage.Current.CameraOf(AppUIManager.GetLayer(App.UI.Main))!;
            var (low, high) = (camera.ViewportToWorld(default), camera.ViewportToWorld(Vector3.One));
            // Clear means inside the camera's view and beside or below each button that can be
            // found; one that isn't on screen is passed over.
            return min.X >= low.X && min.Y >= low.Y && max.X <= high.X && max.Y <= high.Y
                && new[] { "Controls > Left > Plate", "Btn_Disp", "Btn_Pause", "Btn_Speed", "Btn_Skip" }
                    .Select(name => Sight.Find(name)?.GetComponent<Widget>()).OfType<Widget>().Select(Corners)
                    .All(button => max.X < button.Min.X || min.X > button.Max.X || max.Y < button.Min.Y);
        }

        static (Vector3 Min, Vector3 Max) Corners(Widget widget)
        {
            // The extent is in the widget's own space, and the world matrix makes it comparable
            // with the camera's corners.
            var box = widget.LocalExtent.Transform(widget.Object.WorldMatrix);
            return (box.Min, box.Max);
        }
    }

    private void Fetch(int show, int[] cast)
    {
        // Null means still under way; the callbacks set true or false.
        bool? isHere = null;
        var download = new PerformanceDataManager(show, cast, Tag).Download;
        AppScenePerformanceUnitSel.Instance!.Main.Run(download.All(() => isHere = true, () => isHere = false));
        _session.Driver.WaitUntil(() => isHere is not null, "the show", 60);
        Assert.True(isHere, $"Card {cast[0]} in show {show}");
    }

    private void Play(string steps) => new Script(_session).Run(steps, nameof(ShowTests));
}
