using K7.Engine.Platform;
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
        Table.placeList[0].dataList[0].resourcePath = "Prefab/UI/ShowMain/Lost.prefab";
        Play("allow missing asset; tap Btn_Start; tap Yes; expect The Show Can't Begin; tap Close");
        Play("expect player u_item.item_id=13.num = 5; expect touchable Btn_Start");
    }

    [Fact]
    public void A_show_without_a_director_goes_to_its_end()
    {
        Table.placeList = Array.FindAll(Table.placeList, group => group.type != Kind.TimelineDirectorAll);
        Play("tap Btn_Start; tap Yes; screen Acting_Performance_Game; tap TouchScreen; expect First Performance!");
    }

    [Fact]
    public void Every_actor_has_a_figure_and_a_voice_in_every_show()
    {
        var actors = SysMaster.Instance.m_card!.DistinctBy(card => card.chara_id)
            .Where(card => (Sys.CharaType)SysMaster.GetCharaObject(card.chara_id)!.chara_type
                is not (Sys.CharaType.ExpOthers or Sys.CharaType.SkillOthers or Sys.CharaType.SellOthers));
        foreach (var show in SysMaster.Instance.m_program_theater!)
            foreach (var card in actors.Select(card => card.card_id))
            {
                bool? isHere = null;
                var download = new PerformanceDataManager(show.theater_id, [.. Enumerable.Repeat(card, 6)], Tag).Download;
                AppScenePerformanceUnitSel.Instance!.Main.Run(download.All(() => isHere = true, () => isHere = false));
                _session.Driver.WaitUntil(() => isHere is not null, "the show", 60);
                Assert.True(isHere, $"Card {card} in show {show.theater_id}");
            }
    }

    [Fact]
    public void A_bloomed_card_wears_the_ribbon_and_is_preferred_for_its_part()
    {
        var stages = PerformanceUnitSelManager.Instance!.Data.castFormalList![0].Order().ToList();
        Play($"player card {stages[^1]}; restart; home; cast 1; tap Original Cast; tap Close");
        Play("expect Plate1 > Ribbon_Original; expect Ctrl_AllOriginal; tap Btn_Start; tap Yes");
        Play($"expect player u_deck_theater.deck_no=1.card_id_1 = {stages[^1]}");
        Assert.Equal(2 * 3, stages.Count); // two cards of hers, each in all its stages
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

    private void Play(string steps) => new Script(_session).Run(steps, nameof(ShowTests));
}
