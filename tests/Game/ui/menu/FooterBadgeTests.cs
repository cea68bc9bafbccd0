/*
 * Sets user and master data by hand, runs a badge check of the footer and reads whether the
 * button's "Pop" object is active or what its label counts. The constructor calls Start before
 * each test case, and a test calls it again to play a second run over the same saved data. The
 * footer is built from nothing but the objects that the badges need, named by the numbers of the
 * button types.
 */
using K7.Api.Master;
using K7.Api.User;
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Engine.Rendering;
using K7.Engine.Scene;
using K7.Engine.Ui;
using ButtonType = K7.Game.CommonFooterManager.ButtonType;

namespace K7.Game.Tests.ui.menu;

/// <summary>A footer of bare badges, for a player who has the tutorial behind them.</summary>
public sealed class FooterBadgeTests : SavedGame
{
    /// <summary>
    /// Replaced by each Start, so the helpers below look at the footer of the latest run.
    /// </summary>
    private CommonFooterManager _footer = null!;

    public FooterBadgeTests() => Start();

    private static UserObject Player => SysUser.Instance;

    [Fact]
    public void Stories_are_new_until_they_are_read()
    {
        Player.u_story_episode = [new() { read_flag = 1 }];
        Player.u_story_cross_backstage = [new()]; // neither of its cards is there
        _footer.BadgeCheckStory(false);
        Assert.False(IsLit(ButtonType.Story));

        Player.u_story_cross_backstage[0].cross_card2_get_flag = 1;
        _footer.BadgeCheckStory(false);
        Assert.True(IsLit(ButtonType.Story));

        // With the backstage read too nothing new is left, yet passing true lights the badge all
        // the same.
        Player.u_story_cross_backstage[0].read_flag = 1;
        _footer.BadgeCheckStory(false);
        Assert.False(IsLit(ButtonType.Story));
        _footer.BadgeCheckStory(true);
        Assert.True(IsLit(ButtonType.Story));
    }

    /// <summary>
    /// The server's time is 10:00. A job that is busy until 09:00 is free and counts, one busy
    /// until 11:00 does not unless it is new, and one with no date counts.
    /// </summary>
    [Theory]
    [InlineData(0, "2020-01-31 09:00:00", 1)]
    [InlineData(0, "2020-01-31 11:00:00", 0)]
    [InlineData(1, "2020-01-31 11:00:00", 1)]
    [InlineData(0, null, 1)]
    public void Jobs_that_nobody_is_at_are_counted(int isNew, string? busyUntil, int count)
    {
        AppUser.Instance!.SaveServerTime("2020-01-31 10:00:00");
        // The second job ended the day before and counts in each row, hence the count + 1 below.
        Player.u_workspot =
            [new() { new_flag = isNew, limited_date = busyUntil }, new() { limited_date = "2020-01-30 00:00:00" }];
        _footer.BadgeCheckArbeit();
        Assert.Equal($"{count + 1}", Badge(ButtonType.Arbeit).GetComponentInChildren<Label>(includeInactive: true)!.Text);
    }

    [Fact]
    public void A_scout_is_new_until_the_player_looks()
    {
        SysMaster.Instance.m_scout = [new() { scout_id = 5, scout_type = 2 }, new() { scout_id = 7, scout_type = 1 }];
        _footer.BadgeCheckScout();
        Assert.True(IsLit(ButtonType.Scout));
        // This marks the scouts of the moment as seen, so the same two no longer light the badge,
        // while number 8, added later, does.
        _footer.FooterBadgeScoutDone();
        _footer.BadgeCheckScout();
        Assert.False(IsLit(ButtonType.Scout));

        SysMaster.Instance.m_scout = [.. SysMaster.Instance.m_scout, new MScoutObject { scout_id = 8, scout_type = 4 }];
        _footer.BadgeCheckScout();
        Assert.True(IsLit(ButtonType.Scout));
    }

    [Fact]
    public void Badges_outlive_the_run_but_wait_for_the_end_of_the_tutorial()
    {
        _footer.BadgeSetup(ButtonType.Member, true, 1);
        // The new footer has been told nothing, so a lit badge here can come only from what was
        // saved.
        Start();
        Assert.True(IsLit(ButtonType.Member));

        Player.main_tutorial_clear_flag = 0;
        _footer.In();
        Assert.False(IsLit(ButtonType.Member));
        // During the tutorial the badge is stored but kept dark; the next Start sets the clear
        // flag again and it shows.
        _footer.BadgeSetup(ButtonType.Acting, true, 1);
        Assert.False(IsLit(ButtonType.Acting));
        Start();
        Assert.True(IsLit(ButtonType.Acting));

        // A check made for player 0 must leave nothing behind: Start logs in player 1, whose story
        // badge stays dark.
        Player.player_id = 0; // nobody is logged in
        _footer.BadgeCheckStory(true);
        Start();
        Assert.False(IsLit(ButtonType.Story));
    }

    private void Start()
    {
        // The order matters: the restart comes first, then the managers and the player, then the
        // buttons, because the footer's Init relies on them.
        Restart();
        _ = new InputRouter(new Stage(GamePlatform.Headless(), new Screen(1136, 640)));
        Managers.AddComponent<ApiCommManager>();
        Managers.AddComponent<AppUser>();
        Player.player_id = 1;
        Player.main_tutorial_clear_flag = 1;

        var footer = new SceneObject("Footer");
        foreach (var type in Enum.GetValues<ButtonType>())
            new SceneObject("Count", new SceneObject("Pop", new SceneObject($"Btn_{(int)type}", footer))).AddComponent<Label>();
        _footer = footer.AddComponent<CommonFooterManager>();
        _footer.Reset();
        _footer.Init();
    }

    private bool IsLit(ButtonType type) => Badge(type).ActiveSelf;

    private SceneObject Badge(ButtonType type) => _footer.Object.Find($"Btn_{(int)type}/Pop")!;
}
