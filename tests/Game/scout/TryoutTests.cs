/*
 * Drives one headless session per test through the tryout screens, beginning where the
 * constructor's script leaves it. Some tests change the loaded master data or the manager's state
 * in place and then play on, so it matters at which step a change is made. What is on screen is
 * checked by expect steps inside the scripts; allocations and voices are read from the game
 * directly.
 */
using K7.Engine.Platform;
using K7.Play;
using K7.Play.Walking;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game.Tests.scout;

/// <summary>What the walks through the tryouts can't see.</summary>
public sealed class TryoutTests : IDisposable
{
    private readonly Session _session = new(GamePlatform.Headless());

    public TryoutTests() => Run("player rich; tryouts");

    private Driver Player => _session.Driver;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Each_kind_of_screen_opens_on_the_last_tryout_of_its_kind()
    {
        (Screen Screen, string Name)[] kinds =
        [
            (Screen.Scout_StartDash, "A Warm Welcome"), (Screen.Scout_Event, "By Lantern Light"),
            (Screen.Scout_Friend, "Friends of Friends"), (Screen.Scout_Premium, "Open Tryouts"),
            (Screen.Scout_Continuity, "Rain Check"), (Screen.Scout_Choice, "By Invitation"), (Screen.Scout_Revival, "Encore!"),
        ];
        foreach (var (screen, name) in kinds)
        {
            AppSceneManager.Next(screen);
            Run($"screen {screen}; expect touchable Btn_History; expect {name}");
        }
    }

    [Fact]
    public void A_card_that_the_medals_do_not_cover_leads_to_the_sets_each_time()
    {
        Run("player born 1990; restart; tryouts");
        var scout = SysMaster.Instance.m_scout!.First(row => row.scout_type == (int)Sys.ScoutType.RevivalBD);
        // Without a medal the card can't be paid for, so the dialog must lead to the gem sets.
        ScoutManager.instance.springBdRevaivalMedal = 0;
        // The second round shows that the first left nothing behind that keeps the dialog from
        // leading there again.
        for (var time = 0; time < 2; time++)
        {
            ScoutManager.instance.ScoutDialog("Invite?", "", scout.scout_id, Sys.ScoutType.RevivalBD, Sys.ScoutConsumeType.Item,
                ScoutManager.ResultBtnType.okOnly, scout.card_resources![0]);
            Run("tap Buy Gems; expect touchable Tab_Gems; tap Close; expect touchable Btn_History");
        }
    }

    [Fact]
    public void A_draw_of_which_this_game_knows_no_card_has_a_result_all_the_same()
    {
        Run("tap Btn_Free; rest");
        // The cards go while the dialog waits for OK, so the draw comes back with cards that no
        // row explains.
        SysMaster.Instance.m_card = [];
        Run("tap OK; screen Scout_Game; within 60: until Btn_Center | Btn_Right: if touchable TouchScreen | TapArea: poke TouchScreen | TapArea");
        Run("tap OK; expect touchable Btn_History");
    }

    [Fact]
    public void Nothing_is_allocated_while_a_panel_the_house_or_a_card_waits()
    {
        // The stops are one path: the panel, then the house, then the drawn card, with the later
        // ones reached from the earlier.
        foreach (var steps in new[]
        {
            "play 1", "tap Btn_Free; tap OK; screen Scout_Game",
            "tap TouchScreen; within 30: until Next: if touchable TapArea: poke TapArea",
        })
        {
            Run(steps);

            // The running text pays for each of its lines once.
            Player.Play(40);
            Assert.Equal((steps, 0L), (steps, Player.Allocations(1)));
        }
    }

    [Theory]
    [InlineData(true, "expect no Ctrl_Indicator")]
    [InlineData(false, "play 3; expect Ctrl_Indicator")]
    public void The_monitor_says_that_it_waits_until_the_banner_is_there(bool hasBanner, string seen)
    {
        // With no address for the banner it can't arrive, and three seconds later the indicator
        // must be there.
        if (!hasBanner)
            Array.ForEach(SysMaster.Instance.m_scout!, scout => scout.banner_url_detail = null);
        Run("tap Btn_Free; tap OK; screen Scout_Game; " + seen);
    }

    [Fact]
    public void Every_member_with_an_SSR_card_has_a_line_to_say()
    {
        var sheets = SysMaster.Instance.m_card!.Where(card => card is { rarity: (int)Sys.Rarity.SSR, skill_star_id: not null })
            .Select(card => SysSound.GetScoutVoice(card.chara_id)).ToList();
        // A voice sheet comes as two files, and both must be there before it is added.
        var wait = new DownloadWait().Add(
            sheets.SelectMany(sheet => new[] { sheet.cueSheetAcbDownloadPath, sheet.cueSheetAwbDownloadPath }), Gallery.Tag);
        Player.WaitUntil(() => wait.IsDone, "the voices");
        // A sheet that can't be added gives null, which Assert.True fails just as it does false.
        Assert.All(sheets, sheet =>
            Assert.True(AppCueSheetManager.addCueSheetList(sheet.cueSheetName, false, sheet.cueSheetPath, null)?.IsCueName("0")));
    }

    private void Run(string steps) => new Script(_session).Run(steps, nameof(TryoutTests));
}
