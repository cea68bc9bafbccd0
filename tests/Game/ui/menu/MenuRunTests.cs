/*
 * Drives the started game by its buttons and checks which bars are shown, which button is lit and
 * which screen comes next. Each test waits for the title first and then goes on from there,
 * through the driver or by calling the menu as a request would. State is read from the living
 * scene and from the saved data, not from the menu's own fields.
 */
using K7.Api;
using K7.Engine.Graphics;
using K7.Engine.Platform;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game.Tests.assets;
using K7.Play;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game.Tests.ui.menu;

/// <summary>A walk through the game with nothing but the menu.</summary>
public sealed class MenuRunTests : StartedGame
{
    private static StaticMenu Menu => StaticMenu.Instance!;

    [Fact]
    public void The_menu_leads_everywhere_and_back()
    {
        Driver.WaitForScreen(ScreenType.Title_Top);
        Assert.Equal((false, false, false), Shown());
        Driver.GoHome();
        Assert.Equal((true, false, true), Shown());
        Assert.Equal("BtnFt01_1", Face("Btn_1"));

        // A screen that has something to finish first keeps the player until it has.
        var left = 0;
        // The delegate holds the change of screen: the tap runs it once, and the game stays on
        // Mypage_Top until Finish is called.
        Menu.SetBeginDelegate(() => left++);
        Driver.Tap("Menu");
        Driver.Play(0.5);
        Assert.Equal((1, ScreenType.Mypage_Top), (left, AppSceneManager.CurrentScreen));
        Menu.Finish();
        Driver.WaitForScreen(ScreenType.Menu_Top);
        Assert.Equal((true, true, false), Shown());
        // The ending _1 marks the lit face and _0 the plain one, so the light has passed from the
        // first button to the seventh.
        Assert.Equal(("BtnFt01_0", "BtnFt07_1"), (Face("Btn_1"), Face("Btn_7")));

        // The lit button brings back the first page, and drops what had been opened.
        var pages = new List<string>();
        Menu.AddDelegate(() => pages.Add("closed"));
        Menu.SetPageTop(() => pages.Add("top"));
        // The tap calls the page top delegate and drops the first "closed" without running it.
        // Escape then runs the one added after it, which gives "top", "second closed".
        Driver.Tap("Btn_7");
        Menu.AddDelegate(() => pages.Add("second closed"));
        Driver.Press(Key.Escape);
        Assert.Equal(["top", "second closed"], pages);
        // Neither the lit button nor Escape has asked for another screen.
        Assert.Equal(ScreenType.Menu_Top, AppSceneManager.NextScreen);

        AppSceneManager.Next(ScreenType.Story_Game,
            new(AppSceneStoryMain.Key_storyType, (int)AppSceneStory.StoryType.Main), new(AppSceneStoryMain.Key_storyId, 1),
            new(AppSceneStoryMain.Key_storyEpisodeId, 1));
        Driver.WaitForScreen(ScreenType.Story_Game);
        Assert.Equal((false, false, false), Shown());

        AppSceneManager.JumpTop();
        Driver.WaitForScreen(ScreenType.Title_Top);
        // Going back to the title must not leave a second background manager behind, not even an
        // inactive one.
        Assert.Single(World.Current.Root.GetComponentsInChildren<CommonBgManager>(includeInactive: true));
    }

    [Fact]
    public void New_cards_light_the_members_button_but_not_those_from_the_storage()
    {
        Driver.WaitForScreen(ScreenType.Title_Top);
        SysUser.Instance.player_id = 1;
        // The order counts, since the badge is saved: the storage request comes first and must
        // leave 0, and the scout after it gives 1.
        Assert.Equal((0, 1), (BadgeAfter(enApiType.CardstorageMove), BadgeAfter(enApiType.ScoutPlay)));

        static int BadgeAfter(enApiType request)
        {
            Menu.BeforeRequest(request);
            // The card arrives between the two calls, as it would with an answer, so the menu can
            // tell the cards before from those after.
            SysUser.Instance.u_card = [.. SysUser.Instance.u_card ?? [], new()];
            Menu.AfterRequest(request);
            return AppSaveDataManager.GetInt("Footer_Member");
        }
    }

    [Fact]
    public void The_sky_over_the_theater_is_that_of_the_player_s_hour()
    {
        Driver.WaitForScreen(ScreenType.Title_Top);
        Driver.GoHome();
        // The served time is Tokyo's. 23:00 there is 15:00 in Berlin in January, so the sky is
        // that of day; 12:00 there is 04:00 in Berlin, which is night.
        var (noon, night) = (SkyAt("2027-01-04 12:00:00", "Asia/Tokyo"), SkyAt("2027-01-04 23:00:00", "Asia/Tokyo"));
        Assert.NotSame(noon, night);
        Assert.Same(noon, SkyAt("2027-01-04 23:00:00", "Europe/Berlin"));
        Assert.Same(night, SkyAt("2027-01-05 12:00:00", "Europe/Berlin"));

        Texture? SkyAt(string served, string zone)
        {
            AppUser.Clock = new ZonedClock(zone);
            AppUser.Instance!.SaveServerTime(served);
            Driver.Play(0.1);
            return Play.Driver.Find("Sky")!.GetComponent<Picture>()!.Texture;
        }
    }

    private static (bool Footer, bool TitleBar, bool HomeHeader) Shown() =>
        (IsShown<CommonFooterManager>(), IsShown<CommonTitleBarManager>(), IsShown<CommonHeaderMypageManager>());

    /// <summary>
    /// Hidden managers are searched too, and Single fails if one is missing or doubled, so false
    /// always means present but not shown.
    /// </summary>
    private static bool IsShown<T>() where T : Component =>
        World.Current.Root.GetComponentsInChildren<T>(includeInactive: true).Single().Object.ActiveInHierarchy;

    private static string Face(string button) =>
        Play.Driver.Find(button)!.FindDeep("Face")!.GetComponent<Engine.Ui.Sprite>()!.SpriteName;
}
