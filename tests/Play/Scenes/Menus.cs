/*
 * Shows the header, footer and title bar that accompany the game's screens, and the backgrounds
 * behind them. The menu scenes meet in Show, which overwrites the shared user data, lays the
 * season's background, then builds a header, the footer and, given a title, a title bar. The
 * background scenes leave that user data alone. Create hides the gallery's title and ties
 * instances to the gallery's tag; BackgroundPreparation does both itself, since its background
 * comes later from a coroutine.
 */
using System.Collections;
using K7.Api.Master;
using K7.Api.User;
using K7.Engine.Graphics;
using K7.Engine.Scene;
using K7.Engine.Ui;
using K7.Game;
using static K7.Game.AppScreen;

namespace K7.Play.Scenes;

/// <summary>What stays on the screen while screens change, with each of its headers, and the backgrounds.</summary>
public static class Menus
{
    public static void MenuHome() => Show(HeaderType.Mypage, season: 1);

    public static void MenuEventTop() => Show(
        HeaderType.Mypage, season: 2, "The Night of a Hundred Lanterns", "Lanterns bring rewards. Light as many as you can!");

    public static void MenuJewel() => Show(HeaderType.Jewel, season: 3, "Shop");

    public static void MenuJewelTension() =>
        Show(HeaderType.Jewel_Tension, season: 4, "Choose a Unit", "The lead and the lesson's members bring the most.");

    public static void MenuTicketTension() =>
        Show(HeaderType.Ticket_Tension, season: 1, "Programs", "Where shall the troupe play today?");

    public static void MenuCoin() => Show(HeaderType.Coin, season: 2, "Actors", "Practice makes actors stronger.");

    public static void MenuFooter() => Show(HeaderType.Footer, season: 3, "Part-Time Jobs", "Send two members to work together.");

    public static void MenuActorsHigh() =>
        Show(HeaderType.Ticket_Tension, season: 4, "Programs", "The troupe is on a high!", turnsOfHigh: 3);

    public static void BackgroundSpring() => ShowBackground(1);

    public static void BackgroundSummer() => ShowBackground(2);

    public static void BackgroundAutumn() => ShowBackground(3);

    public static void BackgroundWinter() => ShowBackground(4);

    public static void BackgroundEvent() =>
        Create("3D/Event/Event_Bg", App.UI.Back).GetComponent<BgEvent>()!.SetTexture(Sys.ProgramTeamType.Summer);

    public static void BackgroundVote() => Create("3D/Event/Event_Vote_Bg", App.UI.Back);

    public static void BackgroundAnniversary() =>
        Create("3D/Event/Event_Anniv_Bg", App.UI.Back).GetComponent<BgEvent>()!.OnAnniv2nd();

    public static void MenuCampaigns()
    {
        // In place before Show, so header and footer are built and updated while the two campaigns
        // exist; the field is set to null right after.
        SysMaster.Instance.m_campaign =
        [
            new MCampaignObject
            {
                campaign_target = (int)Sys.CampaignTarget.Arbeit,
                campaign_name_id = (int)FixedStringAppStringCmn.ID.CampPt,
            },
            new MCampaignObject
            {
                campaign_target = (int)Sys.CampaignTarget.Menu,
                campaign_name_id = (int)FixedStringAppStringCmn.ID.SP_Campaign02,
            },
        ];
        Show(HeaderType.Jewel, season: 2, "Menu");
        SysMaster.Instance.m_campaign = null;
    }

    public static void BackgroundPreparation()
    {
        Gallery.ShowTitle(false);
        AppUIManager.CreateInstance(App.UI.Back, Gallery.Tag).AddComponent<PrepBg>().Run(Prepare());

        // Runs as a coroutine on the background's component, so the loading spreads over frames
        // after the scene method has returned.
        static IEnumerator Prepare()
        {
            var background = new AppPreGBg();
            var steps = background.DownloadPreBg(SysMaster.Instance.m_program![0].program_id, Gallery.Tag);
            // MoveNext takes the download one step further per pass. Once the steps are used up it
            // returns false, and the loop only waits for downloads still running, so the
            // background is not created before its assets are there.
            while (steps.MoveNext() || AppResourceManager.IsDownload)
                yield return null;
            background.CreateInstancePrepBg(AppPreGBg.BgType.Lesson, Gallery.Tag);
        }
    }

    public static void BackgroundCircle()
    {
        ShowBackground(3);
        var wipe = AppUIManager.CreateInstance(App.UI.Overlay, Gallery.Tag);
        var cover = wipe.AddComponent<Picture>();
        (cover.Size, cover.Color) = (new(1136, 640), Color.Parse("#3d1426"));
        var circle = wipe.AddComponent<PostEffect_CircleExit>();
        // The centre is a child of the wipe, so -200, 60 counts from the wipe's own position. It
        // is set before PlayBack starts the effect.
        circle.CircleCenter = new SceneObject("Center", wipe) { LocalPosition = new(-200, 60, 0) };
        circle.PlayBack();
    }

    private static void Show(HeaderType type, int season, string? title = null, string info = "", int turnsOfHigh = 0)
    {
        var user = SysUser.Instance;
        user.main_tutorial_clear_flag = 1;
        // Only lp and the turns of high depend on the scene; lp is 152 under the Coin header and
        // 52 under the others. The experience lies 500 above the master data's value for rank 24,
        // which must exist.
        user.u_status = new UStatusObject
        {
            player_rank = 24,
            player_exp = SysMaster.GetPlayerRankObject(24)!.exp + 500,
            lp = type == HeaderType.Coin ? 152 : 52,
            lp_next_recovery_time = 100,
            sp = 4,
            sp_next_recovery_time = 900,
            diamond_free = 1280,
            coin = 348200,
            tension = 64,
            remaining_actorshigh = turnsOfHigh,
        };
        user.u_item = [new UItemObject { item_id = Sys.ItemID.PlatinumTicket, num = 12 }];
        // Called after the status is replaced, so that the update works on the new values.
        AppUser.Instance!.updateLp();
        AppUser.Instance.updateSp();
        ShowBackground(season);

        // Mypage has a header class of its own, which is told whether a title bar will follow; the
        // other types share CommonHeaderManager and pass their type to In.
        if (type == HeaderType.Mypage)
        {
            var home = Create("UI/Footer/CommonHeaderMypage", App.UI.Footer).GetComponent<CommonHeaderMypageManager>()!;
            home.In();
            home.MakeRoomForTitle(title is not null);
            home.OnUpdateOthers();
            home.OnUpdate();
        }
        else
        {
            var header = Create("UI/Footer/CommonHeader", App.UI.Footer).GetComponent<CommonHeaderManager>()!;
            header.Init();
            header.In(type);
            header.OnUpdateOthers();
            header.OnUpdate();
        }

        var footer = Create("UI/Footer/CommonFooter", App.UI.Footer).GetComponent<CommonFooterManager>()!;
        footer.Init();
        footer.In();
        footer.BadgeSetup(CommonFooterManager.ButtonType.Story, true, 0);
        footer.BadgeSetup(CommonFooterManager.ButtonType.Arbeit, true, 3);

        // MenuHome passes no title and ends here, without a title bar.
        if (title is null)
            return;
        var bar = Create("UI/Footer/CommonTitleBar", App.UI.Footer).GetComponent<CommonTitleBarManager>()!;
        bar.Init();
        bar.In();
        bar.SetText(title, info, null, null);
        // Runs 100 fixed steps at once, so the bar is already that far along when the scene method
        // returns.
        for (var i = 0; i < 100; i++)
            bar.OnFixedUpdate();
    }

    /// <summary>
    /// The season follows a fixed 0 in the path: 3 gives Eff_Mypage_Bg03. Callers pass 1 to 4.
    /// </summary>
    private static void ShowBackground(int season)
    {
        Create($"Effect/Mypage/Eff_Mypage_Bg0{season}", App.UI.Back);
        Create("3D/Mypage/Mypage_Bg", App.UI.D3D);
    }

    private static SceneObject Create(string path, App.UI ui)
    {
        Gallery.ShowTitle(false);
        return AppUIManager.CreateInstance($"Prefab/{path}", ui, Gallery.Tag);
    }
}
